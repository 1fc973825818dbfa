/*
 * Draws one user of a managed group as a row that opens this user's statistics when pressed. The
 * list picks the look: a rank puts a number in the disc instead of the picture, dated swaps the
 * figures for the last connection, and without either a coming deactivation may colour the row.
 * The warning colour is settled first, and the ring, the flag and the second line follow from it.
 * The warning and the relative date are both reckoned from the moment the list passes in.
 */
import dayjs from 'dayjs';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatDuration } from '#/models/helpers/formatDuration';
import { getInterfaceLocale } from '#/models/language/selectors';
import type { ManagedUser } from '#/models/manager/managedUser';
import type { Id } from '#/models/types';
import { getUserName } from '#/models/user/displayNames';
import { getDeactivationWarningColor, getUserDeactivationDate } from '#/models/user/userRules';
import { goToTeamUserStats } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { black, divider, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { CapsuleIcon } from '../teamIcons';

/**
 * The list computes the offset of its rows from this height, so a row must be exactly this tall.
 * That is why the style sets a fixed height and the texts are cut off instead of wrapping.
 */
export const ROW_HEIGHT = 72;

type Props = {
  managedUser: ManagedUser;
  selectedGroupId: Id;
  /** In the list of the best. */
  rank?: number;
  /** In the list of the inactive: the row tells of the last connection. */
  dated?: boolean;
  /**
   * In milliseconds. The list passes the start of the day, the same for all its rows.
   */
  now: number;
};

/**
 * Made once, outside the render: a component created in there would be a new type each time, and
 * React would mount the icon afresh.
 */
const FlagIcon = lineIcon(ChevronRight, { strokeWidth: 4 });
const ClockIcon = lineIcon(Clock);

export function TeamUserRow({ managedUser: user, selectedGroupId: groupId, rank, dated, now }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  // Withheld from ranked and dated rows because the second line tests the warning first: the
  // expiry date would otherwise push out the figures or the last connection that those lists are
  // meant to show.
  const warningColor = rank || dated ? undefined : getDeactivationWarningColor(user, now);
  // A transparent border still takes up its 3 points, so the picture, 42 wide in a disc of 52,
  // stays put with or without a warning. Ranks start at 1, as a 0 would count as no rank.
  const ring = rank ? { borderWidth: 2, borderColor: mainColor } : { borderColor: warningColor ?? 'transparent' };

  return (
    <Touchable onPress={() => dispatch(goToTeamUserStats({ groupId, userId: user._userId }))} style={styles.row}>
      {warningColor && <FlagIcon fill={warningColor} style={styles.flag} />}
      <View style={[styles.disc, ring]}>
        {rank ? (
          <Text style={[styles.rank, rank > 999 && styles.longRank, { color: mainColor }]}>{`#${rank}`}</Text>
        ) : (
          <ProfilePicture profile={user} size={42} fallbackToAvatar />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {getUserName(user)}
        </Text>
        {warningColor ? (
          <Text numberOfLines={1} style={[styles.detail, { color: warningColor }]}>
            {`${t('global-user:team.users.accountExpiration')} ${dayjs(getUserDeactivationDate(user)).format('DD-MM-YYYY')}`}
          </Text>
        ) : dated ? (
          <LastConnection date={user.lastConnexionDate} now={now} />
        ) : (
          <Figures user={user} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * Without a date, the text for someone who never connected stands alone, with no words before it.
 * The from method belongs to dayjs's relativeTime plugin, which has to be loaded before this
 * renders; in English, a date ten days before now reads "10 days ago".
 */
function LastConnection({ date, now }: { date?: string; now: number }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const locale = useAppSelector(getInterfaceLocale) ?? 'en';
  return (
    <Text numberOfLines={1} style={[styles.detail, { color: mainColor }]}>
      {date ? `${t('global-user:team.users.lastConnexion')} ` : null}
      <Text style={styles.bold}>
        {date ? dayjs(date).locale(locale).from(now) : t('global-user:team.users.neverConnected')}
      </Text>
    </Text>
  );
}

/**
 * Labelled as a single image, so that a screen reader says what the number counts and adds the
 * time, where the icons alone would tell it nothing. Missing values count as 0.
 */
function Figures({ user }: { user: ManagedUser }) {
  const t = useTranslation();
  const { mainColor: color } = useDesign();
  const lessons = user.nbCompletedLessons ?? 0;
  const time = formatDuration(user.timeSpent ?? 0, { smallest: 'm', labels: 'Standard' }, t);
  return (
    <View
      role="img"
      aria-label={`${lessons} ${t('global-user:team.users.completedLessons')}, ${time}`}
      style={styles.figures}
    >
      <CapsuleIcon fill={color} style={styles.icon} />
      <Text style={[styles.detail, styles.bold, { color }]}>{lessons}</Text>
      <View style={[styles.separator, { backgroundColor: color }]} />
      <ClockIcon fill={color} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.detail, { color }]}>
        {time}
      </Text>
    </View>
  );
}

/**
 * The flag lies within the row's left padding, 2 + 14 = 16 out of 18, so showing it moves nothing
 * else. The negative outline offset draws the focus outline inside the row, clear of its
 * neighbours.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: 18,
    borderBottomWidth: 1,
    borderColor: divider,
    outlineOffset: -2,
  },
  flag: { position: 'absolute', left: 2, width: 14, height: 14 },
  disc: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 26,
    backgroundColor: white,
  },
  rank: { fontSize: 16, fontWeight: 'bold' },
  longRank: { fontSize: 13 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, color: black },
  detail: { flexShrink: 1, fontSize: 13 },
  bold: { fontWeight: 'bold' },
  figures: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 15, height: 15 },
  separator: { width: 1, height: 13, marginHorizontal: 4, opacity: 0.4 },
});
