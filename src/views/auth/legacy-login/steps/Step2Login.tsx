/*
 * Asks a known user for the password, with the e-mail as heading and a link for a forgotten
 * password below. The password lives with the caller, while its visibility is local state. A
 * refused login turns the area around the link into a white box, with or without a message in it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { darkBlue500, white } from '#/views/components/theme/palette';
import { PasswordEyeButton } from '../../password/PasswordEyeButton';
import { FloatingLabelField } from '../fields/FloatingLabelField';
import { useFocusWhen } from '../fields/useFocusWhen';
import type { LoginStep } from '../flow/loginState';
import { StepHeading } from './StepHeading';

type Props = {
  email: string;
  password: string;
  currentStep: LoginStep;
  /**
   * Colours the help area and the link. The general message also needs `isAccountDisabled` to be
   * falsy: with both flags set, the white box and the red link remain but the message is left out.
   */
  invalidLogin?: boolean;
  /** The refusal has a message of its own, and the password may well be right. */
  isAccountDisabled?: boolean;
  /**
   * Hides the e-mail heading while true.
   */
  keyboardDisplayed?: boolean;
  updatePassword: (password: string) => void;
  validate: () => void;
  changePassword: () => void;
};

export function Step2Login({
  email,
  password,
  currentStep,
  invalidLogin,
  isAccountDisabled,
  keyboardDisplayed,
  updatePassword,
  validate,
  changePassword,
}: Props) {
  const t = useTranslation();
  // Ties the field's focus to the step, so the condition has to name the step in which this
  // component is the one in use.
  const field = useFocusWhen(currentStep === 'step2-login');
  // Starts hidden on each mount. The eye button is there only while the password is not empty, but
  // emptying the field does not reset this value: text typed afterwards appears the way the last
  // press left it.
  const [showPassword, setShowPassword] = useState(false);
  return (
    <>
      {!keyboardDisplayed && <StepHeading>{email}</StepHeading>}
      <FloatingLabelField
        ref={field}
        testID="login.default.authentication.password.input"
        label={t('global-user:login.passwordEnterPlaceholder')}
        value={password}
        secureTextEntry={!showPassword}
        autoComplete="current-password"
        returnKeyType="next"
        onChangeText={updatePassword}
        onSubmitEditing={validate}
        accessory={
          password !== '' && (
            <PasswordEyeButton isRevealed={showPassword} color={white} onPress={() => setShowPassword(!showPassword)} />
          )
        }
      />
      <View style={[styles.help, invalidLogin && styles.refusal]}>
        {invalidLogin && !isAccountDisabled && (
          <Text role="alert" style={styles.refusalText}>
            {t('global-user:login.loginInvalid')}
          </Text>
        )}
        <Touchable testID="login.default.authentication.changepassword.touchable" hitSlop={12} onPress={changePassword}>
          <Text style={[styles.link, invalidLogin && styles.redLink]}>
            {t('global-user:login.password-forget-link')}
          </Text>
        </Touchable>
      </View>
    </>
  );
}

/**
 * `refusal` and `redLink` belong together: the link is white by default and would vanish on the
 * white box that a refusal draws.
 */
const styles = StyleSheet.create({
  help: { marginTop: 10, paddingVertical: 8, gap: 2 },
  refusal: { borderRadius: 10, backgroundColor: white },
  refusalText: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: darkBlue500 },
  link: { fontSize: 14, lineHeight: 24, textAlign: 'center', textDecorationLine: 'underline', color: white },
  redLink: { color: '#ff0000' },
});
