/** How far the needle has turned, from 0 to 1. It never lies flat. */
export function getGaugePosition(index: number, count: number) {
  if (index <= 0 || count < 2) return 0.04;
  return index >= count - 1 ? 0.96 : index / (count - 1);
}

export const FACE_COUNT = 5;

/** The stretch of the faces' timeline for a step. The last step has the last face; too many share the first. */
export function getFaceSegment(index: number, count: number) {
  const face = Math.min(Math.max(index + FACE_COUNT - count, 0), FACE_COUNT - 1);
  return { start: face / FACE_COUNT + 0.01, end: (face + 1) / FACE_COUNT - 0.01 };
}
