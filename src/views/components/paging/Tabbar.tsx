/*
 * Draws a row of tabs from plain descriptions and reports the id of the one pressed. It keeps no
 * state: the caller marks the active tab through `isActive` and passes new descriptions after a
 * press. The active colour goes to the icon, the title and the underline alike.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import type { IconComponent } from '../icons/icon';
import { Text } from '../text/Text';
import { elevationStyles } from '../theme/elevation';
import { bodyText, white } from '../theme/palette';

/**
 * The id is also the React key, so it must be unique within the row.
 */
type TabDescriptor = { id: string; title: string; isActive: boolean; Icon?: IconComponent };

type Props = {
  tabs?: readonly TabDescriptor[];
  activeColor?: string;
  inactiveColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the active underline, so a `borderColor` in here replaces it on active and
   * inactive tabs alike.
   */
  tabStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the tab's own colour: a `color` in here hides the difference between active and
   * inactive titles.
   */
  tabTextStyle?: StyleProp<TextStyle>;
  tabIconStyle?: StyleProp<ViewStyle>;
  /**
   * Not called for the tab that is already active, which gets no press handler.
   */
  onTabPress: (id: string) => void;
};

/** Tabs of equal width, each an icon over its title. */
export function Tabbar({ tabs, activeColor = bodyText, inactiveColor = '#a7a7a7', onTabPress, ...looks }: Props) {
  // Without tabs nothing is drawn, not even the white bar with its elevation.
  if (!tabs?.length) return null;
  return (
    <View role="tablist" style={[styles.bar, looks.style]}>
      {tabs.map(({ id, title, isActive, Icon }) => {
        const color = isActive ? activeColor : inactiveColor;
        return (
          <Touchable
            key={id}
            accessibilityRole="tab"
            accessibilityState={{ selected: isActive }}
            onPress={isActive ? undefined : () => onTabPress(id)}
            style={[styles.tab, isActive && { borderColor: activeColor }, looks.tabStyle]}
          >
            {Icon && <Icon fill={color} style={[styles.icon, looks.tabIconStyle]} />}
            <Text numberOfLines={1} style={[styles.title, { color }, looks.tabTextStyle]}>
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Inactive tabs keep a transparent border of 2, so that the content does not move when the
 * underline appears.
 */
const styles = StyleSheet.create({
  bar: { width: '100%', flexDirection: 'row', zIndex: 1, backgroundColor: white, ...elevationStyles.lvl1 },
  tab: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    borderBottomWidth: 2,
    borderColor: 'transparent',
    outlineOffset: -2,
  },
  icon: { width: 22, height: 22, marginBottom: 3 },
  title: { fontSize: 14 },
});
