/*
 * Draws a text beside a dark square with an arrow, all of it one button. It holds neither a list
 * nor a choice: `text` comes from the owner, and a press is passed on without its event.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '../buttons/Touchable';
import { lineIcon } from '../icons/icon';
import { Text } from '../text/Text';
import { colors } from '../theme/colors';
import { white } from '../theme/palette';

type Props = {
  text?: string;
  /** What is being chosen. A screen reader says it before the text. */
  label?: string;
  /**
   * Without it, the button is disabled.
   */
  onPress?: () => void;
};

const ArrowIcon = lineIcon(ChevronDown, { defaultFill: white, strokeWidth: 3 });

/** Looks like a select. Its owner opens the list. */
export function SelectButton({ text, label, onPress }: Props) {
  const seeMore = useTranslation()('global-user:seeMore');
  // A `label` 'Class' and a `text` '6B' are read as 'Class, 6B'. Without a label, the translated
  // hint takes its place, and a missing text is filtered out so that no comma is left hanging.
  return (
    <Touchable
      accessibilityLabel={[label ?? seeMore, text].filter(Boolean).join(', ')}
      accessibilityHint={seeMore}
      disabled={!onPress}
      hitSlop={8}
      onPress={() => onPress?.()}
      style={styles.box}
    >
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      <View style={styles.square}>
        <ArrowIcon style={styles.arrow} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 200,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.darkText,
    backgroundColor: white,
  },
  text: { flex: 1, paddingHorizontal: 8, fontSize: 14, textAlign: 'center', color: colors.darkText },
  square: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.darkText },
  // The arrow itself, inside the margins of its drawing, measures 9.
  arrow: { width: 16, height: 16 },
});
