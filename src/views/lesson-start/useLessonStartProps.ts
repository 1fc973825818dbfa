import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { getChapterIcon } from '#/models/chapters/chapterImages';
import { areProfilePagesEnabled } from '#/models/design/selectors';
import { areCommentsAllowed } from '#/models/design/socialLearning';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { type IntegrationTypes, LESSON_LOCKED_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import { activeLessonSelector } from '#/models/lessons/activeLessons';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonImage, isForumActive, isRankingActive, isSessionLesson } from '#/models/lessons/lessonFields';
import { getLessonsFromLessonRecommandations } from '#/models/lessons/lists/recommandations';
import { getAllAvailableLessonsById, getLessonFromId } from '#/models/lessons/mergedLessons';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { getOwnProfileData } from '#/models/profile/selectors';
import { isProgressAwaited } from '#/models/progress/selectors';
import { scoreByCapsule } from '#/models/ranking/selectors';
import { getNextAvailableSessionForUser, sessionsByCapsule, sortedSessions } from '#/models/sessions/sessionsOfLesson';
import type { Id } from '#/models/types';
import { refreshActiveLessons } from '#/services/active-lessons/actions';
import { fetchDiscussionsForLesson } from '#/services/discussions/actions';
import { fetchLessonRecommandations, fetchRankingOnCapsule } from '#/services/lessons/actions';
import { useAppSelector } from '#/store/hooks';
import { useMinute, useNow } from '#/views/components/hooks/useMinute';
import { useDesign } from '#/views/components/theme/useDesign';
import { useLaunchCodeStart, useLessonLoad, useSessionsLoad, useSideRequest } from './loads';

/** What both layouts are given. */
export type LessonStartProps = ReturnType<typeof useLessonStartProps>;

/** A choice among those, for a block that is drawn only once the lesson is there. */
export type BlockProps<Name extends keyof LessonStartProps = never> = Pick<LessonStartProps, Name> & { lesson: Lesson };

/** Launches that are about one lesson or track, and do not lead to the rest of the catalogue. */
const EMBEDDED_LAUNCHES: IntegrationTypes = [
  ...LESSON_LOCKED_INTEGRATION_TYPE,
  'preview-standalone',
  'web-track-locked',
  'sco-track',
];

export function useLessonStartProps(lessonId: Id, isIntroduction = false) {
  const lesson = useAppSelector((state) => getLessonFromId(state, lessonId));
  const design = useDesign();
  const user = useAppSelector(getOwnProfileData);
  const integrationType = useAppSelector(getIntegrationType);
  const minute = useMinute();
  const sessions = useAppSelector((state) => sortedSessions(sessionsByCapsule(state, lessonId, minute), minute));

  const isEmbedded = EMBEDDED_LAUNCHES.includes(integrationType);
  const canShowForum = useAppSelector(areCommentsAllowed) && isForumActive(lesson);
  const canShowRanking = isRankingActive(lesson, design);
  const onlyShowSessions = isSessionLesson(lesson);

  useLaunchCodeStart(lessonId);
  useSideRequest(true, refreshActiveLessons, lessonId);
  useSideRequest(canShowForum, fetchDiscussionsForLesson, lessonId);
  useSideRequest(!isEmbedded, fetchLessonRecommandations, lessonId);
  useSideRequest(canShowRanking, fetchRankingOnCapsule, lessonId);
  const sessionsLoad = useSessionsLoad(lessonId, onlyShowSessions);
  const awaitsProgress = useAppSelector((state) => isProgressAwaited(state, lessonId));
  const { lessonErrorCode, loadLesson } = useLessonLoad(lessonId, lesson);

  return {
    lesson,
    lessonImage: getLessonImage(lesson, 'site') || getChapterIcon(lesson, 0, 'site'),
    lessonActivity: useAppSelector((state) => getLessonActivity(getLessonsActivities(state), lessonId)),
    isLoading: !lesson || sessionsLoad.isLoading || awaitsProgress,
    lessonErrorCode,
    onLessonErrorRetryPress: loadLesson,

    lessonsAvailable: useAppSelector(getAllAvailableLessonsById),
    allLessonsActive: useAppSelector(activeLessonSelector),
    recommandedLessons: useAppSelector((state) => getLessonsFromLessonRecommandations(state, lesson)),
    rankings: useAppSelector((state) => scoreByCapsule(state, lessonId) ?? EMPTY_LIST),
    sessions,
    /** Given when there are none because they could not be fetched. */
    retrySessions: sessionsLoad.hasFailed && sessions.length === 0 ? sessionsLoad.retry : undefined,
    nextSession: getNextAvailableSessionForUser(user, sessions, minute),

    user,
    design,
    dimensions: useAppSelector(getWindowDimensions),
    integrationType,
    now: useNow(),
    onlyShowSessions,
    canShowRanking,
    canShowForum,
    canShowActionBtn: !lessonErrorCode && !isEmbedded,
    canShowUserProfilePages: useAppSelector(areProfilePagesEnabled),
    canGoOutOfCapsule: !isIntroduction && !LESSON_LOCKED_INTEGRATION_TYPE.includes(integrationType),
  };
}
