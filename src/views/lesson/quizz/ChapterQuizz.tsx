import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNotionTitle } from '#/models/chapters/chapterPages';
import { isPreviewEnvironment } from '#/models/launch/selectors';
import { buildQuizzNewAnswer } from '#/models/progress/builders';
import { getQuizzStartTimeStamp } from '#/models/progress/evaluations';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { nbLifeLeft } from '#/models/progress/lives';
import { answersField, getAnswers } from '#/models/progress/recordedAnswers';
import type { Answer, AnswerResult } from '#/models/quizz/answer';
import { QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { QUIZZ_NAMES, QUIZZ_TYPES, type QuizzName } from '#/models/quizz/quizz';
import { isQuizzCompleted } from '#/models/quizz/quizzProgress';
import { hasManyLife } from '#/models/quizz/quizzQuestions';
import { isAnswerValid, isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import { UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { Inert } from '#/platform/input/Inert';
import { confirmEvaluation, replyQuizz } from '#/services/active-lessons/answerActions';
import { startQuizzEvaluation } from '#/services/active-lessons/progressActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { SlideCarousel } from '#/views/components/paging/SlideCarousel';
import { useDesign } from '#/views/components/theme/useDesign';
import type { OpenChapter } from '../chapter/useOpenChapter';
import { DiagnosticResults } from '../diagnostic/DiagnosticResults';
import { AttemptQuestion } from './AttemptQuestion';
import { EvaluationBottomBar } from './evaluation/EvaluationBottomBar';
import { QuizzEvaluationAlreadyCompletedPage } from './evaluation/QuizzEvaluationAlreadyCompletedPage';
import { QuizzEvaluationWelcomePage } from './evaluation/QuizzEvaluationWelcomePage';
import { ANIM_TYPES, QuizzResultAnimation } from './QuizzResultAnimation';
import { usePendingAnswer } from './usePendingAnswer';
import { useQuestionOrder } from './useQuestionOrder';

type Props = OpenChapter & {
  type: QuizzName;
  questionIndex?: number;
  /** The quiz is over. */
  onNext: () => void;
};

/** Plays the questions of one of a chapter's two quizzes. */
export function ChapterQuizz({ lesson, chapter, chapterIndex, type, questionIndex, onNext, ...props }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isPreview = useAppSelector(isPreviewEnvironment);
  const { verdict, hold, isHolding } = usePendingAnswer();
  const quizz = chapter[type];
  const isReview = isAchieved(lesson, props.lessonActive);
  // A finished attempt keeps its result: what it has no answer to is answered for this visit.
  const [tried, setTried] = useState<readonly Answer[]>([]);
  const field = answersField(type);
  const lessonActive =
    props.lessonActive && isReview
      ? { ...props.lessonActive, [field]: [...tried, ...getAnswers(props.lessonActive, type)] }
      : props.lessonActive;
  const order = useQuestionOrder({ lesson, lessonActive, quizz, questionIndex, onEnd: onNext });
  const { questions, currentIndex, setCurrentIndex, showDiagResults, moveOn } = order;

  const current = questions[currentIndex];
  if (!quizz || !current || !lessonActive) return null;

  const isEvaluation = quizz.type === QUIZZ_TYPES.EVALUATION;
  const isEntryQuizz = type === QUIZZ_NAMES.BEFORE;
  const isCompleted = isQuizzCompleted(quizz, lessonActive);
  const livesLeft = nbLifeLeft(lesson, chapter, type, lessonActive);
  const losesLife = !isReview && verdict === ANIM_TYPES.FAIL && hasManyLife(quizz) && livesLeft > 0;
  const timeOfFirstDisplay = isPreview ? 0 : getQuizzStartTimeStamp({ lessonActive, quizzId: quizz._id });

  const validate = (question: Question, results: readonly AnswerResult[]) => {
    if (isHolding()) return;
    // In an evaluation, each key of a text that is being typed is already an answer.
    if (!isEvaluation) Keyboard.dismiss();
    const reply = { lessonActive, question, answerResults: results, quizzType: type };
    const record = () => {
      // A preview's evaluation can be answered again and again: the first in the list counts.
      if (isReview) setTried((answers) => [{ ...buildQuizzNewAnswer(reply), endTimeStamp: Date.now() }, ...answers]);
      else dispatch(replyQuizz({ ...reply, lesson, chapter }));
    };
    if (isEvaluation || isQuestionNeutral(question, quizz)) {
      record();
      moveOn();
    } else {
      const isRight = isAnswerValid(question, { _questionId: question._id, results });
      hold(isRight ? ANIM_TYPES.SUCCESS : ANIM_TYPES.FAIL, record);
    }
  };

  const startEvaluation = () => {
    if (quizz._id) dispatch(startQuizzEvaluation({ lessonActive, quizzId: quizz._id }));
  };
  const finishEvaluation = () => {
    // A preview has no welcome page, and only an evaluation that was started can end.
    if (isPreview && !isCompleted) startEvaluation();
    dispatch(confirmEvaluation({ lessonActive, quizz, quizzType: type }));
    onNext();
  };

  if (isEvaluation && !isPreview && !isReview && !timeOfFirstDisplay) {
    return (
      <QuizzEvaluationWelcomePage
        design={design}
        nbQuestions={questions.length}
        maxDelay={quizz.maxDelay}
        onStartQuizzEvaluation={startEvaluation}
      />
    );
  }
  if (isEvaluation && !isPreview && (isReview || isCompleted))
    return <QuizzEvaluationAlreadyCompletedPage design={design} onClosePress={onNext} />;

  const renderQuestion = (question: Question, index: number) => (
    <View style={[styles.slide, UNSCROLLABLE]}>
      <View style={styles.column}>
        <AttemptQuestion
          design={design}
          lesson={lesson}
          lessonActive={lessonActive}
          quizz={quizz}
          questions={questions}
          question={question}
          index={index}
          isActiveIndex={index === currentIndex}
          isEntryQuizz={isEntryQuizz}
          isEvaluation={isEvaluation}
          isDisplayOnly={isReview}
          hideFeedback={isEvaluation}
          livesLeft={livesLeft}
          onValidate={validate}
          onNext={() => moveOn()}
        />
      </View>
    </View>
  );

  return (
    <View style={[styles.area, { backgroundColor: design.mainColor }]}>
      <Inert when={showDiagResults || Boolean(verdict)}>
        <SlideCarousel
          items={questions}
          keyOf={({ _id }) => _id}
          renderSlide={renderQuestion}
          index={currentIndex}
          onSnap={setCurrentIndex}
          swipeEnabled={isCompleted || (isEvaluation && current.type !== QUESTION_TYPES.SWIPECARDS)}
        />
      </Inert>
      {isEvaluation && (
        <EvaluationBottomBar
          design={design}
          quizz={quizz}
          lessonActive={lessonActive}
          currentIndex={currentIndex}
          nbQuestions={questions.length}
          timeOfFirstDisplay={timeOfFirstDisplay}
          onPressBack={() => setCurrentIndex(Math.max(currentIndex - 1, 0))}
          onPressNext={() => setCurrentIndex(Math.min(currentIndex + 1, questions.length - 1))}
          onFinishEvaluation={finishEvaluation}
        />
      )}
      {showDiagResults && (
        <DiagnosticResults
          design={design}
          lesson={lesson}
          quizz={quizz}
          graphLabelText={t('global-user:lesson.chapter.quizz.diagnostic.graphTitleNotion', {
            notionTitle: getNotionTitle(lesson, chapterIndex) || lesson.title,
          })}
          onPress={() => moveOn()}
        />
      )}
      {verdict && (
        <QuizzResultAnimation type={verdict} design={design} livesLeft={losesLife ? livesLeft - 1 : undefined} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  slide: { flex: 1, overflow: 'hidden' },
  column: { flex: 1, width: '100%', maxWidth: 650, alignSelf: 'center' },
});
