/*
 * Shows the last page of a session, with an animated tick, a closing text and a button to leave.
 * Where there is an attempt, it is finished as the page appears and not when the button is
 * pressed, so a learner who just closes the app has already sent it on its way. The button then
 * has nothing to do but close the lesson.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { closeLesson } from '#/navigation/actions/lesson';
import { finishLessonAndUpdateOfflineFiles } from '#/services/active-lessons/finishActions';
import { useAppDispatch } from '#/store/hooks';
import { useRun } from '#/views/components/animation/useRun';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { VerdictAnimation } from '../live/animations/VerdictAnimation';
import { FooterButton, SessionScreenContainer } from '../SessionScreenContainer';

type Props = { lesson: Lesson; lessonActive?: LessonActive };

/** It finishes the attempt that it is given. A presenter has none, nor has who comes after the end. */
export function SessionFinished({ lesson, lessonActive }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const progress = useRun(2000);

  // Without an attempt this does nothing, which lets the presenter use the same page.
  const finish = useEffectEvent(() => {
    if (lessonActive) dispatch(finishLessonAndUpdateOfflineFiles({ lesson, lessonActive }));
  });
  // The empty list runs it on mount alone. A later change of the attempt in the props does not
  // finish it again.
  useEffect(() => finish(), []);

  return (
    <SessionScreenContainer
      contentContainerStyle={styles.content}
      footer={<FooterButton text={t('global-user:session.quitSession')} onPress={() => dispatch(closeLesson())} />}
    >
      <VerdictAnimation isSuccess size={115} progress={progress} />
      <Text role="status" style={styles.text}>
        {t('global-user:session.finishedText')}
      </Text>
    </SessionScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 28 },
  text: { maxWidth: 250, fontSize: 16, lineHeight: 22, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
});
