/*
 * Shows what the selected gap of a gap-fill question can take: its words as pill buttons for the
 * word-set types, or a short explanation for free text. It keeps no state. The selected tag finds
 * the gap and also the answer stored for it; a press hands the whole choice to the parent, and the
 * mark on the chosen word moves only when new answers come back as props.
 */
import { use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { type GapChoice, IGapType, type Question, WORDSET_GAP_TYPES } from '#/models/quizz/question';
import { type GapAnswers, getGapFromTag, getOrderedGapsTag } from '#/models/quizz/rules/gapFill';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { HighContrastContext } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { secondaryText, white } from '#/views/components/theme/palette';

type Props = {
  question: Question;
  answers: GapAnswers;
  /**
   * Used both to find the gap in the question and as the key into `answers`, so the two must use
   * the same tags.
   */
  selectedTag: string;
  style?: StyleProp<ViewStyle>;
  onItemPress: (choice: GapChoice) => void;
};

/** What the selected gap can be filled with. */
export function GapFillWordChoices({ question, answers, selectedTag, style, onItemPress }: Props) {
  const t = useTranslation();
  // A tag that matches no gap leaves nothing to choose from, so the box is not drawn at all.
  const gap = getGapFromTag(question, selectedTag);
  if (!gap) return null;
  // The title counts from 1 in the order of the ordered tags: with tags a, b, c and b selected,
  // indexOf gives 1 and the title shows 2.
  const position = getOrderedGapsTag(question).indexOf(selectedTag) + 1;

  return (
    <View style={[styles.box, style]}>
      <Text aria-live="polite" style={styles.title}>
        {`${t('global-user:lesson.chapter.quizz.gapfill.word')} ${position}`}
      </Text>
      <View style={styles.words}>
        {WORDSET_GAP_TYPES.has(gap.type) &&
          gap.choices?.map((choice, place) => (
            <GapFillChoiceButton
              // By place, so that the focus stays in the box when the next gap's words come
              key={place}
              choice={choice}
              isSelected={choice.value === answers[selectedTag]?.value}
              onPress={onItemPress}
            />
          ))}
        {gap.type === IGapType.FREE_TEXT && (
          <Text style={styles.explanation}>{t('global-user:lesson.chapter.quizz.gapfill.freeTextExplanation')}</Text>
        )}
      </View>
    </View>
  );
}

type ButtonProps = { choice: GapChoice; isSelected: boolean; onPress: (choice: GapChoice) => void };

/**
 * Pressing the word that is already selected still calls onPress with it: whether that clears the
 * gap or changes nothing is up to the parent.
 */
function GapFillChoiceButton({ choice, isSelected, onPress }: ButtonProps) {
  // The chosen word is faded as already in use. When the context holds a value the fade is much
  // lighter, 0.85 instead of 0.4, so that the word can still be read.
  const opacity = use(HighContrastContext) === undefined ? 0.4 : 0.85;
  return (
    <View style={[styles.choice, isSelected && { opacity }]}>
      <Touchable {...toggleState(isSelected)} hitSlop={5} onPress={() => onPress(choice)} style={styles.pill}>
        <Text style={styles.word}>{choice.label}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    maxWidth: 500,
    gap: 12,
    padding: 16,
    borderWidth: 2,
    borderStyle: 'dotted',
    borderColor: white,
    borderRadius: 10,
  },
  title: { fontSize: 20, textAlign: 'center', color: white },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  explanation: { fontSize: 15, textAlign: 'center', color: white },
  choice: { maxWidth: '100%' },
  pill: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 18,
    backgroundColor: white,
    outlineOffset: 2,
    ...elevationStyles.lvl2,
  },
  word: { fontSize: 20, textAlign: 'center', color: secondaryText },
});
