/*
 * Shows a category by the best image it has: its picture, its SVG drawing, or an icon when it has
 * neither.
 */
import Tag from 'lucide-react-native/icons/tag';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import { getImageUrlWithType } from '#/models/design/images';
import type { IconComponent } from '#/views/components/icons/icon';
import { lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { kelvoraPurpleBO } from '#/views/components/theme/palette';

type Props = {
  category: Category | undefined;
  color?: string;
  /** Prefers the drawing, which takes `color`, to the picture. */
  showOnlySvg?: boolean;
  /**
   * Replaces the tag icon as the last resort, for callers with a symbol of their own.
   */
  FallBackIcon?: IconComponent;
  style?: StyleProp<ViewStyle>;
};

export const SystemTagIcon = lineIcon(Tag, { defaultFill: kelvoraPurpleBO });

export const getCategoryPictureUrl = (category: Category | undefined) => getImageUrlWithType(category?.icons, 'site');

export function CategoryImage({ category, color, showOnlySvg, FallBackIcon, style }: Props) {
  const url = getCategoryPictureUrl(category);
  const xml = category?.svgIcon;
  const StandIn = FallBackIcon ?? SystemTagIcon;
  // showOnlySvg is a preference, not a filter: a category with only a picture still shows it, and
  // there the colour has no effect. With both, the flag selects the drawing and its absence the
  // picture.
  if (url && !(xml && showOnlySvg)) return <CachedImage url={url} style={style} />;
  // Reached without a picture or when the drawing is preferred. An undefined category has no
  // drawing, so it can end only in the icon here.
  return xml ? <SvgFromXml xml={xml} fill={color} style={style} /> : <StandIn fill={color} style={style} />;
}
