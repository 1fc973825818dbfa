import { type ReactNode, useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { Unheard } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import { useLayout } from '#/views/components/hooks/useLayout';
import { PANEL_HIDDEN } from './flow/usePanels';

type Props = {
  children: ReactNode;
  /** Drawn behind the content, over the whole panel. */
  backdrop?: ReactNode;
  color: string;
  /** The space above the content. */
  top: number;
  /** The content takes all the room, rather than the width of a form. */
  fills?: boolean;
  /** Grows the panel from the top left corner. Without it the panel just stands. */
  value?: Animated.Value;
  isCurrent: boolean;
  isMoving: boolean;
  onContentBottom: (bottom: number) => void;
};

export function StepPanel({
  children,
  backdrop,
  color,
  top,
  fills,
  value,
  isCurrent,
  isMoving,
  onContentBottom,
}: Props) {
  const { width, height } = useAppSelector(getWindowDimensions);
  const content = useLayout();

  useEffect(() => {
    if (isCurrent && !fills && content.height > 0) onContentBottom(top + content.height);
  }, [isCurrent, fills, top, content.height, onContentBottom]);

  const travel = (distance: number) =>
    value?.interpolate({ inputRange: [PANEL_HIDDEN, 1], outputRange: [0, distance] }) ?? 0;
  const growth = value && {
    left: -width,
    top: -height,
    transform: [{ translateX: travel(width) }, { translateY: travel(height) }, { scale: value }],
  };

  return (
    <Animated.View aria-hidden={!isCurrent} style={[styles.panel, { backgroundColor: color }, growth]}>
      {/* Out of sight, a step keeps its state but must not take the keyboard's focus. */}
      <View style={[styles.inside, { paddingTop: top }, !isCurrent && !isMoving && styles.hidden]}>
        {backdrop}
        <View onLayout={content.onLayout} style={fills ? styles.inside : styles.form}>
          <Unheard when={!isCurrent}>{children}</Unheard>
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', width: '100%', height: '100%' },
  inside: { flex: 1 },
  hidden: { display: 'none' },
  form: { width: '100%', maxWidth: 420, alignSelf: 'center', paddingHorizontal: 28 },
});
