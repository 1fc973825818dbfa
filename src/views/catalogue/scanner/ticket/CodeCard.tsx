/*
 * Lays out a card in three parts: a code field, a dotted line with a notch at either end, and free
 * content. CodeCard holds no state: the code comes in as a prop, and edits go out through
 * onCodeChange. Its look follows mostly from wrapperColor, which paints the border, the notches
 * and the dots.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { createNumberArray } from '#/models/helpers/numbers';
import { white } from '#/views/components/theme/palette';
import { SimpleValidationInput } from './SimpleValidationInput';

type Props = {
  code?: string;
  onCodeChange?: (code: string) => void;
  placeholder?: string;
  isWrongCode?: boolean;
  readonly?: boolean;
  /** The code stands at the bottom. */
  reverse?: boolean;
  wrapperColor: string;
  /**
   * Falls back to wrapperColor. With isWrongCode it has no effect, as SimpleValidationInput then
   * paints its row in the danger colour.
   */
  codeBgColor?: string;
  dotsSize?: number;
  /**
   * The room between the row of dots and each notch. The gaps between the dots follow from the
   * width that is left.
   */
  dotsSpacing?: number;
  dotsNumber?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A ticket: a code, a line to tear along, and its content. */
export function CodeCard(props: Props) {
  const { wrapperColor, reverse, dotsSize = 4, dotsSpacing = 5, dotsNumber = 16 } = props;
  const colored = { backgroundColor: wrapperColor };
  // Turns round the drawn order only; the code field stays first in the tree.
  const flexDirection = reverse ? 'column-reverse' : 'column';
  return (
    <View style={[styles.card, colored, { borderColor: wrapperColor, flexDirection }, props.wrapperStyle]}>
      <SimpleValidationInput
        text={props.code}
        onChange={props.onCodeChange}
        placeholder={props.placeholder}
        isInvalid={props.isWrongCode}
        readonly={props.readonly}
        autoCapitalize="characters"
        bgColor={props.codeBgColor ?? wrapperColor}
      />
      <View style={styles.tearLine}>
        <View style={[styles.notch, styles.leftNotch, colored]} />
        <DotsBar
          size={dotsSize}
          dotsNumber={dotsNumber}
          color={wrapperColor}
          customStyle={{ flex: 1, marginHorizontal: dotsSpacing }}
        />
        <View style={[styles.notch, styles.rightNotch, colored]} />
      </View>
      <View style={[styles.content, props.childrenWrapperStyle]}>{props.children}</View>
    </View>
  );
}

type DotsProps = { size?: number; color?: string; dotsNumber?: number; customStyle?: StyleProp<ViewStyle> };

/**
 * The free width is shared out around the dots: 14 dots of 7 in a width of 266 take 98 and leave
 * 168, which makes gaps of 12, and 6 at either end.
 */
export function DotsBar({ size = 5, color = '#bbb', dotsNumber = 11, customStyle }: DotsProps) {
  return (
    <View style={[styles.dots, customStyle]}>
      {createNumberArray(dotsNumber).map((dot) => (
        <View key={dot} style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
      ))}
    </View>
  );
}

/**
 * The notches are half discs in the card's own colour, so on the white line they look cut out of
 * the ticket. The content grows to fill a card that was given a minHeight.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderWidth: 2, borderRadius: 20 },
  tearLine: { height: 36, flexDirection: 'row', alignItems: 'center', backgroundColor: white },
  notch: { width: 10, height: 20 },
  leftNotch: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  rightNotch: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  dots: { flexDirection: 'row', justifyContent: 'space-around' },
  content: { flexGrow: 1, backgroundColor: white },
});
