import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { QUESTION_TYPES_WITHOUT_TITLE } from '#/models/quizz/question';
import { ReadingScrollView } from '../frame/ReadingScrollView';
import type { FeedbackProps } from '../questionProps';
import { FeedbackCard } from './FeedbackCard';
import { FeedbackQuestionTitle } from './FeedbackQuestionTitle';

type Props = FeedbackProps & { answerValid: boolean; bodyStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** The usual feedback: the question's title, then the content, centred in what is left. Too long, they scroll. */
export function TitledFeedback(props: Props) {
  const { question, design, isActiveIndex } = props;
  return (
    <FeedbackCard
      isPresenter={props.isPresenter}
      design={design}
      question={question}
      answer={props.answer}
      answerValid={props.answerValid}
      isActive={isActiveIndex}
      hideNextButton={props.hideFeedbackNextButton}
      disableAnimations={props.disableAnimations}
      innerStyle={props.innerStyle}
      onNext={props.onNext}
    >
      <ReadingScrollView showsVerticalScrollIndicator={false}>
        {!QUESTION_TYPES_WITHOUT_TITLE.has(question.type) && (
          <FeedbackQuestionTitle question={question} design={design} isActive={isActiveIndex} />
        )}
        {/* Taking the touch keeps it from a pager around the card, which would not let the content scroll. */}
        <View onStartShouldSetResponder={() => true} style={[styles.body, props.bodyStyle]}>
          {props.children}
        </View>
      </ReadingScrollView>
    </FeedbackCard>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 15, paddingTop: 12, paddingBottom: 15 },
});
