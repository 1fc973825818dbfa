/*
 * Renders a row with an optional icon, a label and children, on an optional gradient. While
 * loading, a spinner takes the place of icon and label, and presses are blocked. Callers can
 * override the styles of the box, icon and label, as theirs come last.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { IconComponent } from '#/views/components/icons/icon';
import { FlowSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { cyan60, kelvoraPurpleBO, newNeutral100, white } from '#/views/components/theme/palette';

/**
 * iconColor and iconStyle matter only with an Icon. children are drawn after the content and stay
 * during loading. label also names the button for screen readers, so it still has a name while the
 * spinner shows.
 */
type Props = {
  onPress?: () => void;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  Icon?: IconComponent;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  disabled?: boolean;
  useKelvoraGradient?: boolean;
  children?: ReactNode;
};

/** The sidebar's text button. */
export function Button(props: Props) {
  const { label, Icon, isLoading, disabled, useKelvoraGradient: hasGradient } = props;
  // Fades the gradient and the icon but not the label, whose disabled colour must come through
  // labelStyle. Loading alone blocks presses without fading.
  const faded = disabled && styles.faded;
  return (
    <Touchable
      aria-label={label}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={props.onPress}
      style={[styles.button, props.style]}
    >
      {hasGradient && (
        <LinearGradient
          colors={[cyan60, kelvoraPurpleBO]}
          start={[0, 0]}
          end={[1, 0]}
          style={[StyleSheet.absoluteFill, faded]}
        />
      )}
      {isLoading ? (
        <FlowSpinner size={25} color={hasGradient ? white : undefined} />
      ) : (
        <>
          {Icon && <Icon fill={props.iconColor} style={[styles.icon, faded, props.iconStyle]} />}
          <Text style={[styles.label, hasGradient && styles.overGradient, props.labelStyle]}>{label}</Text>
        </>
      )}
      {props.children}
    </Touchable>
  );
}

/**
 * overflow hidden clips the gradient, which fills the button absolutely, to the rounded corners.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 8,
  },
  faded: { opacity: 0.3 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 14, color: newNeutral100 },
  overGradient: { color: white },
});
