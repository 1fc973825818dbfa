import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

/** On a device `role` never reaches the view: `accessibilityRole` does, everywhere. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & { ref?: Ref<View> };

/** The plainest button: it dims while pressed. Without a text inside, it needs an `aria-label`. */
export function Touchable({ accessibilityRole = 'button', accessibilityState, ...props }: TouchableProps) {
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole={accessibilityRole}
      // Browsers are told of a state by these only.
      aria-checked={accessibilityState?.checked}
      aria-selected={accessibilityState?.selected}
      aria-expanded={accessibilityState?.expanded}
      aria-busy={accessibilityState?.busy}
      {...props}
      disabled={props.disabled ?? accessibilityState?.disabled}
    />
  );
}
