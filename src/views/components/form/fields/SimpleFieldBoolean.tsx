/*
 * Shows a boolean form field as one checkbox, with its description and error beneath. The
 * component keeps no state: a press reports the new state to `onChange`, and the box follows the
 * `value` that comes back.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '#/models/helpers/capitalizeFirstLetter';
import { altDangerousRed, darkBlue200, darkGrey500, white } from '../../theme/palette';
import { BouncyCheckbox } from '../BouncyCheckbox';
import type { FieldProps, OnFieldChange } from './fieldProps';
import { FieldsSectionDescription, FieldsSectionErrorMessage } from './fieldTexts';

type Props = FieldProps & { value?: boolean | null; onChange?: OnFieldChange<boolean> };

/**
 * Only `true` checks the box, so null and undefined look the same as false. `onChange` gets no
 * second argument, so the owner validates on each press.
 */
export function SimpleFieldBoolean({ value, onChange, label, description, error, readonly, containerStyle }: Props) {
  return (
    <View style={containerStyle}>
      <BouncyCheckbox
        isChecked={value === true}
        disabled={readonly}
        fillColor={error ? altDangerousRed : darkBlue200}
        checkIconFill={error ? white : darkGrey500}
        text={label && capitalizeFirstLetter(label)}
        onPress={(isChecked) => onChange?.(isChecked)}
      />
      <FieldsSectionDescription description={description} />
      <FieldsSectionErrorMessage error={error} style={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({ error: { marginTop: 4 } });
