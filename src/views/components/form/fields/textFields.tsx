/*
 * Gives `SimpleFieldInput` the placeholder, and where needed the keyboard, that suits plain text,
 * email addresses or numbers. All other props pass through unchanged.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { SimpleFieldInput, type SimpleFieldInputProps } from './SimpleFieldInput';

export function SimpleFieldText({ placeholder, ...props }: SimpleFieldInputProps) {
  const t = useTranslation();
  return <SimpleFieldInput {...props} placeholder={placeholder ?? t('global-user:fields.placeholders.text')} />;
}

export function SimpleFieldEmail({ placeholder, ...props }: SimpleFieldInputProps) {
  const t = useTranslation();
  // The keyboard settings stand before the spread, so a caller can replace them. The placeholder
  // stands after it, or an undefined one from the caller would win.
  return (
    <SimpleFieldInput
      keyboardType="email-address"
      autoCapitalize="none"
      {...props}
      placeholder={placeholder ?? t('global-user:fields.placeholders.email')}
    />
  );
}

/** Its value is the text that was typed. */
export function SimpleFieldNumber({ placeholder, ...props }: SimpleFieldInputProps) {
  const t = useTranslation();
  return (
    <SimpleFieldInput
      keyboardType="decimal-pad"
      numberOfLines={1}
      {...props}
      placeholder={placeholder ?? t('global-user:fields.placeholders.number')}
    />
  );
}
