/*
 * Gives the overlay models their two common parts. OverlayLayer is the outer view, which animates
 * in and out with isVisible. OverlayText shows the overlay's value as plain text, or as a field
 * once onEditTextChange is given. Both take the model's whole props as of, so a model hands them
 * on without picking them apart.
 */
import type { ReactNode } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getOverlayLayoutValue } from '#/models/tips/video/overlays';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import * as Animatable from '#/views/components/animation/animatable';
import { TextInput } from '#/views/components/form/TextInput';
import { Text } from '#/views/components/text/Text';

export type OverlayProps = {
  overlay?: TipOverlay;
  design: Pick<Design, 'mainColor' | 'mainColorText'>;
  isVisible?: boolean;
  /** With it, the text is a field. */
  onEditTextChange?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Of the gradient and the shadow, and of their texts. */
  color?: string;
  textColor?: string;
};

/**
 * Each pair leaves the way it came: what rises from below sinks down again. The keys are the
 * values that motion can take.
 */
const MOTIONS = {
  fade: { animation: 'fadeIn', unmountAnimation: 'fadeOut' },
  fromBelow: { animation: 'fadeInUp', unmountAnimation: 'fadeOutDown' },
  fromAbove: { animation: 'fadeInDown', unmountAnimation: 'fadeOutUp' },
  fromLeft: { animation: 'fadeInLeft', unmountAnimation: 'fadeOutLeft' },
} as const;

type LayerProps = { of: OverlayProps; motion?: keyof typeof MOTIONS; style: StyleProp<ViewStyle>; children: ReactNode };

/** A model's outer view, which comes and goes. */
export function OverlayLayer({ of, motion = 'fade', style, children }: LayerProps) {
  // Later styles win: the layer spans the width, the model's style adds height or edge, and the
  // style given from outside has the last word.
  return (
    <Animatable.View
      {...MOTIONS[motion]}
      mounted={of.isVisible}
      duration={250}
      unmountDuration={200}
      style={[styles.layer, style, of.style]}
    >
      {children}
    </Animatable.View>
  );
}

type TextProps = Omit<TextInputProps, 'style'> & { of: OverlayProps; style: StyleProp<TextStyle> };

/** A model's text, or the field that takes its place. */
export function OverlayText({ of, style, maxLength = 200, placeholderTextColor, ...field }: TextProps) {
  // The hook runs before the early return, so that switching between text and field keeps the
  // order of hooks.
  const t = useTranslation();
  // The field shows this value too, so what is typed stays once the parent has put it back into
  // the overlay.
  const text = getOverlayLayoutValue(of.overlay);
  // Field settings such as maxLength and the placeholder have no effect here: a text longer than
  // the limit is shown whole.
  if (!of.onEditTextChange) return <Text style={[styles.text, style]}>{text}</Text>;
  // Props in field come after the defaults and can replace them, such as the label. Value,
  // onChangeText and style come later still, so a model cannot cut the field off from the overlay.
  // The Android underline is made transparent when a placeholder colour is given; otherwise the
  // property stays undefined.
  return (
    <TextInput
      multiline
      autoCorrect={false}
      allowFontScaling={false}
      aria-label={t('global-user:accessibilityLabel.textInputField')}
      placeholder={t('global-user:tips.editTextPlaceHolder')}
      placeholderTextColor={placeholderTextColor}
      underlineColorAndroid={placeholderTextColor && 'transparent'}
      maxLength={maxLength}
      {...field}
      value={text}
      onChangeText={of.onEditTextChange}
      style={[styles.text, styles.field, style]}
    />
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', right: 0, left: 0 },
  text: { width: '100%', fontWeight: 'bold', textAlign: 'center' },
  // In a browser too it is as high as its text, which then stands where it will be read.
  field: { margin: 0, padding: 0, ...Platform.select<object>({ web: { fieldSizing: 'content' } }) },
});
