/*
 * Asks for the session to be finished and keeps the waiting page up until that has happened. The
 * request goes out on each connection and on each press of the button. There is no direct answer
 * to listen for: success shows when the parent swaps this screen for the next, and a timer stands
 * for failure.
 */
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { finishSession } from '#/services/lesson-sessions/presenterActions';
import { ANSWER_LIMIT_MS } from '#/services/sockets/sockets';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';
import { FooterButton } from '../SessionScreenContainer';
import { LessonSessionWait } from './LessonSessionWait';

type Props = Omit<ComponentProps<typeof LessonSessionWait>, 'action'> & { isConnected: boolean };

/** The presenter has signed, and the participants are still to be let go. Each new connection tries that again. */
export function SessionEnding({ isConnected, ...props }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);
  const end = () => {
    dispatch(finishSession(props.lessonSession));
    setIsSending(true);
  };

  // The effect event sends the latest session, yet leaves the connection as the one trigger.
  const endOnConnection = useEffectEvent(end);
  useEffect(() => {
    if (isConnected) endOnConnection();
  }, [isConnected]);

  // After ANSWER_LIMIT_MS the button is freed and an error shown, so the presenter can try by
  // hand. Unmounting clears the timer, so no error follows a session that ended in time.
  useEffect(() => {
    if (!isSending) return;
    const timer = setTimeout(() => {
      setIsSending(false);
      defaultErrorToast();
    }, ANSWER_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isSending]);

  const isBusy = isSending || !isConnected;
  return (
    <LessonSessionWait
      {...props}
      action={
        <FooterButton
          text={t('global-user:session.finishSession')}
          disabled={isBusy}
          isLoading={isBusy}
          onPress={end}
        />
      }
    />
  );
}
