/*
 * Picks the header for a running lesson: one for a battle, one with a countdown for a challenge,
 * and otherwise a row with a button, the progress and the score. The integration type decides
 * whether the last two offer a way out, and the screen size and the number of chapters decide
 * where the back button leads. Nothing is drawn until both the lesson and its attempt are there.
 */
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Battle } from '#/models/battles/battle';
import type { IChallenge } from '#/models/challenge/challenge';
import { type IntegrationTypes, LESSON_LOCKED_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getOwnProfileData } from '#/models/profile/selectors';
import type { LessonActive } from '#/models/progress/lessonActive';
import { backToLessonSummary, closeLesson } from '#/navigation/actions/lesson';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { BackButton } from '#/views/components/page/header/BackButton';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { useDesign } from '#/views/components/theme/useDesign';
import { BattleLessonHeader } from './battle/BattleLessonHeader';
import { ChallengeCountdown } from './ChallengeCountdown';
import { CloseLessonButton } from './CloseLessonButton';
import { HeaderSlot } from './HeaderSlot';
import { LessonProgressWithScore } from './lessonProgress';
import { ScoreHeaderRow } from './ScoreHeaderRow';

type Props = {
  lesson: Lesson | undefined;
  lessonActive: LessonActive | undefined;
  currentBattle?: Battle;
  challenge?: IChallenge;
  isSummary?: boolean;
  hideScore?: boolean;
};

/**
 * Integrations in which neither the close button nor the back button is shown by this header.
 */
const WITHOUT_WAY_OUT: IntegrationTypes = [...LESSON_LOCKED_INTEGRATION_TYPE, 'preview-standalone'];

/** The bar above the summary and every screen of a chapter. */
export function LessonHeader({ lesson, lessonActive, currentBattle, challenge, isSummary, hideScore }: Props) {
  const dispatch = useAppDispatch();
  const design = useDesign();
  const user = useAppSelector(getOwnProfileData);
  const isLarge = useAppSelector(isLargeScreen);
  const canLeave = !WITHOUT_WAY_OUT.includes(useAppSelector(getIntegrationType));

  if (!lesson || !lessonActive) return null;
  // A battle goes before a challenge when both are given. Its header receives no `canLeave`, so
  // the rule above does not reach it.
  if (currentBattle)
    return <BattleLessonHeader lesson={lesson} design={design} currentBattle={currentBattle} user={user} />;

  const shown = { lesson, lessonActive, design };
  if (challenge) {
    return (
      <>
        <HeaderContainer>
          <HeaderSlot>{canLeave && <CloseLessonButton {...shown} />}</HeaderSlot>
          <LessonProgressWithScore {...shown} />
        </HeaderContainer>
        <ChallengeCountdown design={design} challenge={challenge} />
      </>
    );
  }

  // The back button leads to the summary only on screens that are not large and when the lesson
  // does not have exactly one chapter. Missing `chapters` count as having a summary, since
  // `undefined !== 1`.
  const hasSummary = !isLarge && lesson.chapters?.length !== 1;
  // Unlike `CloseLessonButton`, this leaves without asking, even when it closes the lesson.
  const goBack = () => dispatch(hasSummary ? backToLessonSummary({ lesson, lessonActive }) : closeLesson());
  const button = isSummary ? (
    <CloseLessonButton {...shown} />
  ) : (
    <BackButton color={design.mainColor} onPress={goBack} />
  );
  // When `canLeave` is false, `button` becomes `false`, which React draws as nothing; the slot
  // around it keeps its width.
  return (
    <HeaderContainer>
      <ScoreHeaderRow {...shown} button={canLeave && button} hideScore={hideScore} />
    </HeaderContainer>
  );
}
