import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, bodyText, white } from '#/views/components/theme/palette';
import type { FeedbackProps } from '../questionProps';

type Props = Pick<FeedbackProps, 'question' | 'answer' | 'design'> & { isRaised?: boolean };

/** The items as the author ordered them, numbered; announced as such to whoever gave another order. */
export function RightOrder({ question, answer, design, isRaised }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.list}>
      {!isAnswerValid(question, answer) && (
        <Text style={styles.correction}>{t('global-user:lesson.chapter.quizz.order.badAnswerText')}</Text>
      )}
      {question.choices?.map((choice, index) => (
        <View key={choice._id ?? choice.value} style={[styles.row, isRaised && styles.raised]}>
          <View style={[styles.disc, { backgroundColor: design.mainColor }]}>
            <Text style={[styles.number, { color: design.mainColorText }]}>{index + 1}</Text>
          </View>
          <Text numberOfLines={isRaised ? 1 : undefined} style={styles.name}>
            {choice.name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 6, marginBottom: 12 },
  correction: { marginBottom: 4, textAlign: 'center', color: black },
  row: { flexDirection: 'row', alignItems: 'center' },
  raised: {
    marginVertical: 2,
    marginHorizontal: 12,
    padding: 5,
    borderRadius: 5,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  disc: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 12,
    marginVertical: 6,
    borderRadius: 11,
  },
  number: { fontSize: 13 },
  name: { flex: 1, marginRight: 7, lineHeight: 21, color: bodyText },
});
