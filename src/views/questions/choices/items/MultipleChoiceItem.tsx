/*
 * Draws a text choice that can be picked along with others, as a row with a checkbox. The selected
 * state is worked out from the list in the props, then swaps the two design colours. A press hands
 * over the choice whether it is selected or not, and the parent decides to add or remove it.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { ChoiceButton } from './ChoiceButton';
import { isAmong, type MultipleItemProps } from './itemProps';

const CheckIcon = lineIcon(Check, { strokeWidth: 3 });

export function MultipleChoiceItem({ choice, selectedChoices, onSelectChoice, design }: MultipleItemProps) {
  const isSelected = isAmong(choice, selectedChoices);
  // One colour serves the text, the border and the box, the other the background and the tick. As
  // the box is filled when selected, the tick takes the background colour to stand out.
  const ink = isSelected ? design.mainColor : design.mainColorText;
  const paper = isSelected ? design.mainColorText : design.mainColor;

  return (
    <ChoiceButton
      isSelected={isSelected}
      onPress={() => onSelectChoice(choice)}
      style={[styles.row, { backgroundColor: paper, borderColor: ink }, isSelected && styles.selected]}
    >
      <View style={[styles.box, { borderColor: ink }, isSelected && { backgroundColor: ink }]}>
        {isSelected && <CheckIcon fill={paper} style={styles.check} />}
      </View>
      <Text style={[styles.name, { color: ink }]}>{choice.name}</Text>
    </ChoiceButton>
  );
}

/**
 * The selected style is applied last, so its transparent border wins over the coloured one. The
 * width of 2 remains, which keeps the content from moving on selection.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 2,
    borderRadius: 6,
    outlineOffset: 3,
  },
  selected: { borderColor: 'transparent', ...elevationStyles.lvl3 },
  box: { width: 25, height: 25, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 4 },
  check: { width: 18, height: 18 },
  name: { flex: 1, fontSize: 14, lineHeight: 19, fontWeight: 'bold', textAlign: 'left' },
});
