/*
 * Mounts the lesson player over a freshly filled store and gives tests the means to drive it by
 * the clock and by button names. The store gets the window size, the lesson, its chapters and,
 * unless refused, an attempt; only then is the tree rendered, and the lesson is entered by the
 * app's own navigation action. Time moves only when a helper moves it, so each press also advances
 * the fake clock.
 */
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Chapter } from '#/models/chapters/chapter';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getActiveLesson } from '#/models/progress/selectors';
import { goToLesson } from '#/navigation/actions/lesson';
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { navigationRef } from '#/navigation/navigationService';
import type { LessonNavigationParams, MainStackParams } from '#/navigation/routes/routeParams';
import { createActiveLesson } from '#/services/active-lessons/progressActions';
import { changeAppState } from '#/services/app-context/actions';
import { FETCH_LESSON, SAVE_CHAPTERS } from '#/store/ActionTypes';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { LoggedPortalHost } from '#/views/components/portals/LoggedPortal';
import { LessonStackNavigator } from '#/views/lesson/LessonStackNavigator';
import { attempt } from './fixtures/progress';
import { renderWithStore } from './renderWithStore';

type Options = {
  readonly lesson?: Partial<Lesson>;
  /** Null for a lesson that has not been started. */
  readonly progress?: Partial<LessonActive> | null;
  readonly params?: Partial<LessonNavigationParams>;
  /**
   * Runs last before the first render, when lesson and progress are already in the store, so it
   * can change either.
   */
  readonly prepare?: (store: AppStore) => void;
};

const Stack = createCustomStackNavigator<MainStackParams>();
const Blank = () => null;

/** Opens the real player on a phone, among pages that draw nothing. The test must run on fake timers. */
export function openLesson(chapters: readonly Chapter[], { progress, params, prepare, ...options }: Options = {}) {
  // The id is the one that `attempt()` uses, so that the default progress belongs to this lesson.
  // `chapters` comes after the overrides and cannot be replaced by them.
  const lesson: Lesson = {
    _id: attempt()._lessonId,
    title: 'Title',
    private: true,
    status: 'online',
    ...options.lesson,
    chapters,
  };
  const store = initStore();
  store.dispatch(changeAppState('active'));
  // The size of a phone held upright, set before rendering so that the first layout already uses
  // it.
  store.dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions: { width: 390, height: 844 } });
  store.dispatch({ type: resolve(FETCH_LESSON), payload: lesson });
  store.dispatch({ type: SAVE_CHAPTERS, chapters: { [lesson._id]: chapters } });
  // Left out, `progress` is undefined and still gives a default attempt; only an explicit null
  // leaves the lesson unstarted.
  if (progress !== null) store.dispatch(createActiveLesson(attempt(progress)));
  prepare?.(store);

  renderWithStore(
    <PortalProvider>
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Blank} />
          <Stack.Screen name="Lesson" component={LessonStackNavigator} />
          <Stack.Screen name="DiscussionList" component={Blank} />
        </Stack.Navigator>
        <LoggedPortalHost />
      </NavigationContainer>
    </PortalProvider>,
  );
  // The container must be mounted by now, as the action moves between its routes.
  act(() => store.dispatch(goToLesson(lesson, params)));
  wait(50);
  // `record` reads the store anew at each call, so it shows progress made since opening. The `!`
  // merely quiets the type when the lesson was never started.
  return { store, record: () => getActiveLesson(store.getState(), lesson._id)! };
}

/**
 * Inside `act`, so that what the due timers change is rendered before this returns.
 */
export const wait = (ms: number) => act(() => void jest.advanceTimersByTime(ms));

/**
 * Throws unless exactly one button matches.
 */
export const button = (name: string | RegExp) => screen.getByRole('button', { name });

/** Also lets the frame pass on which the next step is taken. */
export function press(name: string | RegExp) {
  fireEvent.press(button(name));
  wait(50);
}
