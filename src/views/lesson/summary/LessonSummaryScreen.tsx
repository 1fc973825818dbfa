import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { chapterHasAnyContent } from '#/models/chapters/chapterContent';
import { getQuestions } from '#/models/chapters/chapterQuizzes';
import { getChapter } from '#/models/lessons/lessonChapters';
import { getFirstUncompleteChapterIndex } from '#/models/lessons/progression';
import { goToChapter } from '#/navigation/actions/lesson';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { white } from '#/views/components/theme/palette';
import { LessonHeader } from '../header/LessonHeader';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { ChapterCarousel } from './ChapterCarousel';

/** A large screen lists the chapters beside the one in play, so there the summary only leads on to that one. */
export function LessonSummaryScreen() {
  const { lesson, lessonActive, challenge, currentBattle } = useLessonScreenProps();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLarge = useAppSelector(isLargeScreen);

  const chapterIndex = Math.max(getFirstUncompleteChapterIndex(lesson, lessonActive), 0);
  const chapter = getChapter(lesson, chapterIndex);
  const leadsOn = isLarge && (chapterHasAnyContent(chapter) || getQuestions(chapter).length > 0);

  const openChapter = useEffectEvent(() => dispatch(goToChapter({ lesson, lessonActive, challenge, chapterIndex })));
  useEffect(() => {
    if (!isFocused || !leadsOn) return;
    // A navigator that is mounting with this screen does not take actions yet.
    const frame = requestAnimationFrame(() => openChapter());
    return () => cancelAnimationFrame(frame);
  }, [isFocused, leadsOn]);

  const isInstant = lesson?.chapters?.length === 1;
  const opacity = useAnimationValue(isInstant ? 1 : 0);
  useEffect(() => {
    if (isFocused && !leadsOn)
      Animated.timing(opacity, { toValue: 1, duration: 1000, useNativeDriver: NATIVE_DRIVER }).start();
  }, [isFocused, leadsOn, opacity]);

  if (!lesson || leadsOn) return null;
  return (
    <Animated.View style={[styles.screen, { opacity }]}>
      <LessonHeader
        isSummary
        lesson={lesson}
        lessonActive={lessonActive}
        challenge={challenge}
        currentBattle={currentBattle}
      />
      <ChapterCarousel lesson={lesson} lessonActive={lessonActive} challenge={challenge} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: white } });
