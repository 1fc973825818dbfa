import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { LabeledTextInput, type LabeledTextInputProps } from '#/views/components/form/LabeledTextInput';
import { black } from '#/views/components/theme/palette';
import { PasswordEyeButton } from './PasswordEyeButton';

/** A labelled password field, with a button that reveals what was typed. */
export function PasswordInput({ style, labelStyle, ...field }: LabeledTextInputProps) {
  const [isRevealed, setIsRevealed] = useState(false);
  const isNarrow = useAppSelector(getWindowDimensions).width < 768;
  return (
    <LabeledTextInput
      {...field}
      readonly={false}
      secureTextEntry={!isRevealed}
      textContentType="password"
      autoComplete="current-password"
      keyboardType="default"
      style={[styles.field, style]}
      labelStyle={[{ fontSize: isNarrow ? 10 : 12 }, labelStyle]}
      iconProps={styles.toggle}
      displayIcon={
        !!field.value && (
          <PasswordEyeButton isRevealed={isRevealed} color={black} onPress={() => setIsRevealed(!isRevealed)} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  field: { paddingRight: 60 },
  toggle: { position: 'absolute', top: 0, right: 2 },
});
