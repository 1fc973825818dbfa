import { useRef } from 'react';
import { ActivityIndicator, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import type { PullToRefreshProps } from './PullToRefreshView';

const MIN_PULL_DISTANCE = 60;

/** A browser's scroll view has no refresh control: a finger that is drawn down from the top asks for a refresh. */
export function PullToRefreshView({
  design,
  isDisabled,
  isRefreshing,
  onRefresh,
  topOffset,
  children,
}: PullToRefreshProps) {
  const start = useRef<{ pageX: number; pageY: number }>(undefined);

  const begin = ({ nativeEvent, currentTarget, target }: GestureResponderEvent) => {
    // The touches of a sheet that the page has opened arrive here too.
    const isOnPage = currentTarget instanceof Node && target instanceof Node && currentTarget.contains(target);
    start.current = isOnPage && !isDisabled && !isRefreshing ? nativeEvent.changedTouches[0] : undefined;
  };
  const end = ({ nativeEvent }: GestureResponderEvent) => {
    const [from, to] = [start.current, nativeEvent.changedTouches[0]];
    if (from && to && to.pageY - from.pageY > Math.max(MIN_PULL_DISTANCE, Math.abs(to.pageX - from.pageX))) onRefresh();
  };

  return (
    <View onTouchStart={begin} onTouchEnd={end} style={styles.root}>
      {children}
      {isRefreshing && (
        <View aria-hidden style={[styles.indicator, { top: topOffset }]}>
          <ActivityIndicator color={design.mainColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  indicator: {
    position: 'absolute',
    alignSelf: 'center',
    marginTop: 12,
    padding: 8,
    borderRadius: 18,
    backgroundColor: white,
    pointerEvents: 'none',
    ...elevationStyles.lvl3,
  },
});
