/*
 * Checks that selections from a long list show the latest progress although their order or filter
 * was worked out on an earlier list. The states differ from `before` in the progress of one
 * lesson, and in the last test also in a title.
 */
import type { RootState } from '#/store/types';
import { aLesson, byId, byLesson, holding, idOf, idsOf, progressIn, stateWith } from '#test/catalogueFixtures';
import { getAllAvailableLessons } from '../mergedLessons';
import { filterFromTrack } from './filters';
import { sortLessonsByTitle } from './orders';

/**
 * 300 is above `LONG_LIST`, below which no earlier list is looked up. Titles run down from 999 to
 * 700, so 'Lesson 999' is first here, belongs to 'even' and comes last by title.
 */
const lessons = Array.from({ length: 300 }, (_, n) =>
  aLesson(`Lesson ${999 - n}`, { _accessingTrackIds: idsOf(n % 2 ? 'odd' : 'even') }),
);
const before = stateWith(holding(lessons));

const afterAnswer = (achieved: number) =>
  stateWith({ lessonsActive: { lessonsActiveTemp: byLesson(progressIn('Lesson 999', { achieved })) } }, before);

const byTitle = (state: RootState) => sortLessonsByTitle(getAllAvailableLessons(state), 'en');
const ofTrack = (state: RootState, track: string) => filterFromTrack(getAllAvailableLessons(state), idOf(track));

test('long lists show the latest progress, and those that an answer does not touch keep their identity', () => {
  const states = [before, afterAnswer(30), afterAnswer(60)];

  expect(states.map((state) => byTitle(state).at(-1)?.lessonActive?.achieved)).toEqual([undefined, 30, 60]);
  expect(states.map((state) => ofTrack(state, 'even')[0]?.lessonActive?.achieved)).toEqual([undefined, 30, 60]);
  // `toBe` compares identity: the answer concerns a lesson of 'even', so the array for 'odd' must
  // be the same one.
  expect(ofTrack(afterAnswer(90), 'odd')).toBe(ofTrack(before, 'odd'));
});

test('a long list is put in order again when a lesson itself changes', () => {
  // Sorted once beforehand, so that there is an old order which could wrongly be reused.
  byTitle(before);
  const renamed = byId(...lessons, { ...lessons[0]!, title: 'A new title' });
  const state = stateWith({ lessonsPrivate: { lessonsPrivate: renamed } }, afterAnswer(30));

  expect(byTitle(state)[0]?.title).toBe('A new title');
});
