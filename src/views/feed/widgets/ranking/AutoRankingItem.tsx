/*
 * Draws one row of a ranking: a ringed picture with a crown, and a coloured box with name, level,
 * points and rank. The rank comes from the caller, while the level is worked out from the score
 * and the avatars in the store. The large form differs in its sizes and in where the points stand.
 * The rows hang together by a line that each one after the first draws above itself.
 */
import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getAvatarLevelForPoints, getAvatars } from '#/models/profile/avatarLevels';
import { getRankColor, getScoreboardUserImageUrl } from '#/models/ranking/rowLooks';
import type { ScoreboardRow } from '#/models/ranking/score';
import { getUserName } from '#/models/user/displayNames';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

/**
 * The rank counts from 1, not from 0: it is printed as it is, picks the crown's colour, and at 1
 * suppresses the line.
 */
type Props = { scoreboard: ScoreboardRow; rank: number; isLarge: boolean };

/**
 * Width of the picture's border and of the connecting line alike, and part of the size
 * calculations below.
 */
const RING = 3;
/**
 * Made once for the module. Made within the row, it would be a new component type at each render,
 * and React would mount the icon afresh every time.
 */
const CrownIcon = lineIcon(Crown, { solid: true });

/** A row of the podium. A short line hangs its picture from the one above. */
export function AutoRankingItem({ scoreboard, rank, isLarge }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  // A row without a score counts as 0, for the points as well as for the level.
  const score = scoreboard.score ?? 0;
  const level = useAppSelector((state) => getAvatarLevelForPoints(getAvatars(state), score));
  const canOpenProfile = useAppSelector(areProfilePagesEnabled);
  // The height is shared by the ringed picture and the box, so that both end on the same line. The
  // second number is the diameter of the rank's circle.
  const [height, rankSize] = isLarge ? [76, 50] : [60, 40];

  // Built once and placed in one of two spots: under the level in a small row, in a column of its
  // own in a large one.
  const points = (
    <Text style={[isLarge ? styles.largePoints : styles.small, { color: mainColorText }]}>
      {formatNumberWithUnits({ num: score })} {t('global-user:pointShort', { count: score })}
    </Text>
  );

  // The margin centres the line on the picture: (76 - 3) / 2 = 36.5, and half the line's width
  // more gives 38, the middle of 76. The picture gets 76 - 2 x 3 = 70, so that with its border it
  // is as high as the box. The line lies outside the Touchable and does not react to presses. With
  // profile pages switched off the row still shows, but is disabled.
  return (
    <>
      {rank > 1 && <View style={[styles.line, { marginLeft: (height - RING) / 2, backgroundColor: mainColor }]} />}
      <Touchable
        disabled={!canOpenProfile}
        onPress={() => dispatch(pushUserProfilePage({ profileId: scoreboard._userId }))}
        style={styles.row}
      >
        <View style={[styles.ring, { borderColor: mainColor }]}>
          <ProfilePicture
            profile={scoreboard}
            imageUrl={getScoreboardUserImageUrl(scoreboard) ?? undefined}
            size={height - 2 * RING}
            fallbackToAvatar
          />
          <View style={[styles.pastille, { backgroundColor: getRankColor(rank) }]}>
            <CrownIcon fill={white} style={styles.crown} />
          </View>
        </View>
        <View style={[styles.box, { height, backgroundColor: mainColor }]}>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[styles.name, isLarge && styles.largeName, { color: mainColorText }]}>
              {getUserName(scoreboard)}
            </Text>
            <Text style={[styles.small, { color: alpha(mainColorText, 0.75) }]}>Niveau {level}</Text>
            {!isLarge && points}
          </View>
          {isLarge && points}
          <View style={isLarge && styles.end}>
            <View style={[styles.rank, { width: rankSize, height: rankSize, backgroundColor: mainColorText }]}>
              <Text style={[styles.rankText, { color: mainColor }]}>#{rank}</Text>
            </View>
          </View>
        </View>
      </Touchable>
    </>
  );
}

/**
 * The line's height of 20 is also the whole distance between two rows. In a large row, texts and
 * end both have flex 1, which keeps the points in the middle between them; in a small row only
 * texts grows. The radii are at least half of the larger size, 40 for 76 and 25 for 50, so the
 * shapes are round in both forms.
 */
const styles = StyleSheet.create({
  line: { width: RING, height: 20 },
  row: { flexDirection: 'row', gap: 12, borderRadius: 12, ...focusRingApart },
  ring: { borderWidth: RING, borderRadius: 40 },
  pastille: {
    position: 'absolute',
    top: -6,
    right: -8,
    padding: 4,
    borderWidth: 2,
    borderColor: white,
    borderRadius: 14,
  },
  crown: { width: 12, height: 12 },
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, borderRadius: 12 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 18, fontWeight: 'bold' },
  largeName: { fontSize: 17, lineHeight: 22 },
  small: { fontSize: 12, lineHeight: 15 },
  largePoints: { fontSize: 18, fontWeight: 'bold' },
  end: { flex: 1, alignItems: 'flex-end' },
  rank: { alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  rankText: { fontSize: 16, fontWeight: 'bold' },
});
