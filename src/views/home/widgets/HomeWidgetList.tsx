import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Design } from '#/models/design/design';
import { useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { useLayout } from '#/views/components/hooks/useLayout';
import { WIDGET_SIDE_PADDING } from './widgetProps';
import { WIDGETS_DATA } from './widgetsData';

type Props = {
  isLarge: boolean;
  design: Design;
  /** Without it, the list measures itself. */
  containerWidth?: number;
};

export function HomeWidgetList({ isLarge, design, containerWidth }: Props) {
  const reached = useGrowingCount(FIRST_WIDGETS, ALL_WIDGETS.length);
  const widgets = useAppSelector((state) => getShownWidgets(state, reached), shallowEqual);
  const layout = useLayout();
  const paddingHorizontal = WIDGET_SIDE_PADDING[isLarge ? 'large' : 'small'];
  const width = containerWidth ?? layout.width - 2 * paddingHorizontal;
  const props = { design, containerWidth: width, containerStyle: isLarge ? styles.large : styles.small };

  // The handler stays when a width is given: a browser never measures a view that was mounted without one.
  return (
    <View onLayout={layout.onLayout} style={{ paddingHorizontal }}>
      {width > 0 &&
        widgets.map(([name, { SmallComponent, LargeComponent }]) => {
          const Widget = isLarge ? LargeComponent : SmallComponent;
          return (
            Widget && (
              <BlockBoundary key={name}>
                <Widget {...props} />
              </BlockBoundary>
            )
          );
        })}
    </View>
  );
}

/** Shown or not: one that comes late must not take the place of another. */
const FIRST_WIDGETS = 4;
const ALL_WIDGETS = Object.entries(WIDGETS_DATA);

/**
 * Lets what lies below the first screen follow it one by one, so that a press need not wait for all of it. After a
 * second, the rest comes at once. A deferred value would start again with each urgent update, and on a busy device
 * never end.
 */
function useGrowingCount(first: number, last: number) {
  const [count, setCount] = useState(first);
  const [deadline] = useState(() => Date.now() + 1000);
  useEffect(() => {
    if (count >= last) return;
    const timer = setTimeout(() => setCount(Date.now() < deadline ? count + 1 : last));
    return () => clearTimeout(timer);
  }, [count, last, deadline]);
  return count;
}

const getShownWidgets = (state: RootState, reached: number) =>
  ALL_WIDGETS.slice(0, reached).filter(([, { selector }]) => selector(state));

const styles = StyleSheet.create({
  small: { width: '100%', flexShrink: 0, paddingVertical: 20 },
  large: { width: '100%', flexShrink: 0, paddingVertical: 30 },
});
