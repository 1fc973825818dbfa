import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { darkGrey100, darkGrey200, kelvoraYellow400, lightGrey150, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

const DAYS = [0, 1, 2].flatMap((week) => [0, 1, 2, 3].map((day) => ({ x: 76 + 29 * day, y: 100 + 25 * week })));

/** A calendar with nothing in it. */
export function NoSessionsDrawing({ width, height }: { width: number; height: number }) {
  const { mainColor } = useDesign();
  return (
    <View aria-hidden style={styles.centred}>
      <Svg width={width} height={height} viewBox="0 0 260 230">
        <Circle cx={130} cy={115} r={105} fill={mainColor} opacity={0.07} />
        <Rect x={62} y={56} width={136} height={126} rx={12} fill={white} stroke={darkGrey100} strokeWidth={2} />
        <Path d="M62 88V68a12 12 0 0 1 12-12h112a12 12 0 0 1 12 12v20z" fill={mainColor} />
        <Path d="M96 46v20M164 46v20" stroke={darkGrey200} strokeWidth={8} strokeLinecap="round" />
        {DAYS.map((day) => (
          <Rect key={`${day.x}-${day.y}`} {...day} width={21} height={17} rx={4} fill={lightGrey150} />
        ))}
        <Circle cx={194} cy={174} r={27} fill={kelvoraYellow400} />
        <Path d="M194 159v15l10 7" fill="none" stroke={white} strokeWidth={5} strokeLinecap="round" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' } });
