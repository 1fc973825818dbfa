import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { LabeledTextInput, type LabeledTextInputProps } from '#/views/components/form/LabeledTextInput';
import { darkBlue500 } from '#/views/components/theme/palette';

export function EmailInput({ labelStyle, ...field }: LabeledTextInputProps) {
  const isNarrow = useAppSelector(getWindowDimensions).width < 768;
  return (
    <LabeledTextInput
      {...field}
      readonly={false}
      textContentType="emailAddress"
      keyboardType="email-address"
      autoComplete="email"
      labelStyle={[{ fontSize: isNarrow ? 10 : 12, textAlign: 'left', color: darkBlue500 }, labelStyle]}
    />
  );
}
