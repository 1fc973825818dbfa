import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { SimpleFieldInput } from '#/views/components/form/fields/SimpleFieldInput';
import { veil70, white } from '#/views/components/theme/palette';
import { TypedAnswerLayout, type TypedAnswerProps } from './TypedAnswerLayout';
import { useTypedAnswer } from './useTypedAnswer';

const AS_TYPED = {
  clean: (typed: string) => typed,
  toValue: (text: string) => text,
  toText: (value: unknown) => String(value ?? ''),
};

export function FreeTextQuestion(props: TypedAnswerProps) {
  const t = useTranslation();
  const field = useTypedAnswer(props, AS_TYPED);
  return (
    <TypedAnswerLayout {...props} label={props.question.freeText?.label}>
      <SimpleFieldInput
        {...field}
        placeholder={t('global-user:lesson.chapter.quizz.freeText.placeholder')}
        placeholderTextColor={white}
        mainColor={veil70}
        autoComplete="off"
        containerStyle={styles.field}
        inputContainerStyle={styles.box}
        style={styles.text}
      />
    </TypedAnswerLayout>
  );
}

const styles = StyleSheet.create({
  field: { width: '80%', maxWidth: 500 },
  box: { backgroundColor: 'transparent' },
  text: { fontSize: 24, color: white },
});
