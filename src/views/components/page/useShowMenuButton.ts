import { useNavigation, useRoute } from '@react-navigation/native';
import { isDrawerRoute } from '#/navigation/navigationState';

/** For a page of the main stack: whether it is its drawer entry's first one, with nothing to go back to. */
export function useShowMenuButton() {
  const navigation = useNavigation();
  const route = useRoute();
  // One profile can lie on top of another, so the name alone does not tell.
  const isAtBottom = navigation.getState()?.routes[0]?.key === route.key;
  return isAtBottom && isDrawerRoute({ routeName: route.name, navigation });
}
