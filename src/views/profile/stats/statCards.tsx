import { StyleSheet, View } from 'react-native';
import { alpha } from '#/models/design/colors';
import { formatNumberWithSpaces } from '#/models/helpers/numbers';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500 } from '#/views/components/theme/palette';
import { SimpleCard } from '../SimpleCard';

type Props = { label: string; value: number | string | undefined; Icon: IconComponent; iconColor: string };

export function HorizontalStatCard(props: Props) {
  return (
    <SimpleCard accessible style={[styles.card, styles.row]}>
      <StatIcon {...props} boxSize={36} size={18} />
      <View style={styles.texts}>
        <StatTexts {...props} fontSize={16} textAlign="left" />
      </View>
    </SimpleCard>
  );
}

export function VerticalStatCard(props: Props) {
  return (
    <SimpleCard accessible style={styles.card}>
      <StatIcon {...props} boxSize={52} size={28} />
      <View>
        <StatTexts {...props} fontSize={18} textAlign="center" />
      </View>
    </SimpleCard>
  );
}

function StatIcon({ Icon, iconColor, boxSize, size }: Props & { boxSize: number; size: number }) {
  return (
    <View style={[styles.box, { padding: (boxSize - size) / 2, backgroundColor: alpha(iconColor, 0.1) }]}>
      <Icon fill={iconColor} style={{ width: size, height: size }} />
    </View>
  );
}

function StatTexts({ label, value, fontSize, textAlign }: Props & { fontSize: number; textAlign: 'left' | 'center' }) {
  return (
    <>
      <Text numberOfLines={2} style={[styles.value, { fontSize, textAlign }]}>
        {typeof value === 'number' ? formatNumberWithSpaces(value) : value}
      </Text>
      <Text style={[styles.label, { textAlign }]}>{label}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: 'center', gap: 10, padding: 12 },
  // In the smallest windows the texts go under the icon, so that no word is broken.
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  texts: { flexGrow: 1, flexBasis: 94 },
  box: { borderRadius: 8 },
  value: { fontWeight: 'bold', color: darkGrey500 },
  label: { marginTop: 2, fontSize: 12, color: darkGrey300 },
});
