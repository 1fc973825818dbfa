import BookOpen from 'lucide-react-native/icons/book-open';
import Clock from 'lucide-react-native/icons/clock';
import Eye from 'lucide-react-native/icons/eye';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Heart from 'lucide-react-native/icons/heart';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Trophy from 'lucide-react-native/icons/trophy';
import UsersRound from 'lucide-react-native/icons/users-round';
import { type Translate, translate } from '#/i18n/translate';
import type { ProfileStatKey } from '#/models/profile/profilePage';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { darkGrey500, kelvoraBlue500, kelvoraYellow500, softAlertColor } from '#/views/components/theme/palette';

// The server may send statistics that this version does not know, hence the keys of any text.

export const getUserProfileStatIcon = (statKey: string): IconComponent | undefined => USER_PROFILE_STATS_ICONS[statKey];

export const getUserProfileStatColor = (statKey: string) => USER_PROFILE_STATS_COLORS[statKey] ?? darkGrey500;

export function getUserProfileStatLabel(
  { statKey, isOwn }: { statKey: string; isOwn?: boolean },
  t: Translate = translate,
) {
  const variant = isOwn && USER_PROFILE_STATS_WITH_OWN_I18N.has(statKey) ? 'Own' : '';
  return t(`global-user:userProfile.stats.statsLabels.${statKey}${variant}`, { defaultValue: statKey });
}

/** The statistics whose label speaks in the first person on one's own page. */
export const USER_PROFILE_STATS_WITH_OWN_I18N: ReadonlySet<string> = new Set<ProfileStatKey>([
  'nbrOfViews',
  'nbrOfContentInteractions',
]);

export const USER_PROFILE_STATS_ICONS: Readonly<Record<string, IconComponent>> = {
  nbrOfInteractions: lineIcon(Heart),
  nbrOfCapsuleDone: lineIcon(GraduationCap),
  nbrOfActiveDays: lineIcon(Clock),
  nbrOfPoints: lineIcon(Trophy),
  nbrOfCreatedTips: lineIcon(Lightbulb),
  nbrOfCreatedLessons: lineIcon(BookOpen),
  nbrOfViews: lineIcon(Eye),
  nbrOfContentInteractions: lineIcon(UsersRound),
} satisfies Record<ProfileStatKey, IconComponent>;

export const USER_PROFILE_STATS_COLORS: Readonly<Record<string, string>> = {
  nbrOfInteractions: softAlertColor,
  nbrOfCapsuleDone: '#4BB543',
  nbrOfActiveDays: kelvoraBlue500,
  nbrOfPoints: kelvoraYellow500,
  nbrOfCreatedTips: kelvoraYellow500,
  nbrOfCreatedLessons: kelvoraBlue500,
  nbrOfViews: '#4BB543',
  nbrOfContentInteractions: softAlertColor,
} satisfies Record<ProfileStatKey, string>;
