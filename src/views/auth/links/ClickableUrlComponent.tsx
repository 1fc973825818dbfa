/*
 * Renders a sentence in which one part can be pressed to open an address. The sentence is cut
 * around the first occurrence of that part, and without an occurrence it stays plain text.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { openUrl } from '#/services/links/openUrl';
import { Text } from '#/views/components/text/Text';
import { darkBlue500 } from '#/views/components/theme/palette';
import { InlineLink } from './InlineLink';

type Props = {
  url?: string;
  text?: string;
  /** The part of `text` that opens the address. Without `text` it stands alone. */
  clickableText?: string;
  textStyle?: StyleProp<TextStyle>;
  clickableTextStyle?: StyleProp<TextStyle>;
};

export function ClickableUrlComponent({ url, text, clickableText = '', textStyle, clickableTextStyle }: Props) {
  if (!text && !clickableText) return null;

  const sentence = text || clickableText;
  // An empty part must skip the search, because `indexOf('')` is 0 and would produce an empty
  // link. For "Read our terms" and "terms" the start is 9, which leaves "Read our " before the
  // link and nothing after it.
  const start = clickableText ? sentence.indexOf(clickableText) : -1;
  if (start < 0) return <Text style={[styles.text, textStyle]}>{sentence}</Text>;
  return (
    <Text style={[styles.text, !text && styles.alone, textStyle]}>
      {sentence.slice(0, start)}
      <InlineLink onPress={() => openUrl(url)} style={clickableTextStyle}>
        {clickableText}
      </InlineLink>
      {sentence.slice(start + clickableText.length)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, fontSize: 13, color: darkBlue500 },
  alone: { paddingHorizontal: 10 },
});
