/*
 * Lays out a two-faced feedback card with an optional button to go on. The verdict is worked out
 * from the question and answer, then serves as the front's label, the result bar's text and the
 * iOS announcement. useCardMotion holds which face is displayed and the animated values; the turn
 * buttons, the result bar and the next button drive it. Both faces stay mounted when there is an
 * explanation, so each is told separately whether it is in front.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { measureWindow } from '#/models/app-context/screenClasses';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import type { Maybe } from '#/models/types';
import { announcer } from '#/platform/input/announcer';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, white } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import { FocusArea } from '../frame/FocusArea';
import { ReadingScrollView } from '../frame/ReadingScrollView';
import { FeedbackResultBar } from './FeedbackResultBar';
import { useCardMotion } from './useCardMotion';
import { getVerdict, PRESENTER_VERDICT } from './verdicts';

type Props = {
  design: Design;
  question: Question;
  answer?: Maybe<Answer>;
  /**
   * Decided by the caller, and passed on to getVerdict, which looks at it only when the question
   * is not neutral.
   */
  answerValid: boolean;
  isPresenter?: boolean;
  /** False while the card's question is not the one on screen. */
  isActive?: boolean;
  /**
   * Without this button, nothing here calls `onNext` or enforces a compulsory explanation.
   */
  hideNextButton?: boolean;
  /**
   * Concerns the entrance alone: turning and fading still animate.
   */
  disableAnimations?: boolean;
  /** For both faces. */
  innerStyle?: StyleProp<ViewStyle>;
  onNext?: () => void;
  /** The answer face. */
  children?: ReactNode;
};

/** The card of every feedback: the answer and the verdict on its front, the author's explanation on its back. */
export function FeedbackCard(props: Props) {
  // The default also covers a caller that passes undefined, as TitledFeedback does when its own
  // `isActiveIndex` is missing.
  const { design, question, innerStyle, isActive = true } = props;
  const t = useTranslation();
  const { displayed, displayCard, opacity, faceStyle, fadeOut, fadeIn } = useCardMotion(props.disableAnimations);
  // Measured once, on the first render, so a later change of window size leaves it alone. A width
  // of 400 gives 20.
  const [usualInset] = useState(() => measureWindow().width * 0.05);
  const isLow = useAppSelector(isLowScreen);
  // A low screen puts the next button beside the card instead of under it, and a fixed 10 leaves
  // the card more of the height.
  const inset = isLow ? 10 : usualInset;

  // An empty explanation removes the back face and both ways to it: the turn button and the
  // compulsory step in `goOn`. The card therefore can't turn to a face that isn't there.
  const { explanation } = question;
  // The text key is split off so that the rest, `bgColor` and `textColor`, can be spread straight
  // into the result bar.
  const { textKey, ...verdictColors } = props.isPresenter
    ? PRESENTER_VERDICT
    : getVerdict(question, props.answer, props.answerValid);
  const verdict = t(textKey);
  const explanationLabel = t('global-user:lesson.chapter.quizz.explanation');
  // The back stays mounted while hidden, so the explanation's renderer and focus area must both
  // learn when it is really being read.
  const isExplaining = isActive && displayed === 'back';

  useEffect(() => {
    // The card's name says it where a screen reader goes to the card. Ios goes on to the first text inside.
    if (isActive && Platform.OS === 'ios') announcer.announce(verdict);
  }, [isActive, verdict]);

  // With a compulsory explanation, the first press on the front turns the card and the next one
  // calls `onNext`. A learner who has already turned it goes on at once. The test is on the face
  // displayed now, so turning back to the front brings the explanation up again.
  const goOn = useOwnPress(() => {
    if (explanation && question.explanationIsCompulsory && displayed === 'front') displayCard('back');
    else props.onNext?.();
  });
  // A button forgets its last press when its handler changes: a double press would then skip the explanation.
  const next = useStableCallback(goOn);

  const turnButton = { bgColor: white, textColor: black };
  const turnStyle = [styles.turn, { borderColor: design.mainColor }];

  // The opacity is on the outermost view, so holding the result bar fades the coloured ground and
  // the next button along with the card.
  return (
    <Animated.View
      style={[
        styles.area,
        isLow && styles.lowArea,
        { opacity, padding: inset, gap: inset, backgroundColor: design.mainColor },
      ]}
    >
      <View style={styles.stage}>
        <View style={styles.faces}>
          <Animated.View style={[StyleSheet.absoluteFill, styles.face, innerStyle, faceStyle('front')]}>
            <FocusArea label={verdict} isInFront={isActive && displayed === 'front'} style={styles.fill}>
              <View style={styles.fill}>{props.children}</View>
              {explanation ? (
                <RoundedButton
                  {...turnButton}
                  text={explanationLabel}
                  btnStyle={[turnStyle, styles.toBack]}
                  onPress={() => displayCard('back')}
                />
              ) : null}
              <FeedbackResultBar {...verdictColors} text={verdict} handlePressIn={fadeOut} handlePressOut={fadeIn} />
            </FocusArea>
          </Animated.View>
          {explanation ? (
            <Animated.View style={[StyleSheet.absoluteFill, styles.face, innerStyle, faceStyle('back')]}>
              <FocusArea label={explanationLabel} isInFront={isExplaining} style={styles.fill}>
                <ReadingScrollView contentContainerStyle={styles.explanation}>
                  <MarkdownRenderer design={design} text={explanation} isActive={isExplaining} />
                </ReadingScrollView>
                <RoundedButton
                  {...turnButton}
                  text={t('global-user:lesson.chapter.quizz.explanationBack')}
                  btnStyle={[turnStyle, styles.toFront]}
                  onPress={() => displayCard('front')}
                />
              </FocusArea>
            </Animated.View>
          ) : null}
        </View>
      </View>
      {!props.hideNextButton && (
        <RoundedButton
          text={t('global-user:lesson.chapter.button.next')}
          look="inverse"
          textStyle={styles.nextText}
          size="large"
          btnStyle={[styles.next, isLow && styles.lowNext]}
          throttleTime={600}
          showsPressFirst
          onPress={next}
        />
      )}
    </Animated.View>
  );
}

/**
 * The faces fill `faces` absolutely and add nothing to its height, which comes from `flex` and
 * stops at 600. `stage` centres them in any height left over.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  lowArea: { flexDirection: 'row' },
  stage: { flex: 1, justifyContent: 'center' },
  faces: { flex: 1, maxHeight: 600 },
  face: { borderRadius: 10, backgroundColor: white, ...elevationStyles.lvl3 },
  fill: { flex: 1 },
  explanation: { padding: 16 },
  turn: { alignSelf: 'center', width: 160, height: 30, borderRadius: 15, borderWidth: 1 },
  toBack: { marginVertical: 8 },
  toFront: { marginVertical: 12 },
  next: { alignSelf: 'center', width: '100%', maxWidth: 320 },
  lowNext: { width: 'auto', minWidth: 110, paddingHorizontal: 16 },
  nextText: { fontSize: 18, letterSpacing: -0.4 },
});
