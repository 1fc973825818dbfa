// biome-ignore-all lint/suspicious/noArrayIndexKey: a theme is known by its place around the chart
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Line, Polygon } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { GraphSeries } from '#/models/quizz/diagnosticGraph';
import type { DiagnosticTheme } from '#/models/quizz/quizz';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';
import { getGraphRadius, getPointOnAxis, getSeriesColors, placeLabels } from './graphLayout';
import { ThemeTooltip } from './ThemeTooltip';

export type ThemeSelection = {
  design: Design;
  selectedTheme?: DiagnosticTheme;
  onTooltipPress: (theme: DiagnosticTheme) => void;
};

type Props = ThemeSelection & {
  graphData?: readonly GraphSeries[];
  themesData: readonly DiagnosticTheme[];
  width: number;
  height: number;
};

const RINGS = [0.2, 0.4, 0.6, 0.8, 1];

/** The radar chart of one attempt: an axis for each theme, an area for each series. */
export function DiagnosticGraph({ graphData, themesData, width, height, design, ...selection }: Props) {
  const t = useTranslation();
  const count = themesData.length;
  if (!graphData?.some(({ axeData }) => axeData.length > 0) || count === 0) {
    return (
      <View style={[styles.failure, { height }]}>
        <Text style={styles.failureText}>{t('global-user:lesson.chapter.quizz.diagnostic.wrongGraphData')}</Text>
      </View>
    );
  }

  const radius = getGraphRadius(width, height);
  const colors = getSeriesColors(design, graphData.length);
  const shares = graphData.map((series) => themesData.map((theme, index) => getShare(series, theme, index)));
  const labelPlaces = placeLabels(count, width, height);

  return (
    <View style={{ width, height }}>
      <View aria-hidden style={styles.chart}>
        <Svg width={width} height={height} viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}>
          <G fill="none" stroke="#a8a8a8" opacity={0.5}>
            {RINGS.map((ring) => (
              <Circle key={ring} r={ring * radius} strokeWidth={0.4} />
            ))}
            {themesData.map((_, index) => {
              const { x, y } = getPointOnAxis(index, count, radius);
              return <Line key={index} x2={x} y2={y} strokeWidth={0.6} />;
            })}
          </G>
          {shares.map((series, index) => (
            <Area key={index} shares={series} radius={radius} color={colors[index]} />
          ))}
        </Svg>
      </View>
      {labelPlaces.map((place, index) => {
        const theme = themesData[index];
        return (
          theme && (
            <ThemeTooltip
              key={index}
              theme={theme}
              results={shares.map((series) => `${Math.round(100 * (series[index] ?? 0))} %`).join(', ')}
              place={place}
              isSelected={selection.selectedTheme !== undefined && theme._id === selection.selectedTheme._id}
              design={design}
              onPress={selection.onTooltipPress}
            />
          )
        );
      })}
    </View>
  );
}

/** The dots keep a result visible where one or two themes enclose nothing. */
function Area({ shares, radius, color }: { shares: readonly number[]; radius: number; color?: string }) {
  const corners = shares.map((share, index) => getPointOnAxis(index, shares.length, Math.max(share, 0) * radius));
  return (
    <G fill={color}>
      <Polygon
        points={corners.map(({ x, y }) => `${x},${y}`).join(' ')}
        fillOpacity={0.2}
        stroke={color}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      {corners.map(({ x, y }, index) => (
        <Circle key={index} cx={x} cy={y} r={3} />
      ))}
    </G>
  );
}

/** Quizzes that were copied from one another share the ids of their themes: the point at the same place comes first. */
const getShare = ({ axeData }: GraphSeries, theme: DiagnosticTheme, index: number) =>
  [axeData[index], ...axeData].find((point) => point?.x === theme._id)?.y ?? 0;

const styles = StyleSheet.create({
  chart: { pointerEvents: 'none' },
  failure: { minHeight: 260, alignItems: 'center', justifyContent: 'center' },
  failureText: { maxWidth: 260, fontSize: 15, textAlign: 'center', color: black },
});
