import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getLessonPastSessionsNotSigned } from '#/models/sessions/selectors';
import { useAppSelector } from '#/store/hooks';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useMinute } from '#/views/components/hooks/useMinute';
import { LessonStartContentSection } from '#/views/lesson-start/sections/LessonStartContentSection';
import { sessionStyles } from '../sessionStyles';
import type { SessionCardProps } from './LessonSessionHorizontalItem';
import { SessionCards } from './LessonSessionHorizontalList';

export function SeeOtherDatesButton(button: Pick<RoundedButtonProps, 'size' | 'onPress'>) {
  const text = useTranslation()('global-user:lessonsSessions.buttonLabels.seeOtherDates');
  return (
    <RoundedButton
      {...button}
      look="secondary"
      text={text}
      textStyle={sessionStyles.largeLabel}
      btnStyle={sessionStyles.fullWidth}
    />
  );
}

/** Nothing, not even `before`, unless the learner still has a session to sign. */
export function PastSessionsSection({ before, ...cards }: SessionCardProps & { before?: ReactNode }) {
  const t = useTranslation();
  const minute = useMinute();
  const sessions = useAppSelector((state) => getLessonPastSessionsNotSigned(state, cards.lesson._id, minute));
  if (sessions.length === 0) return null;

  return (
    <>
      {before}
      <LessonStartContentSection
        title={t('global-user:lessonsSessions.pastSessionsTitle')}
        description={t('global-user:lessonsSessions.pastSessionsTitleDescription')}
      >
        <SessionCards {...cards} sessions={sessions} />
      </LessonStartContentSection>
    </>
  );
}
