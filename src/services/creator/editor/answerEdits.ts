/*
 * Edits the free text answers, gaps and swipe cards of a question. The exported creators turn
 * their arguments into a change of the question, and wrappers from `./edits` apply it to the right
 * one. Most changes go through `inAccepted`, `inGaps` or `inCards`, which take the nested list
 * out, pass it to a list edit and put the result back. Answers are matched by id or content, gaps
 * by tag, and cards by index.
 */
import { type Change, change, changeAt, changeWhere, replaceAt } from '#/models/creator/editor/change';
import { ensureSwipeCardsExist } from '#/models/creator/editor/guards';
import { append, removeFromList } from '#/models/creator/editor/lists';
import { toList, upsert } from '#/models/helpers/collections';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import {
  type AcceptedAnswer,
  type Choice,
  type Gap,
  POINT_TYPE,
  type Position,
  type Question,
  type SwipeCard,
} from '#/models/quizz/question';
import type { Id } from '#/models/types';
import { atQuestion, onQuestion, onQuestionIndexFirst } from './edits';

// The answers of the questions that have more than choices.

// Free text

type Accepted = { acceptedAnswer: AcceptedAnswer };

/** A zone of an image map: a choice, or the accepted answers that share a position. */
type Zone = { readonly _id?: Id; readonly type?: string; readonly pointList?: readonly AcceptedAnswer[] };

export const addQuestionFreeTextAcceptedAnswer = atQuestion(({ acceptedAnswer }: Accepted) =>
  inAccepted((answers) => append(answers, acceptedAnswer)),
);

/**
 * The answer is replaced whole, so fields missing from the new one are gone.
 */
export const updateQuestionFreeTextAcceptedAnswer = atQuestion(({ acceptedAnswer }: Accepted) =>
  inAccepted((answers) => replaceAt(answers, indexOfId(answers, acceptedAnswer), () => acceptedAnswer)),
);

/**
 * Moves the accepted answers found at the old position together, since several may share one zone
 * of the image.
 */
export const updateQuestionFreeTextAcceptedAnswersPosition = atQuestion(
  ({ oldPoint, newPoint }: Record<'oldPoint' | 'newPoint', { readonly position?: Position }>) =>
    inAccepted((answers) =>
      changeWhere(answers, ({ position }) => isSamePlace(position, oldPoint.position), { position: newPoint.position }),
    ),
);

export const removeLessonFreeTextQuestionAnswer = onQuestion((answer: AcceptedAnswer) =>
  inAccepted((answers) => removeFromList(answers, indexOfId(answers, answer))),
);

export const removeLessonFreeTextQuestionAnswerByIds = atQuestion(({ answersIds }: { answersIds: readonly Id[] }) =>
  withoutAccepted(answersIds),
);

/**
 * A free text zone stands for several accepted answers: with a `pointList` of ids a and b, both
 * are removed. Another zone is a single choice and is taken out of `choices`.
 */
export const removeAnswerChoice = atQuestion(({ choice }: { choice: Zone }) =>
  choice.type === POINT_TYPE.FREE_TEXT
    ? withoutAccepted(toList(choice.pointList).map(({ _id }) => _id))
    : ({ choices }) => ({ choices: removeFromList(choices, indexOfId(toList(choices), choice)) }),
);

// Gaps

export const updateGapFillText = onQuestionIndexFirst((text: string) => ({ gapFill }) => ({
  gapFill: { ...gapFill, text },
}));
export const addGapToQuestion = onQuestionIndexFirst((gap: Gap) => inGaps((gaps) => append(gaps, gap)));
/**
 * The tag identifies a gap, so an edit that changes the tag itself will not find the gap it came
 * from.
 */
export const updateGapFillGap = onQuestionIndexFirst((gap: Gap) =>
  inGaps((gaps) => upsert(gaps, gap, ({ tag }) => tag === gap.tag)),
);
export const removeGapFromQuestion = onQuestionIndexFirst((tag: string) => withoutGaps([tag]));
/**
 * `withoutGaps` is read here while the module loads, which works because it is a hoisted function
 * declaration.
 */
