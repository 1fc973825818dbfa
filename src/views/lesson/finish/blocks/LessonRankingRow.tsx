/*
 * Draws one line of a ranking: picture, rank, name and points, and opens that person's profile
 * when pressed. The learner's own row and the rows with a medal stand out through bold text, a
 * framed picture and a filled pill. One pair of colours, the ground and the ink on it, is chosen
 * first, and the other parts take their colours from that pair.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getRankColor, getScoreboardUserImageUrl, hasMedal } from '#/models/ranking/rowLooks';
import type { ScoreboardRow } from '#/models/ranking/score';
import { getUserName } from '#/models/user/displayNames';
import { getUserId } from '#/models/user/selectors';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { barTrack, bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { formatPoints } from '#/views/ranking/formatPoints';

type Props = { scoreBoard: ScoreboardRow /** From 0. */; index: number; disabled?: boolean };

/**
 * The full step from one row to the next: a height of 34 plus a margin of 2 above and below.
 * `LessonRankingList` divides its room by this, so a change to the row's height or margins must
 * keep the sum equal to it.
 */
export const ITEM_TOTAL_HEIGHT = 38;

export function LessonRankingRow({ scoreBoard, index, disabled }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText } = useDesign();
  const isOwn = useAppSelector(getUserId) === scoreBoard._userId;

  // Index 0 is rank 1. The medal, the rank colour and the label all go by this number, not by the
  // index.
  const rank = index + 1;
  const standsOut = isOwn || hasMedal(rank);
  // Being the learner's own row goes before a medal: a learner in first place gets the main
  // colour, not the colour of rank 1. Among the others, white ink goes with a medal and dark ink
  // with the rest.
  const [color, ink] = isOwn ? [mainColor, mainColorText] : [getRankColor(rank), standsOut ? white : '#232332'];
  // The ground is fitted to the ink, so use `background` and not `color` from here on. The pill of
  // a row that stands out swaps the two, with the ground as its text colour on a fill of ink.
  const background = useLegibleGround(color, ink);
  const name = getUserName(scoreBoard);
  const points = formatPoints(t, scoreBoard.score);

  return (
    <Touchable
      aria-label={[`${rank}.`, name, points].filter(Boolean).join(' ')}
      disabled={disabled}
      onPress={() => dispatch(pushUserProfilePage({ profileId: scoreBoard._userId }))}
      style={[styles.row, { backgroundColor: background }]}
    >
      <ProfilePicture
        profile={scoreBoard}
        imageUrl={getScoreboardUserImageUrl(scoreBoard) ?? undefined}
        size={26}
        fallbackToAvatar
        style={[styles.disc, standsOut && styles.framed]}
      />
      <Text style={[styles.bold, { color: ink }]}>{rank}.</Text>
      <Text numberOfLines={1} style={[styles.name, standsOut && styles.bold, { color: ink }]}>
        {name}
      </Text>
      <View style={[styles.pill, standsOut && { backgroundColor: ink }]}>
        <Text style={[styles.bold, { color: standsOut ? background : bodyText }]}>{points}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: ITEM_TOTAL_HEIGHT - 4,
    marginVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 17,
  },
  disc: { backgroundColor: barTrack },
  framed: { borderWidth: 1, borderColor: white },
  bold: { fontSize: 14, fontWeight: 'bold' },
  name: { flex: 1, fontSize: 14 },
  pill: {
    minWidth: 72,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 13,
  },
});
