import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import { getOtherBattleUser, isBattleOngoing, isBattleWonForUser } from '#/models/battles/battleRules';
import { isBattleListed } from '#/models/battles/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { hasPrivateLessonList } from '#/models/lessons/selectors';
import { getUserId } from '#/models/user/selectors';
import { goToLesson } from '#/navigation/actions/lesson';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { RingImage } from '#/views/components/icons/RingImage';
import { Text } from '#/views/components/text/Text';
import { black, dangerousRed400, darkGrey300, kelvoraBrown500, white } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { DefeatIcon, VictoryIcon } from '../battleIcons';

type Props = {
  battle: Battle;
  darkMode?: boolean;
  /** Takes the place of opening the battle. */
  onPress?: (battle: Battle, lesson: Lesson) => void;
};

export function BattleListItem({ battle, darkMode, onPress }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const lesson = useAppSelector((state) => getLessonFromId(state, battle._lessonId));
  const isLessonGone = useAppSelector(hasPrivateLessonList) && !lesson;
  const [now] = useState(Date.now);
  if (!useAppSelector((state) => isBattleListed(state, battle, now))) return null;

  const opponent = getOtherBattleUser(battle, userId);
  const isOngoing = isBattleOngoing(battle);
  const isWon = isBattleWonForUser(battle, lesson, userId);
  const subtitle = isLessonGone ? t('global-user:lesson.battle.noMoreAccessToLesson') : lesson?.title;
  const subtitleColor = darkMode ? '#C8C8C8' : darkGrey300;
  const status = isOngoing
    ? t('global-user:battleMenu.inProgress')
    : t(isWon ? 'global-user:lesson.battle.victory' : 'global-user:battleMenu.completed');

  const open = () => {
    if (!lesson) return;
    if (onPress) onPress(battle, lesson);
    else dispatch(goToLesson(lesson, { selectedBattleId: battle.clientId }));
  };

  return (
    <Touchable
      aria-label={[opponent?.userName, subtitle, status].filter(Boolean).join(', ')}
      disabled={!lesson}
      onPress={open}
      style={styles.row}
    >
      <ProfilePicture profile={opponent} size={34} fallbackToAvatar />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { color: darkMode ? white : black }]}>
          {opponent?.userName}
        </Text>
        <Text numberOfLines={1} style={[styles.subtitle, { color: isLessonGone ? dangerousRed400 : subtitleColor }]}>
          {subtitle}
        </Text>
      </View>
      <View style={[styles.status, !isOngoing && styles.disc]}>
        {isOngoing ? (
          <RingImage fill={darkMode ? white : undefined} style={styles.icon} />
        ) : isWon ? (
          <VictoryIcon fill={kelvoraBrown500} style={styles.icon} />
        ) : (
          <DefeatIcon fill={darkGrey300} style={styles.icon} />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, outlineOffset: -2 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16 },
  subtitle: { fontSize: 13 },
  status: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 20, backgroundColor: white },
  icon: { width: 24, height: 24 },
});
