import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import { getChoicesFromSelectedAnswers } from '#/models/quizz/rules/choices';
import { getQuestionHashFromLessonActive } from '#/models/quizz/rules/randomSeed';
import type { RevisionQuestion as DrillQuestion } from '#/models/revision/pools';
import type { DrillAnswer } from '#/models/revision/revisionSession';
import { goToMemorizeFinish } from '#/navigation/actions/practice';
import { Inert } from '#/platform/input/Inert';
import { answerRevisionQuizz, nextRevisionQuestion } from '#/services/revision/drillActions';
import { useAppDispatch } from '#/store/hooks';
import { SELF_VALIDATING, useSelection } from '#/views/lesson/quizz/useSelection';
import { QuizzBottomBar } from '#/views/questions/bottom-bar/QuizzBottomBar';
import { QuestionFeedback } from '#/views/questions/QuestionFeedback';
import { QuestionView } from '#/views/questions/QuestionView';

type Props = { question: DrillQuestion; answer?: DrillAnswer; design: Design; nbOfQuestions: number };

/** Key it by its question: the selection lasts as long as it does. */
export function RevisionQuestion({ question, answer, design, nbOfQuestions }: Props) {
  const dispatch = useAppDispatch();
  const { lesson, chapter } = question;
  const { lessonActive } = lesson;
  const isAnswered = isQuestionAnswered(answer);
  const { selection, select, validate } = useSelection({
    question,
    isAnswered,
    onValidate: (_, answerResults) => dispatch(answerRevisionQuizz({ question, answerResults, lesson, chapter })),
  });

  const next = () => {
    if (!dispatch(nextRevisionQuestion(nbOfQuestions))) dispatch(goToMemorizeFinish());
  };

  const hasBottomBar = !SELF_VALIDATING.includes(question.type);
  const answeredChoices = getChoicesFromSelectedAnswers(question.choices, answer);
  const randomSeed = getQuestionHashFromLessonActive({ lessonActive, question });
  const shared = { design, question, answer, randomSeed, isActiveIndex: true };

  return (
    <View style={styles.column}>
      <Inert when={Boolean(answer)}>
        <QuestionView
          {...shared}
          onChoiceSelected={select}
          selectedChoices={isAnswered ? answeredChoices : selection}
          answeredChoices={answeredChoices}
          questionIsAnswered={isAnswered}
          hideInstruction={lesson.lessonAchieved}
          hasBottomBar={hasBottomBar}
          feedbackIsVisible={Boolean(answer)}
        />
      </Inert>
      {hasBottomBar && !answer && (
        <QuizzBottomBar design={design} disabled={selection.length === 0} onValidateAnswer={validate} />
      )}
      {answer && <QuestionFeedback {...shared} lesson={lesson} lessonActive={lessonActive} onNext={next} />}
    </View>
  );
}

const styles = StyleSheet.create({ column: { flex: 1, width: '100%', maxWidth: 1024, alignSelf: 'center' } });
