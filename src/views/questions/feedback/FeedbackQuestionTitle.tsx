import { StyleSheet, View } from 'react-native';
import { largeScreen } from '#/models/app-context/screenClasses';
import type { Design } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import { QuestionTitleText } from '../frame/QuestionTitleText';

type Props = { question: Question; design: Design; isActive?: boolean };

export function FeedbackQuestionTitle({ question, design, isActive }: Props) {
  return (
    <View style={styles.block}>
      <QuestionTitleText content={question.title} design={design} isActive={isActive} />
      <View style={[styles.divider, { width: largeScreen() ? 350 : 220 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', marginVertical: 4 },
  divider: { height: 1, maxWidth: '90%', backgroundColor: '#DFDFDF' },
});
