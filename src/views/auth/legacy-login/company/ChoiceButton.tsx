/*
 * Draws the common button of the login choices and defines the props that its variants share.
 */
import { StyleSheet } from 'react-native';
import type { LoginButtonStyles } from '#/models/launch/loginOverrides';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { loginButtonBackground } from '#/views/components/theme/palette';

export type ChoiceLook = { loginLabel: string; loginStyles?: LoginButtonStyles };

/**
 * One set of props for both platform versions of the Google button, so the caller need not know
 * which one it gets.
 */
export type GoogleButtonProps = ChoiceLook & { goToNextPage: () => void; onPress: () => void };

export function ChoiceButton({ loginLabel, loginStyles, onPress }: ChoiceLook & { onPress: () => void }) {
  return (
    <RoundedButton
      text={loginLabel}
      textNbOfLines={3}
      btnStyle={[styles.button, loginStyles?.btnStyle]}
      textStyle={loginStyles?.btnTextStyle}
      onPress={onPress}
    />
  );
}

/**
 * These are defaults: loginStyles.btnStyle follows them in the style list, so a configured width
 * of 200 replaces 280 while the height stays 55.
 */
const styles = StyleSheet.create({
  button: { width: 280, height: 55, marginVertical: 10, paddingHorizontal: 16, backgroundColor: loginButtonBackground },
});
