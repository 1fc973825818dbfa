import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { alpha } from '#/models/design/colors';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { darkBlue500 } from '#/views/components/theme/palette';
import { usePasswordStrength } from './passwordStrength';

type Props = { password?: string; description?: string; descriptionStyle?: StyleProp<TextStyle> };

export function PasswordBarStrength({ password = '', description, descriptionStyle }: Props) {
  const { label, labelColor, progress } = usePasswordStrength(password);
  return (
    <View style={styles.root}>
      <Text aria-live="polite" style={[styles.description, descriptionStyle]}>
        {description}
        <Text style={[styles.level, { color: labelColor }]}>{label}</Text>
      </Text>
      <SlidingProgressBar
        progress={progress}
        barColor={labelColor}
        containerStyle={[styles.track, { backgroundColor: alpha(labelColor, 0.1) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { gap: 6 },
  description: { color: darkBlue500 },
  level: { fontWeight: 'bold' },
  track: { height: 5 },
});
