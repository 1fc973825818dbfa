/*
 * Passes a true/false question and the validity of its answer to the shared live results, with the
 * question's picture, if it has one, as their child.
 */
import { StyleSheet } from 'react-native';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { selectQuestionImage } from '#/models/quizz/rules/questionImages';
import { CachedImage } from '#/views/components/images/CachedImage';
import { ChoiceResults } from '../live/ChoiceResults';
import type { FeedbackProps } from '../questionProps';

/**
 * Missing choices become the shared empty list. Without a url no picture is mounted; with one, the
 * 'mobile' variant serves as its thumbnail.
 */
export function TrueFalseLiveResults(props: FeedbackProps) {
  const { question, answer } = props;
  const url = selectQuestionImage(question);

  return (
    <ChoiceResults {...props} answerValid={isAnswerValid(question, answer)} choices={question.choices ?? EMPTY_LIST}>
      {url ? (
        <CachedImage url={url} thumbnailUrl={selectQuestionImage(question, 'mobile')} style={styles.picture} />
      ) : null}
    </ChoiceResults>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 200, height: 200, marginBottom: 12, borderRadius: 5 },
});
