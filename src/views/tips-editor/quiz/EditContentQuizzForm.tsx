/*
 * Lets the user choose between a choice question, a true or false question and no quiz, then edit
 * the title and the choices. The form is controlled: it draws the question it is given and reports
 * changes through three callbacks, so the parent must pass the changed question back. The fields
 * below the buttons appear once there is a real type, and their errors come from a quality report
 * made anew on each render.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { createDefaultChoices, createTrueFalseChoice } from '#/models/authoring/questionFactories';
import type { Design } from '#/models/design/design';
import { ERROR_CODES } from '#/models/quality/errorCodes';
import { getQuestionQualityReport } from '#/models/quality/questions/questionReport';
import { type Choice, QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { QuestionChoicesEditor } from '#/views/suggestion/QuestionChoicesEditor';
import { QuestionTitleInput } from '#/views/suggestion/QuestionTitleInput';
import { QuestionTypeButton } from './QuestionTypeButton';

/**
 * Partial because a question that has not been started may lack its type, title or choices.
 */
type Draft = Partial<Question>;

type Props = {
  design: Design;
  question: Draft;
  containerStyle?: StyleProp<ViewStyle>;
  /** Given nothing when there shall be no question. */
  onTypeChange: (type: Question['type']) => void;
  onTitleChange: (title: string) => void;
  /**
   * Receives the whole list of choices, not just the one that changed.
   */
  onChoicesChange: (choices: readonly Choice[]) => void;
};

export function EditContentQuizzForm({ design, question, containerStyle, onTypeChange, ...handlers }: Props) {
  const t = useTranslation();
  const { type } = question;
  // Both a missing type and the marker value for no question hide the fields.
  const hasQuestion = type !== undefined && type !== NO_QUESTION;
  // Single and multiple choice share one button, which must light up for either. Comparing the
  // button's own type with the question's would leave it unlit for a multiple choice question.
  const isChoice = type === QUESTION_TYPES.SIMPLE || type === QUESTION_TYPES.MULTIPLE;
  // Shared by the three buttons. The last one is given no type, so pressing it reports undefined
  // and thereby asks for no question.
  const typeButton = { value: type, mainColor: design.mainColor };

  return (
    <View style={[styles.form, containerStyle]}>
      <Text style={styles.label}>{t('global-user:createQuestion.questionTypeLabel')}</Text>
      <View style={styles.types}>
        <QuestionTypeButton {...typeButton} type={QUESTION_TYPES.SIMPLE} isSelected={isChoice} onPress={onTypeChange} />
        <QuestionTypeButton {...typeButton} type={QUESTION_TYPES.TRUEFALSE} onPress={onTypeChange} />
        <QuestionTypeButton
          {...typeButton}
          text={t('global-user:createQuestion.questionType.noQuizz')}
          isSelected={!type}
          onPress={onTypeChange}
        />
      </View>
      {hasQuestion && <QuestionFields question={question} {...handlers} />}
    </View>
  );
}

/**
 * Mounted only for a question with a real type. When the list of choices is missing or empty,
 * starting choices are displayed in its place.
 */
function QuestionFields({
  question,
  onTitleChange,
  onChoicesChange,
}: Pick<Props, 'question' | 'onTitleChange' | 'onChoicesChange'>) {
  const t = useTranslation();
  // Findings of a lesser status than an error are dropped here, so they mark no field.
  const report = getQuestionQualityReport({ question }).filter(({ status }) => status === 'ERROR');
  // Gives the text if the report holds the wanted code, otherwise undefined, which leaves the
  // field without an error.
  const errorIf = (wanted: string, text: string) => (report.some(({ code }) => code === wanted) ? text : undefined);
  return (
    <>
      <QuestionTitleInput
        title={question.title}
        error={errorIf(ERROR_CODES.QUESTION_TITLE_EMPTY, t('global-user:requiredField'))}
        onChange={onTitleChange}
      />
      <QuestionChoicesEditor
        type={question.type}
        choices={question.choices?.length ? question.choices : getFirstChoices(question.type)}
        error={errorIf(ERROR_CODES.QUESTION_NO_CORRECT_CHOICE, t('global-user:createQuestion.notEnoughGoodChoice'))}
        choicesReport={report.filter(({ code }) => code === ERROR_CODES.QUESTION_CHOICE_LABEL_EMPTY)}
        onChange={onChoicesChange}
      />
    </>
  );
}

/**
 * Typed as a plain string so that the comparison above compiles even if the question types don't
 * include this value.
 */
const NO_QUESTION: string = 'no-question';

/** Only shown: the first change of one of them stores them all. */
const getFirstChoices = (type: Question['type']) =>
  type === QUESTION_TYPES.TRUEFALSE ? createTrueFalseChoice() : createDefaultChoices();

const styles = StyleSheet.create({
  form: { gap: 12, padding: 16 },
  label: { fontSize: 16, fontWeight: 'bold', color: bodyText },
  types: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12, paddingVertical: 6 },
});
