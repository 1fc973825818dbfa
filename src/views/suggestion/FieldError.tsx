/*
 * Small amber line for a form field's error; a missing or empty `error` renders nothing, so
 * callers needn't test it first.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '#/views/components/text/Text';

export function FieldError({ error, style }: { error?: string; style?: StyleProp<TextStyle> }) {
  return error ? <Text style={[styles.error, style]}>{error}</Text> : null;
}

const styles = StyleSheet.create({ error: { marginTop: 3, fontSize: 11, color: '#efb240' } });
