import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { toLowerCase } from '#/models/helpers/letterCase';
import { useAppSelector } from '#/store/hooks';
import { LabeledTextInput, type LabeledTextInputProps } from '#/views/components/form/LabeledTextInput';
import { darkBlue500 } from '#/views/components/theme/palette';

/** Its value comes in lower case, and without the blank that a phone's keyboard adds to what it suggests. */
export function EmailInput({ labelStyle, onChange, ...field }: LabeledTextInputProps) {
  const isNarrow = useAppSelector(getWindowDimensions).width < 768;
  return (
    <LabeledTextInput
      {...field}
      onChange={(text) => onChange?.(toLowerCase(text.trim()))}
      readonly={false}
      textContentType="emailAddress"
      keyboardType="email-address"
      autoComplete="email"
      labelStyle={[{ fontSize: isNarrow ? 10 : 12, textAlign: 'left', color: darkBlue500 }, labelStyle]}
    />
  );
}
