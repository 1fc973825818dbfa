import type { StyleProp, ViewStyle } from 'react-native';
import { getBadgeImageFromCondition, getBadgeSvgFromCondition, isCertificationBadge } from '#/models/badges/badgeLooks';
import type { BadgeRule } from '#/models/badges/badgeRule';
import { CachedImage } from '#/views/components/images/CachedImage';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { badges, CERTIFICATE_PICTURE, Medal } from './badgePictures';

type Props = { badge: BadgeRule | undefined; isActive: boolean; size: number; style?: StyleProp<ViewStyle> };

/** The organisation's picture of a badge, won or not; else its drawing; else a medal of our own. */
export function BadgeImage({ badge, isActive, size, style }: Props) {
  if (!badge) return null;
  const square = [{ width: size, height: size }, style];
  const url = getBadgeImageFromCondition(badge, isActive);
  if (url) return <CachedImage url={url} resizeMode="contain" style={square} />;
  const xml = getBadgeSvgFromCondition(badge, isActive);
  if (xml) return <SvgFromXml xml={xml} style={square} />;
  if (isCertificationBadge(badge)) return <Medal picture={CERTIFICATE_PICTURE} isActive size={size} style={style} />;
  return <Medal picture={badges[badge.ruleType ?? '']} isActive={isActive} size={size} style={style} />;
}
