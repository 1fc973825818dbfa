import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { headerHeight } from '#/models/app-context/screenClasses';
import type { Battle } from '#/models/battles/battle';
import { getBattleUser, getOtherBattleUser, getUserScoreInBattle } from '#/models/battles/battleRules';
import type { Lesson } from '#/models/lessons/lesson';
import { hasStartedLesson } from '#/models/lessons/progression';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getUserId } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { RingImage } from '#/views/components/icons/RingImage';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';

type Props = { battle: Battle; lesson: Lesson; lessonActive: LessonActive | undefined };

export function BattleScoreLine({ battle, lesson, lessonActive }: Props) {
  const userId = useAppSelector(getUserId);
  const learner = getBattleUser(battle, userId);
  const opponent = getOtherBattleUser(battle, userId);
  return (
    <View style={styles.line}>
      <View style={styles.half}>
        <ProfilePicture profile={learner} size={30} fallbackToAvatar />
        <BattlePlayerScore
          user={learner}
          points={getUserScoreInBattle(battle, lesson, userId)}
          isActive={hasStartedLesson(lesson, lessonActive)}
        />
      </View>
      <RingImage style={styles.ring} />
      <View style={styles.half}>
        <BattlePlayerScore
          user={opponent}
          points={getUserScoreInBattle(battle, lesson, opponent?._userId)}
          isActive={hasStartedLesson(lesson, opponent?.lessonActive)}
        />
        <ProfilePicture profile={opponent} size={30} fallbackToAvatar />
      </View>
    </View>
  );
}

type ScoreProps = {
  user: { readonly userName?: string } | undefined;
  points?: number;
  /** The player has begun the lesson. */
  isActive: boolean;
  style?: StyleProp<ViewStyle>;
};

export function BattlePlayerScore({ user, points = 0, isActive, style }: ScoreProps) {
  const t = useTranslation();
  return (
    <View style={[styles.player, style]}>
      <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {user?.userName}
      </Text>
      <Text style={styles.points}>
        {isActive
          ? `${points} ${t('global-user:pointShort', { count: points })}`
          : t('global-user:lesson.battle.awaiting')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    width: '100%',
    maxWidth: 650,
    height: headerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 25,
    paddingHorizontal: 12,
  },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  ring: { width: 40, height: 40 },
  player: { flex: 1 },
  name: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  points: { fontSize: 13, textAlign: 'center', color: bodyText },
});
