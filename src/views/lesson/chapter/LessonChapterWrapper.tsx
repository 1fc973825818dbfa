import { Platform, StyleSheet, View } from 'react-native';
import { getFullScreenOpen, isLargeScreen } from '#/models/app-context/screenSelectors';
import { getChapter, getChapters } from '#/models/lessons/lessonChapters';
import { QUIZZ_TYPES } from '#/models/quizz/quizz';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { BackToPlay } from '../finish/BackToPlay';
import { LessonHeader } from '../header/LessonHeader';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { ChapterBackgroundSound } from './ChapterBackgroundSound';
import { useLessonChapterScreenProps } from './LessonChapterRoutesContext';
import { VerticalChapterList } from './list/VerticalChapterList';

/** The frame that stays while the learner moves between a chapter's quizzes and its pages. */
export function LessonChapterWrapper({ state, children }: NavigatorWrapperProps) {
  const { lesson, lessonActive, challenge, currentBattle } = useLessonScreenProps();
  const { chapterIndex = 0 } = useLessonChapterScreenProps();
  const isFullScreen = useAppSelector(getFullScreenOpen);
  const showsList = useAppSelector(isLargeScreen) && !isFullScreen && getChapters(lesson).length > 1;

  const chapter = getChapter(lesson, chapterIndex);
  if (lesson && !chapter) return <BackToPlay screen="LessonSummary" />;

  const screen = state.routes[state.index]?.name;
  const quizz =
    screen === 'LessonEntryQuizz' ? chapter?.entryQuizz : screen === 'LessonEndQuizz' ? chapter?.quizz : undefined;

  return (
    <View style={styles.frame}>
      {!isFullScreen && (
        <LessonHeader
          lesson={lesson}
          lessonActive={lessonActive}
          challenge={challenge}
          currentBattle={currentBattle}
          hideScore={quizz?.type === QUIZZ_TYPES.EVALUATION}
        />
      )}
      <View style={styles.body}>
        {showsList && lesson && (
          <View style={styles.list}>
            <VerticalChapterList lesson={lesson} lessonActive={lessonActive} currentChapterIdx={chapterIndex} />
          </View>
        )}
        <View style={styles.screen}>{children}</View>
      </View>
      {Platform.OS !== 'web' && <ChapterBackgroundSound chapter={chapter} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: white },
  body: { flex: 1, flexDirection: 'row' },
  list: { width: '33%' },
  screen: { flex: 1, overflow: 'hidden' },
});
