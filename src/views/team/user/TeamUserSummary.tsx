/*
 * Shows who a user is and how far they have got: a coloured bar with the name, the picture over
 * its left end, and a row of figures. The bar doubles as the edit button when the group has a
 * form. Names, dates and colours come from the user rules, and are formatted here just before
 * display.
 */
import dayjs from 'dayjs';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import type { ManagedUser } from '#/models/manager/managedUser';
import type { Id } from '#/models/types';
import { getUserIdentifier, getUserName } from '#/models/user/displayNames';
import { getDeactivationWarningColor, getUserDeactivationDate } from '#/models/user/userRules';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useMinute } from '#/views/components/hooks/useMinute';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { ElevatedCard } from '#/views/questions/feedback/ElevatedCard';
import { formatRate } from '../formatRate';
import { CapsuleIcon, ExpiryIcon, RateIcon } from '../teamIcons';
import { useUserForm } from '../useUserForm';
import { Figure } from './Figure';

/**
 * Made once at module level: a component created during render would be a new type each time and
 * would remount.
 */
const EditIcon = lineIcon(Pencil);

export function TeamUserSummary({ groupId, managedUser: user }: { groupId: Id; managedUser: ManagedUser }) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  // Undefined disables the bar, removes its pencil and drops its custom label, so the name is then
  // plain text.
  const openForm = useUserForm(groupId, user);
  const name = getUserName(user);
  // Shown only when it differs from the name. A user whose name is "ana01" and whose identifier is
  // "ana01" gets one line, not two.
  const identifier = getUserIdentifier(user);
  // Without a date the first figure is left out, and the other two share the row.
  const lastDay = getUserDeactivationDate(user);
  // `useMinute` is a hook, and is called here on each render whether or not there is a date. Where
  // the rules give no warning colour, the date takes the main colour like the other figures.
  const expiryColor = getDeactivationWarningColor(user, useMinute()) ?? mainColor;

  // The bar is 30 high, and a `hitSlop` of 9 on each side brings its touch height to 48. Counts
  // that are missing show as 0. The date's background is its own text colour at a tenth of the
  // opacity, so both change together when a warning begins.
  return (
    <ElevatedCard elevation={3} style={styles.card}>
      <View style={styles.identity}>
        <Touchable
          accessibilityLabel={openForm && `${name ?? ''}, ${t('global-user:team.summary.editUser')}`}
          disabled={!openForm}
          hitSlop={9}
          onPress={openForm}
          style={[styles.bar, { backgroundColor: mainColor }]}
        >
          <Text numberOfLines={1} style={[styles.name, { color: mainColorText }]}>
            {name}
          </Text>
          {openForm && <EditIcon fill={mainColorText} style={styles.edit} />}
        </Touchable>
        {identifier && identifier !== name ? (
          <Text numberOfLines={1} style={styles.identifier}>
            {`${t('global-user:team.users.identifier')} `}
            <Text style={styles.bold}>{identifier}</Text>
          </Text>
        ) : null}
        <View style={styles.picture}>
          <ProfilePicture profile={user} size={54} fallbackToAvatar />
        </View>
      </View>
      <View style={styles.figures}>
        {lastDay ? (
          <Figure
            Icon={ExpiryIcon}
            iconColor={expiryColor}
            value={dayjs(lastDay).format('DD/MM/YYYY')}
            valueColor={expiryColor}
            label={t('global-user:team.users.expirationDate')}
            style={[styles.expiry, { backgroundColor: alpha(expiryColor, 0.1) }]}
          />
        ) : null}
        <Figure
          Icon={CapsuleIcon}
          iconColor={mainColor}
          value={user.nbCompletedLessons ?? 0}
          label={t('global-user:team.users.completedLessons')}
        />
        <Figure
          Icon={RateIcon}
          iconColor={mainColor}
          value={formatRate(user.completedRate)}
          label={t('global-user:team.users.completionRate')}
        />
      </View>
    </ElevatedCard>
  );
}

/**
 * These sizes depend on each other. The picture is 54 plus 4 of padding on each side, so 62, which
 * is the `minHeight` of `identity` and twice the radius of 31. The bar starts at 31, behind the
 * picture's centre, and its padding of 40 puts the name at 71, 9 clear of the picture. The expiry
 * figure is a circle: a square of at most 104 with a radius of 52.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  identity: { minHeight: 62, gap: 6, paddingTop: 6, paddingLeft: 31 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 30,
    paddingLeft: 40,
    paddingRight: 12,
    borderTopRightRadius: 15,
    borderBottomRightRadius: 15,
  },
  name: { flex: 1, fontSize: 15, fontWeight: 'bold' },
  edit: { width: 15, height: 15 },
  identifier: { paddingLeft: 40, fontSize: 13, color: darkGrey500 },
  bold: { fontWeight: 'bold' },
  picture: { position: 'absolute', top: 0, left: 0, padding: 4, borderRadius: 31, backgroundColor: white },
  figures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  expiry: { maxWidth: 104, aspectRatio: 1, justifyContent: 'center', paddingTop: 0, borderRadius: 52 },
});
