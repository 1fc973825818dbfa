import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

type IconTextItem = {
  Icon: IconComponent;
  text: string;
  /** Says what a bare figure means. */
  accessibilityLabel?: string;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

type Props = {
  items: readonly IconTextItem[];
  containerStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
};

/** Items of equal width, the outer ones against the edges. */
export function IconTextItemsRow({ items, containerStyle, itemContainerStyle }: Props) {
  const alignment = (index: number) => (index === 0 ? 'flex-start' : index < items.length - 1 ? 'center' : 'flex-end');
  return (
    <View style={[styles.row, containerStyle]}>
      {items.map(
        ({ Icon, text, accessibilityLabel: label, iconColor = bodyText, iconStyle, style, textStyle }, index) => (
          <View key={index} style={[styles.cell, { alignItems: alignment(index) }, itemContainerStyle]}>
            <View {...(label && { accessible: true, role: 'img', 'aria-label': label })} style={[styles.item, style]}>
              <Icon fill={iconColor} style={[styles.icon, iconStyle]} />
              <Text numberOfLines={1} style={[styles.text, textStyle]}>
                {text}
              </Text>
            </View>
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  cell: { flex: 1 },
  item: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  icon: { width: 16, height: 16 },
  text: { flexShrink: 1, fontSize: 14, letterSpacing: -0.15, color: bodyText },
});
