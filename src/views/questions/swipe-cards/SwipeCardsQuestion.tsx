/*
 * Lets the learner sort cards by throwing them or by pressing one of two buttons, both of which
 * end in `sort`. The list `answers` is the state of the sorting: its length is the position of the
 * top card, and its entries are the sides in the order of the throws. The stack receives it as
 * `thrown`, which sets the cards moving. Each throw flashes a colour and is announced, and the
 * last one reports the answer.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getMainContentWidth } from '#/models/app-context/screenClasses';
import { hasSeenSwipeCardsTutorial } from '#/models/app-context/selectors';
import type { SwipeCard } from '#/models/quizz/question';
import { getShownCards, getSideLabel, getSortingAnswer, type Side } from '#/models/quizz/rules/swipeCards';
import { announcer } from '#/platform/input/announcer';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { BAR_HEIGHT } from '../bottom-bar/barSizes';
import type { AnswerViewProps } from '../questionProps';
import { CardStack } from './CardStack';
import { SwipeCardsAnswerButton } from './SwipeCardsAnswerButton';
import { SwipeCardsBackground } from './SwipeCardsBackground';
import { SwipeCardsTutorial } from './SwipeCardsTutorial';

type Props = AnswerViewProps & { useNeutralFeedbackBgColor?: boolean; hasBottomBar?: boolean };

const PULSE_COLORS = { right: '#65df5f', wrong: '#f25234', neutral: '#C9C9C9' };
const PULSE_MS = 400;

/** Each card is thrown towards one of two answers. The last throw gives the answer. */
export function SwipeCardsQuestion(props: Props) {
  const { question, design, isActiveIndex, useNeutralFeedbackBgColor: withholdsVerdict } = props;
  const t = useTranslation();
  const hasSeenTutorial = useAppSelector(hasSeenSwipeCardsTutorial);
  // Read once, so a later change of width doesn't resize the cards. A content width of 400 gives
  // 224.
  const [size] = useState(() => getMainContentWidth() * 0.56);
  const [answers, setAnswers] = useState<readonly Side[]>([]);
  // Not seen before the first throw, as the coloured layer starts at opacity 0.
  const [color, setColor] = useState(design.mainColor);
  const animatedColor = useAnimationValue(0);
  // Entry n of `answers` belongs to card n, so the order must hold from one throw to the next.
  const cards = getShownCards(question, props.randomSeed);

  // In an evaluation the view stays mounted, and coming back to it is the way to answer afresh.
  if (!isActiveIndex && answers.length > 0) setAnswers([]);

  const sort = (side: Side) => {
    // With 3 cards and 2 answers, this is the third card. When all are thrown there is none, and a
    // further press on a button does nothing.
    const card = cards[answers.length];
    if (!card) return;
    const sorted = [...answers, side];
    const isRight = card.choice === side;
    setAnswers(sorted);
    // Where the verdict is withheld, the neutral colour hides it from sight and the announcement
    // below is skipped, so both must follow the same flag.
    setColor(PULSE_COLORS[withholdsVerdict ? 'neutral' : isRight ? 'right' : 'wrong']);
    pulse(animatedColor);
    if (!withholdsVerdict)
      announcer.announce(t(`global-user:accessibilityLabel.verdict.${isRight ? 'success' : 'fail'}`));
    // Uses `sorted`, because `answers` lacks this throw until the next render. After the last card
    // it says that none is left.
    announcer.announce(describeTopCard(cards[sorted.length]));
    if (sorted.length < cards.length) return;
    // `withValidation` records the answer at once: this view has no separate step to confirm it.
    props.onChoiceSelected(getSortingAnswer(question, cards, sorted), { withValidation: true });
  };

  const describeTopCard = (card?: SwipeCard) =>
    card
      ? card.name || t('global-user:accessibilityLabel.media.picture')
      : t('global-user:lesson.chapter.quizz.swipecards.noMoreCard');

  return (
    <View style={[styles.area, props.hasBottomBar && styles.aboveBar]}>
      <Animated.View
        testID="pulse"
        style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: animatedColor }]}
      />
      <SwipeCardsBackground />
      <SwipeCardsAnswerButton text={getSideLabel(question, 0)} design={design} onPress={() => sort(0)} />
      <CardStack cards={cards} thrown={answers} size={size} onThrow={sort} />
      <SwipeCardsAnswerButton text={getSideLabel(question, 1)} design={design} onPress={() => sort(1)} />
      {isActiveIndex && !hasSeenTutorial && !props.isDisabled && !props.feedbackIsVisible && (
        <SwipeCardsTutorial design={design} />
      )}
    </View>
  );
}

/**
 * Fades the layer in and out, 400 ms each way. A throw during a pulse starts a new one from the
 * opacity reached so far.
 */
function pulse(value: Animated.Value) {
  const towards = (toValue: number) =>
    Animated.timing(value, { toValue, duration: PULSE_MS, useNativeDriver: NATIVE_DRIVER });
  Animated.sequence([towards(1), towards(0)]).start();
}

/**
 * Hidden overflow cuts off a card that flies past the area. With a bottom bar, its height is added
 * to the usual padding of 20.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', padding: 20, overflow: 'hidden', backgroundColor: '#EBEBEB' },
  aboveBar: { paddingBottom: 20 + BAR_HEIGHT },
});
