import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { HomeTab } from '#/navigation/routes/routeNames';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { dangerousRed500 } from '#/views/components/theme/palette';
import { BAR_HEIGHT } from './headerSizes';

type Props = {
  routeName: HomeTab;
  Icon: IconComponent;
  mainColor: string;
  isLarge?: boolean;
  isActive: boolean;
  showSeparator: boolean;
  showUnseenDot: boolean;
  onPress: (routeName: HomeTab) => void;
};

const INACTIVE_COLOR = '#CACFD0';

export function HomeTabItem({ routeName, Icon, mainColor, isActive, ...props }: Props) {
  const t = useTranslation();
  const color = isActive ? mainColor : INACTIVE_COLOR;
  const sizes = props.isLarge ? largeSizes : smallSizes;

  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={() => props.onPress(routeName)}
      style={[styles.item, sizes.item]}
    >
      <Icon fill={color} style={sizes.icon} />
      <View>
        <Text style={[styles.label, sizes.label, { color }]}>{t(`global-user:home.navigationTabs.${routeName}`)}</Text>
        {props.showUnseenDot && <View testID="unseen-dot" style={styles.dot} />}
      </View>
      {isActive && <View style={[styles.bar, { backgroundColor: mainColor }]} />}
      {props.showSeparator && <View style={styles.separator} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7 },
  label: { fontWeight: 'bold' },
  dot: {
    position: 'absolute',
    top: -4,
    right: -8,
    width: 9,
    height: 9,
    borderRadius: 4.5,
    backgroundColor: dangerousRed500,
  },
  bar: {
    position: 'absolute',
    left: 14,
    right: 14,
    bottom: 0,
    height: 3,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
  },
  separator: { position: 'absolute', right: 0, width: 1, height: 15, backgroundColor: INACTIVE_COLOR },
});

const smallSizes = StyleSheet.create({
  item: { flex: 1, height: BAR_HEIGHT },
  icon: { width: 14, height: 14 },
  label: { fontSize: 12 },
});

const largeSizes = StyleSheet.create({
  item: { height: 50, paddingHorizontal: 20 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 15 },
});
