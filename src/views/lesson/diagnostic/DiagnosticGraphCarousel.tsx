import dayjs from 'dayjs';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { LessonActive } from '#/models/progress/lessonActive';
import {
  getDiagnosticAllQuizzGraphData,
  getDiagnosticAllQuizzThemeData,
  getDiagnosticGraphData,
  getDiagnosticThemeData,
} from '#/models/quizz/diagnosticGraph';
import type { Quizz } from '#/models/quizz/quizz';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { useLayout } from '#/views/components/hooks/useLayout';
import { SlideCarousel } from '#/views/components/paging/SlideCarousel';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';
import { DiagnosticGraph, type ThemeSelection } from './DiagnosticGraph';
import { calculateGraphHeightFromWidth } from './graphLayout';

type Props = ThemeSelection & {
  /** Newest first. */
  lessonsActive: readonly LessonActive[];
  /** Several quizzes make one chart. */
  quizz: Quizz | readonly Quizz[];
  titleText: string;
};

const MAX_WIDTH = 550;
const DATE_HEIGHT = 28;

/** One chart for each attempt, to swipe through. */
export function DiagnosticGraphCarousel({ lessonsActive, quizz, titleText, ...selection }: Props) {
  const container = useLayout();
  const [chosenIndex, setIndex] = useState(0);
  const index = Math.min(chosenIndex, lessonsActive.length - 1);
  const width = Math.min(MAX_WIDTH, container.width - 4);
  const height = calculateGraphHeightFromWidth(width);

  const renderAttempt = (attempt: LessonActive, position: number) => (
    <View>
      <Text style={[styles.date, { color: selection.design.mainColor }]}>{formatStart(attempt)}</Text>
      {(Platform.OS === 'web' || Math.abs(position - index) <= 1) && (
        <DiagnosticGraph {...selection} {...getChart(quizz, attempt)} width={width} height={height} />
      )}
    </View>
  );

  return (
    <View testID="diagnostic-charts" onLayout={container.onLayout} style={styles.container}>
      <Text style={styles.title}>{titleText}</Text>
      {width > 0 && index >= 0 && (
        <View style={{ width, height: DATE_HEIGHT + Math.max(height, 260) }}>
          <SlideCarousel
            items={lessonsActive}
            keyOf={keyOf}
            renderSlide={renderAttempt}
            index={index}
            onSnap={setIndex}
            swipeEnabled
          />
        </View>
      )}
      {lessonsActive.length > 1 && (
        <View style={styles.dots}>
          {lessonsActive.map((attempt, position) => (
            <Touchable
              key={keyOf(attempt, position)}
              aria-label={formatStart(attempt)}
              {...toggleState(position === index)}
              onPress={() => setIndex(position)}
              style={styles.dotButton}
            >
              <View style={[styles.dot, position === index && styles.currentDot]} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const isList = (quizz: Props['quizz']): quizz is readonly Quizz[] => Array.isArray(quizz);

const getChart = (quizz: Props['quizz'], attempt: LessonActive) =>
  isList(quizz)
    ? { graphData: getDiagnosticAllQuizzGraphData(quizz, attempt), themesData: getDiagnosticAllQuizzThemeData(quizz) }
    : { graphData: getDiagnosticGraphData(quizz, attempt), themesData: getDiagnosticThemeData(quizz) };

const keyOf = ({ clientId, _id }: LessonActive, position: number) => clientId ?? _id ?? String(position);

/** An attempt that has not reached the server yet has only the device's time. */
const formatStart = ({ startDate, lastDate, updateTimeStamp }: LessonActive) =>
  dayjs(startDate ?? lastDate ?? updateTimeStamp).format('DD/MM/YYYY');

const styles = StyleSheet.create({
  container: { flexGrow: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: {
    marginBottom: 4,
    paddingHorizontal: 16,
    fontSize: 14,
    fontWeight: 'bold',
    textAlign: 'center',
    color: black,
  },
  date: { height: DATE_HEIGHT, textAlign: 'center' },
  dots: { flexDirection: 'row' },
  dotButton: { padding: 12 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: 'rgb(221, 221, 221)' },
  currentDot: { backgroundColor: '#145991' },
});
