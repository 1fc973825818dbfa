import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Chapter } from '#/models/chapters/chapter';
import { chapterHasEndQuizz } from '#/models/chapters/chapterQuizzes';
import { isLastChapter } from '#/models/lessons/lessonChapters';
import { isPlayedToTheEnd } from '#/models/lessons/progression';
import type { PortalProps } from '#/models/portals/portalProps';
import { PORTALS } from '#/models/portals/portals';
import {
  backToLessonSummary,
  type ChapterFlow,
  goToChapter,
  goToEndQuizz,
  goToLessonContent,
  goToLessonFinishSimple,
} from '#/navigation/actions/lesson';
import { getCurrentLessonActive, markContentAsRead } from '#/services/active-lessons/progressActions';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { SuccessMedalIcon } from './SuccessMedalIcon';

type Props = PortalProps['lesson-intermediary-modal'];

/** After a positioning quiz that was passed: read the chapter anyway, or skip it. There is no third way out. */
export function LessonIntermediaryModal(props: Props) {
  const { lesson, chapter, chapterIdx, lessonActive, challenge } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const transition = useModalTransition(RISING_CARD);
  const { close } = transition;

  const flow = { lesson, lessonActive, challenge, chapterIndex: chapterIdx };
  const closeThen = (step: Thunk) =>
    close(() => {
      dispatch(hidePortal(PORTALS.LESSON_INTERMEDIARY_MODAL));
      dispatch(step);
    });

  const hasEndQuizz = chapterHasEndQuizz(chapter);
  const message = t(`global-user:lesson.intermediary.successEntryQuizz${hasEndQuizz ? '' : 'NoEndQuizz'}`);

  return (
    <RisingCard isPermanent label={message} transition={transition} style={styles.card}>
      <SuccessMedalIcon style={styles.medal} />
      <Text style={styles.message}>{message}</Text>
      <View style={styles.buttons}>
        <RoundedButton
          text={t('global-user:lesson.intermediary.knowMore')}
          look="primary"
          btnStyle={styles.button}
          onPress={() => closeThen(goToLessonContent(flow))}
        />
        <RoundedButton
          text={t(`global-user:lesson.intermediary.${hasEndQuizz ? 'finishEvaluation' : 'next'}`)}
          bgColor="rgb(209,211,212)"
          textColor="rgb(109,110,115)"
          btnStyle={styles.button}
          onPress={() => closeThen(skipContent(chapter, flow))}
        />
      </View>
    </RisingCard>
  );
}

const skipContent =
  (chapter: Chapter, given: ChapterFlow): Thunk =>
  (dispatch, getState) => {
    if (given.lessonActive) dispatch(markContentAsRead(given.lessonActive, chapter._id));
    const flow = { ...given, lessonActive: dispatch(getCurrentLessonActive(given.lessonActive)) };
    const { lesson, chapterIndex } = flow;

    if (isPlayedToTheEnd(lesson, flow.lessonActive)) dispatch(goToLessonFinishSimple());
    else if (chapterHasEndQuizz(chapter)) dispatch(goToEndQuizz(flow));
    else if (isLargeScreen(getState()) && !isLastChapter(lesson, chapterIndex))
      dispatch(goToChapter({ ...flow, chapterIndex: chapterIndex + 1 }));
    else dispatch(backToLessonSummary(flow));
  };

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 24, paddingVertical: 32, paddingHorizontal: 15 },
  // On a phone that lies on its side the medal gives way, so that both buttons stay in reach.
  medal: { width: 120, height: 120, flexShrink: 1 },
  message: { maxWidth: 290, fontSize: 16, lineHeight: 23, textAlign: 'center', color: darkGrey500 },
  buttons: { gap: 12 },
  button: { minWidth: 250, height: 46 },
});
