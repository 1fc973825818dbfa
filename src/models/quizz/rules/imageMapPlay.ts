import type { Maybe } from '#/models/types';
import { type Answer, BAD_POINT_VALUE } from '../answer';
import { POINT_TYPE, type Position, type Question } from '../question';
import type { SelectedChoice } from './answerResults';
import { filterGoodChoices } from './choices';
import {
  type AnswerPoint,
  getAllPoints,
  type ImageMapPoint,
  isPointAtClickPosition,
  normalizePoint,
  selectDenormalizedPoints,
} from './imageMap';
import {
  createAcceptedAnswerPointsFromAnswer,
  createErrorPointsFromAnswer,
  createSuccessPointsFromAnswer,
  getNbrOfBadFreeTextPoints,
  getNbrOfGoodFreeTextPoints,
} from './imageMapAnswers';

/** A zone that was tapped, or a miss, whose position has no size. */
export type Pin = { readonly value: number | string; readonly position: Position; readonly name?: string };

/** What the learner has done on an image map, in the pixels of a canvas whose side is `size`. */
export type Marks = {
  readonly size: number;
  /** The zones found; where the verdict is withheld, every pin. */
  readonly successPoints: readonly Pin[];
  readonly errorPoints: readonly Pin[];
  /** Newest last. */
  readonly acceptedAnswersPoints: readonly AnswerPoint[];
};

/** `isNeutral`: right and wrong don't show, and no attempt is counted. */
export type ImageMapRules = { readonly question: Question; readonly isNeutral?: boolean };

export function restoreMarks({ question, isNeutral }: ImageMapRules, answer: Maybe<Answer>, size: number): Marks {
  const zones = selectDenormalizedPoints(question.choices, size, size);
  // A recorded pin stands in the pixels of whichever canvas it was placed on: only its value is sure.
  const found = createSuccessPointsFromAnswer(answer).flatMap(({ value }) =>
    zones
      .filter((zone) => zone.value === value)
      .slice(0, 1)
      .map(pinOn),
  );
  const missed = createErrorPointsFromAnswer(answer).flatMap(({ value, position }) =>
    position
      ? { value, position: { ...position, top: Math.min(position.top, size), left: Math.min(position.left, size) } }
      : [],
  );
  return {
    size,
    successPoints: isNeutral ? [...found, ...missed] : found,
    errorPoints: isNeutral ? [] : missed,
    acceptedAnswersPoints: createAcceptedAnswerPointsFromAnswer({ answer, question, containerSize: size }),
  };
}

/** The same marks on a canvas of another size. */
export function resizeMarks(marks: Marks, size: number): Marks {
  if (size === marks.size) return marks;
  const ratio = marks.size / size;
  const resize = <Point extends Pin>(point: Point) =>
    normalizePoint({ point, canvasWidth: ratio, canvasHeight: ratio });
  return {
    size,
    successPoints: marks.successPoints.map(resize),
    errorPoints: marks.errorPoints.map(resize),
    acceptedAnswersPoints: marks.acceptedAnswersPoints.map(resize),
  };
}

export const pinOn = (zone: { value: number; position: Position; name?: string; label?: string }): Pin => ({
  value: zone.value,
  position: zone.position,
  name: zone.name || zone.label,
});

/** The zone that a tap means: a good one before any other, and none that has its pin already. */
export function findTappedZone(question: Question, size: number, pins: readonly Pin[], clickX: number, clickY: number) {
  const hit = getAllPoints({ question, canvasWidth: size, canvasHeight: size }).filter((point) =>
    isPointAtClickPosition({ point, clickX, clickY }),
  );
  const isOpen = (zone: ImageMapPoint) =>
    zone.type === POINT_TYPE.FREE_TEXT || !pins.some(({ value }) => value === zone.value);
  const open = hit.filter(isOpen);
  return { isHit: hit.length > 0, zone: open.find((zone) => zone.type === POINT_TYPE.CHOICE && zone.good) ?? open[0] };
}

/** Where the verdict is withheld there are as many pins as good zones, and one more takes the oldest away. */
export function addPin({ question, isNeutral }: ImageMapRules, marks: Marks, pin: Pin, isRight: boolean): Marks {
  if (isNeutral) {
    const room = Math.max(filterGoodChoices(question.choices).length, 1);
    return { ...marks, successPoints: [...marks.successPoints, pin].slice(-room) };
  }
  return isRight
    ? { ...marks, successPoints: [...marks.successPoints, pin] }
    : { ...marks, errorPoints: [...marks.errorPoints, pin] };
}

/** Where attempts count, a wrong name stays on the list, and so keeps costing one. Elsewhere a blank takes it away. */
export function addName({ isNeutral }: ImageMapRules, marks: Marks, point: AnswerPoint): Marks {
  const kept = marks.acceptedAnswersPoints.filter(({ _id }) => !isNeutral || _id !== point._id);
  return { ...marks, acceptedAnswersPoints: String(point.value ?? '').trim() ? [...kept, point] : kept };
}

export function getLivesLeft({ question, isNeutral }: ImageMapRules, marks: Marks) {
  const mistakes = marks.errorPoints.length + getNbrOfBadFreeTextPoints(marks.acceptedAnswersPoints);
  return isNeutral ? 1 : Math.max((question.allowedAttempt || 1) - mistakes, 0);
}

/** Every zone is found, or no attempt is left. */
export function isImageMapOver(rules: ImageMapRules, marks: Marks) {
  const zones = getAllPoints({ question: rules.question, canvasWidth: 1, canvasHeight: 1, onlyGood: true });
  const found = marks.successPoints.length + getNbrOfGoodFreeTextPoints(marks.acceptedAnswersPoints);
  return found >= zones.length || getLivesLeft(rules, marks) === 0;
}

/** The selection to report. Mistakes are part of it only when no zone was found. */
export function getImageMapSelection({
  size,
  successPoints,
  errorPoints,
  acceptedAnswersPoints,
}: Marks): SelectedChoice[] {
  const misses = errorPoints.map(({ position }) => ({ value: BAD_POINT_VALUE, position }));
  return [
    ...(successPoints.length > 0 ? successPoints : misses),
    ...acceptedAnswersPoints.map((point) => normalizePoint({ point, canvasWidth: size, canvasHeight: size })),
  ];
}
