/*
 * Asks a true/false question on a card with the statement, an optional picture and two buttons. A
 * press is first kept in local state, which makes a button grow; only the end of that growth hands
 * the choice to the parent, and it comes back through the props as the recorded answer. Press and
 * record are merged into one value that both buttons share. On low screens a second style sheet
 * puts the buttons beside the statement instead of under it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import { selectAnswerImage } from '#/models/quizz/rules/questionImages';
import { useAppSelector } from '#/store/hooks';
import { CachedImage } from '#/views/components/images/CachedImage';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { BAR_HEIGHT } from '../bottom-bar/barSizes';
import { QuestionTitleText } from '../frame/QuestionTitleText';
import { ReadingScrollView } from '../frame/ReadingScrollView';
import type { AnswerViewProps } from '../questionProps';
import { getSide, getSideOfValue } from './sides';
import { TrueFalseButton } from './TrueFalseButton';

type Props = AnswerViewProps & { hasBottomBar?: boolean };

/** The press is the answer: it is reported, to be recorded, once its button has grown. */
export function TrueFalseQuestion(props: Props) {
  const { question, design, questionIsAnswered } = props;
  // Stays undefined until the learner presses, which is how `report` tells a new choice from an
  // earlier answer being shown.
  const [pressed, setPressed] = useState<boolean>();
  const isLow = useAppSelector(isLowScreen);

  // Undefined while unanswered, and also when the first recorded value belongs to neither side.
  const recorded = questionIsAnswered ? getSideOfValue(props.answeredChoices?.[0]?.value)?.isTrue : undefined;
  // In an evaluation the answer can still be changed after it was given.
  const isOpen = !questionIsAnswered || props.isEvaluation;
  // While open, the press wins, so a change of mind shows at once; when closed, the record wins.
  // With true recorded and false pressed, that is false while open and true once closed. It must
  // be `??`, because false is a real choice and `||` would skip it.
  const value = isOpen ? (pressed ?? recorded) : (recorded ?? pressed);

  // Pressing the side already shown does nothing, so no second report follows from it.
  const choose = (isTrue: boolean) => {
    if (isOpen && isTrue !== value) setPressed(isTrue);
  };
  // A button also grows to show an earlier answer, which must not be recorded again.
  const report = () => {
    if (!isOpen || pressed === undefined) return;
    props.onChoiceSelected([{ value: getSide(pressed).value }], { withValidation: true });
  };
  // Shared by both buttons, so they get the same `value`; each adds only its own `isTrue`.
  const button = { value, design, isDisabled: props.isDisabled, onPress: choose, onFinalPress: report };

  return (
    <View style={[styles.area, { backgroundColor: design.mainColor }, props.hasBottomBar && styles.aboveBar]}>
      <View style={[styles.card, isLow && low.card]}>
        <ReadingScrollView bounces={false} contentContainerStyle={styles.statement}>
          <TrueFalseTitle
            question={question}
            design={design}
            isActive={Boolean(props.isActiveIndex) && !props.feedbackIsVisible}
          />
          <TrueFalseImage question={question} />
        </ReadingScrollView>
        <View style={[styles.buttons, isLow && low.buttons]}>
          <TrueFalseButton {...button} isTrue />
          <TrueFalseButton {...button} isTrue={false} />
        </View>
      </View>
    </View>
  );
}

/**
 * The low padding of 12 replaces the usual 40 here, whereas the other low styles are laid over the
 * normal ones.
 */
function TrueFalseTitle({ question, design, isActive }: { question: Question; design: Design; isActive: boolean }) {
  const isLow = useAppSelector(isLowScreen);
  return (
    <QuestionTitleText
      content={question.title}
      design={design}
      isActive={isActive}
      containerStyle={isLow ? low.title : styles.title}
    />
  );
}

/**
 * Renders nothing without a url, so the picture box and its minimum height take no room.
 */
function TrueFalseImage({ question }: { question: Question }) {
  const t = useTranslation();
  const isLow = useAppSelector(isLowScreen);
  const url = selectAnswerImage(question);
  if (!url) return null;
  return (
    <View style={[styles.pictureBox, isLow && low.pictureBox]}>
      <CachedImage
        url={url}
        thumbnailUrl={selectAnswerImage(question, 'mobile')}
        resizeMode="contain"
        accessibilityLabel={t('global-user:accessibilityLabel.media.picture')}
        style={styles.picture}
      />
    </View>
  );
}

/**
 * The row of 120 leaves room for a button of 86 grown to 1.2, which is 103.2 high.
 */
const styles = StyleSheet.create({
  area: { flex: 1, width: '100%' },
  aboveBar: { paddingBottom: BAR_HEIGHT },
  card: {
    flex: 1,
    margin: '4%',
    paddingBottom: 12,
    borderRadius: 10,
    backgroundColor: white,
    ...elevationStyles.lvl3,
  },
  statement: { justifyContent: 'center' },
  title: { padding: 40 },
  pictureBox: {
    flexGrow: 1,
    minHeight: 180,
    maxHeight: 420,
    alignItems: 'center',
    paddingHorizontal: '10%',
    paddingBottom: 20,
  },
  picture: { flex: 1, width: '100%', maxWidth: 400 },
  buttons: { height: 120, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});

/**
 * Laid over `styles`, so it lists only what differs. The height goes back to 'auto' because two
 * stacked buttons and their gap need 86 + 12 + 86 = 184, more than the fixed 120.
 */
const low = StyleSheet.create({
  card: { flexDirection: 'row', margin: 10, paddingBottom: 0 },
  title: { padding: 12 },
  pictureBox: { minHeight: 100, paddingHorizontal: 12, paddingBottom: 12 },
  buttons: { height: 'auto', flexDirection: 'column', paddingHorizontal: 20 },
});
