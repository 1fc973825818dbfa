/*
 * Shows a grid spinner with an optional text, faded in and out by one flag. `isVisible` drives the
 * opacity, the spinner's clock, the hiding from screen readers and the passing of touches
 * together. The view stays mounted while hidden, so it keeps its place in the layout.
 */
import { Animated, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { type AnimationParams, useOpacityAnimation } from '../animation/triggeredAnimations';
import { Text } from '../text/Text';
import { bodyText } from '../theme/palette';
import { GridSpinner } from './spinners';

type Props = {
  isVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  text?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  loaderSize?: number;
  /**
   * Left undefined, it falls back to the spinner's own default colour.
   */
  loaderColor?: string;
  inAnimationParams?: AnimationParams;
  outAnimationParams?: AnimationParams;
};

/** Fades in and out with `isVisible`, and lets touches through while hidden. */
export function LoaderOverlay({
  isVisible = true,
  containerStyle,
  text,
  textColor = bodyText,
  textStyle,
  loaderSize = 50,
  loaderColor,
  inAnimationParams,
  outAnimationParams,
}: Props) {
  // `fade` comes before `containerStyle` in the style list, so an `opacity` in `containerStyle`
  // would override the fading.
  const fade = useOpacityAnimation({ trigger: isVisible, from: 0, to: 1, inAnimationParams, outAnimationParams });
  return (
    <Animated.View aria-hidden={!isVisible} style={[styles.root, !isVisible && styles.hidden, fade, containerStyle]}>
      <GridSpinner size={loaderSize} color={loaderColor} animating={isVisible} />
      {text ? <Text style={[styles.text, { color: textColor }, textStyle]}>{text}</Text> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  hidden: { pointerEvents: 'none' },
  text: { fontSize: 15, marginTop: 16, textAlign: 'center' },
});
