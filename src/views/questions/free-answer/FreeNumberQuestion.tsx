import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { cleanNumberText } from '#/models/quizz/rules/freeAnswers';
import { SimpleFieldNumber } from '#/views/components/form/fields/textFields';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, veil70, white } from '#/views/components/theme/palette';
import { TypedAnswerLayout, type TypedAnswerProps } from './TypedAnswerLayout';
import { useTypedAnswer } from './useTypedAnswer';

const InfoIcon = lineIcon(Info);

const AS_NUMBER = {
  clean: cleanNumberText,
  toValue: (text: string) => (Number.isFinite(Number(text)) ? Number(text) : undefined),
  toText: (value: unknown) => (Number.isFinite(value) ? String(value) : ''),
};

export function FreeNumberQuestion(props: TypedAnswerProps) {
  const t = useTranslation();
  const field = useTypedAnswer(props, AS_NUMBER);
  const margin = props.question.freeNumber?.validationRange ?? 0;

  return (
    <TypedAnswerLayout {...props} label={props.question.freeNumber?.label}>
      {margin > 0 && (
        <View style={styles.margin}>
          <InfoIcon fill={white} style={styles.icon} />
          <Text style={styles.marginText}>
            {t('global-user:lesson.chapter.quizz.freeNumber.errorMargin')}
            <Text style={styles.range}>{margin}</Text>
          </Text>
        </View>
      )}
      <SimpleFieldNumber
        {...field}
        hideValidationIndicators
        placeholder={t('global-user:lesson.chapter.quizz.freeNumber.placeholder')}
        placeholderTextColor={darkGrey100}
        mainColor={veil70}
        autoComplete="off"
        containerStyle={styles.field}
        inputContainerStyle={styles.box}
        style={styles.number}
      />
    </TypedAnswerLayout>
  );
}

const styles = StyleSheet.create({
  margin: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 18, height: 18 },
  marginText: { fontSize: 16, color: white },
  range: { fontWeight: 'bold' },
  field: { width: '60%', minWidth: 260 },
  box: { height: 80, borderWidth: 3, borderColor: white, backgroundColor: 'transparent', outlineOffset: 2 },
  number: {
    margin: 14,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderColor: white,
    fontSize: 24,
    textAlign: 'center',
    color: white,
  },
});
