import { Image } from 'expo-image';
import { Animated, Platform, StyleSheet, type TextStyle, View } from 'react-native';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { useBackgroundAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type HoverProps, withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import type { IconComponent } from '#/views/components/icons/icon';
import { CountBadge } from '#/views/components/page/CountBadge';
import { Text } from '#/views/components/text/Text';
import { alertColor, hairline, hoverBackground, white } from '#/views/components/theme/palette';

type Props = HoverProps & {
  testID: string;
  design: Design;
  label: string;
  Icon: IconComponent;
  iconUrl?: string;
  isActive: boolean;
  notifNumber: number;
  extraTextStyle?: TextStyle;
  bordersSeparator?: boolean;
  onPress: () => void;
};

export const SideMenuItem = withHoverEvent(Row);

function Row({ testID, design, label, Icon, iconUrl, isActive, isHover, notifNumber, ...props }: Props) {
  const color = design.mainColor;
  const restOrHover = useBackgroundAnimation({ trigger: isHover, from: white, to: hoverBackground });

  return (
    <Animated.View style={isActive ? { backgroundColor: alpha(color, 0.07) } : restOrHover}>
      <Touchable
        testID={testID}
        // A browser knows no selected button, but a current page.
        {...(Platform.OS === 'web' ? { 'aria-current': isActive && 'page' } : { 'aria-selected': isActive })}
        delayPressIn={0}
        delayPressOut={0}
        onPress={props.onPress}
        style={[styles.row, props.bordersSeparator && styles.separated]}
      >
        <View style={styles.iconBox}>
          {iconUrl ? (
            <Image source={iconUrl} alt="" tintColor={color} contentFit="contain" style={styles.icon} />
          ) : (
            <Icon fill={color} style={styles.icon} />
          )}
        </View>
        <Text numberOfLines={1} style={[styles.label, { color }, props.extraTextStyle, isActive && styles.active]}>
          {label}
        </Text>
        {notifNumber > 0 && (
          <CountBadge number={notifNumber} color={alertColor} textColor={white} style={styles.count} />
        )}
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', alignItems: 'center' },
  separated: { height: 55, borderTopWidth: 1, borderTopColor: hairline },
  iconBox: { width: 50, alignItems: 'center' },
  icon: { width: 25, height: 35 },
  label: { flex: 1, fontSize: 16, letterSpacing: -0.2 },
  active: { fontWeight: 'bold' },
  count: { marginHorizontal: 5 },
});
