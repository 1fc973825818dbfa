import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PasswordMinimums } from '#/models/auth/legacyLoginRules';
import { brighten } from '#/models/design/colors';
import type { TextInput } from '#/views/components/form/TextInput';
import { white } from '#/views/components/theme/palette';
import { PasswordEyeButton } from '../../password/PasswordEyeButton';
import { PasswordInfos, PasswordInfosButton } from './PasswordInfos';
import { StrengthMeter } from './StrengthMeter';
import { UnderlinedField } from './UnderlinedField';

export type NewPasswordProps = Required<PasswordMinimums> & {
  password: string;
  accountCreationColor: string;
  updatePassword: (password: string) => void;
  validate: () => void;
};

type Props = NewPasswordProps & {
  ref?: Ref<TextInput>;
  testID: string;
  /** The accent of the explanation of the rules. */
  infosColor?: string;
};

/** A field for choosing a password, with its strength and the explanation of the rules. */
export function NewPasswordField({
  ref,
  testID,
  password,
  minPasswordLength,
  accountCreationColor,
  infosColor,
  updatePassword,
  validate,
}: Props) {
  const t = useTranslation();
  const [showPassword, setShowPassword] = useState(false);
  const [displayPasswordInfos, setDisplayPasswordInfos] = useState(false);
  const label = t('global-user:login.passwordChoosePlaceholder');
  return (
    <>
      <UnderlinedField
        ref={ref}
        testID={testID}
        aria-label={label}
        placeholder={label}
        value={password}
        secureTextEntry={!showPassword}
        autoComplete="new-password"
        returnKeyType="send"
        onChangeText={(text) => updatePassword(text.trimStart())}
        onSubmitEditing={validate}
        accessory={
          <PasswordEyeButton isRevealed={showPassword} color={white} onPress={() => setShowPassword(!showPassword)} />
        }
      />
      <View style={styles.row}>
        <StrengthMeter password={password} minLength={minPasswordLength} barColor={brighten(accountCreationColor, 2)} />
        <PasswordInfosButton onPress={() => setDisplayPasswordInfos(!displayPasswordInfos)} />
      </View>
      {displayPasswordInfos && (
        <PasswordInfos
          minPasswordLength={minPasswordLength}
          color={infosColor}
          onClose={() => setDisplayPasswordInfos(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4, marginBottom: -8 },
});
