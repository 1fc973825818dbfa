/*
 * Draws one filter option as a pill, with an optional icon, count, red dot and cross. It holds no
 * selection of its own: the parent passes `isSelected`, and a press gives back either the option's
 * value or null. The exported version sits in the hover wrapper, whose `isHover` drives the
 * background.
 */
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { FilterValue } from '#/models/filters/filterKeys';
import { useBackgroundAnimation } from '../animation/triggeredAnimations';
import { Touchable } from '../buttons/Touchable';
import { toggleState } from '../buttons/toggleState';
import { type HoverProps, withHoverEvent } from '../buttons/withHoverEvent';
import { CloseIcon } from '../icons/CloseIcon';
import type { IconComponent } from '../icons/icon';
import { Text } from '../text/Text';
import { dangerousRed500, hoverBackground, labelText } from '../theme/palette';

type Props = HoverProps & {
  /**
   * Null stands for no filter, so a pill with it calls back with null whether it is selected or
   * not.
   */
  value: FilterValue | null;
  label?: string;
  Icon?: IconComponent;
  isSelected?: boolean;
  /** A press on the selected option clears the filter. */
  onPress: (value: FilterValue | null) => void;
  design: Design;
  /**
   * Takes away the cross only: a press on the selected pill still clears the filter.
   */
  hideCloseIcon?: boolean;
  /**
   * Stands in brackets after the label. Only undefined hides it, so 0 is shown as "(0)".
   */
  nbFilters?: number;
  /** A red dot: there is something new behind this option. */
  showPastille?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const FilterItem = withHoverEvent(FilterPill);

function FilterPill(props: Props) {
  const { Icon, isSelected = false, design, nbFilters } = props;
  // The start is white without opacity. `transparent` is black without opacity, and a fade from it
  // could pass through darker tones.
  const hover = useBackgroundAnimation({ trigger: props.isHover, from: 'rgba(255, 255, 255, 0)', to: hoverBackground });
  const color = isSelected ? design.mainColorText : labelText;

  // A selected pill wears the design's colour in place of the animated one, so hovering does not
  // change its background. `props.style` and `props.textStyle` come last in their lists and win
  // over the colours set here.
  return (
    <Touchable
      {...toggleState(isSelected)}
      onPress={() => props.onPress(isSelected ? null : props.value)}
      style={styles.target}
    >
      <Animated.View style={[styles.pill, isSelected ? { backgroundColor: design.mainColor } : hover, props.style]}>
        {Icon && <Icon fill={color} style={styles.icon} />}
        <View style={styles.content}>
          <Text numberOfLines={1} style={[styles.label, { color }, props.textStyle]}>
            {props.label}
            {nbFilters !== undefined && <Text style={styles.count}> ({nbFilters})</Text>}
          </Text>
          {props.showPastille && <View style={styles.dot} />}
        </View>
        {isSelected && !props.hideCloseIcon && <CloseIcon fill={color} style={styles.cross} />}
      </Animated.View>
    </Touchable>
  );
}

/**
 * The negative offset draws the focus outline inside the pill's edge, where a list that clips its
 * rows does not cut it off.
 */
const styles = StyleSheet.create({
  target: { borderRadius: 15, outlineOffset: -2 },
  pill: { flexDirection: 'row', alignItems: 'center', height: 30, paddingHorizontal: 12, borderRadius: 15 },
  icon: { width: 18, height: 18, marginRight: 8 },
  content: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  label: { flexShrink: 1, fontSize: 15, lineHeight: 17 },
  count: { fontWeight: 'bold' },
  dot: { width: 9, height: 9, marginLeft: 5, borderRadius: 4.5, backgroundColor: dangerousRed500 },
  cross: { width: 9, height: 9, marginLeft: 8 },
});
