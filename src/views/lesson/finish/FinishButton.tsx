import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';

export function FinishButtonRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

/** Light on the main colour. */
export function FinishButton(props: RoundedButtonProps) {
  const onPress = useOwnPress(props.onPress);
  return (
    <RoundedButton
      look="inverse"
      size="large"
      btnStyle={styles.button}
      textStyle={styles.label}
      {...props}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 540,
    paddingHorizontal: 12,
    paddingTop: 4,
    paddingBottom: 14,
  },
  button: { flex: 1 },
  label: { fontSize: 16, fontWeight: 'bold' },
});
