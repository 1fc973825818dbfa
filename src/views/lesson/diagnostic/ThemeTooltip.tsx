import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { DiagnosticTheme } from '#/models/quizz/quizz';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { DIAG_GRAPH, type LabelPlace, POINTER_LENGTH, splitLabel } from './graphLayout';

type Props = {
  theme: DiagnosticTheme;
  /** What the chart shows on this axis, for those who can't see it. */
  results: string;
  place: LabelPlace;
  isSelected: boolean;
  design: Design;
  onPress: (theme: DiagnosticTheme) => void;
};

const { TOOLTIP_WIDTH, TOOLTIP_HEIGHT } = DIAG_GRAPH;

/** A theme's name, pointing at the end of its axis. */
export function ThemeTooltip({ theme, results, place, isSelected, design: { mainColor }, onPress }: Props) {
  return (
    <Touchable
      aria-label={`${theme.name ?? ''}: ${results}`}
      onPress={() => onPress(theme)}
      style={[
        styles.box,
        { marginLeft: place.x - TOOLTIP_WIDTH / 2, marginTop: place.y - TOOLTIP_HEIGHT / 2 },
        { borderColor: mainColor, backgroundColor: isSelected ? mainColor : white },
      ]}
    >
      <View style={[styles.pointer, pointers[place.orientation], { borderTopColor: mainColor }]} />
      {splitLabel(theme.name).map((line, index) => (
        <Text key={index} numberOfLines={1} style={[styles.line, { color: isSelected ? white : mainColor }]}>
          {line}
        </Text>
      ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: TOOLTIP_WIDTH,
    height: TOOLTIP_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
  },
  line: { maxWidth: TOOLTIP_WIDTH - 6, fontSize: 10, lineHeight: 14 },
  pointer: {
    position: 'absolute',
    borderTopWidth: POINTER_LENGTH,
    borderLeftWidth: 3,
    borderRightWidth: 3,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});

const pointers = StyleSheet.create({
  top: { bottom: -5 },
  bottom: { top: -5, transform: [{ rotate: '180deg' }] },
  right: { left: -6, transform: [{ rotate: '90deg' }] },
  left: { right: -6, transform: [{ rotate: '-90deg' }] },
});
