import Laugh from 'lucide-react-native/icons/face-grinning';
import Meh from 'lucide-react-native/icons/face-neutral';
import Frown from 'lucide-react-native/icons/face-slightly-frowning';
import Smile from 'lucide-react-native/icons/face-slightly-smiling';
import Signal from 'lucide-react-native/icons/signal';
import SignalHigh from 'lucide-react-native/icons/signal-high';
import SignalLow from 'lucide-react-native/icons/signal-low';
import SignalMedium from 'lucide-react-native/icons/signal-medium';
import { QUESTION_TYPES, type QuestionType } from '#/models/quizz/question';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { getSideOfValue } from '../true-false/sides';

const LEVELS = [SignalLow, SignalMedium, SignalHigh, Signal].map((drawing) => lineIcon(drawing));
const MOODS = [Frown, Meh, Smile, Laugh].map((drawing) => lineIcon(drawing));

/** Only the choices that are the same in every question of their type have one. */
export function getChoiceIcon(type: QuestionType | undefined, value: number): IconComponent | undefined {
  if (type === QUESTION_TYPES.TRUEFALSE) return getSideOfValue(value)?.Icon;
  if (type === QUESTION_TYPES.EVALUATION) return LEVELS[value - 1];
  if (type === QUESTION_TYPES.SATISFACTION) return MOODS[value - 1];
  return undefined;
}
