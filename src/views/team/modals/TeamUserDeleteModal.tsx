/*
 * Asks a manager to confirm that a user is to be deactivated, and carries it out. Confirming
 * dispatches the request and subscribes to its outcome, which ends in a toast and, on completion,
 * in a call to onConfirm. Whether a request is running is read from the store, not held here, and
 * both buttons follow it. The modal does not hide itself: the caller does so in onClose and
 * onConfirm.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDeactivatingUser } from '#/models/manager/selectors';
import type { PortalProps } from '#/models/portals/portalProps';
import { getUserName } from '#/models/user/displayNames';
import { deactivateUser } from '#/services/manager/actions';
import { defaultErrorToast, defaultSuccessToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { dangerousRed500, darkGrey300, darkGrey500, neutral00, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { CheckIcon } from '../teamIcons';

const TEXTS = 'global-user:team.form';

export function TeamUserDeleteModal({ user, onClose, onConfirm }: PortalProps['team-user-delete-modal']) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const isBusy = useAppSelector(isDeactivatingUser);
  const username = getUserName(user);
  const title = t(`${TEXTS}.deactivate.title`);

  // Completion and error exclude each other, so after a failure onConfirm is not called: the
  // question stays up and can be answered again. The subscription is not tied to the modal's life,
  // so its callbacks still run if the modal goes first.
  const unsubscribe = () =>
    dispatch(deactivateUser({ userId: user._userId })).subscribe({
      // The toast comes with an emitted value and onConfirm with the end of the stream, so the
      // manager gets the message before the caller takes the modal away.
      next: () => defaultSuccessToast({ text: t(`${TEXTS}.toast.successDeactivate`, { username }) }),
      complete: onConfirm,
      error: () => defaultErrorToast({ text: t(`${TEXTS}.toast.errorDeactivate`) }),
    });

  // While the request runs, the cancel button is disabled and the other shows that it is loading.
  // Both take their state from the same selector, so they change together.
  return (
    <SimpleModal label={title} onClose={onClose} containerStyle={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        <View style={[styles.tick, { borderColor: mainColor }]}>
          <CheckIcon fill={mainColor} style={styles.check} />
        </View>
        <View style={[styles.row, styles.pill]}>
          <ProfilePicture profile={user} size={32} fallbackToAvatar />
          <Text numberOfLines={1} style={styles.name}>
            {username}
          </Text>
        </View>
      </View>
      <Text style={styles.description}>{t(`${TEXTS}.deactivate.description`)}</Text>
      <View style={styles.row}>
        <RoundedButton
          look="quiet"
          size="medium"
          text={t('global-user:cancel')}
          disabled={isBusy}
          onPress={onClose}
          btnStyle={styles.button}
        />
        <RoundedButton
          size="medium"
          text={t(`${TEXTS}.deactivate.unsubscribe`)}
          bgColor={dangerousRed500}
          textColor={white}
          isLoading={isBusy}
          onPress={unsubscribe}
          btnStyle={styles.button}
        />
      </View>
    </SimpleModal>
  );
}

/**
 * The row style serves the user, the buttons and, with the pill's additions, the name with its
 * picture. Pill and name may both shrink, without which a long name would push past the card
 * instead of being cut off. The tick's box is 14 + 2 * 4 + 2 * 1.5 = 25 across, so a radius of 14
 * makes it round.
 */
const styles = StyleSheet.create({
  card: { maxWidth: 440, maxHeight: '100%', gap: 18 },
  title: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  tick: { padding: 4, borderWidth: 1.5, borderRadius: 14 },
  check: { width: 14, height: 14 },
  pill: { flexShrink: 1, padding: 4, paddingRight: 16, borderRadius: 20, backgroundColor: neutral00 },
  name: { flexShrink: 1, fontSize: 15, color: darkGrey500 },
  description: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: darkGrey300 },
  button: { flex: 1 },
});
