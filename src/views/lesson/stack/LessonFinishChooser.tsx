import { BattleFinish } from '../battles/BattleFinish';
import { LessonFinish } from '../finish/LessonFinish';
import { useLessonScreenProps } from '../useLessonScreenProps';

export function LessonFinishChooser() {
  return useLessonScreenProps().currentBattle ? <BattleFinish /> : <LessonFinish />;
}
