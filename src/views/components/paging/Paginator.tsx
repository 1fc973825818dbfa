/*
 * Shows a position such as "3 / 8" between a back and a next button. The caller holds the
 * position: a press only reports the index it leads to, and the text changes once a new
 * `actualIndex` comes in. Both buttons and the pill in the middle share one set of colours.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { PagingButton } from './PagingButton';

type Props = {
  /**
   * Counted from 0, and shown plus one: index 0 of 5 reads "1 / 5".
   */
  actualIndex: number;
  nbrOfElements: number;
  /**
   * Gets the index to go to. With `enableFirst`, a press on the first page passes -1, which the
   * caller has to handle.
   */
  onPrev: (index: number) => void;
  /**
   * With `enableLast`, a press on the last of 5 pages passes 5, one past the end.
   */
  onNext: (index: number) => void;
  textColor?: string;
  bgColor?: string;
  borderColor?: string;
  /** The buttons still work on the first and on the last page. */
  enableFirst?: boolean;
  enableLast?: boolean;
  /**
   * Turns the next button off on whatever page, even with `enableLast`.
   */
  disableNext?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Paginator(props: Props) {
  const { actualIndex, nbrOfElements, textColor, borderColor } = props;
  const look = { backgroundColor: props.bgColor, borderColor, borderWidth: borderColor ? 1 : 0 };
  return (
    <View style={[styles.row, props.style]}>
      <PagingButton
        direction="back"
        onPress={() => props.onPrev(actualIndex - 1)}
        disabled={actualIndex === 0 && !props.enableFirst}
        color={textColor}
        style={look}
      />
      <View style={[styles.pill, look]}>
        <Text aria-live="polite" style={[styles.position, { color: textColor }]}>
          {`${actualIndex + 1} / ${nbrOfElements}`}
        </Text>
      </View>
      <PagingButton
        direction="next"
        onPress={() => props.onNext(actualIndex + 1)}
        disabled={props.disableNext || (actualIndex === nbrOfElements - 1 && !props.enableLast)}
        color={textColor}
        style={look}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  pill: {
    minWidth: 72,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 18,
  },
  position: { fontSize: 16 },
});
