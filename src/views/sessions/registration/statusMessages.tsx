import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { UserRegistrationStatus } from '#/models/sessions/registration';
import { getSessionRemainingSpots } from '#/models/sessions/registration';
import type { ParticipationsStatus } from '#/models/sessions/registrationOffer';
import { getParticipation, getParticipationsStatus } from '#/models/sessions/registrationOffer';
import type { Id } from '#/models/types';
import { useNow } from '#/views/components/hooks/useMinute';
import { Message, Severity } from '#/views/components/messages/Message';
import { sessionStyles } from '../sessionStyles';

type Props = {
  session: LessonSession;
  userRegistrationStatus?: UserRegistrationStatus;
  openStatusLabel?: string;
  warningStatusLabel?: string;
  fullStatusLabel?: string;
  closedStatusLabel?: string;
  notYetOpenedStatusLabel?: string;
  style?: StyleProp<ViewStyle>;
};

const LOOKS = {
  open: { text: 'open', override: 'openStatusLabel', severity: Severity.SUCCESS },
  request: { text: 'open', override: 'openStatusLabel', severity: Severity.SUCCESS },
  warning: { text: 'warning', override: 'warningStatusLabel', severity: Severity.WARNING },
  full: { text: 'full', override: 'fullStatusLabel', severity: Severity.ERROR },
  closed: { text: 'closed', override: 'closedStatusLabel', severity: Severity.CLOSED },
  wait: { text: 'wait', override: 'notYetOpenedStatusLabel', severity: Severity.CLOSED },
} as const satisfies Record<ParticipationsStatus, unknown>;

/** Whether one can register: open, few places left, full, closed, not yet open. */
export function ParticipationsStatusMessage({ session, userRegistrationStatus, style, ...labels }: Props) {
  const t = useTranslation();
  const { text, override, severity } = LOOKS[getParticipationsStatus(session, userRegistrationStatus, useNow())];
  const values = text === 'warning' ? { count: getSessionRemainingSpots(session) } : undefined;

  return (
    <Message severity={severity} isIconDisabled style={style}>
      {labels[override] ??
        t(`global-user:lessonsSessions.lessonSessionsDatesList.participationMessage.${text}`, values)}
    </Message>
  );
}

type OwnProps = Pick<Props, 'session' | 'closedStatusLabel' | 'notYetOpenedStatusLabel'> & {
  user: { readonly _id?: Id };
  ownStyle?: StyleProp<ViewStyle>;
};

/** Where the learner stands with the session; for one who has nothing to do with it yet, whether they can register. */
export function OwnStatusMessage({ user, ownStyle, ...availability }: OwnProps) {
  const t = useTranslation();
  const { isPresenter, userRegistrationStatus: status } = getParticipation(availability.session, user, useNow());
  const key = isPresenter ? 'userIsASessionPresenter' : status && (`messages.${status}UserRegistration` as const);
  if (!key) {
    const openStatusLabel = t('global-user:lessonStart.lessonSessions.openStatusLabel');
    return (
      <ParticipationsStatusMessage
        {...availability}
        openStatusLabel={openStatusLabel}
        style={sessionStyles.fullWidth}
      />
    );
  }

  return (
    <Message
      severity={status === 'rejected' && !isPresenter ? Severity.ERROR : Severity.SUCCESS}
      backgroundColor="transparent"
      iconStyle={styles.icon}
      labelStyle={styles.shrinking}
      labelTextStyle={styles.label}
      style={[styles.own, ownStyle]}
    >
      {t(`global-user:lessonsSessions.${key}`)}
    </Message>
  );
}

const styles = StyleSheet.create({
  own: { maxWidth: '100%', paddingHorizontal: 0 },
  shrinking: { flexShrink: 1 },
  icon: { width: 18, height: 18 },
  label: { fontSize: 14 },
});
