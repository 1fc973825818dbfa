import { act } from '@testing-library/react-native';
import type { Chapter } from '#/models/chapters/chapter';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { saveAppParams } from '#/services/launch/actions';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { initStore } from '#/store/initStore';
import type { AppStore, Thunk } from '#/store/types';
import { describeStack, mountNavigationTree } from '#test/navigationTree';
import { getNavigationState, navigate } from '../navigationService';
import { getStateUntilRoute } from '../navigationState';
import { backToLessonSummary, closeLesson, goToChapter, goToEndQuizz, goToEntryQuizz, goToLesson } from './lesson';

const PHONE = { width: 390, height: 844 };
const DESKTOP = { width: 1440, height: 900 };

const quizz = (_id: string) => ({ questions: [{ _id, type: 'choices' }] });
const page = { type: 'standard', name: 'Name', content: 'Text' };
const whole = { _id: 'whole', ...page, entryQuizz: quizz('before'), quizz: quizz('after') } as Chapter;
const reading = { _id: 'reading', ...page } as Chapter;
const exam = { _id: 'exam', quizz: quizz('exam') } as Chapter;

const lessonOf = (...chapters: Chapter[]) => ({ _id: 'lesson', chapters }) as Lesson;

const answered = (_questionId: string) => ({
  _questionId,
  results: [{ value: 'a' }],
  startTimeStamp: 1,
  endTimeStamp: 2,
});
const progress = (fields: object) => ({ cid: 'attempt', _lessonId: 'lesson', ...fields }) as LessonActive;
const afterEntryQuizz = progress({ entryQuizzAnswers: [answered('before')] });
const afterReading = progress({ ...afterEntryQuizz, viewedContent: [{ _chapterId: 'whole' }] });
const afterChapter = progress({ ...afterReading, answers: [answered('after')] });

let store: AppStore;

function start(windowDimensions = PHONE) {
  store = initStore();
  store.dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions });
  mountNavigationTree(store);
}

const run = (action: Thunk) => act(() => store.dispatch(action));
const openLesson = () => act(() => navigate('Lesson', { lessonId: 'lesson' }));
const paramsOf = (name: string) => getStateUntilRoute(getNavigationState(), name)?.routes.at(-1)?.params;

test.each([
  ['several chapters, on a phone', PHONE, lessonOf(whole, reading), {}, 'LessonSummary'],
  ['one chapter', PHONE, lessonOf(reading), {}, 'LessonChapter[LessonContent]'],
  ['a large screen', DESKTOP, lessonOf(whole, reading), {}, 'LessonChapter[LessonEntryQuizz]'],
  ['a live session, on a large screen', DESKTOP, lessonOf(whole, reading), { liveSessionId: 'live' }, 'LessonSummary'],
])('goToLesson with %s', (_case, window, lesson, params, opened) => {
  start(window);
  run(goToLesson(lesson, params));
  expect(describeStack()).toBe(`Home Lesson[${opened}]`);
  expect(paramsOf('Lesson')).toMatchObject({ lessonId: 'lesson', ...params });
});

test.each([
  ['a chapter not begun', progress({}), 'LessonEntryQuizz'],
  ['its entry quiz done', afterEntryQuizz, 'LessonContent'],
  ['its content read', afterReading, 'LessonEndQuizz'],
  ['a completed chapter', afterChapter, 'LessonEntryQuizz'],
])('goToChapter with %s', (_case, lessonActive, part) => {
  start();
  openLesson();
  run(goToChapter({ lesson: lessonOf(reading, whole), lessonActive, chapterIndex: 1 }));
  expect(describeStack()).toBe(`Home Lesson[LessonSummary LessonChapter[${part}]]`);
  expect(paramsOf('LessonChapter')).toMatchObject({ chapterIndex: 1 });
});

test('a part that the chapter lacks gives way to the next, and the last to the summary', () => {
  const lesson = lessonOf(exam, reading);
  start();
  openLesson();

  run(goToChapter({ lesson, chapterIndex: 2 }));
  expect(describeStack()).toBe('Home Lesson[LessonSummary]');

  run(goToEntryQuizz({ lesson, chapterIndex: 0 }));
  expect(describeStack()).toBe('Home Lesson[LessonSummary LessonChapter[LessonEndQuizz]]');

  run(goToEndQuizz({ lesson, chapterIndex: 1, lessonActive: progress({}) }));
  expect(describeStack()).toBe('Home Lesson[LessonSummary]');
});

test.each([
  ['the next chapter to do', lessonOf(whole, reading), 1],
  ['the first chapter, when all are done', lessonOf(whole), 0],
])('on a large screen the way back to the summary opens %s', (_case, lesson, chapterIndex) => {
  start(DESKTOP);
  openLesson();
  run(backToLessonSummary({ lesson, lessonActive: afterChapter }));
  expect(paramsOf('LessonChapter')).toMatchObject({ chapterIndex });
});

test('on a phone it closes a lesson of one chapter', () => {
  start();
  openLesson();
  run(backToLessonSummary({ lesson: lessonOf(whole), lessonActive: afterChapter }));
  expect(describeStack()).toBe('Home');
});

test('closeLesson also drops the start page, and leaves the page below as it was', () => {
  start();
  act(() => navigate('TrackPage', { trackId: 'track' }));
  act(() => navigate('LessonStart', { lessonId: 'lesson' }));
  run(closeLesson());
  expect(describeStack()).toBe('Home TrackPage LessonStart');

  openLesson();
  run(closeLesson());
  expect(describeStack()).toBe('Home TrackPage');
  expect(paramsOf('TrackPage')).toEqual({ trackId: 'track' });
});

test.each(['', 'LessonStart '])('a launch that is locked on a lesson closes it to its start page (%s)', (startPage) => {
  start();
  store.dispatch(saveAppParams({ urlLaunchParams: { integrationType: 'web-capsule-locked' }, overrides: {} }));
  if (startPage) act(() => navigate('LessonStart', { lessonId: 'lesson' }));
  openLesson();
  expect(describeStack()).toBe(`Home ${startPage}Lesson[LessonSummary]`);
  run(closeLesson());
  expect(describeStack()).toBe('Home LessonStart');
  expect(paramsOf('LessonStart')).toEqual({ lessonId: 'lesson' });
});
