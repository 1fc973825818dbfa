// biome-ignore-all lint/suspicious/noArrayIndexKey: the words of a sentence never move, and may repeat
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Question } from '#/models/quizz/question';
import {
  type GapAnswers,
  getGapLabel,
  getOrderedGapsTag,
  isFirstGap,
  type SentencePiece,
  splitGapFillText,
} from '#/models/quizz/rules/gapFill';
import { Text } from '#/views/components/text/Text';
import { secondaryText } from '#/views/components/theme/palette';
import { RIGHT_ANSWER_COLOR } from '../feedback/verdicts';
import { GapFillWord, type GapHandling } from './GapFillWord';

type Props = GapHandling & {
  question: Question;
  answers: GapAnswers;
  selectedTag?: string;
  /** The gaps are plain words, in green. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function GapFillText({ question, answers, selectedTag, disabled, style, ...handling }: Props) {
  const renderPiece = ({ text, gap }: SentencePiece, key: number) => {
    const label = gap ? getGapLabel(gap, answers[gap.tag]) : text;
    if (!gap || disabled) {
      return (
        <Text key={key} style={[styles.text, disabled && styles.compact, gap && styles.solution]}>
          {label || '…'}
        </Text>
      );
    }
    return (
      <GapFillWord
        key={key}
        {...handling}
        gap={gap}
        label={label}
        position={getOrderedGapsTag(question).indexOf(gap.tag) + 1}
        isFirst={isFirstGap(question, gap.tag)}
        isSelected={gap.tag === selectedTag}
      />
    );
  };

  return (
    <View style={[styles.sentence, style]}>
      {splitGapFillText(question).map((pieces, key) => (
        <View key={key} style={styles.word}>
          {pieces.map(renderPiece)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sentence: {
    width: '100%',
    maxWidth: 500,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 6,
    rowGap: 4,
  },
  // A language without blanks makes a whole clause one word.
  word: { maxWidth: '100%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  text: { maxWidth: '100%', fontSize: 20, lineHeight: 30, textAlign: 'center', color: secondaryText },
  compact: { lineHeight: 26 },
  solution: { fontWeight: 'bold', color: RIGHT_ANSWER_COLOR },
});
