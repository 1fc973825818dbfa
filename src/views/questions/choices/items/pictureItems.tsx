/*
 * Draws choices as pictures, two to a row, for questions with one or several answers. Two thin
 * components work out whether the choice is selected, then hand over to a shared cell. The cell
 * draws the picture, a tinted cover when selected and a mark in the corner, round with a dot or
 * square with a tick.
 */
import Check from 'lucide-react-native/icons/check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { largeScreen } from '#/models/app-context/screenClasses';
import { lineIcon } from '#/views/components/icons/icon';
import { darkGrey300, pictureBackground, white } from '#/views/components/theme/palette';
import { ChoiceButton } from './ChoiceButton';
import { ChoicePicture } from './ChoicePicture';
import { type ItemProps, isAmong, type MultipleItemProps, type SimpleItemProps } from './itemProps';

const CheckIcon = lineIcon(Check, { strokeWidth: 3.5 });

/**
 * Takes the callback out of the other props to wrap it: a press on the selected picture is then
 * ignored.
 */
export function SimpleImageChoiceItem({ selectedChoice, onSelectChoice, ...item }: SimpleItemProps) {
  const isSelected = selectedChoice?.value === item.choice.value;
  return (
    <PictureCell
      {...item}
      isRadio
      isSelected={isSelected}
      onSelectChoice={(choice) => isSelected || onSelectChoice(choice)}
    />
  );
}

/**
 * The callback passes through untouched, so pressing a selected picture reaches the parent, which
 * can remove it.
 */
export function MultipleImageChoiceItem({ selectedChoices, ...item }: MultipleItemProps) {
  return <PictureCell {...item} isSelected={isAmong(item.choice, selectedChoices)} />;
}

type CellProps = ItemProps & { isSelected: boolean; isRadio?: boolean };

function PictureCell({ choice, position, design, isSelected, isRadio, onSelectChoice }: CellProps) {
  const t = useTranslation();
  // The screen class is read once, on mount, so a later change of size does not alter the spacing
  // of a cell already shown.
  const [{ padding, markInset }] = useState(() => (largeScreen() ? LARGE : SMALL));
  // The inset counts from the edge of the cell, but the mark is placed from the button, which
  // starts after the padding. On a large screen that gives 18 - 15 = 3, on a small one 12 - 6 = 6.
  const markPlace = { top: markInset - padding, left: markInset - padding };

  // An empty name falls back to the position, as in a label for picture 2. The veil and the frame
  // are separate views because the veil's opacity would fade a border of its own, and the mark
  // comes last to stay above both.
  return (
    <ChoiceButton
      isSelected={isSelected}
      label={choice.name || t('global-user:accessibilityLabel.quizz.picture', { position })}
      onPress={() => onSelectChoice(choice)}
      containerStyle={[styles.cell, { padding }]}
      style={styles.button}
    >
      <ChoicePicture choice={choice} style={[styles.picture, isRadio && styles.backing]} />
      {isSelected && (
        <>
          <View style={[styles.cover, styles.veil, { backgroundColor: design.mainColor }]} />
          <View style={[styles.cover, styles.frame, { borderColor: design.mainColorText }]} />
        </>
      )}
      <View style={[styles.mark, markPlace, isRadio && styles.round, isSelected && styles.checked]}>
        {isSelected && isRadio && <View style={[styles.dot, { backgroundColor: design.mainColor }]} />}
        {isSelected && !isRadio && <CheckIcon fill={design.mainColor} style={styles.check} />}
      </View>
    </ChoiceButton>
  );
}

const LARGE = { padding: 15, markInset: 18 };
const SMALL = { padding: 6, markInset: 12 };

/**
 * Half the width puts two cells on a row, and the limit of 310 stops them from growing on wide
 * screens.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', maxWidth: 310 },
  button: { borderRadius: 5, outlineOffset: 3 },
  picture: { width: '100%', aspectRatio: 1 },
  backing: { backgroundColor: pictureBackground },
  cover: { position: 'absolute', inset: 0, borderRadius: 5 },
  veil: { opacity: 0.6 },
  frame: { borderWidth: 2 },
  mark: {
    position: 'absolute',
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: darkGrey300,
    backgroundColor: white,
  },
  round: { borderRadius: 10 },
  checked: { borderColor: white },
  dot: { width: 12, height: 12, borderRadius: 6 },
  check: { width: 15, height: 15 },
});
