/*
 * Shows the result of the current live question in two steps. A learner gets a verdict with the
 * points won, and when that animation ends the feedback with everybody's answers takes its place
 * for good. Presenters and neutral questions go straight to the feedback, since there is no
 * personal verdict to show. The question id in the session's status ties the steps together: the
 * question, the answer, the statistics and the rankings are all looked up with it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Chapter } from '#/models/chapters/chapter';
import { getQuestionById, getQuizzForQuestionId, getQuizzName } from '#/models/chapters/chapterQuizzes';
import type { Design } from '#/models/design/design';
import { getBasePointsForQuestion } from '#/models/progress/points';
import { getAnswer } from '#/models/progress/recordedAnswers';
import { getBonusForQuestion } from '#/models/progress/speedBonus';
import type { Question } from '#/models/quizz/question';
import { QUIZZ_NAMES } from '#/models/quizz/quizz';
import { isAnswerValid, isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import { getQuestionHashFromLessonActive } from '#/models/quizz/rules/randomSeed';
import { getAnswerStatsForQuestion } from '#/models/sessions/answerStats';
import { getQuestionRankings } from '#/models/sessions/live/rankings';
import { useRun } from '#/views/components/animation/useRun';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { QuestionFeedback } from '#/views/questions/QuestionFeedback';
import type { SessionProps, SessionScreenProps } from '../../useSession';
import { VerdictAnimation } from '../animations/VerdictAnimation';

type Props = SessionProps & { design: Design; chapter?: Chapter };

/**
 * This is the length of the verdict animation and also the time the points stay on screen, because
 * the end of the run opens the feedback.
 */
const POINTS_MS = 3000;

/** A learner first sees how they did, then how everybody answered. */
export function LiveQuestionResult(props: Props) {
  const { liveSession, chapter, lesson, lessonActive, design, isPresenter, currentUserId } = props;
  // The flag lives here and not in LiveQuestionPoints, which is mounted anew when the verdict
  // changes and would lose it. It goes from false to true once and is not reset for another
  // question.
  const [hasSeenPoints, setHasSeenPoints] = useState(false);
  const questionId = liveSession.statusData?._currentQuestionId;
  const question = getQuestionById(chapter, questionId);
  // Nothing can be judged or counted without the question, so the lookups below rely on this
  // check.
  if (!question) return null;

  const answer = getAnswer(lessonActive, questionId);
  const isValid = isAnswerValid(question, answer);
  const isNeutralQuestion = isQuestionNeutral(question, getQuizzForQuestionId(chapter, questionId));
  // The same statistics feed the feedback and the question rankings, which keeps both on the same
  // set of answers.
  const questionStats = getAnswerStatsForQuestion(liveSession, questionId);

  return (
    <View style={[styles.screen, { backgroundColor: design.mainColor }]}>
      {hasSeenPoints || isNeutralQuestion || isPresenter ? (
        <BlockBoundary>
          <QuestionFeedback
            {...{ question, answer, design, lesson, lessonActive }}
            {...{ isPresenter, isNeutralQuestion, questionStats, currentUserId }}
            isLive
            questionRankings={getQuestionRankings(liveSession.resultData?.rankings, questionStats, question)}
            randomSeed={getQuestionHashFromLessonActive({ lessonActive, question })}
          />
        </BlockBoundary>
      ) : (
        // An answer that is recorded only as its screen closes gets the right animation, from its start.
        <LiveQuestionPoints
          key={String(isValid)}
          {...{ question, lessonActive, design, isValid }}
          isEntryQuiz={getQuizzName(chapter, questionId) === QUIZZ_NAMES.BEFORE}
          onAnimationCompleted={() => setHasSeenPoints(true)}
        />
      )}
    </View>
  );
}

type PointsProps = SessionScreenProps<'lessonActive'> & {
  question: Question;
  isValid: boolean;
  isEntryQuiz: boolean;
  onAnimationCompleted: () => void;
};

/**
 * As a component of its own, it starts the timed run only when the points are really shown; in the
 * parent, the hook would also run for presenters and neutral questions.
 */
function LiveQuestionPoints({
  question,
  lessonActive,
  design,
  isValid,
  isEntryQuiz,
  onAnimationCompleted,
}: PointsProps) {
  const t = useTranslation();
  const progress = useRun(POINTS_MS, onAnimationCompleted);
  const points = getBasePointsForQuestion(question, lessonActive, isEntryQuiz);
  // Zero points leave the bonus at 0 without asking for it, so a speed bonus never appears alone.
  // With 10 points and a bonus of 3 both lines show; with 10 and 0 only the first does.
  const bonus = points && getBonusForQuestion(question, lessonActive, isEntryQuiz);
  const line = [styles.line, { color: design.mainColorText }];

  // The animation has no text, so the label gives the verdict to screen readers. The points sit in
  // a second region with the status role, which is announced less urgently than an alert.
  return (
    <View style={styles.points}>
      <LiveRegion
        role="alert"
        aria-label={t(`global-user:accessibilityLabel.verdict.${isValid ? 'success' : 'fail'}`)}
        style={styles.verdict}
      >
        <VerdictAnimation isSuccess={isValid} size={150} progress={progress} />
      </LiveRegion>
      <LiveRegion role="status" style={styles.lines}>
        {points !== 0 && <Text style={line}>{`${t('global-user:liveNumberPointsWonForQuestion')} : ${points}`}</Text>}
        {bonus !== 0 && <Text style={line}>{`${t('global-user:liveBonusPointsWonForQuestion')} : ${bonus}`}</Text>}
      </LiveRegion>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  points: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  lines: { gap: 8 },
  verdict: { marginBottom: 20 },
  line: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
});
