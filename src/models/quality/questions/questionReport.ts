/*
 * Assembles the full report of one question by choosing which checks suit its type and joining
 * their lines. `getQuestionQualityReport` settles the location and the common rules, then
 * `checkAnswers` branches on the type and goes down to the single choices, cards or gaps. The
 * exported reports for a choice or a card can also be called alone. Valid outcomes are lines too,
 * so a report's length says nothing about its faults.
 */
import { toList } from '#/models/helpers/collections';
import {
  type Choice,
  type GapFill,
  QUESTION_TYPES,
  QUESTION_TYPES_WITHOUT_TITLE,
  type SwipeCard,
  WORDSET_GAP_TYPES,
} from '#/models/quizz/question';
import type { Quizz, QuizzName } from '#/models/quizz/quizz';
import type { Location, QualityReport } from '../reportLine';
import { QUESTION_FREE_NUMBER_QUALITY, QUESTION_FREE_TEXT_QUALITY } from './freeAnswerChecks';
import {
  QUESTION_GAPFILL_GAP_CHOICE_QUALITY,
  QUESTION_GAPFILL_GAP_QUALITY,
  QUESTION_GAPFILL_QUALITY,
} from './gapFillChecks';
import { QUESTION_CHOICE_QUALITY, QUESTION_QUALITY, type QuestionDraft } from './questionChecks';
import {
  QUESTION_SWIPECARD_CARD_QUALITY,
  QUESTION_SWIPECARD_CHOICE_QUALITY,
  QUESTION_SWIPECARD_QUALITY,
} from './swipeCardChecks';

/**
 * For a titled question with three choices outside a diagnostic, the default path gives 7 lines:
 * title, explanation, the choice list, three names and the closing diagnostic line.
 */
export function getQuestionQualityReport({
  question,
  questionIndex,
  quizzKey,
  chapterIndex,
  quizz,
}: {
  question: QuestionDraft | null | undefined;
  questionIndex?: number;
  quizzKey?: QuizzName;
  chapterIndex?: number;
  /** Only a diagnostic adds rules of its own. */
  quizz?: Quizz;
}): QualityReport {
  // No question gives an empty report, which `isReportValid` accepts.
  if (!question) return [];
  // Checks know the quizz key as `quizzType`. Positions left undefined here are dropped when the
  // line is built.
  const at = { chapterIndex, questionIndex, quizzType: quizzKey };
  return [
    ...(QUESTION_TYPES_WITHOUT_TITLE.has(question.type) ? [] : [QUESTION_QUALITY.title({ ...at, question })]),
    QUESTION_QUALITY.explanation({ ...at, question }),
    ...checkAnswers(question, quizz, at),
  ];
}

/**
 * The content type belongs to the question, not the choice, so it is passed separately. Without it
 * the name is checked.
 */
export const getQuestionChoiceQualityReport = ({
  questionChoice,
  questionContentType,
  ...at
}: { questionChoice: Choice; questionContentType?: string } & Location): QualityReport => [
  questionContentType === 'image'
    ? QUESTION_CHOICE_QUALITY.icons({ ...at, questionImageChoice: questionChoice })
    : QUESTION_CHOICE_QUALITY.name({ ...at, questionChoice }),
];

/**
 * Here the content type comes from the card itself. The two checks expect the card under different
 * keys, hence `card` and `swipeCardCard`.
 */
export const getQuestionSwipeCardCardQualityReport = ({
  card,
  ...at
}: { card: SwipeCard } & Location): QualityReport => [
  card?.contentType === 'image'
    ? QUESTION_SWIPECARD_CARD_QUALITY.icons({ ...at, card })
    : QUESTION_SWIPECARD_CARD_QUALITY.name({ ...at, swipeCardCard: card }),
];

export const getQuestionSwipeCardChoiceQualityReport = ({
  choice,
  ...at
}: { choice: Choice } & Location): QualityReport => [
  QUESTION_SWIPECARD_CHOICE_QUALITY.label({ ...at, swipeCardChoice: choice }),
];

