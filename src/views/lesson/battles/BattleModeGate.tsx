import type { ReactNode } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import { goToLesson } from '#/navigation/actions/lesson';
import type { LessonNavigationParams } from '#/navigation/routes/routeParams';
import { prepareSoloAttempt } from '#/services/battles/playActions';
import { useAppDispatch } from '#/store/hooks';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { BattleOpponentChoice } from './choice/BattleOpponentChoice';

/** Lets a battle lesson through once it is known whom the learner plays against, or that they play alone. */
export function BattleModeGate({ lesson, children }: { lesson: Lesson; children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { currentBattle, soloMode, liveSessionId, challenge } = useLessonScreenProps();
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
