import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { halfLuminance } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Quizz } from '#/models/quizz/quizz';
import { getNbQuestionAnsweredInQuizz } from '#/models/quizz/quizzProgress';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Paginator } from '#/views/components/paging/Paginator';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { darkBlue500, darkGrey200, white } from '#/views/components/theme/palette';
import { BAR_HEIGHT } from '#/views/questions/bottom-bar/barSizes';
import { QuizzTimerBar } from '../QuizzTimerBar';
import { EvaluationWarningFinishModal } from './EvaluationWarningFinishModal';

type Props = {
  design: Design;
  quizz: Quizz;
  lessonActive: LessonActive;
  currentIndex: number;
  nbQuestions: number;
  /** When the evaluation was started; 0 in a preview, which has no clock. */
  timeOfFirstDisplay: number;
  onPressBack: () => void;
  onPressNext: () => void;
  onFinishEvaluation: () => void;
};

/** The time left, the way through the questions, and the way to end the evaluation. */
export function EvaluationBottomBar(props: Props) {
  const { design, quizz, lessonActive, nbQuestions, timeOfFirstDisplay } = props;
  const t = useTranslation();
  const [remaining] = useState(() =>
    quizz.maxDelay && timeOfFirstDisplay ? timeOfFirstDisplay + quizz.maxDelay * 1000 - Date.now() : undefined,
  );
  const [isTimeElapsed, setIsTimeElapsed] = useState(remaining !== undefined && remaining <= 0);
  const [wantsToFinish, setWantsToFinish] = useState(false);
  const nbrOfQuestionsLeft = nbQuestions - getNbQuestionAnsweredInQuizz({ quizz, lessonActive });

  const afterTyping = (step: () => void) => () => {
    Keyboard.dismiss();
    step();
  };

  return (
    <View style={{ backgroundColor: halfLuminance(design.mainColor) }}>
      {remaining !== undefined && (
        <QuizzTimerBar
          maxDelay={Math.max(remaining, 0)}
          onAnimationCompleted={afterTyping(() => setIsTimeElapsed(true))}
        />
      )}
      <View style={styles.row}>
        <Paginator
          actualIndex={props.currentIndex}
          nbrOfElements={nbQuestions}
          bgColor={white}
          textColor={darkBlue500}
          onPrev={afterTyping(props.onPressBack)}
          onNext={afterTyping(props.onPressNext)}
        />
        <RoundedButton
          look="primary"
          {...(nbrOfQuestionsLeft > 0 && { bgColor: darkGrey200, textColor: white })}
          text={t('global-user:terminate')}
          onPress={afterTyping(() => setWantsToFinish(true))}
          btnStyle={styles.finish}
        />
      </View>
      {(wantsToFinish || isTimeElapsed) && (
        <LoggedPortal name="evaluation-warning" onFailure={() => setWantsToFinish(false)}>
          <EvaluationWarningFinishModal
            // A warning that is fading out must not take the final one with it.
            key={String(isTimeElapsed)}
            design={design}
            nbrOfQuestionsLeft={nbrOfQuestionsLeft}
            isTimeElapsed={isTimeElapsed}
            onClose={() => setWantsToFinish(false)}
            onConfirm={props.onFinishEvaluation}
          />
        </LoggedPortal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    maxWidth: 650,
    height: BAR_HEIGHT,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
  },
  finish: { flexShrink: 1, paddingHorizontal: 16 },
});
