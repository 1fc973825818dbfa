import type { Maybe } from '#/models/types';
import { type Answer, type AnswerResult, QUIZZ_ANSWER_TYPES } from '../answer';
import { type AcceptedAnswer, type Choice, POINT_TYPE, type Position, type Question } from '../question';
import { isAnswerValueInAcceptedAnswers } from './freeAnswers';

/** A zone of an image map, in the pixels of the canvas that draws it. */
export type ImageMapPoint = ChoicePoint | FreeTextPoint;

export type ChoicePoint = Choice & {
  readonly type: typeof POINT_TYPE.CHOICE;
  readonly position: Position;
  /** The choice as the question stores it. */
  readonly choice: Choice;
};

export type FreeTextPoint = {
  readonly _id: string;
  readonly type: typeof POINT_TYPE.FREE_TEXT;
  readonly position: Position;
  readonly pointList: readonly AcceptedAnswer[];
};

/** A free-text zone with what the learner typed on it. */
export type AnswerPoint = FreeTextPoint & { readonly value: string };

type Canvas = { readonly canvasWidth: number; readonly canvasHeight: number };
type QuestionOnCanvas = Canvas & { readonly question: Question };

/** The choice zones, then the free-text zones. `onlyGood` leaves out those that are a mistake to tap. */
export function getAllPoints({ onlyGood, ...on }: QuestionOnCanvas & { onlyGood?: boolean }): ImageMapPoint[] {
  return [
    ...selectDenormalizedPoints(on.question.choices, on.canvasWidth, on.canvasHeight, onlyGood),
    ...getAcceptedAnswersPoints(on),
  ];
}

export function selectDenormalizedPoints(
  choices: Maybe<readonly Choice[]>,
  width: number,
  height: number,
  onlyGood = false,
): ChoicePoint[] {
  return (choices ?? []).flatMap((choice) =>
    choice.position && (choice.good || !onlyGood)
      ? { ...choice, type: POINT_TYPE.CHOICE, position: scale(choice.position, width, height), choice }
      : [],
  );
}

/** With their stored positions. */
export const getGoodImageMapChoicePoints = (question: Question) =>
  selectDenormalizedPoints(question.choices, 1, 1, true);

export const getAcceptedAnswersPoints = ({ question, canvasWidth, canvasHeight }: QuestionOnCanvas): FreeTextPoint[] =>
  getFreeTextZones(question).map((zone) => ({ ...zone, position: scale(zone.position, canvasWidth, canvasHeight) }));

/** The zones on which recorded texts were typed. */
export function getAcceptedAnswersPointsOfPoints({
  question,
  points,
  canvasWidth,
  canvasHeight,
}: QuestionOnCanvas & { readonly points: readonly AnswerResult[] }): AnswerPoint[] {
  return points.flatMap(({ value, position }) => {
    const zone = findFreeTextZone(question, position);
    return zone ? { ...zone, position: scale(zone.position, canvasWidth, canvasHeight), value: String(value) } : [];
  });
}

export function isPointAtClickPosition({
  point,
  clickX,
  clickY,
}: {
  readonly point: { readonly position: Position };
  readonly clickX: number;
  readonly clickY: number;
}): boolean {
  const { left, top, width = 0, height = 0 } = point.position;
  return clickX >= left && clickX <= left + width && clickY >= top && clickY <= top + height;
}

/** From the canvas's pixels to the stored form. */
export function normalizePoint<Point extends { readonly position: Position }>({
  point,
  canvasWidth,
  canvasHeight,
}: Canvas & { readonly point: Point }): Point {
  return { ...point, position: scale(point.position, 1 / (canvasWidth || 1), 1 / (canvasHeight || 1)) };
}

export function isAnswerValidAtPoint({
  normalizedPoint,
  question,
  answer,
}: {
  readonly normalizedPoint: { readonly position: Position };
  readonly question: Question;
  readonly answer: Maybe<Answer>;
}): boolean {
  const zone = findFreeTextZone(question, normalizedPoint.position);
  return zone !== undefined && isZoneNamed(zone, answer?.results ?? []);
}

/** Mistakes on the way cost attempts, not the answer: the view ends the question when they run out. */
export function areAllZonesFound(question: Question, results: readonly AnswerResult[]): boolean {
  const zones = getAllPoints({ question, canvasWidth: 1, canvasHeight: 1, onlyGood: true });
  const isFound = (zone: ImageMapPoint) =>
    zone.type === POINT_TYPE.FREE_TEXT
      ? isZoneNamed(zone, results)
      : results.some(({ type, value }) => type === QUIZZ_ANSWER_TYPES.CHOICE_REF && value === zone.value);
  return zones.length > 0 && zones.every(isFound);
}

function getFreeTextZones(question: Question): FreeTextPoint[] {
  const zones: (FreeTextPoint & { pointList: AcceptedAnswer[] })[] = [];
  for (const accepted of question.freeText?.acceptedAnswers ?? []) {
    const { _id = `zone-${zones.length}`, position } = accepted;
    if (!position) continue;
    const zone = zones.find((known) => isSamePlace(known.position, position));
    if (zone) zone.pointList.push(accepted);
    else zones.push({ _id, type: POINT_TYPE.FREE_TEXT, position, pointList: [accepted] });
  }
  return zones;
}

const findFreeTextZone = (question: Question, position: Position | undefined) =>
  getFreeTextZones(question).find((zone) => isSamePlace(zone.position, position));

const isZoneNamed = (zone: FreeTextPoint, results: readonly AnswerResult[]) =>
  results.some(
    ({ value, position }) =>
      isSamePlace(zone.position, position) &&
      isAnswerValueInAcceptedAnswers({ acceptedAnswers: zone.pointList, answerValue: value }),
  );

/** A position that has been to pixels and back differs in its last digits. */
const isSamePlace = (a: Position, b: Position | undefined) =>
  b != null &&
  (['top', 'left', 'width', 'height'] as const).every((side) => Math.abs((a[side] ?? 0) - (b[side] ?? 0)) < 1e-6);

const scale = ({ top, left, width, height }: Position, x: number, y: number): Position => ({
  top: top * y,
  left: left * x,
  ...(width !== undefined && { width: width * x }),
  ...(height !== undefined && { height: height * y }),
});
