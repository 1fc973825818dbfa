import { act } from '@testing-library/react-native';
import type { Chapter } from '#/models/chapters/chapter';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { LessonActive } from '#/models/progress/lessonActive';
import { createActiveLesson } from '#/services/active-lessons/progressActions';
import { saveAppParams } from '#/services/launch/actions';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { initStore } from '#/store/initStore';
import { attempt, choiceQuestion, right, wrong } from '#test/fixtures/progress';
import { mountNavigationTree } from '#test/navigationTree';
import { getCurrentRouteName, getNavigationState, navigate } from '../navigationService';
import { getStateUntilRoute } from '../navigationState';
import { leaveContent, leaveEndQuizz, leaveEntryQuizz } from './chapterSteps';

const question = choiceQuestion('question');
const quizz = { questions: [question] };
const reading: Chapter = { _id: 'chapter', type: 'standard', name: 'Name', content: 'Text' };
const other: Chapter = { ...reading, _id: 'other' };
const withEndQuizz = { ...reading, quizz };
const positioning = { ...reading, entryQuizz: { ...quizz, isPositioningQuiz: true } };
const scorm: Chapter = { _id: 'chapter', type: 'scorm-offline' };

const read = { viewedContent: [{ _chapterId: 'chapter' }] };
const answered = { ...read, answers: [right(question)] };
const reviewed = { ...answered, achieved: 100 };
const passedEntry = { entryQuizzAnswers: [right(question)] };

type Launch = { isLarge?: boolean; integrationType?: IntegrationType; chapterIndex?: number };
const locked: Launch = { isLarge: true, integrationType: 'web-capsule-locked' };
type Case = [name: string, chapters: Chapter[], progress: Partial<LessonActive>, launch: Launch, destination: string];

function destinationOf(
  leave: typeof leaveContent,
  chapters: Chapter[],
  progress: Partial<LessonActive>,
  launch: Launch,
) {
  const { isLarge, integrationType, chapterIndex = 0 } = launch;
  const store = initStore();
  store.dispatch(saveAppParams({ urlLaunchParams: { integrationType }, overrides: {} }));
  store.dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions: { width: isLarge ? 1440 : 390, height: 900 } });
  store.dispatch(createActiveLesson(attempt(progress)));
  mountNavigationTree(store);
  const lesson = { _id: attempt()._lessonId, chapters };
  act(() => navigate('Lesson', { lessonId: lesson._id, screen: 'LessonDiagnosticSummary' }));

  // The record that is passed knows nothing of the progress: only the store's does.
  act(() => store.dispatch(leave({ lesson, lessonActive: attempt(), chapterIndex })));

  const opened = getStateUntilRoute(getNavigationState(), 'LessonChapter')?.routes.at(-1)?.params;
  if (JSON.stringify(store.getState().portalSystem).includes('lesson-intermediary-modal')) return 'the offer to skip';
  return getCurrentRouteName() + (opened && 'chapterIndex' in opened ? ` ${opened.chapterIndex}` : '');
}

const leadsFrom =
  (leave: typeof leaveContent) =>
  (...[_name, chapters, progress, launch, destination]: Case) =>
    expect(destinationOf(leave, chapters, progress, launch)).toBe(destination);

test.each<Case>([
  ['an ordinary one', [{ ...reading, entryQuizz: quizz }], passedEntry, {}, 'LessonContent 0'],
  ['all that the lesson holds', [{ _id: 'chapter', entryQuizz: quizz }], passedEntry, {}, 'LessonFinish'],
  ['a positioning quiz, passed', [positioning], passedEntry, {}, 'the offer to skip'],
  ['a positioning quiz, failed', [positioning], { entryQuizzAnswers: [wrong(question)] }, {}, 'LessonContent 0'],
  ['a positioning quiz, reviewed', [positioning], { ...passedEntry, achieved: 100 }, {}, 'LessonContent 0'],
  [
    'all that the chapter holds, reviewed on a large screen',
    [{ _id: 'chapter', entryQuizz: quizz }, other],
    { ...passedEntry, viewedContent: [{ _chapterId: 'other' }], achieved: 100 },
    { isLarge: true },
    'LessonContent 1',
  ],
])('after the entry quiz: %s', leadsFrom(leaveEntryQuizz));

test.each<Case>([
  ['nothing is left', [reading], read, {}, 'LessonFinish'],
  ['the end quiz is left', [withEndQuizz], read, {}, 'LessonEndQuizz 0'],
  ['a chapter is left', [reading, other], read, {}, 'LessonSummary'],
  ['a chapter is left, on a large screen', [reading, other], read, { isLarge: true }, 'LessonContent 1'],
  ['an unfinished package', [scorm], read, {}, 'Home'],
  ['an unfinished package before others', [scorm, other], read, {}, 'LessonSummary'],
  ['one on a large screen', [scorm, other, reading], read, { isLarge: true }, 'LessonContent 1'],
  ['the last on a large screen', [other, scorm], read, { isLarge: true, chapterIndex: 1 }, 'LessonContent 0'],
  ['the only one left on a large screen', [scorm, reading], read, { isLarge: true }, 'Home'],
  ['the only one left in a locked launch', [scorm, reading], read, locked, 'LessonContent 1'],
  [
    'the only one left in a track of an LMS',
    [scorm, reading],
    read,
    { ...locked, integrationType: 'sco-track' },
    'Home',
  ],
  ['an unfinished package in a preview', [scorm], read, { integrationType: 'preview' }, 'LessonFinish'],
  ['a review with an end quiz', [withEndQuizz], reviewed, {}, 'LessonEndQuizz 0'],
  ['a review of the only page', [reading], reviewed, { isLarge: true }, 'Home'],
  ['a review of the only page in a locked launch', [reading], reviewed, locked, 'LessonFinish'],
  [
    'a review passes over an empty chapter',
    [reading, { _id: 'empty' }, other],
    reviewed,
    { isLarge: true },
    'LessonContent 2',
  ],
  ['a review with nothing but an empty chapter left', [reading, { _id: 'empty' }], reviewed, { isLarge: true }, 'Home'],
  ['a review goes round', [reading, other], reviewed, { isLarge: true, chapterIndex: 1 }, 'LessonContent 0'],
])('after the last page: %s', leadsFrom(leaveContent));

test.each<Case>([
  ['nothing is left', [withEndQuizz], answered, {}, 'LessonFinish'],
  ['a chapter is left', [withEndQuizz, other], answered, {}, 'LessonSummary'],
  ['a review of the only chapter', [withEndQuizz], reviewed, {}, 'Home'],
  ['a review on a large screen', [withEndQuizz, other], reviewed, { isLarge: true }, 'LessonContent 1'],
])('after the end quiz: %s', leadsFrom(leaveEndQuizz));
