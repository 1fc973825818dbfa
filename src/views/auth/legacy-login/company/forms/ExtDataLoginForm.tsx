/*
 * Collects an identifier and the extra fields that the configuration asks for, then hands them
 * over as credentials. The values live in the form's own state; each configured field is drawn by
 * its type, as text or as a date, and writes back under its name. The shared company frame shows
 * the error and calls the submit handler, which passes the values to extDataLogin.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { toIsoDay } from '#/models/helpers/calendarDates';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import type { CompanyCredentials, ExtDataFieldConfig } from '#/models/launch/loginOverrides';
import { TextInput } from '#/views/components/form/TextInput';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { RecoverIdLink } from '../../../recovery/RecoverIdLink';
import { BirthdatePicker } from '../../../steps/BirthdatePicker';
import { CompanyForm, type CompanyFormState } from './CompanyForm';

type Props = CompanyFormState & { loginConfig: LoginConfig; extDataLogin: (credentials: CompanyCredentials) => void };

const ID = 'login.extdata.authentication';

export function ExtDataLoginForm({ loginConfig: { recoverLinkUrl, validateFields }, extDataLogin, ...state }: Props) {
  const t = useTranslation();
  // RecoverIdLink gets the setter too, so it can fill in the identifier as well as the user typing
  // it.
  const [identifier, setIdentifier] = useState('');
  // Undefined until a field is edited, and sent like that if none was. Each change copies the
  // earlier entries and replaces one, so editing a second field keeps the first.
  const [fields, setFields] = useState<CompanyCredentials['fields']>();
  // The identifier is trimmed at submission, so spaces typed around it remain visible but are not
  // sent; the other fields go as they were entered.
  return (
    <CompanyForm
      {...state}
      errorText={t('global-user:login.loginInvalid')}
      testIDs={{ form: `${ID}.view`, error: `${ID}.error.invalidpassword.view` }}
      onSubmit={() => extDataLogin({ identifier: identifier.trim(), fields })}
    >
      <ExtDataTextField
        placeholder={t('global-user:loginExtDataFieldName')}
        testID={`${ID}.login.input`}
        value={identifier}
        onChangeText={setIdentifier}
      />
      {!!recoverLinkUrl && <RecoverIdLink recoverLinkUrl={recoverLinkUrl} onSetLogin={setIdentifier} />}
      {validateFields?.map((field) => (
        <ExtDataField
          key={field.name}
          {...field}
          value={fields?.[field.name]}
          onChange={(value) => setFields({ ...fields, [field.name]: value })}
        />
      ))}
    </CompanyForm>
  );
}

type FieldProps = { value?: string; onChange: (value: string) => void };

function ExtDataField({ name, fieldType, value, onChange }: ExtDataFieldConfig & FieldProps) {
  // The hook runs before the returns below, so its order holds whatever the field type. A name
  // without a translation serves as its own label.
  const label = useTranslation()(`global-user:${name}`, { defaultValue: name });
  if (fieldType === 'date') return <ExtDataDateField label={label} value={value} onChange={onChange} />;
  // A field of another type draws nothing, so it gets no entry in the submitted fields.
  if (fieldType !== 'string') return null;
  return (
    <ExtDataTextField placeholder={label} testID={`${ID}.${name}.input`} value={value ?? ''} onChangeText={onChange} />
  );
}

/**
 * The caller's props are spread first, so the settings after them win and a style passed in has no
 * effect. The placeholder doubles as the accessible name because there is no separate label.
 */
function ExtDataTextField(input: TextInputProps) {
  return (
    <TextInput
      {...input}
      aria-label={input.placeholder}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="next"
      placeholderTextColor={white}
      style={[styles.box, styles.text]}
    />
  );
}

function ExtDataDateField({ label, value, onChange }: FieldProps & { label: string }) {
  const { mainColor } = useDesign();
  // The stored value is a day as text, turned back into a date for the picker. dayjs reads a plain
  // '1990-05-17' as local midnight, so the picker stays on the 17th in any time zone.
  const day = value ? dayjs(value) : undefined;
  // Only for display: in English, '1990-05-17' reads 'May 17, 1990'. The LL format needs dayjs's
  // localizedFormat plugin. Without a value this is undefined, and the label with the date pattern
  // is shown instead.
  const dateText = day?.format('LL');
  return (
    <BirthdatePicker
      label={label}
      date={day?.toDate()}
      dateText={dateText}
      color={mainColor}
      style={styles.box}
      onPick={(date) => onChange(toIsoDay(date))}
    >
      <Text style={styles.text}>{dateText ?? `${label} - YYYY-MM-DD`}</Text>
    </BirthdatePicker>
  );
}

/**
 * Box and text are separate because the date field puts them on two elements, the picker and the
 * Text inside it, while a text input takes both.
 */
const styles = StyleSheet.create({
  box: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: white,
  },
  text: { fontSize: 16, color: white },
});
