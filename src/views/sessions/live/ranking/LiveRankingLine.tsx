/*
 * Draws one participant's place, picture, name and score as a card, and owns the medal colours
 * that the podium and the top three share. A place with a colour gets a medal disc, any other a
 * plain number, and the highlight is laid over the name and the score.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { SessionRankingLine } from '#/models/sessions/lessonSession';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

type Props = {
  rankingLine: SessionRankingLine;
  design: Design;
  isHighlighted?: boolean;
  highlightColor?: string;
  highlightTextColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** Gold, silver and bronze. */
export const PLACE_COLORS = ['#FEE101', '#D7D7D7', '#F1D9CC'] as const;

export function LiveRankingLine({
  rankingLine,
  design,
  isHighlighted,
  highlightColor,
  highlightTextColor,
  style,
}: Props) {
  const t = useTranslation();
  const { rank, userName } = rankingLine;
  const score = rankingLine.score ?? 0;
  // The border takes highlightColor even where isHighlighted is not set; that flag only decides on
  // the bold, coloured text.
  const borderColor = highlightColor ?? design.mainColor;
  // Without the flag this is a falsy value, which React Native skips in a style array.
  const highlight = isHighlighted && [styles.bold, { color: highlightTextColor ?? borderColor }];
  // Ranks start at 1 and the colours at 0: rank 1 reads index 0, while rank 4 reads index 3, finds
  // nothing and shows as "4." without a disc. A missing rank reads index -1, so it has no disc and
  // no number either.
  const medal = PLACE_COLORS[(rank ?? 0) - 1];

  return (
    <View style={[styles.card, { borderColor }, style]}>
      <View style={[styles.place, medal && [styles.medal, { backgroundColor: medal }]]}>
        {typeof rank === 'number' && <Text style={[styles.text, styles.bold]}>{medal ? rank : `${rank}.`}</Text>}
      </View>
      <ProfilePicture profile={rankingLine} size={30} fallbackToAvatar />
      <Text numberOfLines={2} style={[styles.text, styles.name, highlight]}>
        {userName}
      </Text>
      <Text
        style={[styles.text, styles.bold, highlight]}
      >{`${score} ${t('global-user:pointShort', { count: score })}`}</Text>
    </View>
  );
}

/**
 * The minimum width of place keeps names aligned whether or not there is a medal, and a radius of
 * 15 on a height of 30 rounds the disc.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 6,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  place: { minWidth: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  medal: { borderWidth: 3, borderRadius: 15, borderColor: 'rgba(0, 0, 0, 0.12)' },
  name: { flex: 1 },
  text: { fontSize: 14, color: darkGrey500 },
  bold: { fontWeight: 'bold' },
});
