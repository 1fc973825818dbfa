import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeTextInput } from '#/views/components/form/CodeTextInput';
import { Text } from '#/views/components/text/Text';
import { black, veil60 } from '#/views/components/theme/palette';
import { StepText } from '../steps/stepParts';

export const CODE_LENGTH = 5;

const CELLS = Array.from({ length: CODE_LENGTH }, (_, position) => position);

type Props = { code: string; label: string; mainColor: string; onCodeChange: (code: string) => void };

/** A cell for each digit. The real field lies unseen over them: a tap opens the keyboard, a long one pastes. */
export function CodeInput({ code, label, mainColor, onCodeChange }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={styles.root}>
      <StepText isBold>{label}</StepText>
      <View style={[styles.box, isFocused && { borderColor: mainColor }]}>
        <CodeChars code={code} lineColor={isFocused ? mainColor : black} />
        <CodeTextInput
          aria-label={label}
          value={code}
          maxLength={CODE_LENGTH}
          keyboardType="number-pad"
          returnKeyType="done"
          autoComplete="one-time-code"
          caretHidden
          onChangeText={onCodeChange}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.field}
        />
      </View>
    </View>
  );
}

function CodeChars({ code, lineColor }: { code: string; lineColor: string }) {
  return (
    <View aria-hidden style={styles.cells}>
      {CELLS.map((position) => (
        <View key={position} style={[styles.cell, { borderColor: lineColor }]}>
          <Text style={styles.digit}>{code[position]}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%', gap: 6 },
  box: { height: 50, justifyContent: 'center', borderWidth: 1, borderRadius: 10, backgroundColor: veil60 },
  cells: { flexDirection: 'row', justifyContent: 'center', gap: 14 },
  cell: { width: 28, height: 32, alignItems: 'center', borderBottomWidth: 2 },
  digit: { fontSize: 22, fontWeight: 'bold' },
  // Ios gives no touches to a view that is any fainter.
  field: { position: 'absolute', inset: 0, fontSize: 16, opacity: 0.02, color: 'transparent' },
});
