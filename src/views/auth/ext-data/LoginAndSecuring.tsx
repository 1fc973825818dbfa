import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isSmallScreen } from '#/models/app-context/screenSelectors';
import { isValidEmail } from '#/models/auth/isValidEmail';
import { isValidPassword, PASSWORD_STATUS } from '#/models/auth/passwordRules';
import { toIsoDay } from '#/models/helpers/calendarDates';
import type { ExtDataFieldConfig } from '#/models/launch/loginOverrides';
import { getLoginConfig } from '#/models/launch/selectors';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';
import { useAppSelector } from '#/store/hooks';
import { Toggle } from '#/views/components/form/CheckBox';
import { LabeledTextInput } from '#/views/components/form/LabeledTextInput';
import { useDesign } from '#/views/components/theme/useDesign';
import { PasswordInput } from '../password/PasswordInput';
import { BirthdateField } from '../steps/BirthdateField';
import { EmailInput } from '../steps/EmailInput';
import { AsteriskIcon } from '../steps/pictograms';
import { StrengthRow } from '../steps/StrengthRow';
import { StepButton } from '../steps/stepParts';
import type { Demands, EntriesProps } from './entries';

const TEXTS = 'global-user:login.extData.secureAccount';

/** The organisation's data fields and, where the server offers it, an e-mail and a password for the next time. */
export function LoginAndSecuring({ entries, onChange, ...props }: EntriesProps & Demands & { onValidate: () => void }) {
  const { email, password, fields } = entries;
  const t = useTranslation();
  const { mainColor } = useDesign();
  const configuredFields = useAppSelector(getLoginConfig)?.validateFields ?? [];
  const isSmall = useAppSelector(isSmallScreen);
  const isKeyboardShown = useKeyboardShown();
  const [isSecuring, setIsSecuring] = useState(props.askToSecureAccount);

  const emptySecuring = () => onChange({ email: '', password: '' });
  const onShown = useEffectEvent(emptySecuring);
  useEffect(() => onShown(), []);

  const isEmailValid = isValidEmail(email);
  const isPasswordGood = isValidPassword(password).status === PASSWORD_STATUS.GOOD;
  const isComplete = configuredFields.every(({ name }) => name in fields);

  return (
    <>
      {!isKeyboardShown && !isSmall && <AsteriskIcon fill={mainColor} style={styles.icon} />}
      {configuredFields.map((field) => (
        <ExtdataFieldInput
          key={field.name}
          {...field}
          value={fields[field.name]}
          onChange={(text) => onChange({ fields: { ...fields, [field.name]: text } })}
        />
      ))}
      {props.askToSecureAccount && (
        <>
          <Toggle
            label={t(`${TEXTS}.toggleLabel`)}
            fill={mainColor}
            isChecked={isSecuring}
            onCheck={() => {
              setIsSecuring(!isSecuring);
              emptySecuring();
            }}
          />
          <View style={[styles.securing, !isSecuring && styles.off]}>
            <EmailInput
              label={t(`${TEXTS}.email`)}
              placeholder={t(`${TEXTS}.emailPlaceholder`)}
              value={email}
              editable={isSecuring}
              error={!!email && !isEmailValid}
              mainColor={mainColor}
              onChange={(email) => onChange({ email })}
            />
            <PasswordInput
              label={t(`${TEXTS}.choosePassword`)}
              placeholder={t(`${TEXTS}.choosePasswordPlaceholder`)}
              value={password}
              editable={isSecuring}
              error={!!password && !isPasswordGood}
              mainColor={mainColor}
              onChange={(text) => onChange({ password: text })}
            />
            <StrengthRow password={password} />
          </View>
        </>
      )}
      <StepButton
        text={t(props.askToValidateCgu ? 'global-user:login.createAccount' : 'global-user:validate')}
        disabled={!isComplete || (isSecuring && !(isEmailValid && isPasswordGood))}
        onPress={props.onValidate}
      />
    </>
  );
}

type FieldProps = ExtDataFieldConfig & { value?: string; onChange: (text: string) => void };

function ExtdataFieldInput({ name, fieldType, value, onChange }: FieldProps) {
  const label = useTranslation()(`global-user:${name}`, { defaultValue: name });
  const { mainColor } = useDesign();
  return fieldType === 'date' ? (
    <BirthdateField
      label={label}
      placeholder="xx/xx/xxxx"
      date={value ? dayjs(value).toDate() : undefined}
      color={mainColor}
      onPick={(date) => onChange(toIsoDay(date))}
    />
  ) : (
    <LabeledTextInput secureTextEntry {...{ label, mainColor, onChange }} placeholder={label} value={value ?? ''} />
  );
}

const styles = StyleSheet.create({
  icon: { width: 125, height: 60 },
  securing: { width: '100%', gap: 12 },
  off: { opacity: 0.3 },
});
