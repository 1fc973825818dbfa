/*
 * Centres an icon on a coloured band as wide as its parent, raised by a shadow and a `zIndex`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '#/views/components/icons/icon';
import { elevationStyles } from '#/views/components/theme/elevation';

type Props = {
  Icon: IconComponent;
  iconStyle?: StyleProp<ViewStyle>;
  height: number;
  iconColor: string;
  panelColor: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * A given `iconStyle` replaces the default instead of adding to it, so it has to bring a size of
 * its own. `style` comes last and can override height and colour.
 */
export function IconPanel({ Icon, iconStyle = styles.icon, height, iconColor, panelColor, style }: Props) {
  return (
    <View style={[styles.panel, { height, backgroundColor: panelColor }, style]}>
      <Icon fill={iconColor} style={iconStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { width: '100%', alignItems: 'center', justifyContent: 'center', zIndex: 1, ...elevationStyles.lvl3 },
  icon: { width: 65, height: 65 },
});
