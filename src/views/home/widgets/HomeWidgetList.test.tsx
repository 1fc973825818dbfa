/*
 * Checks that the home widget list keeps its lower widgets when one higher up appears after the
 * first render. It signs in, loads designs and lessons, renders the list, and then puts live
 * sessions into the store by hand.
 */
import { act, screen } from '@testing-library/react-native';
import { concat, lastValueFrom } from 'rxjs';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { fetchAllDesigns } from '#/services/config/actions';
import { fetchAllPrivateLessonsSinceLastUpdate } from '#/services/lessons/listActions';
import { FETCH_LESSON_SESSIONS } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import { sessions } from '#dev-server/seed/sessions';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { renderScreen } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { HomeWidgetList } from './HomeWidgetList';

test('a widget that comes late takes none of those below it away', async () => {
  const { store, server } = await startSignedInApp();
  const { dispatch } = store;
  await lastValueFrom(concat(dispatch(fetchAllDesigns()), dispatch(fetchAllPrivateLessonsSinceLastUpdate())));
  // The given width spares the list from waiting for a layout measurement before it draws widgets.
  renderScreen('Home', () => <HomeWidgetList isLarge={false} design={DEFAULT_DESIGN} containerWidth={390} />);
  expect(screen.getByText('Best score')).toBeOnTheScreen();

  // Dispatching the resolved action directly decides when the sessions arrive: after the first
  // check, not during loading.
  const payload = [...sessions(server.db).values()];
  act(() => void dispatch({ type: resolve(FETCH_LESSON_SESSIONS), payload, originalData: { userId: DEMO_USER_ID } }));
  // The pattern allows one digit before the space: "3 live sessions" matches, "12 live sessions"
  // does not, so the seed must stay below ten.
  expect(screen.getByText(/^\d live session/)).toBeOnTheScreen();
  expect(screen.getByText('Best score')).toBeOnTheScreen();
});
