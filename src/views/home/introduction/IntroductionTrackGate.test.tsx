import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { CREATE_ACTIVE_LESSON, FETCH_ACTIVE_LESSONS, FETCH_TRACKS, SAVE_LESSON_SHELL } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { aLesson, aTrack, byId, progressIn } from '#test/catalogueFixtures';
import { renderWithStore } from '#test/renderWithStore';
import { IntroductionTrackGate } from './IntroductionTrackGate';

/** The home of somebody who owes an introduction of two lessons, as far as the device knows. */
function setUp() {
  const { dispatch } = initStore();
  const intro = aTrack('Intro', { trackType: 'introduction-compulsory' });
  const lessons = ['first', 'second'].map((title) => aLesson(title, { _accessingTrackIds: [intro._id] }));
  dispatch({ type: resolve(FETCH_TRACKS), payload: { results: [intro] } });
  dispatch({ type: SAVE_LESSON_SHELL, lessons: byId(...lessons) });
  const show = () =>
    renderWithStore(
      <IntroductionTrackGate>
        <Text>Home</Text>
      </IntroductionTrackGate>,
    );
  return { dispatch, show };
}

test('whoever has done the introduction is not sent back to it on a new device', () => {
  const { dispatch, show } = setUp();
  dispatch({ type: FETCH_ACTIVE_LESSONS });
  show();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();

  const results = ['first', 'second'].map((title) => progressIn(title, { achieved: 100 }));
  act(() => void dispatch({ type: resolve(FETCH_ACTIVE_LESSONS), payload: { results } }));
  expect(screen.getByText('Home')).toBeOnTheScreen();
});

test('whoever is in the middle of the introduction keeps it while a slow network is asked for their progress', () => {
  const { dispatch, show } = setUp();
  dispatch({ type: CREATE_ACTIVE_LESSON, payload: progressIn('first', { achieved: 20 }), timestamp: 1 });
  show();
  act(() => void dispatch({ type: FETCH_ACTIVE_LESSONS }));
  expect(screen.getByText('second')).toBeOnTheScreen();
});
