import { type ReactNode, useEffect } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import { goToLesson } from '#/navigation/actions/lesson';
import type { LessonNavigationParams } from '#/navigation/routes/routeParams';
import { leaveBattle, prepareSoloAttempt } from '#/services/battles/playActions';
import { useAppDispatch } from '#/store/hooks';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { BattleOpponentChoice } from './choice/BattleOpponentChoice';

/** Lets a battle lesson through once it is known whom the learner plays against, or that they play alone. */
export function BattleModeGate({ lesson, children }: { lesson: Lesson; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { currentBattle, soloMode, liveSessionId, challenge } = useLessonScreenProps();
  const battleId = currentBattle?.clientId;
  useEffect(() => {
    if (!battleId) return;
    // The last answer is recorded as its question goes, which is after this.
    return () => queueMicrotask(() => dispatch(leaveBattle(battleId)));
  }, [dispatch, battleId]);
  if (currentBattle || soloMode) return children;

  const play = (mode: Partial<LessonNavigationParams>) =>
    dispatch(goToLesson(lesson, { liveSessionId, challenge, ...mode }));

  return (
    <BattleOpponentChoice
      key={lesson._id}
      lesson={lesson}
      onBattleSelected={({ clientId }) => play({ selectedBattleId: clientId })}
      onSelectSolo={() => {
        dispatch(prepareSoloAttempt(lesson));
        play({ soloMode: 'standard' });
      }}
    />
  );
}
