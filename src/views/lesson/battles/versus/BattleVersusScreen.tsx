import { use, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Battle } from '#/models/battles/battle';
import { brighten } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import type { PublicUser } from '#/models/discussions/discussion';
import type { Lesson } from '#/models/lessons/lesson';
import { getOwnProfileData } from '#/models/profile/selectors';
import { forumName } from '#/models/user/displayNames';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { HighContrastContext } from '#/views/components/text/legible';
import { white } from '#/views/components/theme/palette';
import { FocusArea } from '#/views/questions/frame/FocusArea';
import { AnimatedBattleUserPreview, appear } from './BattleUserPreview';
import { BattleVersusAnimatedBackground, type VersusBackground } from './BattleVersusAnimatedBackground';
import { ChangeOpponentButton, StartButton } from './versusButtons';

/** Empty when a draw has found nobody. */
export type Opponent = Partial<PublicUser>;

type Props = {
  design: Design;
  lesson: Lesson;
  selectedUser: Opponent;
  onBattleSelected: (battle: Battle) => void;
  onChangeOpponent: (user: Opponent) => void;
};

/** The two players face to face, before the battle is made. It covers its parent. */
export function BattleVersusScreen({ design, lesson, selectedUser, onBattleSelected, onChangeOpponent }: Props) {
  const t = useTranslation();
  const ownProfile = useAppSelector(getOwnProfileData);
  const contrastColor = use(HighContrastContext);
  const background = useRef<VersusBackground>(null);
  const upper = useAnimationValue(0);
  const lower = useAnimationValue(0);
  const buttons = useAnimationValue(0);
  const [showsButtons, setShowsButtons] = useState(false);
  const [hasEntered, setHasEntered] = useState(false);

  const enter = () => {
    setShowsButtons(true);
    Animated.parallel([
      appear(upper, 125),
      appear(lower, 325),
      Animated.spring(buttons, { toValue: 1, delay: 600, speed: 8, bounciness: 15, useNativeDriver: NATIVE_DRIVER }),
    ]).start(() => setHasEntered(true));
  };

  const start = (battle: Battle) => {
    setShowsButtons(false);
    for (const value of [upper, lower, buttons]) value.setValue(0);
    background.current?.animateTopPart(() => onBattleSelected(battle));
  };

  const changeOpponent = (user: Opponent) => {
    onChangeOpponent(user);
    background.current?.animateBottomPart();
  };

  return (
    <FocusArea
      label={`${t('global-user:lesson.battle.battle')}: ${forumName(selectedUser)}`}
      isInFront
      style={[StyleSheet.absoluteFill, styles.screen, hasEntered && { backgroundColor: design.mainColor }]}
    >
      <BattleVersusAnimatedBackground ref={background} design={design} onInitialAnimationEnd={enter} />
      <AnimatedBattleUserPreview
        animationSide="right"
        animationValue={upper}
        user={ownProfile}
        color={contrastColor ?? brighten(design.mainColor)}
      />
      <AnimatedBattleUserPreview
        animationSide="left"
        animationValue={lower}
        user={selectedUser}
        color={contrastColor ?? design.mainColor}
      />
      {showsButtons && (
        <View style={[StyleSheet.absoluteFill, styles.centre]}>
          <Animated.View style={[styles.buttons, { opacity: buttons, transform: [{ scale: buttons }] }]}>
            <StartButton lesson={lesson} selectedUser={selectedUser} onPress={start} />
            <ChangeOpponentButton lesson={lesson} onPress={changeOpponent} />
          </Animated.View>
        </View>
      )}
    </FocusArea>
  );
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'space-between', backgroundColor: white },
  centre: { alignItems: 'center', justifyContent: 'center' },
  buttons: { gap: 12 },
});
