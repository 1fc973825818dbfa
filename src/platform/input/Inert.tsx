import { createContext, type ReactNode, type Ref, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { ref?: Ref<View>; when: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Keeps the keyboard and screen readers out of content that is mounted but covered, or off the screen. */
export function Inert({ ref, when, style, children }: Props) {
  return (
    <View ref={ref} style={[styles.root, style]} aria-hidden={when} {...{ inert: when }}>
      <Unheard when={when}>{children}</Unheard>
    </View>
  );
}

/** Whether the live texts around here keep silent. */
export const UnheardContext = createContext(false);

/** For content that something else hides: its live texts are not read out either. */
export function Unheard({ when, children }: Pick<Props, 'when' | 'children'>) {
  const isAroundUnheard = useContext(UnheardContext);
  return <UnheardContext value={when || isAroundUnheard}>{children}</UnheardContext>;
}

// It may be handed the focus, but is no control: it shows no ring.
const styles = StyleSheet.create({ root: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