export const removeGapsFromQuestion = onQuestionIndexFirst(withoutGaps);

// Swipe cards

export const updateLessonQuestionSwipeCardsChoice = onQuestion((choices: readonly Choice[]) => ({ swipeCards }) => ({
  choices,
  swipeCards: { ...ensureSwipeCardsExist(swipeCards), choices },
}));

/**
 * A new card starts with an empty name and choice 0.
 */
export const addLessonQuestionSwipeCardsCard = onQuestion(() =>
  inCards((cards) => append(cards, { name: '', choice: 0 })),
);

export const updateLessonQuestionSwipeCardsCard = onQuestion((index: number, card: SwipeCard) =>
  inCards((cards) => replaceAt(cards, index, () => card)),
);

export const removeLessonQuestionSwipeCardsCard = onQuestion((index: number) =>
  inCards((cards) => removeFromList(cards, index)),
);

/** A card shows a picture or a text, and loses the other. */
export const updateCardContentType = onQuestionIndexFirst((index: number, contentType: string) => {
  // Any type other than `'image'` counts as text. The translated variants are emptied along with
  // the plain field, so no translation of the dropped content remains.
  const emptied = contentType === 'image' ? { name: '', name_i18n: [] } : { icons: [], icons_i18n: [] };
  return inCards((cards) => changeAt(cards, index, { ...emptied, contentType }));
});

/**
 * The result may be undefined, which the list helpers can give back; the edit receives a real list
 * in any case.
 */
type ListEdit<Item> = (list: readonly Item[]) => readonly Item[] | undefined;

/**
 * `toList` gives the edit a list to work on even when the question has no free text or no accepted
 * answers yet.
 */
function inAccepted(edit: ListEdit<AcceptedAnswer>): Change<Question> {
  return ({ freeText }) => ({
    freeText: change(freeText, { acceptedAnswers: edit(toList(freeText?.acceptedAnswers)) }),
  });
}

function inGaps(edit: ListEdit<Gap>): Change<Question> {
  return ({ gapFill }) => ({ gapFill: change(gapFill, { gaps: edit(toList(gapFill?.gaps)) }) });
}

/**
 * The cards are read from what `ensureSwipeCardsExist` returns and not from the question, so that
 * a question without swipe cards can be edited too.
 */
function inCards(edit: ListEdit<SwipeCard>): Change<Question> {
  return (question) => ({
    swipeCards: change(ensureSwipeCardsExist(question.swipeCards), ({ cards }) => ({ cards: edit(toList(cards)) })),
  });
}

/**
 * Answers without an id are kept, whatever `ids` holds. With ids a and undefined, the answers a, b
 * and one lacking an id leave b and the last one; without the `!_id` test, the undefined entry
 * would remove that one as well.
 */
function withoutAccepted(ids: readonly (Id | undefined)[]) {
  return inAccepted((answers) => answers.filter(({ _id }) => !_id || !ids.includes(_id)));
}

/**
 * Removes every gap whose tag is listed; unknown tags have no effect.
 */
function withoutGaps(tags: readonly string[]) {
  return inGaps((gaps) => gaps.filter(({ tag }) => !tags.includes(tag)));
}

/** What has never been saved may have no id yet. */
const indexOfId = (list: readonly { readonly _id?: Id }[], wanted: { readonly _id?: Id }) =>
  list.findIndex((item) => (wanted._id ? item._id === wanted._id : isDeepEqual(item, wanted)));

/**
 * Two missing positions do not count as the same place. Otherwise moving a point without a
 * position would move all the answers that have none. The four measures must be exactly equal,
 * with no tolerance.
 */
const isSamePlace = (a: Position | undefined, b: Position | undefined) =>
  a && b && a.left === b.left && a.top === b.top && a.width === b.width && a.height === b.height;
