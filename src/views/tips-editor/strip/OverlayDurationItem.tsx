/*
 * Draws one text as a pill at the place its parent worked out. With a press handler it is a button
 * with an edit icon, otherwise a plain view. Being selected swaps the design's colours for white
 * on the picked colour in both forms.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { getOverlayLayoutValue } from '#/models/tips/video/overlays';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import { pickedTime, white } from '#/views/components/theme/palette';

type Props = {
  overlay: TipOverlay;
  isSelected: boolean;
  design: Design;
  left: number;
  width: number;
  onPress?: (overlay: TipOverlay) => void;
};

export function OverlayDurationItem({ overlay, isSelected, design, left, width, onPress }: Props) {
  const text = getOverlayLayoutValue(overlay);
  const color = isSelected ? white : design.mainColorText;
  // Only the plain pill uses this ground, but the hook has to run before the branch, so that the
  // order of hooks holds if onPress comes or goes.
  const backgroundColor = useLegibleGround(isSelected ? pickedTime : 'grey', color);
  const place = [styles.pill, { left, width }];
  if (!onPress) {
    return (
      <View style={[place, { backgroundColor }]}>
        <Text numberOfLines={1} style={[styles.text, { color }]}>
          {text}
        </Text>
      </View>
    );
  }
  return (
    <RoundedButton
      text={text}
      textStyle={styles.text}
      textColor={color}
      bgColor={isSelected ? pickedTime : design.mainColor}
      Icon={EditIcon}
      iconStyle={styles.icon}
      btnStyle={place}
      showsPressFirst
      onPress={() => onPress(overlay)}
    />
  );
}

const EditIcon = lineIcon(Pencil);

/**
 * In a narrow pill the text shrinks and the icon keeps its size. What still doesn't fit is cut off
 * at the rounded edge.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 11,
    overflow: 'hidden',
  },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 13 },
  icon: { flexShrink: 0, width: 15, height: 15 },
});
