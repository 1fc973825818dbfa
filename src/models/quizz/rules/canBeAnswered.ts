import { type Gap, IGapType, type Position, QUESTION_TYPES, type Question, WORDSET_GAP_TYPES } from '../question';
import { getGapFromTag, getOrderedGapsTag } from './gapFill';
import { getAllPoints } from './imageMap';
import { selectAnswerImage } from './questionImages';

/** False where the author has left out what the learner would need to give any answer, and so to move on. */
export function canBeAnswered(question: Question): boolean {
  switch (question.type) {
    case QUESTION_TYPES.SIMPLE:
    case QUESTION_TYPES.MULTIPLE:
    case QUESTION_TYPES.ORDER:
    case QUESTION_TYPES.EVALUATION:
    case QUESTION_TYPES.SATISFACTION:
      return Boolean(question.choices?.length);
    case QUESTION_TYPES.SWIPECARDS:
      return Boolean(question.swipeCards?.cards?.length) && (question.swipeCards?.choices?.length ?? 0) >= 2;
    case QUESTION_TYPES.GAP_FILL:
      return getOrderedGapsTag(question).some((tag) => canBeFilled(getGapFromTag(question, tag)));
    case QUESTION_TYPES.IMAGE_MAP: {
      const zones = getAllPoints({ question, canvasWidth: 1, canvasHeight: 1, onlyGood: true });
      const hasPicture = Boolean(selectAnswerImage(question, 'mobile'));
      return hasPicture && zones.length > 0 && zones.every(({ position }) => isOnPicture(position));
    }
    case QUESTION_TYPES.TRUEFALSE:
    case QUESTION_TYPES.FREE_NUMBER:
    case QUESTION_TYPES.FREE_TEXT:
      return true;
    default:
      // A type that a later version of the platform has added: it has its own notice.
      question.type satisfies undefined;
      return true;
  }
}

const canBeFilled = (gap: Gap | undefined) =>
  WORDSET_GAP_TYPES.has(gap?.type) ? Boolean(gap?.choices?.length) : gap?.type === IGapType.FREE_TEXT;

const isOnPicture = ({ top, left, width = 0, height = 0 }: Position) =>
  Math.min(left + width, 1) > Math.max(left, 0) && Math.min(top + height, 1) > Math.max(top, 0);
