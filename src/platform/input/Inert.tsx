import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { ref?: Ref<View>; when: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** What changes in there is not for the learner's ears. */
export const InertContext = createContext(false);

/** Keeps the keyboard and screen readers out of content that is mounted but covered, or off the screen. */
export function Inert({ ref, when, style, children }: Props) {
  const isAroundInert = useContext(InertContext);
  return (
    <InertContext value={when || isAroundInert}>
      <View ref={ref} style={[styles.root, style]} aria-hidden={when} {...{ inert: when }}>
        {children}
      </View>
    </InertContext>
  );
}

// It may be handed the focus, but is no control: it shows no ring.
const styles = StyleSheet.create({ root: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
