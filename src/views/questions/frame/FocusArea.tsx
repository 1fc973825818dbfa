import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { focus } from '#/platform/input/focus';
import { Unheard } from '#/platform/input/Inert';

type Props = {
  /** What a screen reader says on arriving. */
  label: string;
  isInFront: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** For whoever handles the page from elsewhere, such as a presenter with the remote: its areas never take the focus. */
export const KeepsFocusContext = createContext(false);

/**
 * One of several areas that take turns on the screen: a question, a face of its feedback. It takes the focus when it
 * comes to the front, and is out of reach of the keyboard and of screen readers while it is not.
 */
export function FocusArea({ label, isInFront, style, children }: Props) {
  const area = useRef<View>(null);
  const keepsFocus = useContext(KeepsFocusContext);

  useEffect(() => {
    if (isInFront && !keepsFocus && area.current) focus.moveTo(area.current);
  }, [isInFront, keepsFocus]);

  return (
    <View
      ref={area}
      role="group"
      aria-label={label}
      aria-hidden={!isInFront}
      {...{ inert: !isInFront }}
      style={[styles.area, style]}
    >
      <Unheard when={!isInFront}>{children}</Unheard>
    </View>
  );
}

const styles = StyleSheet.create({ area: { outlineStyle: 'solid', outlineWidth: 0 } });
