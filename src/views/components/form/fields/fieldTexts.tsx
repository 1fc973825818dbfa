/*
 * Renders the texts around a form control: label, error and description. Each part renders nothing
 * when its text is empty, so controls can pass their optional props straight on. `FieldHeading`
 * joins label and error for the controls that show both on top.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { capitalizeFirstLetter } from '#/models/helpers/capitalizeFirstLetter';
import { Text } from '../../text/Text';
import { altDangerousRed, darkBlue500 } from '../../theme/palette';
import { Label, type LabelProps } from '../labels';

type Styled = { style?: StyleProp<TextStyle> };

/** What stands above a control: its label, then its error. */
export function FieldHeading(props: {
  label?: string;
  error?: string;
  /**
   * Must match the id in the control's `aria-describedby`.
   */
  errorId?: string;
  labelStyle?: Styled['style'];
}) {
  // Without this, an empty heading would still take up its bottom margin of 8.
  if (!props.label && !props.error) return null;
  return (
    <View style={styles.heading}>
      <FieldsSectionLabel label={props.label} style={props.labelStyle} />
      <FieldsSectionErrorMessage error={props.error} id={props.errorId} />
    </View>
  );
}

/**
 * `style` is for the text here, not for the row as in `LabelProps`, which is why that one is
 * omitted.
 */
export function FieldsSectionLabel({
  label,
  style,
  ...props
}: Omit<LabelProps, 'style'> & Styled & { label?: string }) {
  if (!label) return null;
  return (
    <Label {...props} labelTextStyle={[styles.label, style]}>
      {capitalizeFirstLetter(label)}
    </Label>
  );
}

export function FieldsSectionDescription({ description, style }: Styled & { description?: string }) {
  return description ? <Text style={[styles.description, style]}>{capitalizeFirstLetter(description)}</Text> : null;
}

/**
 * The error is shown as it was given, without a capital being added. The role `status` lets a
 * screen reader announce an error that appears while the user is elsewhere.
 */
export function FieldsSectionErrorMessage({ error, id, style }: Styled & { error?: string; id?: string }) {
  if (!error) return null;
  return (
    <Label labelTextProps={{ nativeID: id, role: 'status' }} labelTextStyle={[styles.error, style]}>
      {error}
    </Label>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 2, marginBottom: 8 },
  label: { fontSize: 16, fontWeight: '600', color: darkBlue500 },
  description: { marginTop: 6, fontSize: 13, lineHeight: 18, color: darkBlue500 },
  error: { fontSize: 12, color: altDangerousRed },
});
