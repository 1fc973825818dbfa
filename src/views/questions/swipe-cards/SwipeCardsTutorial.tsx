/*
 * Shows a dismissible banner that explains the swipe gesture, with a looping demonstration between
 * two lines of text. A press on the content and the banner's own close callback run the same
 * dismissal, which dispatches one action to the store; no local state hides the banner. The window
 * height decides both how high it stands and whether the animated part is mounted at all.
 */
import Pointer from 'lucide-react-native/icons/pointer';
import { useEffect } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { tutorialSwipecardsSeen } from '#/services/toasts/popupNotifications';
import { useAppDispatch } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { veil60, white } from '#/views/components/theme/palette';
import { PopupNotification } from '#/views/components/toasts/PopupNotification';
import { BAND_HEIGHT } from '../bottom-bar/barSizes';

/**
 * Built once at module level, so the component type stays the same between renders and the icon is
 * not remounted.
 */
const HandIcon = lineIcon(Pointer);

/** A window below this height has room for the words only. */
const LOW_WINDOW = 540;

/** Teaches the gesture, until it is dismissed once. */
export function SwipeCardsTutorial({ design }: { design: Design }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const dismiss = () => dispatch(tutorialSwipecardsSeen());
  const color = design.mainColor;

  // The banner stands a tenth of the window above the bottom, but never lower than the band: a
  // height of 800 gives 80, or BAND_HEIGHT if that is larger. At 539 the demonstration is left
  // out, at 540 it is mounted.
  return (
    <PopupNotification
      close={dismiss}
      backgroundColor={white}
      style={{ ...styles.banner, bottom: Math.max(height * 0.1, BAND_HEIGHT) }}
    >
      <Touchable activeOpacity={0.9} onPress={dismiss} style={styles.content}>
        <Text style={[styles.text, styles.title, { color }]}>
          {t('global-user:lesson.chapter.quizz.swipecards.tutorial.howToUse')}
        </Text>
        {height >= LOW_WINDOW && <Demonstration color={color} />}
        <Text style={[styles.text, { color }]}>
          {t('global-user:lesson.chapter.quizz.swipecards.tutorial.swipeTowardsCorrectAnswer')}
        </Text>
      </Touchable>
    </PopupNotification>
  );
}

/** A hand takes a card up to one answer, then down to the other. */
function Demonstration({ color }: { color: string }) {
  // Progress of one pass, from 0 to 1; the card's position is derived from it.
  const time = useAnimationValue(0);

  // Each pass starts again from 0. The cleanup stops the loop, which would otherwise run on after
  // the banner has gone.
  useEffect(() => {
    const loop = Animated.loop(Animated.timing(time, { toValue: 1, duration: 3200, useNativeDriver: NATIVE_DRIVER }));
    loop.start();
    return loop.stop;
  }, [time]);

  // With 3200 ms a pass, the card is up after 640 ms, rests until 960, is down at 2240, rests
  // until 2560 and is back in the middle at 3200. The first and last outputs must stay equal, or
  // the card would jump when the loop restarts.
  const translateY = time.interpolate({
    inputRange: [0, 0.2, 0.3, 0.7, 0.8, 1],
    outputRange: [0, -44, -44, 44, 44, 0],
  });
  return (
    <View style={[styles.stage, { backgroundColor: color }]}>
      <View style={styles.answer} />
      <Animated.View style={[styles.card, { transform: [{ translateY }] }]}>
        <HandIcon fill={color} style={styles.hand} />
      </Animated.View>
      <View style={styles.answer} />
    </View>
  );
}

/**
 * The stage's 200 less its paddings leaves 172; two answers of 20 and a card of 76 leave gaps of
 * 28. A move of 44 therefore carries the card 16 over an answer, and its zIndex keeps it above the
 * second one, which is drawn later.
 */
const styles = StyleSheet.create({
  banner: {
    right: 0,
    width: 300,
    marginHorizontal: 'auto',
    padding: 0,
    borderRadius: 10,
    boxShadow: [],
    ...elevationStyles.lvl6,
  },
  content: { width: 300, alignItems: 'center' },
  text: { maxWidth: 200, marginVertical: 12, fontSize: 20, textAlign: 'center' },
  title: { fontWeight: 'bold' },
  stage: { width: '100%', height: 200, alignItems: 'center', justifyContent: 'space-between', paddingVertical: 14 },
  answer: { width: 120, height: 20, borderRadius: 10, backgroundColor: veil60 },
  card: {
    zIndex: 1,
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: white,
  },
  hand: { width: 40, height: 40 },
});
