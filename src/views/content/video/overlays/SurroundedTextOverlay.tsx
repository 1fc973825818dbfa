/*
 * Shows a text as separate white chips, one for each word, at the foot of the picture. With
 * onEditTextChange there is also a field, and the state called field decides which of the two is
 * drawn. Blur leads from field to chips, and a press on the chips leads back. The text itself
 * stays in the overlay prop and is read again at each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getOverlayLayoutValue } from '#/models/tips/video/overlays';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { OverlayLayer, type OverlayProps, OverlayText } from './overlayParts';

/** Each word on white. In the editor the words and their field take turns. */
export function SurroundedTextOverlay(props: OverlayProps) {
  const t = useTranslation();
  // It begins as a field without focus (offered), turns into chips on blur (left), and comes back
  // with focus after a press (reopened).
  const [field, setField] = useState<'offered' | 'left' | 'reopened'>('offered');
  const text = getOverlayLayoutValue(props.overlay);
  const chips = <WordChips text={text} />;

  const draw = () => {
    // Outside the editor the chips are all there is, whatever the state says.
    if (!props.onEditTextChange) return chips;
    // Without a word there would be nothing to press.
    if (field === 'left' && text.trim()) return <Touchable onPress={() => setField('reopened')}>{chips}</Touchable>;
    // onFocus must leave the state left. A field emptied and left stays a field; without that
    // step, the first letter typed into it would make the text non-blank and swap the field for
    // chips in mid-word.
    return (
      <OverlayText
        of={props}
        autoFocus={field === 'reopened'}
        accessibilityHint={t('global-user:accessibilityLabel.textInputField')}
        accessibilityState={{ selected: true }}
        placeholderTextColor={white}
        style={{ fontSize: 19, lineHeight: 23, color: props.design.mainColorText }}
        onFocus={() => setField('reopened')}
        onBlur={() => setField('left')}
      />
    );
  };

  return (
    <OverlayLayer of={props} style={[StyleSheet.absoluteFill, styles.foot]}>
      {draw()}
    </OverlayLayer>
  );
}

/**
 * Makes a row for each line and a chip for each run of characters without space or tab, so two
 * spaces in a row add no empty chip. A blank line matches nothing and leaves an empty row. A
 * single word is both first and last and gets the wider padding on both sides.
 */
function WordChips({ text }: { text: string }) {
  // \r\n is tried first, so that it counts as one break and not as two with an empty line between.
  return text.split(/\r\n|\r|\n/).map((line, lineIndex) => (
    <View key={lineIndex} style={styles.line}>
      {line.match(/[^ \t]+/g)?.map((word, index, { length }) => (
        <Text key={index} style={[styles.word, index === 0 && styles.first, index === length - 1 && styles.last]}>
          {word}
        </Text>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  foot: { justifyContent: 'flex-end', paddingHorizontal: '4%', paddingBottom: '6%' },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  word: {
    maxWidth: '100%',
    marginVertical: 4,
    paddingVertical: 3,
    paddingHorizontal: 2,
    fontSize: 19,
    lineHeight: 21,
    fontWeight: 'bold',
    color: bodyText,
    backgroundColor: white,
  },
  first: { paddingLeft: 6 },
  last: { paddingRight: 6 },
});
