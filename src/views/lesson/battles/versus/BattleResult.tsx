import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import { getBattleResultText } from '#/models/battles/battleResult';
import {
  getOtherBattleUser,
  getUserBattleLessonActive,
  getUserScoreInBattle,
  isBattleConcluded,
} from '#/models/battles/battleRules';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { hasStartedLesson } from '#/models/lessons/progression';
import { getOwnProfileData } from '#/models/profile/selectors';
import { getUserId } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { AnimatedBattleUserPreview, appear } from './BattleUserPreview';
import { BattleVersusAnimatedBackground } from './BattleVersusAnimatedBackground';

/** Both players with their points, and between them the outcome once there is one. */
export function BattleResult({ lesson, battle, design }: { lesson: Lesson; battle: Battle; design: Design }) {
  const t = useTranslation();
  const myprofile = useAppSelector(getOwnProfileData);
  const userId = useAppSelector(getUserId);
  const upper = useAnimationValue(0);
  const lower = useAnimationValue(0);
  const band = useAnimationValue(0);
  const verdict = useAnimationValue(0);
  const [hasEntered, setHasEntered] = useState(false);

  const enter = () =>
    Animated.parallel([appear(upper, 125), appear(lower, 325), appear(band, 500), appear(verdict, 700)]).start(() =>
      setHasEntered(true),
    );

  const opponent = getOtherBattleUser(battle, userId);
  const currentUserPoints = getUserScoreInBattle(battle, lesson, userId);
  const opponentPoints = getUserScoreInBattle(battle, lesson, opponent?._userId);

  return (
    <View style={[styles.area, hasEntered && { backgroundColor: design.mainColor }]}>
      <BattleVersusAnimatedBackground design={design} onInitialAnimationEnd={enter} />
      <AnimatedBattleUserPreview
        animationSide="right"
        animationValue={upper}
        user={myprofile}
        color={design.mainColorText}
        points={currentUserPoints}
        hasStartedBattle={hasStartedLesson(lesson, getUserBattleLessonActive(battle, userId))}
      />
      <Animated.View style={[styles.band, { transform: [{ scaleY: band }] }]}>
        <Animated.View style={{ opacity: verdict }}>
          <LiveRegion role="status">
            {isBattleConcluded(battle) ? (
              <Text style={[styles.result, { color: design.mainColor }]}>
                {getBattleResultText(t, true, currentUserPoints, opponentPoints)}
              </Text>
            ) : (
              <AwaitingOpponentResultText color={design.mainColor} />
            )}
          </LiveRegion>
        </Animated.View>
      </Animated.View>
      <AnimatedBattleUserPreview
        animationSide="left"
        animationValue={lower}
        user={opponent}
        color={design.mainColorText}
        points={opponentPoints}
        hasStartedBattle={hasStartedLesson(lesson, opponent?.lessonActive)}
      />
    </View>
  );
}

function AwaitingOpponentResultText({ color }: { color: string }) {
  const t = useTranslation();
  const beat = useAnimationValue(0);

  useEffect(() => {
    const pulse = Animated.loop(Animated.timing(beat, { toValue: 1, duration: 1000, useNativeDriver: NATIVE_DRIVER }));
    pulse.start();
    return () => pulse.stop();
  }, [beat]);

  const scale = beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.05, 1] });
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Text style={[styles.awaiting, { color }]}>{t('global-user:lesson.battle.awaitingOpponentResult')}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'space-between', overflow: 'hidden', backgroundColor: white },
  band: {
    position: 'absolute',
    top: '50%',
    width: '100%',
    height: 74,
    marginTop: -37,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: white,
  },
  result: { fontSize: 26, fontWeight: 'bold', letterSpacing: 1, textTransform: 'uppercase' },
  awaiting: { maxWidth: 250, fontSize: 15, lineHeight: 20, textAlign: 'center' },
});
