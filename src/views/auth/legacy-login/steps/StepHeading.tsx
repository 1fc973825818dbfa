import { StyleSheet, View } from 'react-native';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

const FONT_SIZE = { largest: 20, smallest: 15 };
/** The usual width of a bold letter, as a share of the font's size. */
const LETTER_WIDTH = 0.56;
const HEIGHT = 60;

/**
 * Stands between the logo and a step's field, and takes no room of the step's own. A long text is made smaller before
 * it wraps: an e-mail address has no good place to break.
 */
export function StepHeading({ children }: { children: string }) {
  const { width, onLayout } = useLayout();
  const fitting = width > 0 ? Math.floor(width / (children.length * LETTER_WIDTH)) : FONT_SIZE.largest;
  const fontSize = Math.max(FONT_SIZE.smallest, Math.min(fitting, FONT_SIZE.largest));

  return (
    <View onLayout={onLayout} style={styles.box}>
      <Text role="heading" numberOfLines={3} style={[styles.heading, { fontSize, lineHeight: fontSize + 5 }]}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: HEIGHT, marginTop: -HEIGHT - 20, marginBottom: 20, justifyContent: 'flex-end', pointerEvents: 'none' },
  heading: { fontWeight: '600', textAlign: 'center', color: white },
});
