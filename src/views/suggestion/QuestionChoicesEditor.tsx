/*
 * Edits the answers of a question: rows with a switch and a text for 'simple' and 'multiple', two
 * fixed switches for 'truefalse'. It holds no state. Each edit builds a new list from `choices`
 * and gives it to `onChange`, and the screen follows once the parent passes that list back. Errors
 * come from the parent as well, one for the whole set and others for single answers.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { QualityReport } from '#/models/quality/reportLine';
import type { Choice, Question } from '#/models/quizz/question';
import { TextInput } from '#/views/components/form/TextInput';
import { Text } from '#/views/components/text/Text';
import { bodyText, darkGrey300, divider } from '#/views/components/theme/palette';
import { FieldError } from './FieldError';

type Props = {
  type: Question['type'];
  choices?: readonly Choice[];
  /** Given the whole new list. */
  onChange: (choices: readonly Choice[]) => void;
  error?: string;
  /** The lines of the question's quality report about answers without a text. */
  choicesReport?: QualityReport;
};

export function QuestionChoicesEditor({ type, choices, onChange, error, choicesReport }: Props) {
  const t = useTranslation();
  // Without answers nothing shows, not even `error`.
  if (!choices?.length) return null;

  // Replaces one answer and keeps the others as the same objects. With three answers, `change(1, {
  // good: true })` gives a new array in which only the second is a new object.
  const change = (position: number, edit: Partial<Choice>) =>
    onChange(choices.map((choice, index) => (index === position ? { ...choice, ...edit } : choice)));
  // The report counts answers from 1, positions count from 0: a line with `choiceIndex` 2 belongs
  // to position 1. Lines with a status other than 'ERROR' don't mark the field.
  const isEmpty = (position: number) =>
    choicesReport?.some(({ status, choiceIndex }) => status === 'ERROR' && choiceIndex === position + 1);

  // The rows are keyed by `value`, which no edit here touches. A key made from the name would
  // change with every typed letter, and the field would be mounted anew and lose its focus.
  return (
    <View>
      {(type === 'simple' || type === 'multiple') &&
        choices.map((choice, position) => (
          <QuestionChoiceRow
            key={choice.value}
            choice={choice}
            number={position + 1}
            error={isEmpty(position) ? t('global-user:requiredField') : undefined}
            onGoodChange={(good) => change(position, { good })}
            onNameChange={(name) => change(position, { name })}
          />
        ))}
      {type === 'truefalse' && (
        <TrueFalseChoicesEditor
          choices={choices}
          onGoodChange={(good) =>
            onChange(choices.map((choice, index) => ({ ...choice, good: good === (index === 0) })))
          }
        />
      )}
      <FieldError error={error} style={styles.error} />
    </View>
  );
}

type RowProps = {
  choice: Choice;
  /** Tells the rows apart for a screen reader. */
  number: number;
  onGoodChange: (good: boolean) => void;
  onNameChange: (name: string) => void;
  error?: string;
};

/**
 * A missing `good` reads as off and a missing `name` as '', so both inputs stay controlled from
 * the first render.
 */
function QuestionChoiceRow({ choice, number, onGoodChange, onNameChange, error }: RowProps) {
  const t = useTranslation();
  const placeholder = t('global-user:createQuestion.questionChoices.placeholder');
  return (
    <View>
      <View style={styles.row}>
        <Switch
          aria-label={t('global-user:accessibilityLabel.answerIsCorrect', { number })}
          value={Boolean(choice.good)}
          onValueChange={onGoodChange}
        />
        <TextInput
          aria-label={`${placeholder} ${number}`}
          value={choice.name ?? ''}
          placeholder={placeholder}
          placeholderTextColor={darkGrey300}
          onChangeText={onNameChange}
          style={[styles.text, styles.field]}
        />
      </View>
      <FieldError error={error} style={styles.error} />
    </View>
  );
}

/** `onGoodChange` tells whether "True" is the right answer. */
function TrueFalseChoicesEditor({
  choices,
  onGoodChange,
}: { choices: readonly Choice[] } & Pick<RowProps, 'onGoodChange'>) {
  const t = useTranslation();
  // Position 0 is "True" and position 1 is "False". Switching "False" on compares true with false
  // and reports false: "True" is not the right answer. The parent then sets `good` to false at
  // index 0 and to true at index 1. Switching "False" off reports true and turns the other side
  // on, so one of the two is right after either move.
  return [true, false].map((side, position) => {
    const label = t(`global-user:lesson.chapter.quizz.trueFalse.${side}`);
    return (
      <View key={label} style={styles.row}>
        <Switch
          aria-label={label}
          value={Boolean(choices[position]?.good)}
          onValueChange={(isOn) => onGoodChange(isOn === side)}
        />
        <Text style={styles.text}>{label}</Text>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 8,
    borderBottomWidth: 1,
    borderColor: divider,
  },
  text: { flex: 1, fontSize: 16, color: bodyText },
  field: { minWidth: 0, height: 44, paddingHorizontal: 8 },
  error: { marginLeft: 8 },
});
