/*
 * Warns a manager that a user's account is close to deactivation, and offers to ignore the warning
 * or edit the user. The store says whether the warning was ignored, and the user rules give the
 * days left, the colour and the date. The card renders nothing unless the remaining days are known
 * and few enough. It keeps no state of its own.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { ManagedUser } from '#/models/manager/managedUser';
import { isUserDeactivationWarningIgnored } from '#/models/manager/selectors';
import type { Id } from '#/models/types';
import { getUserName } from '#/models/user/displayNames';
import {
  getDaysBeforeDeactivation,
  getDeactivationWarningColor,
  getUserDeactivationDate,
} from '#/models/user/userRules';
import { hideUserDeactivationWarning } from '#/services/manager/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useMinute } from '#/views/components/hooks/useMinute';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ElevatedCard } from '#/views/questions/feedback/ElevatedCard';
import { UserIcon } from '../teamIcons';
import { useUserForm } from '../useUserForm';

/** One day less than in the lists. */
const WARNING_DAYS = 6;

/**
 * The hooks all run before the early return, even when nothing is shown, because React needs the
 * same hooks in the same order on each render.
 */
export function TeamUserExpirationWarning({ groupId, user }: { groupId: Id; user: ManagedUser }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  // Looked up by the same `_userId` that the ignore button dispatches, so hiding the card goes
  // through the store and not through local state.
  const isIgnored = useAppSelector((state) => isUserDeactivationWarningIgnored(state, user._userId));
  // Undefined where the group has no form. The whole row of buttons then goes, the ignore button
  // included, and the text stays alone.
  const openForm = useUserForm(groupId, user);
  // One time serves both the day count and the colour, so the two can't disagree within a render.
  const now = useMinute();
  const days = getDaysBeforeDeactivation(user, now);
  // The limit is inclusive: 6 days shows the card, 7 hides it. There is no lower bound, so 0
  // passes too. An undefined count means there is nothing to warn about.
  if (isIgnored || days === undefined || days > WARNING_DAYS) return null;

  const color = getDeactivationWarningColor(user, now);
  return (
    <ElevatedCard elevation={3} style={styles.card}>
      <View style={styles.row}>
        <UserIcon fill={color} style={styles.icon} />
        <Text style={[styles.title, { color }]}>
          {t('global-user:team.deactivationWarning.indication', { userName: getUserName(user) })}
        </Text>
      </View>
      <Text style={styles.text}>
        {`${t('global-user:team.deactivationWarning.explanation')} `}
        <Text style={styles.date}>{dayjs(getUserDeactivationDate(user)).format('DD/MM/YYYY')}</Text>
      </Text>
      {openForm && (
        <View style={[styles.row, styles.buttons]}>
          <RoundedButton
            text={t('global-user:ignore')}
            textColor={mainColor}
            bgColor="transparent"
            onPress={() => dispatch(hideUserDeactivationWarning(user._userId))}
          />
          <RoundedButton look="primary" text={t('global-user:modify')} onPress={openForm} btnStyle={styles.modify} />
        </View>
      )}
    </ElevatedCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 42, height: 42 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 20, color: darkGrey500 },
  date: { fontWeight: 'bold' },
  buttons: { justifyContent: 'flex-end' },
  modify: { paddingHorizontal: 20 },
});
