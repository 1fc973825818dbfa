import type { ViewStyle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { ValueOf } from '#/models/types';
import type { Measures } from '#/views/components/hooks/useLayoutMeasure';

/** On which side of its composer a picker floats. */
export const POSITION = { TOP: 'top', BOTTOM: 'bottom' } as const;

export type PickerPosition = ValueOf<typeof POSITION>;

const MAX_HEIGHT = 299;
const MAX_WIDTH = 420;
const MIN_HEIGHT = 160;
const GAP = 5;

/** The composer's place where portals are drawn: they begin at the safe area's corner, not at the window's. */
export const withinSafeArea = (block: Measures, { top, left }: EdgeInsets): Measures => ({
  ...block,
  px: block.px - left,
  py: block.py - top,
});

type Surroundings = { block: Measures; position: PickerPosition; lineHeight: number; areaHeight: number };

/** On the side that is asked for, unless that leaves too little room and the other has more. */
export function placeBox({ block, position, lineHeight, areaHeight }: Surroundings): ViewStyle {
  const top = block.py + block.height - lineHeight;
  const room = { top: block.py - 2 * GAP, bottom: areaHeight - top - GAP };
  const other = position === POSITION.TOP ? POSITION.BOTTOM : POSITION.TOP;
  const side = room[position] < MIN_HEIGHT && room[other] > room[position] ? other : position;
  const height = Math.min(room[side], MAX_HEIGHT);
  return {
    left: block.px,
    top: side === POSITION.TOP ? block.py - GAP - height : top,
    width: Math.min(block.width, MAX_WIDTH),
    height,
  };
}

/** The area without the composer, whose field and buttons go on working. */
export const getAreasAround = ({ px, py, width, height }: Measures): Record<string, ViewStyle> => ({
  above: { top: 0, left: 0, right: 0, height: py },
  below: { top: py + height, left: 0, right: 0, bottom: 0 },
  before: { top: py, left: 0, width: px, height },
  after: { top: py, left: px + width, right: 0, height },
});
