import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs `react` after each render in which `value` is another than before, so never after the first. */
export function useOnChange(value: unknown, react: () => void) {
  const previous = useRef(value);
  const onChange = useEffectEvent(react);
  useEffect(() => {
    if (Object.is(previous.current, value)) return;
    previous.current = value;
    onChange();
  }, [value]);
}
