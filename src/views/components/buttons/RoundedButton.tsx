/*
 * Draws a pill button whose colours come from its props, from a named look or from defaults. A
 * look is first resolved into colours, then the pill adjusts them for high contrast, derives the
 * hover and disabled shades from one background, and limits the rate of presses. Inside it shows
 * the loading state, the caller's children, or icon and label, in that order of preference.
 */
import { type ComponentType, type ReactNode, use, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { alpha } from '#/models/design/colors';
import { useBackgroundAnimation } from '../animation/triggeredAnimations';
import type { IconComponent } from '../icons/icon';
import { FlowSpinner, type SpinnerProps } from '../loaders/spinners';
import { HighContrastContext, useLegibleGround } from '../text/legible';
import { Text } from '../text/Text';
import { ACCESSIBILITY_VALID_HEIGHT, focusRingApart } from '../theme/accessibility';
import { canUseHover } from '../theme/browserFlags';
import { black, darkGrey300, white } from '../theme/palette';
import { useDesign } from '../theme/useDesign';
import { type ButtonLook, getButtonLook } from './buttonLooks';
import { Touchable, type TouchableProps } from './Touchable';
import { toggleState } from './toggleState';
import { type RateLimitedPress, useRateLimitedPress } from './useRateLimitedPress';

export type RoundedButtonProps = RateLimitedPress &
  Pick<
    TouchableProps,
    'onLongPress' | 'delayLongPress' | 'accessibilityLabel' | 'accessibilityHint' | 'testID' | 'showsPressFirst'
  > & {
    text?: string;
    /** What the button is for, which gives it the organisation's colours. A colour given beside it wins. */
    look?: ButtonLook;
    /** 36, 40 or 48 points high: `large` for what a screen is about. */
    size?: 'small' | 'medium' | 'large';
    /** For a button that stays on or off. */
    isOn?: boolean;
    textStyle?: StyleProp<TextStyle>;
    textColor?: string;
    textNbOfLines?: number;
    btnStyle?: StyleProp<ViewStyle>;
    bgColor?: string;
    bgHoveredColor?: string;
    variant?: 'outlined';
    disabledStyle?: StyleProp<ViewStyle>;
    disableHover?: boolean;
    onHoverEvent?: () => void;
    Icon?: IconComponent;
    iconStyle?: StyleProp<ViewStyle>;
    iconColor?: string;
    iconSecondaryColor?: string;
    iconPosition?: 'left' | 'right';
    loadingText?: string;
    Loader?: ComponentType<SpinnerProps>;
    loaderSize?: number;
    loaderColor?: string;
    loaderStyle?: StyleProp<ViewStyle>;
    /** Stands in place of the icon and the label. */
    children?: ReactNode;
  };

/**
 * Needed because the hover background is an animated value, which a plain `Touchable` could not
 * take in its style.
 */
const AnimatedTouchable = Animated.createAnimatedComponent(Touchable);

/** The pill button of almost every screen. */
export function RoundedButton({ look, ...props }: RoundedButtonProps) {
  // The split lets the design be read only for buttons that have a look, without calling a hook
  // conditionally.
  return look ? <PillWithLook look={look} {...props} /> : <Pill {...props} />;
}

function PillWithLook({ look, ...props }: RoundedButtonProps & { look: ButtonLook }) {
  const { bgColor, textColor, variant } = getButtonLook(look, useDesign());
  // `variant` stands before the props, so the caller's own wins. The spinner takes the text's
  // colour unless told otherwise, as the default white might not show on the look's background.
  return (
    <Pill
      variant={variant}
      {...props}
      bgColor={props.bgColor ?? bgColor}
      textColor={props.textColor ?? textColor}
      loaderColor={props.loaderColor ?? props.textColor ?? textColor}
    />
  );
}

function Pill(ownProps: RoundedButtonProps) {
  // Everything below must read `props`, not `ownProps`, or the high-contrast colours would be
  // lost.
  const props = useLegibleWhileDisabled(ownProps);
  const { text, textColor, btnStyle, disabled = false, disabledStyle, isLoading = false } = props;
  const onPress = useRateLimitedPress(props);
  const [isHovered, setIsHovered] = useState(false);

  // The first that is set wins: `bgColor`, a background in `btnStyle`, then white. With 'red' as
  // `bgColor` and 'blue' in `btnStyle`, the button is red.
  const background = useLegibleGround(props.bgColor || backgroundOf(btnStyle) || white, textColor ?? black);
  const hovered = props.bgHoveredColor || faded(background, 0.75);
  // Called even where hovering is off, since hooks must run on every render; the result is then
  // left unused.
  const hoverBackground = useBackgroundAnimation({ trigger: isHovered, from: background, to: hovered });
  const canHover = canUseHover && !disabled && !props.disableHover;
  // `onHoverEvent` is called both on entering and on leaving, without saying which.
  const hover = (isOver: boolean) => {
    setIsHovered(isOver);
    props.onHoverEvent?.();
  };

  // Order matters in the style list. `btnStyle` may change the box and its size, but the resolved
  // background follows it, and the disabled style comes last to cover both. The accessible name is
  // set apart from the content, so it lasts while a spinner is shown.
  return (
    <AnimatedTouchable
      accessible
      aria-label={props.accessibilityLabel ?? text}
      aria-busy={isLoading}
      {...(props.isOn !== undefined && toggleState(props.isOn))}
      accessibilityHint={props.accessibilityHint}
      testID={props.testID}
      disabled={disabled}
      onPress={onPress}
      showsPressFirst={props.showsPressFirst}
      onLongPress={props.onLongPress}
      delayLongPress={props.delayLongPress ?? 0}
      {...(canHover ? { onMouseEnter: () => hover(true), onMouseLeave: () => hover(false) } : {})}
      style={[
        styles.box,
        styles[props.size ?? 'small'],
        props.variant === 'outlined' && [styles.outlined, { borderColor: textColor }],
        btnStyle,
        canHover ? hoverBackground : { backgroundColor: background },
        disabled && (disabledStyle ?? { backgroundColor: faded(background, 0.35) }),
      ]}
    >
      {isLoading ? <Loading {...props} /> : (props.children ?? <Content {...props} />)}
    </AnimatedTouchable>
  );
}

/** What can't be pressed fades, but not for a learner who has asked for high contrast. */
function useLegibleWhileDisabled(props: RoundedButtonProps): RoundedButtonProps {
  const isHighContrast = use(HighContrastContext) !== undefined;
  // An opacity of 0 means that the caller hides the button while it is disabled. Replacing that
  // style would make it appear.
  const isHidden = StyleSheet.flatten(props.disabledStyle)?.opacity === 0;
  return isHighContrast && props.disabled && !isHidden ? { ...props, ...DISABLED_IN_HIGH_CONTRAST } : props;
}

/**
 * The empty `disabledStyle` is deliberate in effect: it is not nullish, so the pill doesn't fall
 * back to fading the background to 0.35.
 */
const DISABLED_IN_HIGH_CONTRAST = { bgColor: darkGrey300, textColor: white, iconColor: white, disabledStyle: {} };

function Content(props: RoundedButtonProps) {
  const { Icon, iconPosition = 'left', iconColor, iconSecondaryColor, iconStyle, textColor } = props;
  // The icon takes the label's colour unless it has its own.
  const icon = Icon && (
    <Icon fill={iconColor ?? textColor} secondaryFill={iconSecondaryColor} style={[styles.icon, iconStyle]} />
  );
  return (
    <>
      {iconPosition === 'left' && icon}
      <Label {...props} />
      {iconPosition === 'right' && icon}
    </>
  );
}

function Loading(props: RoundedButtonProps) {
  // The label's text is replaced by `loadingText`; without one, the spinner stands alone. A
  // `loaderSize` of 0 gives 25.
  const { Loader = FlowSpinner, loaderSize, loaderColor, loaderStyle, loadingText } = props;
  return (
    <>
      <Loader size={loaderSize || 25} color={loaderColor || white} style={loaderStyle} />
      <Label {...props} text={loadingText} />
    </>
  );
}

function Label({ text, textNbOfLines = 1, textStyle, textColor }: RoundedButtonProps) {
  // No empty text element is left behind, which would otherwise take up a `gap` beside the icon.
  if (!text) return null;
  return (
    <Text numberOfLines={textNbOfLines} style={[styles.label, textStyle, !!textColor && { color: textColor }]}>
      {text}
    </Text>
  );
}

/**
 * Finds the background in nested or registered styles too. Colours that aren't strings, such as
 * platform colours, are passed over, because the shades are computed from a string.
 */
function backgroundOf(style: StyleProp<ViewStyle>) {
  const color = StyleSheet.flatten(style)?.backgroundColor;
  return typeof color === 'string' ? color : undefined;
}

/**
 * 'transparent' is kept as it is, having nothing to fade.
 */
const faded = (color: string, opacity: number) => (color === 'transparent' ? color : alpha(color, opacity));

/**
 * `flexShrink` on the label lets a long text be cut off within the pill instead of pushing the
 * icon out.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 30,
    ...focusRingApart,
  },
  small: { height: 36 },
  medium: { height: 40 },
  large: { height: ACCESSIBILITY_VALID_HEIGHT },
  outlined: { borderWidth: 1, borderStyle: 'solid' },
  icon: { width: 15, height: 15 },
  label: { flexShrink: 1, fontSize: 15, textAlign: 'center' },
});
