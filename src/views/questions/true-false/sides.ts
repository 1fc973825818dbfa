/*
 * Ties each side of a true/false question to its stored value, label key and icon, with one lookup
 * from the boolean and one from the stored value.
 */
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { FALSE_VALUE, TRUE_VALUE } from '#/models/quizz/rules/choices';
import { lineIcon } from '#/views/components/icons/icon';

const TRUE_SIDE = {
  isTrue: true,
  value: TRUE_VALUE,
  labelKey: 'global-user:lesson.chapter.quizz.trueFalse.true',
  Icon: lineIcon(ThumbsUp),
} as const;

const FALSE_SIDE = {
  isTrue: false,
  value: FALSE_VALUE,
  labelKey: 'global-user:lesson.chapter.quizz.trueFalse.false',
  Icon: lineIcon(ThumbsDown),
} as const;

export const getSide = (isTrue: boolean) => (isTrue ? TRUE_SIDE : FALSE_SIDE);

/**
 * Gives undefined for a missing value or one that matches neither side.
 */
export const getSideOfValue = (value: number | undefined) =>
  [TRUE_SIDE, FALSE_SIDE].find((side) => side.value === value);
