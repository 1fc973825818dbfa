/*
 * Assembles the tip editor's screens into one stack, inside a context that carries the parameters
 * the editor was opened with. The same parameters also go to each screen as its initial ones, so a
 * screen can read them from its route, and a deeper component from the context without having them
 * passed down. `TipsEditionStackWrapper` is given to the navigator as its wrapper.
 */
import {
  createCustomStackNavigator,
  getSlideFromBottomAnimationConfig,
} from '#/navigation/factories/createCustomStackNavigator';
import { getUsableParams } from '#/navigation/navigationState';
import { TIPS_EDITION_STACK_ROUTES } from '#/navigation/routes/routeNames';
import type { MainScreenProps, TipsEditionStackParams } from '#/navigation/routes/routeParams';
import { TipsVideoEditInsertRoot } from './pauses/TipsVideoEditInsertRoot';
import { AddVideoTimeline } from './recording/AddVideoTimeline';
import { TipsVideoEditTimelineRoot } from './sequences/TipsVideoEditTimelineRoot';
import {
  TipsInformationEditTabNavigator,
  TipsQuestionEditTabNavigator,
  TipsVideoEditTabNavigator,
} from './steps/stepNavigators';
import { TipsEditionRouteContext } from './TipsEditionRouteContext';
import { TipsEditionStackWrapper } from './TipsEditionStackWrapper';
import { TipsVideoEditOverlayRoot } from './texts/TipsVideoEditOverlayRoot';

/**
 * Created at module level: a navigator made during render would be a new type each time, and the
 * stack would lose its state.
 */
const Stack = createCustomStackNavigator<TipsEditionStackParams>();
const ROUTES = TIPS_EDITION_STACK_ROUTES;

/**
 * One configuration shared by the overlay, insert and timeline screens. The others set no options
 * and keep the stack's own animation.
 */
const fromBottom = getSlideFromBottomAnimationConfig();

export function TipsEditionStackNavigator({ route }: MainScreenProps<'TipsEdit'>) {
  // Computed once per render, so the context and the screens get the same object.
  const params = getUsableParams(route.params);
  // The provider must enclose the navigator: a component outside it would read the context's
  // default, an empty object. The stack opens on the video screen unless navigation asks for
  // another.
  return (
    <TipsEditionRouteContext value={params}>
      <Stack.Navigator initialRouteName={ROUTES.EditTipsVideo} WrapperComponent={TipsEditionStackWrapper}>
        <Stack.Screen name={ROUTES.EditTipsVideo} component={TipsVideoEditTabNavigator} initialParams={params} />
        <Stack.Screen name={ROUTES.EditTipsQuestion} component={TipsQuestionEditTabNavigator} initialParams={params} />
        <Stack.Screen
          name={ROUTES.EditTipsInformation}
          component={TipsInformationEditTabNavigator}
          initialParams={params}
        />
        <Stack.Screen
          name={ROUTES.EditVideoOverlay}
          component={TipsVideoEditOverlayRoot}
          initialParams={params}
          options={fromBottom}
        />
        <Stack.Screen
          name={ROUTES.EditVideoInsert}
          component={TipsVideoEditInsertRoot}
          initialParams={params}
          options={fromBottom}
        />
        <Stack.Screen
          name={ROUTES.EditVideoTimeline}
          component={TipsVideoEditTimelineRoot}
          initialParams={params}
          options={fromBottom}
        />
        <Stack.Screen name={ROUTES.AddVideoTimeline} component={AddVideoTimeline} initialParams={params} />
      </Stack.Navigator>
    </TipsEditionRouteContext>
  );
}
