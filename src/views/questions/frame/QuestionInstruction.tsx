/*
 * Tells the learner how to answer, in one translated line chosen by the question's type.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { TextKey } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { QUESTION_TYPES, type Question, type QuestionType } from '#/models/quizz/question';
import { Text } from '#/views/components/text/Text';

type Props = { question?: Question; design: Design; style?: StyleProp<TextStyle> };

export function QuestionInstruction({ question, design, style }: Props) {
  const t = useTranslation();
  // Gives undefined both for a missing question and for a type that the table leaves out, and the
  // component then renders nothing. An image map, for instance, has no entry and so no line.
  const instruction = question?.type && INSTRUCTIONS[question.type];
  if (!instruction) return null;
  return <Text style={[styles.line, { color: design.mainColorText }, style]}>{t(instruction)}</Text>;
}

/**
 * Partial, so a new question type compiles without an entry here and simply shows no instruction.
 * Add a line when it needs one.
 */
const INSTRUCTIONS: Partial<Record<QuestionType, TextKey>> = {
  [QUESTION_TYPES.ORDER]: 'global-user:lesson.chapter.quizz.order.choice',
  [QUESTION_TYPES.SIMPLE]: 'global-user:lesson.chapter.quizz.simple.choice',
  [QUESTION_TYPES.MULTIPLE]: 'global-user:lesson.chapter.quizz.multiple.choice',
  [QUESTION_TYPES.GAP_FILL]: 'global-user:lesson.chapter.quizz.gapfill.choice',
  [QUESTION_TYPES.FREE_NUMBER]: 'global-user:lesson.chapter.quizz.freeNumber.choice',
  [QUESTION_TYPES.FREE_TEXT]: 'global-user:lesson.chapter.quizz.freeText.choice',
};

const styles = StyleSheet.create({ line: { width: '100%', textAlign: 'center' } });
