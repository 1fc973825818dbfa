import Award from 'lucide-react-native/icons/award';
import Brain from 'lucide-react-native/icons/brain';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Swords from 'lucide-react-native/icons/swords';
import Trophy from 'lucide-react-native/icons/trophy';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getBadgeImageFromCondition, getBadgeSvgFromCondition, isCertificationBadge } from '#/models/badges/badgeLooks';
import type { BadgeRule } from '#/models/badges/badgeRule';
import { lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { SvgFromXml } from '#/views/components/images/SvgFromXml';
import { darkGrey100, darkGrey200, kelvoraBrown500, medalGold, white } from '#/views/components/theme/palette';

type Props = { badge: BadgeRule | undefined; isActive: boolean; size: number; style?: StyleProp<ViewStyle> };

/** By the beginning of a rule's type. */
const SIGNS = Object.entries({
  lesson: lineIcon(GraduationCap),
  points: lineIcon(Trophy),
  regularity: lineIcon(CalendarCheck),
  battle: lineIcon(Swords),
  memory: lineIcon(Brain),
});
const CertificateSign = lineIcon(ScrollText);
const DefaultSign = lineIcon(Award);

/** The organisation's picture of a badge, won or not; else its drawing; else a medal of our own. */
export function BadgeImage({ badge, isActive, size, style }: Props) {
  if (!badge) return null;
  const square = [{ width: size, height: size }, style];
  const url = getBadgeImageFromCondition(badge, isActive);
  if (url) return <CachedImage url={url} resizeMode="contain" style={square} />;
  const xml = getBadgeSvgFromCondition(badge, isActive);
  if (xml) return <SvgFromXml xml={xml} style={square} />;

  const isCertificate = isCertificationBadge(badge);
  const Sign = isCertificate ? CertificateSign : (SIGNS.find(([kind]) => badge.ruleType?.startsWith(kind))?.[1] ?? DefaultSign);
  return (
    <View style={[styles.medal, isActive || isCertificate ? styles.won : styles.notWon, { borderRadius: size / 2, borderWidth: size / 12 }, square]}>
      <Sign fill={white} style={{ width: size / 2.2, height: size / 2.2 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  medal: { alignItems: 'center', justifyContent: 'center' },
  won: { borderColor: medalGold, backgroundColor: kelvoraBrown500 },
  notWon: { borderColor: darkGrey100, backgroundColor: darkGrey200 },
});
