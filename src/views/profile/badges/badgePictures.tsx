import type { LucideIcon } from 'lucide-react-native';
import Award from 'lucide-react-native/icons/award';
import Brain from 'lucide-react-native/icons/brain';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Equal from 'lucide-react-native/icons/equal';
import Flag from 'lucide-react-native/icons/flag';
import Flame from 'lucide-react-native/icons/flame';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import Shield from 'lucide-react-native/icons/shield';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Star from 'lucide-react-native/icons/star';
import Swords from 'lucide-react-native/icons/swords';
import Trophy from 'lucide-react-native/icons/trophy';
import UsersRound from 'lucide-react-native/icons/users-round';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, darkGrey200, kelvoraBrown500, medalGold, white } from '#/views/components/theme/palette';

type BadgePicture = readonly [Sign: LucideIcon, figure?: string];

/** Our own pictures, by the type of a badge's rule. */
export const badges: Readonly<Record<string, BadgePicture>> = {
  lessonFinishedCount: [GraduationCap, '1'],
  lessonFinishedCount5: [GraduationCap, '5'],
  pointsWon1000: [Trophy, '1k'],
  pointsWon50000: [Trophy, '50k'],
  regularityDay: [CalendarCheck, '1'],
  regularityWeek: [CalendarCheck, '7'],
  memoryMaster: [Brain, '50'],
  battleWonStreak3: [Flame, '3'],
  battleWonStreak10: [Flame, '10'],
  battleWonCount5: [Swords, '5'],
  battleFinishedCount5: [Flag, '5'],
  battleLostStreak5: [Shield, '5'],
  battlePerfect: [Star, '1'],
  battlePerfectCount3: [Star, '3'],
  battlePerfectStreak3: [Sparkles, '3'],
  battlePerfectStreak5: [Sparkles, '5'],
  dailyBattleStreak3: [CalendarCheck, '3'],
  battleDifferentOpponent15: [UsersRound, '15'],
  battleDraw: [Equal],
  fiveQuestionPublished: [Lightbulb, '5'],
  quizzSuggestionCount5: [Lightbulb, '5'],
};

export const CERTIFICATE_PICTURE: BadgePicture = [ScrollText];

type Props = { picture: BadgePicture | undefined; isActive: boolean; size: number; style?: StyleProp<ViewStyle> };

/** Golden once it has been won, and grey until then. */
export function Medal({ picture = [Award], isActive, size, style }: Props) {
  const [Sign, figure] = picture;
  const disc = { width: size, height: size, borderRadius: size / 2, borderWidth: size / 12 };
  return (
    <View aria-hidden style={[styles.medal, disc, isActive ? styles.won : styles.notWon, style]}>
      <Sign color={white} size={size * (figure ? 0.36 : 0.46)} />
      {figure && <Text style={[styles.figure, { fontSize: size / 5 }]}>{figure}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  medal: { alignItems: 'center', justifyContent: 'center' },
  won: { borderColor: medalGold, backgroundColor: kelvoraBrown500 },
  notWon: { borderColor: darkGrey100, backgroundColor: darkGrey200 },
  figure: { fontWeight: 'bold', color: white },
});
