/*
 * Keeps the draft of a question while its title and answers are edited, and hands it to
 * `onValidate` at the press of a button. The draft is the only state. Every render draws a quality
 * report from it, picks the error texts out of that report and decides whether the button is
 * enabled. The inputs beneath only report changes, each of which puts a new draft in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { createDefaultQuestion } from '#/models/authoring/questionFactories';
import { ERROR_CODES } from '#/models/quality/errorCodes';
import { getQuestionQualityReport } from '#/models/quality/questions/questionReport';
import { isQuestionValid } from '#/models/quality/validators';
import type { Question } from '#/models/quizz/question';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { colors } from '#/views/components/theme/colors';
import { approvalColor, white } from '#/views/components/theme/palette';
import { QuestionChoicesEditor } from './QuestionChoicesEditor';
import { QuestionTitleInput } from './QuestionTitleInput';

type Draft = Omit<Question, '_id'>;

type Props = {
  /** What the form starts from. A later change of it is not taken over. */
  question?: Draft;
  /**
   * While false it keeps the button disabled, however complete the question is. The form shows no
   * message for it, so the caller has to.
   */
  hasRelatedLesson: boolean;
  /** Without it there is no button. */
  onValidate?: (question: Draft) => void;
};

export function QuestionForm({ question: initial, hasRelatedLesson, onValidate }: Props) {
  const t = useTranslation();
  // The function form builds the default question at mount only, and only when no question was
  // given.
  const [question, setQuestion] = useState<Draft>(() => initial ?? createDefaultQuestion());
  // Drawn from the current draft and never stored, so a message goes away with the edit that
  // settles it. An empty draft shows its errors from the first render on.
  const report = getQuestionQualityReport({ question });
  // Gives the text only where the report has that code as an 'ERROR'; the same code with a milder
  // status leaves the field unmarked.
  const errorIf = (wanted: string, text: string) =>
    report.some(({ code, status }) => code === wanted && status === 'ERROR') ? text : undefined;
  const canValidate = hasRelatedLesson && isQuestionValid(question);

  return (
    <View>
      <QuestionTitleInput
        title={question.title}
        error={errorIf(ERROR_CODES.QUESTION_TITLE_EMPTY, t('global-user:requiredField'))}
        onChange={(title) => setQuestion({ ...question, title })}
      />
      <QuestionChoicesEditor
        type={question.type}
        choices={question.choices}
        error={errorIf(ERROR_CODES.QUESTION_NO_CORRECT_CHOICE, t('global-user:createQuestion.notEnoughGoodChoice'))}
        choicesReport={report.filter(({ code }) => code === ERROR_CODES.QUESTION_CHOICE_LABEL_EMPTY)}
        onChange={(choices) => setQuestion({ ...question, choices })}
      />
      {onValidate && (
        <RoundedButton
          text={t('global-user:createQuestion.validate')}
          bgColor={approvalColor}
          textColor={canValidate ? white : colors.calmDark}
          disabled={!canValidate}
          btnStyle={styles.button}
          disabledStyle={styles.disabled}
          textStyle={styles.label}
          onPress={() => onValidate(question)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 240, height: 50, alignSelf: 'center', marginTop: 24 },
  disabled: { backgroundColor: colors.calmMid },
  label: { fontWeight: 'bold' },
});
