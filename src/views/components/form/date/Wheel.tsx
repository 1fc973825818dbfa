/*
 * Shows the numbers from `min` to `max` as a scrolling column and reports the one that comes to
 * rest in the middle. `value` belongs to the caller: a layout effect scrolls to it, and scrolling,
 * a click or a key all end in `choose`, which clamps the number and calls `onChange`. The effect's
 * own scrolling starts the timer too, but it lands on the current value and so reports nothing.
 */
import { type CSSProperties, type KeyboardEvent, useId, useLayoutEffect, useRef } from 'react';
import { useStableCallback } from '../../hooks/useStableCallback';
import { useTimeout } from '../../hooks/useTimeout';
import { darkGrey300 } from '../../theme/palette';

export const ROW_HEIGHT = 40;
const ROWS_AROUND = 2;
const REST_MS = 120;

/**
 * The infinite steps work because `choose` clamps the sum to `min` or `max`.
 */
const KEY_STEPS: Readonly<Record<string, number>> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -10,
  PageDown: 10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

type Props = {
  label: string;
  value: number;
  min: number;
  max: number;
  textOf?: (value: number) => string;
  color: string;
  flex?: number;
  onChange: (value: number) => void;
};

/** For browsers only: a column of whole numbers, turned by scrolling, clicking or the keys. The middle one is chosen. */
export function Wheel({ label, value, min, max, textOf = String, color, flex = 1, onChange }: Props) {
  const id = useId();
  const column = useRef<HTMLDivElement>(null);
  const { startTimeout, stopTimeout } = useTimeout(REST_MS);

  useLayoutEffect(() => {
    // The padding of two rows lets the first row reach the middle, so the offset is simply rows
    // times height: value 5 with `min` 1 scrolls to 160.
    column.current?.scrollTo({ top: (value - min) * ROW_HEIGHT });
  }, [value, min]);

  const choose = (wanted: number) => {
    // A timer left over from scrolling could otherwise choose again after a click or a key.
    stopTimeout();
    const allowed = Math.min(max, Math.max(min, wanted));
    if (allowed !== value) onChange(allowed);
  };
  const chooseMiddle = useStableCallback(() => {
    // An offset of 170 is 4.25 rows, which rounds to 4 and with `min` 1 gives 5.
    if (column.current) choose(min + Math.round(column.current.scrollTop / ROW_HEIGHT));
  });
  const chooseAtRest = () => {
    // Each scroll event restarts the wait, so the choice is made once the column has been still
    // for `REST_MS`.
    stopTimeout();
    startTimeout(chooseMiddle);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    const step = KEY_STEPS[event.key];
    if (!step) return;
    // Keeps the browser from scrolling the column by the same key.
    event.preventDefault();
    choose(value + step);
  };

  return (
    <div
      ref={column}
      role="listbox"
      tabIndex={0}
      aria-label={label}
      aria-activedescendant={`${id}-${value}`}
      onKeyDown={onKeyDown}
      onScroll={chooseAtRest}
      style={{ ...columnStyle, flex }}
    >
      {Array.from({ length: max - min + 1 }, (_, index) => min + index).map((row) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents lint/a11y/useFocusableInteractive: the list has the focus and the keys
        <div
          key={row}
          id={`${id}-${row}`}
          role="option"
          aria-selected={row === value}
          onClick={() => choose(row)}
          style={row === value ? { ...rowStyle, color, fontWeight: 700 } : rowStyle}
        >
          {textOf(row)}
        </div>
      ))}
    </div>
  );
}

/**
 * `border-box` counts the padding into the height: of five rows, 200 in all, 40 remain for the
 * middle one.
 */
const columnStyle: CSSProperties = {
  position: 'relative',
  boxSizing: 'border-box',
  height: (2 * ROWS_AROUND + 1) * ROW_HEIGHT,
  paddingBlock: ROWS_AROUND * ROW_HEIGHT,
  overflowY: 'auto',
  overflowAnchor: 'none',
  overscrollBehavior: 'contain',
  scrollSnapType: 'y mandatory',
  scrollbarWidth: 'none',
  borderRadius: 8,
  outlineOffset: -2,
};

const rowStyle: CSSProperties = {
  font: `17px/${ROW_HEIGHT}px system-ui, sans-serif`,
  textAlign: 'center',
  whiteSpace: 'nowrap',
  color: darkGrey300,
  cursor: 'pointer',
  userSelect: 'none',
  scrollSnapAlign: 'center',
};
