import { translate } from '#/i18n/translate';
import { getAnswerLabel } from './answerLabels';

test.each([
  [{ isChosen: true, votes: -2 }, 'Most helpful answer | Among 4 answers'],
  [{ votes: -1 }, 'Best rated answer | Among 4 answers'],
  [{}, 'Most recent answer | Among 4 answers'],
  [{ index: 1, votes: 3 }, 'Other answers (3)'],
  [{ index: 2, votes: 3 }, undefined],
])('above %j stands %p', (row, expected) => {
  const label = getAnswerLabel({ isChosen: false, votes: 0, index: 0, nbAnswers: 4, ...row });
  expect(label && translate(label.key, { count: label.count })).toBe(expected);
});
