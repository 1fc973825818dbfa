/*
 * Supplies the pieces from which the contributor cards are built: framed picture, name, and
 * counters of lessons and tips. Both counters work out a number and a translated label, then share
 * one private component that draws them beside an icon in the design's main colour. Each piece
 * reads what it needs from the contributor, so a card only places it.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Author } from '#/models/authors/author';
import { getAuthorNumberOfLessons } from '#/models/authors/authorFields';
import { getUserName } from '#/models/user/displayNames';
import type { IconComponent } from '#/views/components/icons/icon';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, darkGrey300, darkGrey500, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

type Props = { contributor: Author };
/**
 * The small flag selects a shorter label and does not change any font or icon size.
 */
type CounterProps = Props & { small?: boolean; style?: StyleProp<ViewStyle> };

/**
 * The full translation keys are put together from this prefix, for example with .lessonShort or
 * .tips at the end, so searching the code for a whole key finds nothing.
 */
const TEXTS = 'global-user:contentContributors.contributor.contents';
const LessonsIcon = lineIcon(BookOpen);
const TipsIcon = lineIcon(Lightbulb);

export function ContributorImage({ contributor, size, style }: Props & { size: number; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.frame, style]}>
      <ProfilePicture profile={contributor} size={size} />
    </View>
  );
}

export function ContributorName({ contributor, style }: Props & { style?: StyleProp<TextStyle> }) {
  // An empty user name falls back to the first name as a missing one does. With neither, the text
  // is a lone @ sign.
  return (
    <Text numberOfLines={1} style={[styles.name, style]}>
      {`@${getUserName(contributor) || contributor.firstName || ''}`}
    </Text>
  );
}

export function ContributorCapsulesNumber({ contributor, small, style }: CounterProps) {
  const t = useTranslation();
  const count = getAuthorNumberOfLessons(contributor);
  // The count also goes to the translation, so the wording can depend on it, although the figure
  // itself is drawn separately.
  const label = t(small ? `${TEXTS}.lessonShort` : `${TEXTS}.lesson`, { count });
  return <ContributorContentsNumber Icon={LessonsIcon} value={count} label={label} style={style} />;
}

export function ContributorTipsNumber({ contributor, small, style }: CounterProps) {
  const t = useTranslation();
  // A contributor without this field shows 0 tips rather than a blank.
  const count = contributor.nbTips ?? 0;
  const label = t(small ? `${TEXTS}.tipsShort` : `${TEXTS}.tips`, { count });
  return <ContributorContentsNumber Icon={TipsIcon} value={count} label={label} style={style} />;
}

type NumberProps = { Icon: IconComponent; value?: number; label: string; style?: StyleProp<ViewStyle> };

/**
 * The number is a Text nested in the label's Text, which gives it its own colour while both stay
 * on one line and are cut off together when space runs out.
 */
function ContributorContentsNumber({ Icon, value = 0, label, style }: NumberProps) {
  const { mainColor } = useDesign();
  return (
    <View style={[styles.counter, style]}>
      <Icon fill={mainColor} style={styles.icon} />
      <Text numberOfLines={1} style={styles.label}>
        <Text style={styles.value}>{value}</Text> {label}
      </Text>
    </View>
  );
}

/**
 * The frame's radius is far larger than its size, which rounds a square frame to a circle for any
 * picture size, 50 and 60 alike.
 */
const styles = StyleSheet.create({
  frame: { padding: 2, borderRadius: 999, backgroundColor: white, ...elevationStyles.lvl1 },
  name: { maxWidth: '100%', fontSize: 14, fontWeight: 'bold', color: darkGrey500 },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 14, height: 14 },
  label: { flexShrink: 1, fontSize: 12, color: darkGrey300 },
  value: { color: black },
});
