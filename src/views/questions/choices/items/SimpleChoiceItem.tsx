/*
 * Draws a text choice for a question with one answer, as a pill whose colours swap when it is
 * selected.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { ChoiceButton } from './ChoiceButton';
import type { SimpleItemProps } from './itemProps';

export function SimpleChoiceItem({ choice, selectedChoice, onSelectChoice, design }: SimpleItemProps) {
  const { mainColor, mainColorText } = design;
  const isSelected = selectedChoice?.value === choice.value;

  // Pressing the selected pill does nothing, so a choice can be replaced by another but not
  // cleared by pressing it again.
  return (
    <ChoiceButton
      isSelected={isSelected}
      onPress={() => isSelected || onSelectChoice(choice)}
      style={[
        styles.pill,
        // The border stays, unseen, so that the lines of the text don't break elsewhere.
        { borderColor: mainColorText, backgroundColor: isSelected ? mainColorText : mainColor },
        isSelected && elevationStyles.lvl3,
      ]}
    >
      <Text
        numberOfLines={3}
        ellipsizeMode="tail"
        style={[styles.name, { color: isSelected ? mainColor : mainColorText }]}
      >
        {choice.name}
      </Text>
    </ChoiceButton>
  );
}

/**
 * The height is fixed, so the text is cut after three lines: 3 times 17 is 51, which fits in the
 * 56 left inside the borders. The radius of half the height rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    height: 60,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderWidth: 2,
    borderRadius: 30,
    outlineOffset: 3,
  },
  name: { fontSize: 14, lineHeight: 17, fontWeight: 'bold', textAlign: 'center' },
});
