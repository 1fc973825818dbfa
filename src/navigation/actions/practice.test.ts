import { getActiveLesson } from '#/models/progress/selectors';
import { FETCH_LESSON, SAVE_CHAPTERS } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { aLesson } from '#test/catalogueFixtures';
import { choiceQuestion } from '#test/fixtures/progress';
import { playInChallenge } from './practice';

test('a lesson that a challenge begins draws its random questions', () => {
  const lesson = aLesson('Random', { private: true, status: 'online' });
  const quizz = { questions: ['a', 'b', 'c'].map((name) => choiceQuestion(name)), random: true, questionNumber: 2 };
  const { dispatch, getState } = initStore();
  dispatch({ type: resolve(FETCH_LESSON), payload: lesson });
  dispatch({ type: SAVE_CHAPTERS, chapters: { [lesson._id]: [{ _id: 'chapter', quizz }] } });
  dispatch(playInChallenge(lesson, { start: Date.now(), duration: 300_000 }));
  expect(getActiveLesson(getState(), lesson._id)?.drawQuestions).toHaveLength(2);
});
