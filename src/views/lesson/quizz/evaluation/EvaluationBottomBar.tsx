import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Quizz } from '#/models/quizz/quizz';
import { Placeholder } from '#/views/components/Placeholder';
import { white } from '#/views/components/theme/palette';

type Props = {
  design: Design;
  quizz: Quizz;
  lessonActive: LessonActive;
  currentIndex: number;
  nbQuestions: number;
  /** When the evaluation was started; 0 in a preview. */
  timeOfFirstDisplay: number;
  onPressBack: () => void;
  onPressNext: () => void;
  onFinishEvaluation: () => void;
};

export function EvaluationBottomBar(_props: Props) {
  return (
    <View style={styles.bar}>
      <Placeholder feature="Evaluation" />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { backgroundColor: white } });
