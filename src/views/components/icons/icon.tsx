import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { defaultSVGAsJSXWidthHeight } from '../theme/iconSize';
import { bodyText } from '../theme/palette';

export type IconProps = { fill?: string; secondaryFill?: string; style?: StyleProp<ViewStyle> };

/**
 * An icon as the kit's controls take it: sized by `style`, coloured by `fill`.
 * The type refuses a bare lucide icon, which `fill` would turn into a blot: wrap it in `lineIcon`.
 */
export type IconComponent = ((props: IconProps) => ReactNode) & { readonly $$typeof?: never };

type LineIconOptions = {
  defaultFill?: string;
  strokeWidth?: number;
  solid?: boolean;
  /** A solid one that only its colour tells from others: in the system's colours it is an outline. */
  isEmpty?: boolean;
};

/** Call it once, outside any component. `solid` also paints the inside of the outline. */
export function lineIcon(Drawing: LucideIcon, options: LineIconOptions = {}): IconComponent {
  const { defaultFill = bodyText, strokeWidth = 2, solid, isEmpty } = options;
  return ({ fill = defaultFill, style }) => (
    <IconBox isLine isEmpty={isEmpty} style={style}>
      <Drawing size="100%" color={fill} fill={solid ? fill : 'none'} strokeWidth={strokeWidth} />
    </IconBox>
  );
}

/** What is drawn in one colour. A browser may then replace it by the system's. */
type IconBoxProps = { isLine?: boolean; isEmpty?: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Gives a drawing its size, and hides it from screen readers. */
export function IconBox({ isLine, isEmpty, style, children }: IconBoxProps) {
  return (
    <View aria-hidden {...(isLine && { dataSet: { lineIcon: isEmpty ? 'empty' : '' } })} style={[styles.box, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { ...defaultSVGAsJSXWidthHeight, pointerEvents: 'none' } });
