/*
 * Checks which recommended lessons reach the learner: the fetched ones or, failing those, the ones
 * within the lesson.
 */
import { aLesson, holding, names, progressIn, stateWith } from '#test/catalogueFixtures';
import { getLessonsFromLessonRecommandations } from './recommandations';

const [first, second, done, gone] = ['first', 'second', 'done', 'gone'].map((title) => aLesson(title));
const lesson = aLesson('played', { relatedContent: { lessons: [second!] } });

test.each([
  ['those that can still be done, in the order of the catalogue', [gone!, second!, done!, first!], ['first', 'second']],
  ["the lesson's own when the fetched list is empty", [], ['second']],
  ["the lesson's own before anything is fetched", undefined, ['second']],
])('recommended are %s', (_, lessons, expected) => {
  // `gone` is missing from the catalogue and `done` is at 100, so of the four fetched lessons only
  // `first` and `second` may remain, in catalogue order.
  const state = stateWith({
    ...holding([lesson, first!, second!, done!], [progressIn('done', { achieved: 100 })]),
    lessonRecommandations: { relatedContent: lessons ? { [lesson._id]: { lessons } } : {} },
  });
  expect(names(getLessonsFromLessonRecommandations(state, lesson))).toEqual(expected);
});
