/*
 * Places the question counter, the lives and the confirm button in a band fixed to the bottom of
 * its parent. Each of the three parts has its own condition, and the band is not drawn when none
 * of them holds. The answer itself is not known here: a press is just passed on to the caller's
 * callback, if there is one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { halfLuminance } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import type { Maybe } from '#/models/types';
import { BAND_HEIGHT, BAR_HEIGHT } from './barSizes';
import { LivesLeft } from './LivesLeft';
import { QuestionCounter } from './QuestionCounter';
import { ValidateButton } from './ValidateButton';

type Props = {
  design: Design;
  disabled?: boolean;
  hideValidationBtn?: boolean;
  isQuizzWithLives?: boolean;
  nbrOfQuestions?: Maybe<number>;
  /** Counted from 0. */
  currentQuestionIndex?: number;
  nbrOfLivesLeft?: number;
  style?: StyleProp<ViewStyle>;
  onValidateAnswer?: () => void;
};

/** Half the widest screen. */
const BEYOND = 2000;

/** Lies over the bottom of a question: where the learner stands, the button that confirms, the lives left. */
export function QuizzBottomBar(props: Props) {
  const { design, hideValidationBtn, isQuizzWithLives } = props;
  // A null or missing count becomes 0, which hides the counter just as a single question does.
  const nbrOfQuestions = props.nbrOfQuestions ?? 0;
  const hasCounter = nbrOfQuestions > 1;
  if (!hasCounter && !isQuizzWithLives && hideValidationBtn) return null;

  // Both halves are drawn even when empty, so the lives stay on the right without a counter. The
  // ground comes first to lie beneath the rest, and the button last to lie on top.
  return (
    <View style={[styles.band, props.style]}>
      <View style={[styles.ground, { backgroundColor: halfLuminance(design.mainColor) }]} />
      <View style={styles.bar}>
        <View style={styles.half}>
          {hasCounter && (
            <QuestionCounter
              nbrOfQuestions={nbrOfQuestions}
              currentIndex={props.currentQuestionIndex ?? 0}
              design={design}
            />
          )}
        </View>
        <View style={styles.half}>{isQuizzWithLives && <LivesLeft lifeLeft={props.nbrOfLivesLeft ?? 0} />}</View>
      </View>
      {!hideValidationBtn && (
        <View style={styles.button}>
          <ValidateButton
            mainColor={design.mainColor}
            mainColorText={design.mainColorText}
            disabled={props.disabled}
            onPress={() => props.onValidateAnswer?.()}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The band lets touches through wherever it has no child, so the question stays usable around the
 * button. The gap of 80 between the halves matches the button's least width and keeps the texts
 * from running under it.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: BAND_HEIGHT,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  // A question is a column on a wide screen, but its bar runs to the edges of what clips that column.
  ground: { position: 'absolute', right: -BEYOND, bottom: 0, left: -BEYOND, height: BAR_HEIGHT },
  bar: { height: BAR_HEIGHT, flexDirection: 'row', gap: 80 },
  half: { flex: 1, justifyContent: 'center' },
  button: { position: 'absolute', bottom: 10, alignSelf: 'center' },
});
