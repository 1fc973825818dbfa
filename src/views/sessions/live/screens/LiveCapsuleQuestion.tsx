/*
 * Runs one question of a live session, from the countdown through the answer to the wait for the
 * others. The current question id picks the question and its quizz from the chapter, and the
 * recorded answer, the presenter flag and the local countdown state decide what is shown and what
 * can be pressed. An answer goes out through replyQuizz; the screen turns to waiting once the
 * lessonActive in its props holds that answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Chapter } from '#/models/chapters/chapter';
import { getQuestionById, getQuizzForQuestionId, getQuizzName } from '#/models/chapters/chapterQuizzes';
import type { Design } from '#/models/design/design';
import { getAnswer } from '#/models/progress/recordedAnswers';
import type { AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { QUIZZ_NAMES } from '#/models/quizz/quizz';
import { isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import { LIVE_ANSWER_MS } from '#/models/sessions/live/liveSequence';
import { Inert } from '#/platform/input/Inert';
import { replyQuizz } from '#/services/active-lessons/answerActions';
import { useAppDispatch } from '#/store/hooks';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { FlowSpinner } from '#/views/components/loaders/spinners';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { QuizzQuestionContainer } from '#/views/lesson/quizz/QuizzQuestionContainer';
import type { SessionScreenProps } from '../../useSession';
import { LiveCountdownAnimation } from '../animations/LiveCountdownAnimation';

type Props = SessionScreenProps<'liveSession' | 'lesson' | 'lessonActive' | 'isPresenter'> & { chapter?: Chapter };

/** A learner gets a countdown, then the question with its time limit. The presenter only shows it. */
export function LiveCapsuleQuestion({ liveSession, chapter, lesson, lessonActive, design, isPresenter }: Props) {
  const dispatch = useAppDispatch();
  // This stays true for as long as the component is mounted, so a later question gets a countdown
  // of its own only if the parent mounts the screen anew.
  const [hasCountedDown, setHasCountedDown] = useState(false);
  const questionId = liveSession.statusData?._currentQuestionId;
  const question = getQuestionById(chapter, questionId);
  const quizzType = getQuizzName(chapter, questionId);
  // An id that is not in the chapter, or a chapter that is not there yet, gives an empty screen
  // instead of a failure further down.
  if (!question || !quizzType) return null;

  const isAnswered = isQuestionAnswered(getAnswer(lessonActive, questionId));
  const isInPlay = !isAnswered && !isPresenter;
  // A learner without an answer starts with the countdown. One who returns after answering skips
  // it and sees the question locked, and a presenter skips it as well.
  const showsCountdown = isInPlay && !hasCountedDown;

  // A presenter's answers are never recorded, and without an attempt there is nowhere to record
  // one.
  const onValidateAnswer = (answered: Question, answerResults: readonly AnswerResult[]) => {
    if (isPresenter || !lessonActive) return;
    dispatch(
      replyQuizz({ lesson, lessonActive, question: answered, chapter, answerResults, quizzType, isLiveSession: true }),
    );
  };

  // The question is already mounted beneath the countdown, but inert and inactive. Its time limit
  // must stay off until the countdown ends, or the learner would lose answering time; surveys run
  // without a limit throughout.
  return (
    <View style={[styles.screen, { backgroundColor: design.mainColor }]}>
      <Inert when={showsCountdown}>
        <BlockBoundary>
          <QuizzQuestionContainer
            {...{ design, lesson, lessonActive, question, isPresenter }}
            isLive
            isActiveIndex={!showsCountdown}
            hideFeedback
            quizz={getQuizzForQuestionId(chapter, questionId)}
            isEntryQuizz={quizzType === QUIZZ_NAMES.BEFORE}
            isDisplayOnly={!isInPlay}
            isDisabled={!isInPlay}
            hideValidationBtn={isAnswered}
            disableDelay={!isInPlay || showsCountdown || Boolean(question.survey)}
            maxDelay={LIVE_ANSWER_MS}
            onValidate={onValidateAnswer}
          />
        </BlockBoundary>
      </Inert>
      {isAnswered && <WaitOtherAnswerAnim design={design} />}
      {showsCountdown && <LiveCountdownAnimation design={design} onEnd={() => setHasCountedDown(true)} />}
    </View>
  );
}

/**
 * The spinner is hidden from screen readers, so the live region announces just the sentence beside
 * it.
 */
export function WaitOtherAnswerAnim({ design }: { design: Design }) {
  const t = useTranslation();
  return (
    <LiveRegion role="status" style={styles.banner}>
      <View aria-hidden style={[styles.disc, { backgroundColor: design.mainColor }]}>
        <FlowSpinner size={20} color={design.mainColorText} />
      </View>
      <Text style={[styles.waiting, { color: design.mainColor }]}>
        {t('global-user:liveWaitingForOtherParticipantsToAnswer')}
      </Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  banner: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: white,
  },
  disc: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  waiting: { flexShrink: 1, fontWeight: 'bold' },
});
