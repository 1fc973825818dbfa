import { StyleSheet } from 'react-native';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';

const PRESS_DEBOUNCE_MS = 725;

export function LessonCommonActionBtn({ btnStyle, textStyle, iconStyle, ...button }: RoundedButtonProps) {
  return (
    <RoundedButton
      debounceTime={PRESS_DEBOUNCE_MS}
      {...button}
      btnStyle={[styles.button, btnStyle]}
      textStyle={[styles.text, textStyle]}
      iconStyle={[styles.icon, iconStyle]}
    />
  );
}

const styles = StyleSheet.create({
  button: { height: ACCESSIBILITY_VALID_HEIGHT, borderRadius: ACCESSIBILITY_VALID_HEIGHT / 2 },
  text: { fontSize: 17, lineHeight: 19, fontWeight: 'bold' },
  icon: { width: 20, height: 20 },
});
