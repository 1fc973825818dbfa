/*
 * Works out the right answer to a question in the form in which a learner would submit it, with
 * one case for each type that needs its own. Missing answer data gives an empty list, 0 or an
 * empty text, not an error.
 */
import type { Question } from '#/models/quizz/question';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';
import { filterGoodChoices } from '#/models/quizz/rules/choices';
import { getConvertedGapFillAnswers, getGapFillGoodAnswerMap } from '#/models/quizz/rules/gapFill';
import { getAcceptedAnswersPoints } from '#/models/quizz/rules/imageMap';

/** What a learner who knows the answer selects. Where none is right, `whim` picks one of the choices. */
export function rightSelection(question: Question, whim = 0): readonly SelectedChoice[] {
  const choices = question.choices ?? [];
  switch (question.type) {
    case 'order':
      // The choices are stored in the right order.
      return choices;
    case 'swipecards':
      return question.swipeCards?.cards?.map(({ choice = 0 }) => ({ value: choice })) ?? [];
    case 'gap-fill':
      return getConvertedGapFillAnswers(question, getGapFillGoodAnswerMap(question));
    case 'free-number':
      return [{ value: question.freeNumber?.value ?? 0 }];
    case 'free-text':
      return [{ value: question.freeText?.acceptedAnswers?.[0]?.value ?? '' }];
    case 'image-map': {
      // Only the answers matter here, so a canvas of 1 by 1 will do.
      const zones = getAcceptedAnswersPoints({ question, canvasWidth: 1, canvasHeight: 1 });
      const names = zones.map(({ pointList, position }) => ({ value: pointList[0]?.value ?? '', position }));
      return [...filterGoodChoices(choices), ...names];
    }
    default:
      // `whim` wraps around: 5 among three choices picks index 2. Without choices the result is
      // empty.
      return choices.some(({ good }) => good)
        ? filterGoodChoices(choices)
        : choices.filter((_, index) => index === whim % choices.length);
  }
}
