import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The place and size of the view that is given `onLayout`: zeros until it has been laid out. */
export function useLayout() {
  const [{ x, y, width, height }, setLayout] = useState({ x: 0, y: 0, width: 0, height: 0 });
  const onLayout = (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout);
  return { onLayout, x, y, width, height };
}
