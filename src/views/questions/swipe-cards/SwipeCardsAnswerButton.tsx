/*
 * Draws an answer button in the design's colours, at full width up to 300.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';

type Props = { text: string; design: Design; onPress: () => void; style?: StyleProp<ViewStyle> };

export function SwipeCardsAnswerButton({ text, design, onPress, style }: Props) {
  // The caller's `style` comes after the button's own, so it wins where both set a value.
  return (
    <RoundedButton
      text={text}
      textNbOfLines={0}
      bgColor={design.mainColor}
      textColor={design.mainColorText}
      btnStyle={[styles.button, style]}
      textStyle={styles.text}
      onPress={onPress}
    />
  );
}

/**
 * The automatic height lets the button grow with a long label, while a short one still gets 50.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    maxWidth: 300,
    height: 'auto',
    minHeight: 50,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 50,
    outlineOffset: 2,
  },
  text: { fontSize: 17, lineHeight: 20, fontWeight: 'bold', letterSpacing: -0.25 },
});