function checkAnswers(question: QuestionDraft, quizz: Quizz | undefined, at: Location): QualityReport {
  // Extra fields such as the question do not leak into the lines, because `buildQualityReportLine`
  // copies only the location, status, edit type and code. That is why one context can serve
  // several checks.
  const context = { ...at, question, quizz };

  switch (question.type) {
    case QUESTION_TYPES.GAP_FILL:
      return checkGapFill(question.gapFill, at);

    case QUESTION_TYPES.SWIPECARDS: {
      const swipeCard = question.swipeCards;
      // With two cards and two choices outside a diagnostic this gives 7 lines: two for the lists,
      // two for the cards, one from the diagnostic check and two for the choices.
      return [
        QUESTION_SWIPECARD_QUALITY.cards({ ...at, swipeCard }),
        QUESTION_SWIPECARD_QUALITY.choices({ ...at, swipeCard }),
        ...toList(swipeCard?.cards).flatMap((card) => getQuestionSwipeCardCardQualityReport({ ...at, card })),
        ...QUESTION_QUALITY.diagnostic(context),
        ...toList(swipeCard?.choices).flatMap((choice) => getQuestionSwipeCardChoiceQualityReport({ ...at, choice })),
      ];
    }

    case QUESTION_TYPES.TRUEFALSE:
      return [
        QUESTION_QUALITY.choices(context),
        ...(question.contentType === 'image' ? [QUESTION_QUALITY.trueFalseWithImage(context)] : []),
        ...QUESTION_QUALITY.diagnostic(context),
      ];

    case QUESTION_TYPES.ORDER:
      // The choice list check is not run here, as it would demand a choice marked good.
      return checkEachChoice(question, at);

    case QUESTION_TYPES.IMAGE_MAP:
      return [QUESTION_QUALITY.imageMapImage(context), QUESTION_QUALITY.imageMapChoices(context)];

    case QUESTION_TYPES.FREE_NUMBER: {
      const { value, label, validationRange } = QUESTION_FREE_NUMBER_QUALITY;
      // The three checks share one subject. They need the question too, since surveys are excused
      // from the value and range rules.
      return [value, label, validationRange].map((check) => check({ ...context, freeNumber: question.freeNumber }));
    }

    case QUESTION_TYPES.FREE_TEXT:
      return [QUESTION_FREE_TEXT_QUALITY.acceptedAnswers({ ...context, freeText: question.freeText })];

    // Simple and multiple choices, the two scales, and a question that has no type yet
    default:
      return [
        QUESTION_QUALITY.choices(context),
        ...checkEachChoice(question, at),
        ...QUESTION_QUALITY.diagnostic(context),
      ];
  }
}

/**
 * Passes the index from 0, and the line shows it from 1: the first choice is reported as 1.
 */
const checkEachChoice = ({ choices, contentType }: QuestionDraft, at: Location) =>
  toList(choices).flatMap((questionChoice, choiceIndex) =>
    getQuestionChoiceQualityReport({ ...at, questionChoice, choiceIndex, questionContentType: contentType }),
  );

const checkGapFill = (gapFillData: GapFill | undefined, at: Location) => [
  QUESTION_GAPFILL_QUALITY.text({ ...at, gapFillData }),
  QUESTION_GAPFILL_QUALITY.gaps({ ...at, gapFillData }),
  ...toList(gapFillData?.gaps).flatMap((gap) => {
    // Only word gaps have their labels checked. For two choices, one good and labelled, the other
    // without a label, the gap gives a line for missing values, then a valid label line and an
    // empty label line.
    const words = WORDSET_GAP_TYPES.has(gap?.type) ? toList(gap.choices) : [];
    return [
      QUESTION_GAPFILL_GAP_QUALITY.choices({ ...at, gap }),
      ...words.map((choice) => QUESTION_GAPFILL_GAP_CHOICE_QUALITY.label({ ...at, choice })),
    ];
  }),
];
