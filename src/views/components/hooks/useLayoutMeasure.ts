import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

/** `px` and `py` are the view's place in the window. */
export type Measures = { readonly width: number; readonly height: number; readonly px: number; readonly py: number };

/** Measures at first, and again when `dependency` or the window's size changes. */
export function useLayoutMeasure(view: RefObject<View | null>, dependency: unknown) {
  const [measures, setMeasures] = useState<Measures>();
  const window = useWindowDimensions();
  const measure = () =>
    view.current?.measureInWindow((px, py, width, height) => setMeasures({ width, height, px, py }));

  const onChange = useEffectEvent(measure);
  useEffect(() => onChange(), [dependency, window]);

  return [measures, measure] as const;
}
