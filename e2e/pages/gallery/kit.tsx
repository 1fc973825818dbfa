/*
 * Gives the gallery's sections their frame, their query options and an event log. A callback calls
 * record, which replaces the list and wakes Events, and Events prints the list as one line of
 * text.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

/** `?long` stretches the texts, `?contrast` turns high contrast on. */
export const options = new URLSearchParams(location.search);

/**
 * Also called while modules load, so the option is fixed for the life of the page.
 */
export const say = (text: string) =>
  options.has('long') ? `${text}, in the words of a language that needs a good many more of them to say so` : text;

let events: readonly string[] = [];
/**
 * A single slot, filled by subscribe: only one Events can be listening at a time.
 */
let onEvent = () => {};

/** Shows what a piece has called back with, for the tests to read. */
export function record(event: string) {
  // A new array is needed: useSyncExternalStore compares snapshots by identity, so a push into the
  // old one would not redraw.
  events = [...events, event];
  onEvent();
}

/**
 * Kept outside the component so that its identity is stable and React does not subscribe again on
 * each render.
 */
function subscribe(listener: () => void) {
  onEvent = listener;
  return () => {};
}

export function Events() {
  const recorded = useSyncExternalStore(subscribe, () => events);
  return (
    <Text testID="events" numberOfLines={1} style={styles.events}>
      {recorded.join(', ')}
    </Text>
  );
}

/**
 * The title doubles as the region's accessible name, so it should be unique on the page.
 */
export function Section({ title, onTop, children }: { title: string; onTop?: boolean; children: ReactNode }) {
  return (
    <View role="region" aria-label={title} style={[styles.section, onTop && styles.onTop]}>
      <SectionTitle title={title} barColor={useDesign().mainColor} />
      {children}
    </View>
  );
}

export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

export function Trigger({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <RoundedButton
      text={text}
      variant="outlined"
      textColor={useDesign().mainColor}
      btnStyle={styles.trigger}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  events: { height: 28, paddingHorizontal: 16, lineHeight: 28, color: darkGrey300, backgroundColor: darkGrey100 },
  section: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 400,
    gap: 14,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  onTop: { zIndex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  trigger: { paddingHorizontal: 14 },
});
