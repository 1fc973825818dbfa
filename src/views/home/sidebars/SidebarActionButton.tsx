/*
 * Draws a pill-shaped button with an optional icon, a title and an optional subtitle, whose
 * background fades when hovered. The exported component is the inner one wrapped by
 * `withHoverEvent`, and the hover state comes back to it as `isHover`. Callers may override the
 * style of each part, and their styles come last in the arrays, so they win over the defaults.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import { useBackgroundAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import type { IconComponent } from '#/views/components/icons/icon';
import { ClampedText } from '#/views/components/text/ClampedText';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, hoverBackground, white } from '#/views/components/theme/palette';

type Props = HoverProps & {
  title: string;
  /**
   * Takes at most two lines. An empty string counts as no subtitle.
   */
  subtitle?: string;
  Icon?: IconComponent;
  onPress: () => void;
  /**
   * Colours both title and subtitle, and falls back to the body text colour. `titleStyle` and
   * `subtitleStyle` are applied separately.
   */
  textColor?: string;
  /**
   * One colour for two parts, so that the icon and the title's bar match.
   */
  iconAndBarColor?: string;
  btnContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * `ActionButton` can be used above its definition because function declarations are hoisted; as a
 * `const` arrow function it would fail here.
 */
export const SidebarActionButton = withHoverEvent(ActionButton);

function ActionButton(props: Props) {
  const { title, subtitle, Icon, textColor = bodyText, iconAndBarColor } = props;
  // The animated colour is applied to the inner row, which is why that one is an `Animated.View`
  // and the touchable around it is not.
  const background = useBackgroundAnimation({ trigger: props.isHover, from: white, to: hoverBackground });
  return (
    <Touchable onPress={props.onPress} style={[styles.target, props.btnContainerStyle]}>
      <Animated.View style={[styles.row, background]}>
        {Icon && (
          <View style={props.iconContainerStyle}>
            <Icon fill={iconAndBarColor} style={[styles.icon, props.iconStyle]} />
          </View>
        )}
        <View style={[styles.texts, props.textContainerStyle]}>
          <SectionTitle
            title={title}
            barColor={iconAndBarColor}
            titleColor={textColor}
            titleStyle={[styles.title, props.titleStyle]}
          />
          {!!subtitle && (
            <ClampedText
              numberOfLines={2}
              lineHeight={13}
              style={[styles.subtitle, { color: textColor }, props.subtitleStyle]}
            >
              {subtitle}
            </ClampedText>
          )}
        </View>
      </Animated.View>
    </Touchable>
  );
}

/**
 * The radius of 38 is half the row's height of 76, which makes the ends round; change them
 * together, and on `target` too. With the default styles the texts get 300 - 2 × 20 padding - 30
 * icon - 14 gap = 216 wide, or 260 without an icon.
 */
const styles = StyleSheet.create({
  target: { width: 300, margin: 2, borderRadius: 38 },
  row: {
    height: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    borderRadius: 38,
    ...elevationStyles.lvl3,
  },
  icon: { width: 30, height: 30 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15 },
  subtitle: { fontSize: 11.5 },
});
