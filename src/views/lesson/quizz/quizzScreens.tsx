import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { allChaptersCompleted } from '#/models/lessons/progression';
import { PORTALS } from '#/models/portals/portals';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { QUIZZ_NAMES } from '#/models/quizz/quizz';
import { leaveEndQuizz, leaveEntryQuizz } from '#/navigation/actions/chapterSteps';
import { goToLessonFinishSimple } from '#/navigation/actions/lesson';
import type { ChapterStackParams } from '#/navigation/routes/routeParams';
import { tentativelyDisplayQuizzHelp } from '#/services/auth/sessionActions';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import type { OpenChapter } from '../chapter/useOpenChapter';
import { useOpenPart } from '../chapter/useOpenPart';
import { useWayOn } from '../chapter/useWayOn';
import { ChapterQuizz } from './ChapterQuizz';

type Props = OpenChapter & { questionIndex?: number };

const FINISH_DELAY_MS = 250;

export function LessonEntryQuizzScreen({ route }: { route: RouteProp<ChapterStackParams, 'LessonEntryQuizz'> }) {
  const open = useOpenPart('LessonEntryQuizz');
  return open && <ChapterEntryQuizz key={open.chapter._id} {...open} questionIndex={route.params.questionIndex} />;
}

export function LessonEndQuizzScreen({ route }: { route: RouteProp<ChapterStackParams, 'LessonEndQuizz'> }) {
  const open = useOpenPart('LessonEndQuizz');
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
