/*
 * Draws an icon in the middle of a round disc, `color` being the disc and `iconColor` the icon.
 */
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '#/views/components/icons/icon';

type Props = { Icon: IconComponent; iconSize?: number; color: string; iconColor: string };

/**
 * The disc stays 22 wide whatever the `iconSize`, so a larger icon would stick out.
 */
export function IconChip({ Icon, iconSize = 14, color, iconColor }: Props) {
  return (
    <View style={[styles.chip, { backgroundColor: color }]}>
      <Icon fill={iconColor} style={{ width: iconSize, height: iconSize }} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
});
