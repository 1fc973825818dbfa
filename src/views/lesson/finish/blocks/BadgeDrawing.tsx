/*
 * Draws the lesson badge in a won or a missed look, with ribbons, seal and face as SVG and the
 * sign laid over them as a separate icon. One table holds the colours and the icon of each look,
 * and the geometry is the same for both.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Polygon } from 'react-native-svg';
import { medalGold, white } from '#/views/components/theme/palette';
import { sealOutline } from '#/views/ranking/sealOutline';
import { FAILURE_COLOR } from './blockProps';

/**
 * The keys are also the allowed values of the kind prop, so an added look becomes available to
 * callers without a change of type.
 */
const LOOKS = {
  won: { Sign: Check, seal: medalGold, face: '#F59E0B', ring: '#FFE9A8', ribbon: '#E4572E' },
  missed: { Sign: X, seal: '#DB6A61', face: FAILURE_COLOR, ring: '#F6CFCB', ribbon: '#8F231B' },
};

/**
 * The outline is fixed, so it is computed once when the module loads. Its centre of 50, 42 must
 * match that of the face circle.
 */
const OUTLINE = sealOutline({ x: 50, y: 42, radius: 39, points: 14, depth: 5 });

/** A rosette on two ribbons. */
export function BadgeDrawing({ kind, size }: { kind: keyof typeof LOOKS; size: number }) {
  const { Sign, seal, face, ring, ribbon } = LOOKS[kind];
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <Svg width={size} height={size} viewBox="0 0 100 100">
        <Path d="M31 62 19 92l14-3 8 11 11-30ZM69 62l12 30-14-3-8 11-11-30Z" fill={ribbon} />
        <Polygon points={OUTLINE} fill={seal} stroke={seal} strokeWidth={4} strokeLinejoin="round" />
        <Circle cx={50} cy={42} r={27} fill={face} stroke={ring} strokeWidth={3} />
      </Svg>
      <View style={styles.face}>
        <Sign size={size * 0.34} color={white} strokeWidth={3.5} />
      </View>
    </View>
  );
}

/**
 * The overlay covers the top 84% and centres the sign in it, which puts it at 42% of the height,
 * level with the circle's centre at 42 of 100.
 */
const styles = StyleSheet.create({
  face: { position: 'absolute', width: '100%', height: '84%', alignItems: 'center', justifyContent: 'center' },
});
