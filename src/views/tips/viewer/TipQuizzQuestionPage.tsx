/*
 * Runs one quiz question of a tip, from choosing to feedback. The selection is local until it is
 * validated; the results then go out through `onValidateAnswer` and come back in `tipsActive`.
 * That recorded answer, not a local flag, is what locks the question and brings up the feedback.
 * If the parent does not record it, the page stays unanswered.
 */
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { getChoicesFromSelectedAnswers } from '#/models/quizz/rules/choices';
import { getQuestionHashFromLessonActive } from '#/models/quizz/rules/randomSeed';
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import { getTipsQuestionAnswer } from '#/models/tips/viewings/viewingSelectors';
import type { Id } from '#/models/types';
import { Inert } from '#/platform/input/Inert';
import { tipViewerBackground } from '#/views/components/theme/palette';
import { SELF_VALIDATING, useSelection } from '#/views/lesson/quizz/useSelection';
import { QuizzBottomBar } from '#/views/questions/bottom-bar/QuizzBottomBar';
import { QuestionFeedback } from '#/views/questions/QuestionFeedback';
import { QuestionView } from '#/views/questions/QuestionView';

type Props = {
  design: Design;
  question: Question;
  tipsActive: TipsActive | undefined;
  /**
   * Passed down as `isActiveIndex` to both the question and its feedback.
   */
  isVisible: boolean;
  /** Must record the answer in the viewing, which is where the page reads it. */
  onValidateAnswer: (questionId: Id, results: readonly AnswerResult[]) => void;
  onNext: () => void;
};

/** A tip's quiz question: no lives, no points, no time limit. Key it by the question. */
export function TipQuizzQuestionPage({ design, question, tipsActive, isVisible, onValidateAnswer, onNext }: Props) {
  // A record can exist before there is an answer, for instance with just a start time once the
  // question has been shown. Only one with `results` counts as answered; an empty array of results
  // would count too.
  const recorded = getTipsQuestionAnswer(question, tipsActive);
  const answer = recorded?.results && { ...recorded, results: recorded.results, validated: true };
  const isAnswered = !!answer;
  // The `keptAs` key joins the question and the viewing, so a selection kept for one viewing is
  // not taken for that of another.
  const { selection, select, validate } = useSelection({
    question,
    isAnswered,
    keptAs: `answer to ${question._id} in ${tipsActive?.clientId}`,
    onValidate: ({ _id }, results) => onValidateAnswer(_id, results),
  });
  // Once answered, the page displays these choices in place of the local selection, so a question
  // opened again shows what was recorded.
  const answeredChoices = getChoicesFromSelectedAnswers(question.choices, answer);
  // Self-validating types need no button to confirm, so they get no bar. For the others the button
  // stays disabled while nothing is selected.
  const hasBottomBar = !SELF_VALIDATING.includes(question.type);
  // Derived from the question alone and shared with the feedback, so both work from the same seed.
  const randomSeed = getQuestionHashFromLessonActive({ question });
  const shared = { design, question, answer, randomSeed, isActiveIndex: isVisible };

  return (
    <View style={styles.page}>
      <Inert when={isAnswered}>
        <QuestionView
          {...shared}
          onChoiceSelected={select}
          selectedChoices={isAnswered ? answeredChoices : selection}
          answeredChoices={answeredChoices}
          questionIsAnswered={isAnswered}
          feedbackIsVisible={isAnswered}
          hasBottomBar={hasBottomBar}
        />
        {hasBottomBar && (
          <QuizzBottomBar design={design} disabled={isAnswered || selection.length === 0} onValidateAnswer={validate} />
        )}
      </Inert>
      {answer && <QuestionFeedback {...shared} onNext={onNext} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: tipViewerBackground } });
