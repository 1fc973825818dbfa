import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { type Choice, QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { hasPictureChoices, isChoiceSelectedAnswer, isChoiceSelectedAnswerValid } from '#/models/quizz/rules/choices';
import { getPercentagePerAnswer } from '#/models/sessions/answerStats';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import { darkGrey500 } from '#/views/components/theme/palette';
import { ChoicePicture } from '../choices/items/ChoicePicture';
import type { FeedbackProps } from '../questionProps';
import { getSideOfValue } from '../true-false/sides';
import { getChoiceIcon } from './choiceIcons';
import { OwnAnswerLabel, ResultRow } from './ResultRow';

type Props = Pick<FeedbackProps, 'question' | 'questionStats' | 'answer' | 'isPresenter' | 'isNeutralQuestion'> & {
  choice: Choice;
};

/** A choice: whether it is right, whether the viewer took it, and the share of participants who did. */
export function ChoiceResultRow({ choice, question, questionStats, answer, isPresenter, isNeutralQuestion }: Props) {
  const t = useTranslation();
  const colorOf = (isRight?: boolean) => {
    if (isNeutralQuestion) return darkGrey500;
    return isRight ? colors.positive : colors.danger;
  };
  const color = colorOf(choice.good);
  const isSelected = isChoiceSelectedAnswer(choice, answer);
  const ownLabel = isSelected && !isPresenter && <OwnAnswerLabel />;
  const Icon = getChoiceIcon(question.type, choice.value);

  return (
    <ResultRow markColor={isSelected ? colorOf(isChoiceSelectedAnswerValid(choice, answer)) : undefined}>
      {hasPictureChoices(question) && <ChoicePicture choice={choice} label={choice.name} style={styles.picture} />}
      {Icon && <Icon fill={darkGrey500} style={styles.icon} />}
      <View style={styles.texts}>
        {!isNeutralQuestion && (
          <View style={styles.line}>
            <Text style={[styles.verdict, { color }]}>
              {t(`global-user:lesson.chapter.quizz.${choice.good ? 'goodAnswerTitle' : 'badAnswerTitle'}`)}
            </Text>
            {ownLabel}
          </View>
        )}
        <View style={styles.line}>
          <View style={styles.texts}>
            <ChoiceResultTitle choice={choice} question={question} />
            {isNeutralQuestion && ownLabel}
          </View>
          <PercentageBadge percentage={getPercentagePerAnswer(questionStats, choice.value)} color={color} />
        </View>
      </View>
    </ResultRow>
  );
}

function ChoiceResultTitle({ choice, question }: { choice: Choice; question: Question }) {
  const t = useTranslation();
  if (hasPictureChoices(question)) return null;
  const side = question.type === QUESTION_TYPES.TRUEFALSE ? getSideOfValue(choice.value) : undefined;
  return <Text numberOfLines={1}>{side ? t(side.labelKey) : choice.name}</Text>;
}

function PercentageBadge({ percentage, color }: { percentage: number; color: string }) {
  return (
    <View style={[styles.badge, { borderColor: color }]}>
      <Text style={[styles.figure, styles.bold, { color }]}>{percentage}</Text>
      <Text style={[styles.figure, { color }]}>%</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 45, height: 45 },
  icon: { width: 35, height: 35 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  verdict: { fontSize: 11 },
  badge: {
    width: 52,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderWidth: 1,
    borderRadius: 13,
  },
  figure: { fontSize: 13 },
  bold: { fontWeight: 'bold' },
});
