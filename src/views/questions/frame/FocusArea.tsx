import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { focus } from '#/platform/input/focus';

type Props = {
  /** What a screen reader says on arriving. */
  label: string;
  isInFront: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * One of several areas that take turns on the screen: a question, a face of its feedback. It takes the focus when it
 * comes to the front, and is out of reach of the keyboard and of screen readers while it is not.
 */
export function FocusArea({ label, isInFront, style, children }: Props) {
  const area = useRef<View>(null);

  useEffect(() => {
    if (isInFront && area.current) focus.moveTo(area.current);
  }, [isInFront]);

  return (
    <View
      ref={area}
      role="group"
      aria-label={label}
      aria-hidden={!isInFront}
      {...{ inert: !isInFront }}
      style={[styles.area, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { outlineStyle: 'solid', outlineWidth: 0 } });
