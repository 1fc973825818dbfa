import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { compact } from '#/models/helpers/collections';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getParticipantsNumber } from '#/models/sessions/registration';
import { getSessionDate } from '#/models/sessions/sessionFields';
import { Touchable } from '#/views/components/buttons/Touchable';
import { LabelWithIcon } from '#/views/components/form/labels';
import type { IconComponent } from '#/views/components/icons/icon';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { darkBlue400, darkGrey500, infoPurple } from '#/views/components/theme/palette';
import { ClockIcon, ParticipantsIcon, PlaceIcon, RemoteIcon } from '../sessionIcons';

type Props = { session: LessonSession };

/** The end is told only when it falls on the day of the start. */
export function DurationIndicator({ session }: Props) {
  const start = getSessionDate(session);
  const end = session.endDate && dayjs(session.endDate).isSame(start, 'day') ? session.endDate : undefined;
  const times = compact([start, end]).map((date) => dayjs(date).format('LT'));
  return <Line Icon={ClockIcon} text={times.join(' - ')} />;
}

export function LocationIndicator({ session }: Props) {
  const t = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  if (!session.onsite) return <Line Icon={RemoteIcon} text={t('global-user:lessonsSessions.locationRemoteName')} />;

  const details = session.location?.room;
  const line = <Line Icon={PlaceIcon} text={session.location?.name} color={infoPurple} />;
  if (!details) return line;
  return (
    <>
      <Touchable
        aria-label={session.location?.name || t('global-user:lessonsSessions.placeDetailsTitle')}
        onPress={() => setIsOpen(true)}
        style={styles.link}
      >
        {line}
      </Touchable>
      {isOpen && (
        <LoggedPortal onFailure={() => setIsOpen(false)}>
          <LocationDescriptionModal locationDescription={details} onClose={() => setIsOpen(false)} />
        </LoggedPortal>
      )}
    </>
  );
}

function LocationDescriptionModal({
  locationDescription,
  onClose,
}: {
  locationDescription: string;
  onClose: () => void;
}) {
  const title = useTranslation()('global-user:lessonsSessions.placeDetailsTitle');
  return (
    <SimpleModal label={title} showCloseBtn onClose={onClose} containerStyle={styles.modal}>
      <Text role="heading" style={[styles.details, styles.bold]}>
        {title}
      </Text>
      <ScrollView tabIndex={0}>
        <Text style={styles.details}>{locationDescription}</Text>
      </ScrollView>
    </SimpleModal>
  );
}

export function ParticipantsNumberIndicator({ session }: Props) {
  const t = useTranslation();
  const count = getParticipantsNumber(session);
  return (
    <Line
      Icon={ParticipantsIcon}
      text={t('global-user:lessonsSessions.lessonSessionsDatesList.participantsNumberLabel', { count })}
    />
  );
}

function Line({ Icon, text, color = darkBlue400 }: { Icon: IconComponent; text: string | undefined; color?: string }) {
  return (
    <LabelWithIcon
      Icon={Icon}
      iconFill={color}
      numberOfLines={3}
      labelStyle={styles.shrinking}
      labelTextStyle={[styles.label, { color }]}
    >
      {text}
    </LabelWithIcon>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  label: { fontSize: 14, fontWeight: 'normal' },
  link: { alignSelf: 'flex-start', maxWidth: '100%' },
  modal: { maxWidth: 345, gap: 12 },
  details: { fontSize: 14, lineHeight: 18, color: darkGrey500 },
  bold: { fontWeight: 'bold' },
});
