/*
 * Draws the bar of a select as something to press, and the children after it while `isToggled`. It
 * holds no state: a press calls `onToggle`, and the owner passes the open state, the text and the
 * count back in. `Bar` draws the usual bar unless `CustomSelectRender` takes its place in the same
 * pressable. The button that clears is a sibling laid over the bar, so the two have to agree on
 * the room it takes.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import type { ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '../buttons/IconButton';
import { CloseIcon } from '../icons/CloseIcon';
import { lineIcon } from '../icons/icon';
import { Text } from '../text/Text';
import { darkBlue400, white } from '../theme/palette';
import { MULTI_SELECT_OPTIONS_NB_LABEL, SELECT_HEIGHT } from './selectConstants';

type Props = {
  barRef?: Ref<View>;
  /** The text in the bar. */
  placeholder?: string;
  /**
   * Above 0, the text turns bold, the border thickens and a chip shows the number: 99 shows as 99,
   * and 100 as the '99+' label.
   */
  nbSelected?: number;
  fill?: string;
  isToggled?: boolean;
  onToggle?: () => void;
  /** With it, a button in the bar clears the choice. */
  onClear?: () => void;
  /** Shown while open. */
  children?: ReactNode;
  /** Drawn instead of the bar. */
  CustomSelectRender?: ReactNode;
  /**
   * Styles the view around both the bar and the children, from which an absolutely placed menu is
   * measured.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the border worked out from `nbSelected` and can override it. `InlineSimpleSelect`,
   * which passes no count, thickens its border this way.
   */
  barStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
};

const OpenIcon = lineIcon(ChevronDown, { strokeWidth: 3 });
const ShutIcon = lineIcon(ChevronUp, { strokeWidth: 3 });

/** The bar of a select, with whatever opens below it. */
export function InlineSelect({ barRef, ...props }: Props) {
  // These defaults serve the pressable and the cross. `Bar` is given the props as they came and
  // sets its own.
  const { fill = darkBlue400, isToggled = false, onClear, CustomSelectRender } = props;
  const t = useTranslation();
  return (
    <View style={props.containerStyle}>
      <View style={styles.centred}>
        <Pressable ref={barRef} role="button" aria-expanded={isToggled} onPress={props.onToggle} style={styles.target}>
          {CustomSelectRender ?? <Bar {...props} />}
        </Pressable>
        {/* Over the bar, not in it: a screen reader cannot reach a button within a button. */}
        {onClear && !CustomSelectRender && (
          <IconButton
            Icon={CloseIcon}
            accessibilityLabel={t('global-user:clear')}
            fill={fill}
            hitSlop={0}
            iconStyle={styles.cross}
            style={styles.clear}
            onPress={() => onClear()}
          />
        )}
      </View>
      {isToggled && props.children}
    </View>
  );
}

function Bar({
  placeholder,
  nbSelected = 0,
  fill = darkBlue400,
  isToggled,
  onClear,
  barStyle,
  placeholderStyle,
}: Props) {
  const Arrow = isToggled ? ShutIcon : OpenIcon;
  // In the text, `fill` comes last and wins over a colour in `placeholderStyle`. The growing gap
  // pushes the arrow to the right end.
  return (
    <View style={[styles.bar, { borderColor: fill, borderWidth: nbSelected > 0 ? 2 : 1 }, barStyle]}>
      <Text numberOfLines={1} style={[styles.text, nbSelected > 0 && styles.bold, placeholderStyle, { color: fill }]}>
        {placeholder}
      </Text>
      {nbSelected > 0 && (
        <View style={[styles.chip, { backgroundColor: fill }]}>
          <Text style={styles.count}>{nbSelected > 99 ? MULTI_SELECT_OPTIONS_NB_LABEL : nbSelected}</Text>
        </View>
      )}
      <View style={[styles.gap, onClear && styles.roomToClear]} />
      <Arrow fill={fill} style={styles.arrow} />
    </View>
  );
}

/**
 * The cross covers 26 to 52 from the right. In the bar, the padding of 8, the arrow of 14, its
 * margin of 10 and the gap of 20 add up to the same 52, so a long text is cut before it runs under
 * the cross. Change these numbers together.
 */
const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
  target: { borderRadius: 8 },
  bar: { flexDirection: 'row', alignItems: 'center', height: SELECT_HEIGHT, paddingHorizontal: 8, borderRadius: 8 },
  text: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
  chip: { minWidth: 17, marginLeft: 5, paddingHorizontal: 4, paddingVertical: 2, borderRadius: 9 },
  count: {
    fontSize: 11,
    lineHeight: 13,
    fontWeight: 'bold',
    letterSpacing: -0.5,
    textAlign: 'center',
    color: white,
  },
  gap: { flexGrow: 1 },
  roomToClear: { minWidth: 20 },
  arrow: { width: 14, height: 14, marginLeft: 10 },
  clear: { position: 'absolute', right: 26, width: 26, height: 36, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 10, height: 10 },
});
