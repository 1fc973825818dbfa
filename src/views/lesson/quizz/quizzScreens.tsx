import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Chapter } from '#/models/chapters/chapter';
import { chapterHasAnyContent } from '#/models/chapters/chapterContent';
import { chapterHasEndQuizz, chapterHasEntryQuizz, chapterHasQuizzName } from '#/models/chapters/chapterQuizzes';
import { allChaptersCompleted } from '#/models/lessons/progression';
import { PORTALS } from '#/models/portals/portals';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { QUIZZ_NAMES, type QuizzName } from '#/models/quizz/quizz';
import { leaveEndQuizz, leaveEntryQuizz } from '#/navigation/actions/chapterSteps';
import { goToLessonFinishSimple } from '#/navigation/actions/lesson';
import { replace } from '#/navigation/navigationService';
import type { ChapterStackParams } from '#/navigation/routes/routeParams';
import { tentativelyDisplayQuizzHelp } from '#/services/auth/sessionActions';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { type OpenChapter, useOpenChapter } from '../chapter/useOpenChapter';
import { useWayOn } from '../chapter/useWayOn';
import { ChapterQuizz } from './ChapterQuizz';

type Props = OpenChapter & { questionIndex?: number };

const FINISH_DELAY_MS = 250;

export function LessonEntryQuizzScreen({ route }: { route: RouteProp<ChapterStackParams, 'LessonEntryQuizz'> }) {
  const open = useChapterWithQuizz(QUIZZ_NAMES.BEFORE);
  return open && <ChapterEntryQuizz key={open.chapter._id} {...open} questionIndex={route.params.questionIndex} />;
}

export function LessonEndQuizzScreen({ route }: { route: RouteProp<ChapterStackParams, 'LessonEndQuizz'> }) {
  const open = useChapterWithQuizz(QUIZZ_NAMES.AFTER);
  return open && <ChapterEndQuizz key={open.chapter._id} {...open} questionIndex={route.params.questionIndex} />;
}

export function ChapterEntryQuizz(props: Props) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(tentativelyDisplayQuizzHelp()), [dispatch]);
  // The back button may take the quiz from under the offer to skip its chapter.
  useEffect(() => () => dispatch(hidePortal(PORTALS.LESSON_INTERMEDIARY_MODAL)), [dispatch]);
  return <ChapterQuizz {...props} type={QUIZZ_NAMES.BEFORE} onNext={useWayOn(leaveEntryQuizz, props)} />;
}

export function ChapterEndQuizz(props: Props) {
  const { lesson, lessonActive } = props;
  const dispatch = useAppDispatch();

  const finishIfAllIsDone = useEffectEvent(() => {
    if (!allChaptersCompleted(lesson, lessonActive) || isAchieved(lesson, lessonActive)) return;
    const timer = setTimeout(() => dispatch(goToLessonFinishSimple()), FINISH_DELAY_MS);
    return () => clearTimeout(timer);
  });
  useEffect(() => finishIfAllIsDone(), []);

  return <ChapterQuizz {...props} type={QUIZZ_NAMES.AFTER} onNext={useWayOn(leaveEndQuizz, props)} />;
}

/**
 * A link may name a quiz that the chapter lacks; and as all chapters share one stack, the way back may lead through a
 * quiz that only an earlier one had. A part that the chapter does have takes its place.
 */
function useChapterWithQuizz(name: QuizzName) {
  const open = useOpenChapter();
  const substitute = open && !chapterHasQuizzName(name)(open.chapter) ? firstPartOf(open.chapter) : undefined;
  useEffect(() => {
    if (!substitute) return;
    const frame = requestAnimationFrame(() =>
      substitute === 'LessonContent'
        ? replace(substitute, { contentPageIndex: 0 })
        : replace(substitute, { questionIndex: 0 }),
    );
    return () => cancelAnimationFrame(frame);
  }, [substitute]);
  return substitute ? undefined : open;
}

function firstPartOf(chapter: Chapter) {
  if (chapterHasEntryQuizz(chapter)) return 'LessonEntryQuizz';
  return chapterHasEndQuizz(chapter) && !chapterHasAnyContent(chapter) ? 'LessonEndQuizz' : 'LessonContent';
}
