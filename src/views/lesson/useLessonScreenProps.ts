import { useContext } from 'react';
import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import { getBattleFromClientId } from '#/models/battles/selectors';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { getUserId } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { LessonRoutesContext } from './LessonRoutesContext';

/** The open lesson, and the record that is being played: inside a battle, the learner's own in that battle. */
export function useLessonScreenProps() {
  const params = useContext(LessonRoutesContext);
  const lesson = useAppSelector((state) => getLessonFromId(state, params.lessonId, params.liveSessionId));
  const named = useAppSelector((state) => getBattleFromClientId(state, params.selectedBattleId));
  // An address can name any battle.
  const currentBattle = named?._lessonId === params.lessonId ? named : undefined;
  const userId = useAppSelector(getUserId);
  const lessonActive = getUserBattleLessonActive(currentBattle, userId) ?? lesson?.lessonActive;
  return { ...params, lesson, currentBattle, lessonActive };
}
