/*
 * Lays out a notice box: an icon on a coloured tile beside a title and a description. Colours fall
 * back to a yellow set, and each part takes a style that is applied after its default. `ErrorBox`
 * is the same box with pink presets and a bar down its left side.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { Text } from '../text/Text';
import {
  altKelvoraYellow,
  darkGrey400,
  darkGrey500,
  kelvoraPink500,
  kelvoraYellow100,
  kelvoraYellow500,
} from '../theme/palette';
import { MessageBoxIcon } from './messageIcons';

type Props = {
  title?: string;
  /**
   * Called even when `title` is missing. It gets the default style to build on, but `titleStyle`
   * isn't applied to what it returns.
   */
  renderCustomTitle?: (title: { title?: string; defaultStyle: TextStyle }) => ReactNode;
  description?: string;
  /** `null` for none. */
  Icon?: IconComponent | null;
  bgColor?: string;
  iconColor?: string;
  /**
   * Colours the tile behind the icon, so it has no effect when `Icon` is null.
   */
  iconBgColor?: string;
  style?: StyleProp<ViewStyle>;
  headerWrapperStyle?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
};

/** A notice with an icon, a title and a description; yellow unless told otherwise. */
export function MessageBox(props: Props) {
  // A default replaces undefined but not null, which is how null comes through and removes the
  // icon with its tile.
  const { title, renderCustomTitle, description, Icon = MessageBoxIcon } = props;
  const { bgColor = kelvoraYellow100, iconColor = kelvoraYellow500, iconBgColor = altKelvoraYellow } = props;
  return (
    <View style={[styles.box, { backgroundColor: bgColor }, props.style]}>
      <View style={[styles.header, props.headerWrapperStyle]}>
        {Icon && (
          <View style={[styles.tile, { backgroundColor: iconBgColor }, props.iconWrapperStyle]}>
            <Icon fill={iconColor} style={[styles.icon, props.iconStyle]} />
          </View>
        )}
        <View style={styles.texts}>
          {renderCustomTitle
            ? renderCustomTitle({ title, defaultStyle: styles.title })
            : Boolean(title) && <Text style={[styles.title, props.titleStyle]}>{title}</Text>}
          {description ? <Text style={[styles.description, props.descriptionStyle]}>{description}</Text> : null}
        </View>
      </View>
    </View>
  );
}

/**
 * The order of the props decides what a caller may change: both backgrounds stand before the
 * spread and can be replaced, `iconColor` stands after it and can't. A `bgColor` passed as
 * undefined still overwrites the pink, and the box then turns yellow. `style` is taken out so that
 * it adds to the left bar instead of replacing it.
 */
export function ErrorBox({ style, ...props }: Omit<Props, 'iconColor'>) {
  return (
    <MessageBox
      bgColor="#F9E8ED"
      iconBgColor="#F9E8ED"
      {...props}
      iconColor={kelvoraPink500}
      style={[styles.error, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 5, overflow: 'hidden' },
  error: { borderLeftWidth: 5, borderLeftColor: kelvoraPink500 },
  header: { flexDirection: 'row', gap: 12, padding: 12 },
  tile: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  icon: { width: 20, height: 20 },
  texts: { flexShrink: 1, justifyContent: 'center', gap: 8 },
  title: { fontSize: 14, lineHeight: 19, fontWeight: 'bold', color: darkGrey500 },
  description: { fontSize: 13.5, lineHeight: 19, color: darkGrey400 },
});
