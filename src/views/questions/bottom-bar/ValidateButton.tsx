/*
 * Draws the round button that confirms an answer, with the design's two colours swapped: the text
 * colour fills the disc and the main colour writes the label. When disabled, it takes greys for
 * the border and label and loses its shadow. The label's grey depends on the high contrast
 * setting, read from context.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { halfLuminance } from '#/models/design/colors';
import { Touchable } from '#/views/components/buttons/Touchable';
import { HighContrastContext } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, divider, inactive } from '#/views/components/theme/palette';

type Props = { mainColor: string; mainColorText: string; onPress: () => void; disabled?: boolean };

/**
 * Widens the touch area past the edge: a button of 80 by 80 reacts over 110 by 104.
 */
const HIT_SLOP = { top: 12, bottom: 12, left: 15, right: 15 };

export function ValidateButton({ mainColor, mainColorText, onPress, disabled }: Props) {
  const t = useTranslation();
  const disabledColor = use(HighContrastContext) === undefined ? divider : darkGrey300;
  const borderColor = disabled ? inactive : halfLuminance(mainColor);

  // The button dims over a disc of its own, or the bar's edge would show through it.
  return (
    <View style={[styles.disc, { backgroundColor: mainColorText }, !disabled && elevationStyles.lvl5]}>
      <Touchable disabled={disabled} hitSlop={HIT_SLOP} onPress={onPress} style={[styles.button, { borderColor }]}>
        <Text numberOfLines={1} style={[styles.label, { color: disabled ? disabledColor : mainColor }]}>
          {t('global-user:lesson.chapter.button.validate')}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The radius is half the height, so at its least width the button is a circle. A longer label
 * stretches it into a pill rather than being squeezed.
 */
const styles = StyleSheet.create({
  disc: { borderRadius: 40 },
  button: {
    height: 80,
    minWidth: 80,
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderWidth: 4,
    borderRadius: 40,
    outlineOffset: 2,
  },
  label: { fontSize: 18, letterSpacing: -0.5, textAlign: 'center' },
});
