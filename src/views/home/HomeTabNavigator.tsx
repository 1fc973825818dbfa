/*
 * Sets up the three tabs of the home and the scroll value that they share. HomeWrapper stands
 * around the scenes and draws the header and sidebar from the navigator's state, which is why the
 * navigator's own tab bar renders nothing.
 */
import { StyleSheet } from 'react-native';
import { getHomePageDefaultTab } from '#/models/app-context/homeWidgets';
import { createCustomTopTabNavigator, useDefaultTabLayout } from '#/navigation/factories/createCustomTopTabNavigator';
import type { HomeTabsParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { useAnimationValue } from '#/views/components/animation/animationValues';
import { TabScene } from '#/views/components/page/TabScene';
import { HomeFluxTab } from '#/views/feed/HomeFluxTab';
import { HomeExploreTab } from './explore/HomeExploreTab';
import { HomeContentTab } from './HomeContentTab';
import { HomeRoutesContext } from './HomeRoutesContext';
import { HomeWrapper } from './HomeWrapper';
import { getUsableHomeTabsList } from './homeTabs';

/**
 * Made once, outside the component: a navigator created during a render would be a new component
 * type each time, and its tabs would lose their state.
 */
const Tabs = createCustomTopTabNavigator<HomeTabsParams>();

export function HomeTabNavigator() {
  // One value for the whole home, handed down by context. HomeContentTab writes its offset into it
  // while it is focused.
  const scrollAnimation = useAnimationValue(0);
  const defaultTab = useAppSelector(getHomePageDefaultTab);
  const initialLayout = useDefaultTabLayout();

  // The context stands outside the navigator so that the scenes and HomeWrapper can both read it.
  // A default tab that is missing from the usable list, or not set, ends up as Content.
  return (
    <HomeRoutesContext value={{ scrollAnimation }}>
      <Tabs.Navigator
        // The navigator throws on a name that it doesn't know, and this one comes from the organisation.
        initialRouteName={getUsableHomeTabsList().find((tab) => tab === defaultTab) ?? 'Content'}
        backBehavior="none"
        initialLayout={initialLayout}
        tabBar={() => null}
        screenOptions={{ lazy: true, swipeEnabled: false, sceneStyle: styles.scene }}
        screenLayout={({ children }) => <TabScene>{children}</TabScene>}
        WrapperComponent={HomeWrapper}
      >
        <Tabs.Screen name="Content" component={HomeContentTab} />
        <Tabs.Screen name="Flux" component={HomeFluxTab} />
        <Tabs.Screen name="Explore" component={HomeExploreTab} />
      </Tabs.Navigator>
    </HomeRoutesContext>
  );
}

const styles = StyleSheet.create({ scene: { backgroundColor: 'transparent' } });
