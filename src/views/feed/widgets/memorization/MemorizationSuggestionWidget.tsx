/*
 * Shows a feed card whose whole body is one button to the memorizing page. A white panel with icon
 * and label lies over faint discs, all in the organisation's main colour. The action is used only
 * by the frame, and as neither a tip nor a comment id is passed on, the card has no footer.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { goToMemorize } from '#/navigation/actions/practice';
import { useAppDispatch } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { MemorizeIcon } from '#/views/home/practiceIcons';
import { WidgetsWrapper } from '../frame/WidgetsWrapper';
import type { WidgetProps } from '../widgetProps';

export function MemorizationSuggestionWidget({ action, isLarge, style }: WidgetProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const iconSize = isLarge ? 50 : 40;

  // Ripples comes first in the button so that the panel is painted over it. It fills its parent
  // absolutely and adds no height: the panel and the padding of 36 above and below set the size.
  return (
    <WidgetsWrapper
      {...{ action, isLarge, style }}
      title={t('global-user:timelineWidgets.auto-memorization-suggestion.title')}
    >
      <Touchable activeOpacity={0.8} onPress={() => dispatch(goToMemorize())} style={styles.body}>
        <Ripples color={mainColor} />
        <View style={styles.face}>
          <MemorizeIcon fill={mainColor} style={{ width: iconSize, height: iconSize }} />
          <Text style={[styles.label, { fontSize: isLarge ? 20 : 16, color: mainColor }]}>
            {t('global-user:memorize.title')}
          </Text>
        </View>
      </Touchable>
    </WidgetsWrapper>
  );
}

/** Rings at growing distances, like the intervals of a drill. */
function Ripples({ color }: { color: string }) {
  // The discs share one centre and are filled, so their opacities build up inwards: 0.14 at the
  // outer edge, and 1 - 0.86^4, about 0.45, under all four. With "slice" the drawing covers the
  // body and the excess is cut: a body of 350 x 175 is scaled by 0.7, which shows 250 of the 400
  // units of height. The radius serves as key, so no value may occur twice.
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 500 400" preserveAspectRatio="xMidYMid slice">
        {[330, 230, 160, 110].map((radius) => (
          <Circle key={radius} cx={250} cy={200} r={radius} fill={color} opacity={0.14} />
        ))}
      </Svg>
    </View>
  );
}

/**
 * The hidden overflow cuts the discs at the rounded corners of the body.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', overflow: 'hidden', paddingVertical: 36, borderRadius: 10 },
  face: {
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 24,
    paddingVertical: 16,
    borderRadius: 14,
    backgroundColor: white,
    ...elevationStyles.lvl4,
  },
  label: { fontWeight: 'bold' },
});
