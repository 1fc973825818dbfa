/*
 * Offers a button that puts a session's start into the device's calendar or takes it out again.
 * The exported component turns the session into an event; the inner one asks the calendar whether
 * that event exists and lets the answer choose both the label and the action.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getSessionDate } from '#/models/sessions/sessionFields';
import type { CalendarEvent } from '#/platform/calendar/calendar';
import { calendar } from '#/platform/calendar/calendar';
import { defaultErrorToast, defaultSuccessToast } from '#/services/toasts/toast';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { sessionStyles } from '../sessionStyles';

const EVENT_MINUTES = 60;
const ALARM_MINUTES = 60;

/** The event marks the session's start: it lasts an hour, however long the session does. */
export function AddSessionStartCalendarEventButton({ session }: { session: LessonSession }) {
  const t = useTranslation();
  // Adding to a dayjs value returns a new one, so start stays unchanged: 09:00 gives an event from
  // 09:00 to 10:00.
  const start = dayjs(getSessionDate(session));
  const event = {
    title: t('global-user:lessonsSessions.calendarEventTitle', {
      title: session.title ?? '',
      guid: session.guid?.toUpperCase() ?? '',
    }),
    startDate: start.toDate(),
    endDate: start.add(EVENT_MINUTES, 'minute').toDate(),
    location: session.location?.name,
    alarms: [ALARM_MINUTES],
  };
  const label = t('global-user:lessonsSessions.editParticipationModal.continueButtonLabel.registrationValidated');
  return <AddCalendarEventButton event={event} buttonLabel={label} />;
}

type Props = { event: CalendarEvent; buttonLabel: string; calendarId?: string };

/** Adds the event, or removes it where the device's calendar has it. */
function AddCalendarEventButton({ event, buttonLabel, calendarId }: Props) {
  const t = useTranslation();
  // Undefined means that the event is not known to be in the calendar, and a press then saves it.
  const [eventId, setEventId] = useState<string>();
  const [isBusy, setIsBusy] = useState(false);

  // Also on coming back to the app: the learner may have deleted it in their calendar.
  useEffect(() => {
    const look = () => void calendar.find(event).then(setEventId);
    look();
    const watch = AppState.addEventListener('change', (state) => state === 'active' && look());
    return () => watch.remove();
  }, [event]);

  const change = () => {
    // The verb becomes part of the translation keys, as in removeEventSuccess, so its two values
    // must match the keys that exist.
    const verb = eventId ? 'remove' : 'save';
    setIsBusy(true);
    // Removal resolves to undefined and saving to the new id, so a single handler can store
    // either. After a failure the id stays as it was, the label still fits the calendar, and the
    // button is freed for another try.
    (eventId ? calendar.remove(eventId).then(() => undefined) : calendar.save(event, calendarId))
      .then((id) => {
        setEventId(id);
        defaultSuccessToast({ text: t(`global-user:calendarEvents.${verb}EventSuccess`) });
      })
      .catch(() => defaultErrorToast({ text: t(`global-user:calendarEvents.${verb}EventError`) }))
      .finally(() => setIsBusy(false));
  };

  return (
    <RoundedButton
      look="primary"
      size="large"
      text={eventId ? t('global-user:calendarEvents.removeEvent') : buttonLabel}
      textStyle={sessionStyles.label}
      isLoading={isBusy}
      onPress={change}
    />
  );
}
