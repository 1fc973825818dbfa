import { StyleSheet } from 'react-native';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';

const PRESS_DEBOUNCE_MS = 725;

export function LessonCommonActionBtn({ btnStyle, textStyle, iconStyle, ...button }: RoundedButtonProps) {
  return (
    <RoundedButton
      debounceTime={PRESS_DEBOUNCE_MS}
      {...button}
      size="large"
      btnStyle={btnStyle}
      textStyle={[styles.text, textStyle]}
      iconStyle={[styles.icon, iconStyle]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 17, lineHeight: 19, fontWeight: 'bold' },
  icon: { width: 20, height: 20 },
});
