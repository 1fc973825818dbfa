import { View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isValidPassword } from '#/models/auth/passwordRules';
import { PasswordRule } from './PasswordRule';
import { STRONG_COLOR } from './passwordStrength';

const RULE_TEXTS = [
  ['min-value', 'global-user:login.passwordStrengthGroup.ruleOne'],
  ['upper-case', 'global-user:login.passwordStrengthGroup.ruleTwo'],
  ['lowercase-value', 'global-user:login.passwordStrengthGroup.ruleThree'],
] as const;

/** The three password rules, ticked off as the password meets them. */
export function PasswordComponent({ password = '' }: { password?: string }) {
  const t = useTranslation();
  const { errorTypes } = isValidPassword(password);
  return (
    <View>
      {RULE_TEXTS.map(([rule, text]) => (
        <PasswordRule key={rule} label={t(text)} isValid={!errorTypes?.includes(rule)} color={STRONG_COLOR} />
      ))}
    </View>
  );
}
