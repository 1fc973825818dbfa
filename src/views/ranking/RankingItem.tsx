/*
 * Draws one row of a ranking: a badge with the rank, the picture, the name and the points, all
 * inside one pressable. Rank, size and whether the row is the current user's decide the looks
 * together, the first place being larger and having its badge laid over the picture. The badge
 * gets the row's own props and chooses between a medal star and a plain circle.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { getRankColor, getScoreboardUserImageUrl, hasMedal } from '#/models/ranking/rowLooks';
import type { ScoreboardRow } from '#/models/ranking/score';
import { getUserName } from '#/models/user/displayNames';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { formatPoints } from './formatPoints';
import { RankingStar } from './RankingStar';

export type RankingItemProps = {
  user: ScoreboardRow;
  design: Design;
  style?: StyleProp<ViewStyle>;
  size?: 'big' | 'normal';
  disabled?: boolean;
  /** Without it, a press opens the user's profile. */
  onPress?: (user: ScoreboardRow) => void;
  /**
   * Tints the row and gives the badge the design's main color.
   */
  isCurrentUser?: boolean;
};

export function RankingItem(props: RankingItemProps) {
  const { user, design, isCurrentUser, onPress } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isFirst = user.rank === 1;
  const isBig = props.size === 'big';
  // The first place gets 100 when big and 60 otherwise; the other ranks get 55 and 30.
  const pictureSize = isFirst ? (isBig ? 100 : 60) : isBig ? 55 : 30;
  const name = getUserName(user);
  const points = formatPoints(t, user.score);

  // The label joins what there is: rank 4 reads as "#4", name, points, while a missing rank is
  // filtered out. Later styles win, so the tint of the current user replaces the grey of the first
  // row, and the caller's style beats both. The pill is white on those two backgrounds to stand
  // out, and faintly tinted elsewhere.
  return (
    <Touchable
      aria-label={[user.rank && `#${user.rank}`, name, points].filter(Boolean).join(', ')}
      disabled={props.disabled}
      onPress={() => (onPress ? onPress(user) : dispatch(pushUserProfilePage({ profileId: user._userId })))}
      style={[
        styles.row,
        isFirst && styles.firstRow,
        isCurrentUser && { backgroundColor: alpha(design.mainColor, 0.1) },
        props.style,
      ]}
    >
      <View style={isFirst && styles.overPicture}>
        <RankBadge {...props} />
      </View>
      <ProfilePicture
        profile={user}
        imageUrl={getScoreboardUserImageUrl(user) ?? undefined}
        size={pictureSize}
        fallbackToAvatar
      />
      <Text numberOfLines={1} style={[styles.name, isBig && styles.bigName, isFirst && styles.firstName]}>
        {name}
      </Text>
      <View
        style={[styles.pill, { backgroundColor: isCurrentUser || isFirst ? white : alpha(design.mainColor, 0.05) }]}
      >
        <Text style={[styles.points, { color: design.mainColor }]}>{points}</Text>
      </View>
    </Touchable>
  );
}

function RankBadge({ user: { rank }, design, size, isCurrentUser }: RankingItemProps) {
  const isBig = size === 'big';
  // A hook, so it has to run before the branch, even for ranks that end up without a medal.
  const medalColor = useLegibleGround(getRankColor(rank));
  // On the current user's row the main color takes the place of the medal's color.
  if (hasMedal(rank)) {
    return (
      <RankingStar
        fill={isCurrentUser ? design.mainColor : medalColor}
        style={isBig ? styles.bigStar : styles.star}
        content={`#${rank}`}
        fontSize={14}
        fontWeight="bold"
        textAnchor="start"
        textHorizontalPosition={13}
        textVerticalPosition={24}
        textFill={white}
      />
    );
  }
  // Without a rank the circle stays, empty, so that the names still line up.
  return (
    <View style={[styles.circle, isBig && styles.bigCircle, isCurrentUser && { backgroundColor: design.mainColor }]}>
      <Text style={[styles.rank, isBig && styles.bigRank, isCurrentUser && { color: design.mainColorText }]}>
        {rank ? `#${rank}` : ''}
      </Text>
    </View>
  );
}

/**
 * In the first row the badge is positioned absolutely and takes no space: the picture starts at
 * the padding of 22 and the badge at 10, so they overlap, with zIndex keeping the badge on top. In
 * big rows a circle of 30 with margins of 4 on both sides fills 38, the width of the big star, so
 * both kinds of badge align.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 7,
    paddingHorizontal: 10,
    borderRadius: 10,
  },
  firstRow: { paddingVertical: 14, paddingLeft: 22, borderRadius: 16, backgroundColor: '#F8F8F8' },
  overPicture: { position: 'absolute', top: 7, left: 10, zIndex: 1 },
  star: { width: 30, height: 30 },
  bigStar: { width: 38, height: 38 },
  circle: { minWidth: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  bigCircle: { marginHorizontal: 4 },
  rank: { fontSize: 12, fontWeight: 'bold', color: darkGrey500 },
  bigRank: { fontSize: 14 },
  name: { flex: 1, fontSize: 14, color: darkGrey500 },
  bigName: { fontSize: 16 },
  firstName: { fontSize: 18, fontWeight: 'bold' },
  pill: { paddingVertical: 5, paddingHorizontal: 10, borderRadius: 14 },
  points: { fontSize: 13, fontWeight: 'bold' },
});
