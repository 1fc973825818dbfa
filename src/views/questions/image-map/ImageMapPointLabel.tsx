import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Position } from '#/models/quizz/question';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, white } from '#/views/components/theme/palette';

type Props = {
  text: string;
  color?: string;
  /** The mark that it names: the label stands above it where there is room, or on its middle if `isOver`. */
  place: Position;
  isOver?: boolean;
  /** The side of the canvas, which it never leaves. */
  size: number;
  /** With it, the label asks to be removed once there has been time to read it. */
  onHide?: () => void;
};

const READING_MS = 3000;

export function ImageMapPointLabel({ text, color = bodyText, place, isOver, size, onHide }: Props) {
  const own = useLayout();
  const hide = useEffectEvent(() => onHide?.());
  useEffect(() => {
    const timer = setTimeout(() => hide(), READING_MS);
    return () => clearTimeout(timer);
  }, []);

  const { top, left, width = 0, height = 0 } = place;
  const inside = (start: number, length: number) => Math.max(Math.min(start, size - length), 0);
  const translateX = inside(left + (width - own.width) / 2, own.width);
  const beside = top > own.height ? top - own.height - 2 : top + height + 2;
  const translateY = inside(isOver ? top + (height - own.height) / 2 : beside, own.height);

  return (
    <View
      onLayout={own.onLayout}
      style={[styles.label, { opacity: own.width ? 1 : 0, transform: [{ translateX }, { translateY }] }]}
    >
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    maxWidth: 240,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: white,
    pointerEvents: 'none',
    ...elevationStyles.lvl2,
  },
  text: { fontSize: 13, fontWeight: 'bold', textAlign: 'center' },
});
