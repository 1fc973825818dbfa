import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Chapter } from '#/models/chapters/chapter';
import { getDesign } from '#/models/design/selectors';
import { getActiveLesson } from '#/models/progress/selectors';
import { navigate } from '#/navigation/navigationService';
import { startLesson } from '#/services/active-lessons/attemptActions';
import { incrementLessonActiveTimeSpent } from '#/services/active-lessons/progressActions';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { initStore } from '#/store/initStore';
import { aLesson } from '#test/catalogueFixtures';
import { choiceQuestion } from '#test/fixtures/progress';
import { describeStack, mountNavigationTree } from '#test/navigationTree';
import { renderWithStore } from '#test/renderWithStore';
import { LessonIntermediaryModal } from './LessonIntermediaryModal';

const PHONE = { width: 390, height: 844 };
const DESKTOP = { width: 1440, height: 900 };

const reading = (_id: string) => ({ _id, type: 'standard', name: 'Name', content: 'Text' }) as Chapter;
const examined = { ...reading('first'), quizz: { questions: [choiceQuestion('end')] } };
const two = [reading('first'), reading('second')];

function open(chapters: Chapter[], windowDimensions = PHONE, chapterIdx = 0) {
  const store = initStore();
  const lesson = aLesson('lesson', { chapters });
  const attempt = () => getActiveLesson(store.getState(), lesson._id)!;
  store.dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions });
  store.dispatch(startLesson({ _id: 'me' }, lesson));
  mountNavigationTree(store);
  act(() =>
    navigate('Lesson', {
      lessonId: lesson._id,
      screen: 'LessonChapter',
      params: { chapterIndex: chapterIdx, screen: 'LessonEntryQuizz', params: { questionIndex: 0 } },
    }),
  );

  const props = {
    lesson,
    chapter: chapters[chapterIdx]!,
    chapterIdx,
    lessonActive: attempt(),
    design: getDesign(store.getState()),
  };
  renderWithStore(<LessonIntermediaryModal {...props} />);
  return { store, attempt };
}

async function choose(name: string) {
  const before = describeStack();
  fireEvent.press(screen.getByRole('button', { name }));
  await waitFor(() => expect(describeStack()).not.toBe(before));
}

test.each<[string, string, Chapter[], typeof PHONE, number, number?]>([
  ['Get to know more', 'LessonContent', [examined], PHONE, 0],
  ['Final evaluation', 'LessonEndQuizz', [examined], PHONE, 1],
  ['Next', 'LessonFinish', [reading('first')], PHONE, 1],
  ['Next', 'LessonSummary', two, PHONE, 1],
  ['Next', 'LessonSummary', two, PHONE, 1, 1],
  ['Next', 'LessonContent', two, DESKTOP, 1, 1],
  ['Next', 'LessonContent', two, DESKTOP, 1],
])('"%s" leads to %s', async (name, route, chapters, window, chaptersRead, chapterIdx = 0) => {
  const { attempt } = open(chapters, window, chapterIdx);
  await choose(name);
  expect(describeStack()).toMatch(new RegExp(`${route}]+$`));
  expect(attempt().viewedContent ?? []).toHaveLength(chaptersRead);
});

test('skipping keeps what was recorded while the modal was open', async () => {
  const { store, attempt } = open([examined]);
  act(() => store.dispatch(incrementLessonActiveTimeSpent(attempt(), 5000)));
  const recorded = attempt();
  await choose('Final evaluation');
  expect(attempt().timeSpent).toBe(recorded.timeSpent);
  expect(attempt().timeSpent).toBeGreaterThan(0);
});
