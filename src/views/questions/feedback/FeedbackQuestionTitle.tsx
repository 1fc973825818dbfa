/*
 * Sets the question's title above a thin divider, at the top of the feedback's scrolling content.
 */
import { StyleSheet, View } from 'react-native';
import { largeScreen } from '#/models/app-context/screenClasses';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import { useAppSelector } from '#/store/hooks';
import { QuestionTitleText } from '../frame/QuestionTitleText';

type Props = { question: Question; design: Design; isActive?: boolean };

export function FeedbackQuestionTitle({ question, design, isActive }: Props) {
  // On a low screen a padding of 8 replaces the title's usual 5%, to save height.
  const isLow = useAppSelector(isLowScreen);
  return (
    <View style={styles.block}>
      <QuestionTitleText
        content={question.title}
        design={design}
        isActive={isActive}
        containerStyle={isLow && styles.lowTitle}
      />
      <View style={[styles.divider, { width: largeScreen() ? 350 : 220 }]} />
    </View>
  );
}

/**
 * `maxWidth` caps the divider's fixed width in a narrow card: in a block 300 wide, 350 comes down
 * to 270.
 */
const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', marginVertical: 4 },
  lowTitle: { padding: 8 },
  divider: { height: 1, maxWidth: '90%', backgroundColor: '#DFDFDF' },
});
