import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';

type Props = {
  label?: string;
  Icon?: IconComponent;
  currentNumber?: number;
  maxNumber?: number;
  textColor: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** "Question 2/12". */
export function StatusCounter({ label, Icon, currentNumber, maxNumber, textColor, textStyle, containerStyle }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      {Icon && <Icon fill={textColor} style={styles.icon} />}
      <Text style={[styles.text, { color: textColor }, textStyle]}>
        <Text style={styles.bold}>{[label, currentNumber].filter((part) => part !== undefined).join(' ')}</Text>
        {maxNumber !== undefined && `/${maxNumber}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 10, height: 10 },
  text: { fontSize: 10 },
  bold: { fontWeight: 'bold' },
});
