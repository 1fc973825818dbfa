/*
 * Draws quiz feedback and diagnostic charts from made-up numbers. The query string gives the
 * sizes: a participant count yields one live result per question type, and a list of theme counts
 * yields one chart each. The figures follow from those counts by fixed formulas, so the same
 * address gives the same data on every load.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Question } from '#/models/quizz/question';
import { buildAnswersResultsArray } from '#/models/quizz/rules/answerResults';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { DiagnosticGraph } from '#/views/lesson/diagnostic/DiagnosticGraph';
import { calculateGraphHeightFromWidth } from '#/views/lesson/diagnostic/graphLayout';
import { QuestionFeedback } from '#/views/questions/QuestionFeedback';
import { LAMP_QUESTIONS } from '../../../dev-server/seed/content/lampQuestions';
import { scaleQuestion } from '../../../dev-server/seed/content/questionBuilders';
import { rightSelection } from '../../../dev-server/seed/selections';
import { options, record, say } from './kit';

/**
 * The object's key becomes the question's _id, which later names its region and ties the answer
 * and statistics to it.
 */
const QUESTIONS = Object.entries({
  ...LAMP_QUESTIONS,
  satisfaction: scaleQuestion('satisfaction', 'How was it?', ['Bad', 'So-so', 'Good', 'Great']),
  evaluation: scaleQuestion('evaluation', 'How sure are you?', ['Not at all', 'A little', 'Quite', 'Very']),
}).map(([_id, draft]): Question => ({ _id, ...draft }));

/** `?participants=300` shows each type's results in a live session, `?themes=1,2,12` a diagnostic's charts. */
export function QuizResults() {
  // "1,2,12" gives three charts. The counts are also React keys, so they should differ from one
  // another.
  const themeCounts = options.get('themes')?.split(',') ?? [];
  return (
    <ScrollView contentContainerStyle={styles.all}>
      {options.has('participants') &&
        QUESTIONS.map((question) => (
          <LiveResult key={question._id} question={question} participants={Number(options.get('participants'))} />
        ))}
      {themeCounts.map((count) => (
        <Chart key={count} count={Number(count)} />
      ))}
    </ScrollView>
  );
}

function LiveResult({ question, participants }: { question: Question; participants: number }) {
  const design = useDesign();
  // Rounded up: 300 participants give 210 right and 90 wrong, 3 give 3 and 0, and 0 gives 0 and 0.
  // The wrong answers are the remainder, so the two always add up.
  const nbCorrectAnswers = Math.ceil(participants * 0.7);
  const selectedChoices = rightSelection(question);
  const results = buildAnswersResultsArray({ question, selectedChoices });
  // Scores rise by 20 with the index, so the list is handed over lowest first: user-0 has 800 and
  // user-299 has 6780. The current user, user-1, is in it from two participants up.
  const rankings = Array.from({ length: participants }, (_, place) => ({
    userId: `user-${place}`,
    userName: say(`Participant ${place + 1}`),
    results: [{ type: 'number', value: 800 + place * 20 } as const],
  }));

  // With no participants the answer is left undefined as well, which shows the screen of a session
  // nobody answered.
  return (
    <View role="region" aria-label={question._id} style={styles.screen}>
      <QuestionFeedback
        isLive
        question={question}
        design={design}
        answer={participants > 0 ? { _questionId: question._id, results } : undefined}
        currentUserId="user-1"
        questionRankings={rankings}
        questionStats={{
          _questionId: question._id,
          nbParticipants: participants,
          nbCorrectAnswers,
          nbIncorrectAnswers: participants - nbCorrectAnswers,
          values: [
            { val: 1, nb: nbCorrectAnswers },
            { val: 3, nb: participants - nbCorrectAnswers },
          ],
        }}
      />
    </View>
  );
}

function Chart({ count }: { count: number }) {
  const design = useDesign();
  // At most 550, less on narrow windows: 390 gives 386. It is read during rendering, so resizing
  // alone does not redraw the chart.
  const width = Math.min(550, innerWidth - 4);
  const themes = Array.from({ length: count }, (_, index) => ({
    _id: `theme-${index}`,
    name: say(`Theme ${index + 1}`),
  }));
  // Values step through 1, 0.8, 0.6 and 0.4 and repeat every four themes. The second axis starts
  // two steps later, at 0.6, so the two lines do not coincide.
  const series = (axis: number) => ({
    axeId: `axis-${axis}`,
    axeData: themes.map(({ _id }, index) => ({ x: _id, y: 1 - ((index + 2 * axis) % 4) / 5 })),
  });

  return (
    <View role="region" aria-label={`${count} themes`} style={styles.chart}>
      <DiagnosticGraph
        graphData={[series(0), series(1)]}
        themesData={themes}
        width={width}
        height={calculateGraphHeightFromWidth(width)}
        design={design}
        onTooltipPress={({ name = '' }) => record(name)}
      />
    </View>
  );
}

/**
 * The height of 700 gives each live result a screen of its own to fill, while the maximum width
 * lets it shrink on narrow windows.
 */
const styles = StyleSheet.create({
  all: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  screen: { width: 650, maxWidth: '100%', height: 700 },
  chart: { backgroundColor: white },
});
