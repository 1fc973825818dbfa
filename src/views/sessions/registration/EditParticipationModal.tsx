import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { finalize } from 'rxjs';
import type { Translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import { isPastDate } from '#/models/helpers/dates';
import type { PortalProps } from '#/models/portals/portalProps';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getMaxQuota, hasHRValidationCondition, hasManagerValidationCondition } from '#/models/sessions/registration';
import type { EditParticipationModalType, ParticipationOutcome } from '#/models/sessions/registrationOffer';
import { getSessionDate } from '#/models/sessions/sessionFields';
import type { Id } from '#/models/types';
import { unregisterLessonSessionUser } from '#/services/lesson-sessions/actions';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch } from '#/store/hooks';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { LabelWithIcon } from '#/views/components/form/labels';
import { useNow } from '#/views/components/hooks/useMinute';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import {
  altDangerousRed,
  black,
  darkGrey500,
  kelvoraYellow500,
  validationGreen400,
} from '#/views/components/theme/palette';
import { AlertIcon, PositiveIcon, RestrictionIcon } from '../sessionIcons';
import { sessionStyles } from '../sessionStyles';
import { AddSessionStartCalendarEventButton } from './AddCalendarEventButton';
import { StartDateCardIndicator } from './dateCards';

const TEXTS = 'global-user:lessonsSessions.editParticipationModal';

const KINDS = {
  'registration-validated': { suffix: 'registrationValidated', Icon: PositiveIcon, color: validationGreen400 },
  'registration-requested': { suffix: 'registrationRequested', Icon: PositiveIcon, color: validationGreen400 },
  'participation-restricted': { suffix: 'participationRestricted', Icon: RestrictionIcon, color: kelvoraYellow500 },
  'conflict-or-error': { suffix: 'conflictOrError', Icon: AlertIcon, color: altDangerousRed },
  'unregistration-confirmation-needed': {
    suffix: 'unregistrationConfirmationNeeded',
    Icon: AlertIcon,
    color: altDangerousRed,
  },
} as const satisfies Record<EditParticipationModalType, unknown>;

/** Tells how a registration went, or asks before one is given up. */
export function EditParticipationModal({ onClose, ...outcome }: PortalProps['edit-participation-modal']) {
  const t = useTranslation();
  const { session, type } = outcome;
  const { suffix, Icon, color } = KINDS[type];
  const title = t(`${TEXTS}.title.${suffix}`);
  const hasStarted = isPastDate(getSessionDate(session), useNow());
  const isTooLate = suffix === 'unregistrationConfirmationNeeded' && hasStarted;

  return (
    <SimpleModal label={title} onClose={onClose} containerStyle={styles.card}>
      {({ closeWithAnimation }) => (
        <ScrollView contentContainerStyle={styles.content}>
          <Icon fill={color} style={styles.icon} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.description}>{describe(t, outcome, isTooLate)}</Text>
          {!isTooLate && <StartDateCardIndicator session={session} />}
          {suffix === 'registrationValidated' && <AddSessionStartCalendarEventButton session={session} />}
          {suffix === 'participationRestricted' && hasStarted && (
            <LabelWithIcon
              Icon={RestrictionIcon}
              iconFill={kelvoraYellow500}
              labelStyle={styles.shrinking}
              labelTextStyle={styles.warning}
            >
              {t(`${TEXTS}.warnings.${suffix}`)}
            </LabelWithIcon>
          )}
          {(suffix === 'participationRestricted' || (suffix === 'unregistrationConfirmationNeeded' && !isTooLate)) && (
            <UnregisterButton
              sessionId={session._id}
              text={t(`${TEXTS}.continueButtonLabel.${suffix}`)}
              disabled={hasStarted}
              onDone={closeWithAnimation}
            />
          )}
          <RoundedButton
            look={isTooLate ? 'primary' : 'secondary'}
            size="large"
            text={t(
              isTooLate
                ? `${TEXTS}.continueButtonLabel.${suffix}SessionAlreadyStarted`
                : `${TEXTS}.cancelButtonLabel.${suffix}`,
            )}
            textStyle={sessionStyles.label}
            onPress={closeWithAnimation}
          />
        </ScrollView>
      )}
    </SimpleModal>
  );
}

function UnregisterButton({
  sessionId,
  onDone,
  ...button
}: RoundedButtonProps & { sessionId: Id; onDone: () => void }) {
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  const unregister = () => {
    setIsLoading(true);
    dispatch(unregisterLessonSessionUser(sessionId))
      .pipe(finalize(() => setIsLoading(false)))
      .subscribe({ complete: onDone, error: toastFailure });
  };
  return (
    <RoundedButton
      {...button}
      look="primary"
      size="large"
      textStyle={sessionStyles.label}
      isLoading={isLoading}
      onPress={unregister}
    />
  );
}

function describe(t: Translate, { type, session, userRegistrationStatus }: ParticipationOutcome, isTooLate: boolean) {
  const { suffix } = KINDS[type];
  if (suffix === 'unregistrationConfirmationNeeded') {
    if (isTooLate) return t(`${TEXTS}.description.${suffix}SessionAlreadyStarted`);
    if (getMaxQuota(session)) return t(`${TEXTS}.description.${suffix}Limited`);
  }
  if (userRegistrationStatus === 'waiting-list')
    return t('global-user:lessonsSessions.messages.waiting-listUserRegistration');
  const verifiers = getVerifiers(session);
  return t(`${TEXTS}.description.${suffix}`, {
    registration_validators: verifiers ? t(`${TEXTS}.description.verifiers.${verifiers}`) : '',
  });
}

function getVerifiers(session: LessonSession) {
  if (hasHRValidationCondition(session)) return hasManagerValidationCondition(session) ? 'both' : 'hrDepartment';
  return hasManagerValidationCondition(session) ? 'managers' : undefined;
}

const styles = StyleSheet.create({
  card: { maxWidth: 345, maxHeight: '100%', padding: 0 },
  content: { gap: 14, padding: 24 },
  icon: { alignSelf: 'center', width: 44, height: 44 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  description: { fontSize: 14, lineHeight: 19, textAlign: 'center', color: black },
  shrinking: { flexShrink: 1 },
  warning: { fontSize: 12, fontWeight: 'normal', color: kelvoraYellow500 },
});
