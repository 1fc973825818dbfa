/*
 * Writes one line with a translated label, the achieved count and the total. The achieved count is
 * a nested `Text`, so it flows with the sentence yet takes its own `countStyle`. The label is
 * translated with `total` as its count, not `achieved`.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';

type Props = { achieved: number; total: number; style?: StyleProp<TextStyle>; countStyle?: StyleProp<TextStyle> };

export function CompletedLine({ achieved, total, style, countStyle }: Props) {
  const t = useTranslation();
  return (
    <Text style={[styles.line, style]}>
      {`${t('global-user:track.completedCapsule', { count: total })} : `}
      <Text style={[styles.count, countStyle]}>{achieved}</Text>
      {` ${t('global-user:track.on')} ${total}`}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { fontSize: 15, color: darkGrey500 }, count: { fontWeight: 'bold' } });
