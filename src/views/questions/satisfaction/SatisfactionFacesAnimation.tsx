/*
 * Draws one round head and lays five sets of features over it, each in a layer of the same size. A
 * single `progress` value from 0 to 1 is the timeline of them all: face n shows only between n/5
 * and (n + 1)/5, and glances aside and back within that stretch. The caller owns `progress` and
 * moves it, so a change of face needs no new render.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { white } from '#/views/components/theme/palette';
import { FACE_COUNT } from '../scale/scalePositions';

type Props = { size: number; progress: Animated.Value };

const INK = '#3a2a12';

/** From upset to delighted. Each face looks towards `glance` and back, in hundredths of its size. */
const FACES = [
  { mouth: 'M35 73q15-17 30 0', brows: 'M28 31l13 5M72 31l-13 5', glance: [0, 6] },
  { mouth: 'M37 70q13-8 26 0', brows: 'M28 35l12-4M72 35l-12-4', glance: [-5, 3] },
  { mouth: 'M38 67h24', brows: '', glance: [6, 0] },
  { mouth: 'M35 63q15 13 30 0', brows: '', glance: [4, -3] },
  { mouth: 'M34 60h32a16 16 0 0 1-32 0z', brows: 'M29 33q6-5 12-1M71 33q-6-5-12-1', glance: [0, -6] },
] as const;

/** Five faces, each of which plays in its own fifth of `progress`. */
export function SatisfactionFacesAnimation({ size, progress }: Props) {
  const drawing = (shapes: ReactNode) => (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      {shapes}
    </Svg>
  );

  return (
    <View style={{ width: size, height: size }}>
      {drawing(HEAD)}
      {FACES.map(({ mouth, brows, glance }, face) => {
        // Turns moments of a face's own stretch into points of `progress`: for face 2, moment 0.3
        // is (2 + 0.3) / 5 = 0.46. Clamping holds the end values outside the stretch, which keeps
        // the other faces at opacity 0.
        const during = (moments: number[], outputRange: number[]) =>
          progress.interpolate({
            inputRange: moments.map((moment) => (face + moment) / FACE_COUNT),
            outputRange,
            extrapolate: 'clamp',
          });
        // An offset that is reached at 0.3 of the stretch, held until 0.65 and undone by 0.95. At
        // a size of 200, a glance of 6 moves the features by 12.
        const towards = (hundredths: number) =>
          during(
            [0.05, 0.3, 0.65, 0.95],
            [0, 1, 1, 0].map((share) => (share * hundredths * size) / 100),
          );
        // On an exact border, such as 0.2, both neighbours have opacity 0 and the head is bare, so
        // a resting value must lie a little inside a stretch.
        const motion = {
          opacity: during([0, 0.01, 0.99, 1], [0, 1, 1, 0]),
          transform: [{ translateX: towards(glance[0]) }, { translateY: towards(glance[1]) }],
        };
        // A mouth whose path is closed with `z` is filled with ink; the others stay open lines.
        return (
          <Animated.View key={mouth} style={[StyleSheet.absoluteFill, motion]}>
            {drawing(
              <>
                {EYES_AND_CHEEKS}
                <Path d={mouth} {...LINE} fill={mouth.endsWith('z') ? INK : 'none'} />
                {!!brows && <Path d={brows} {...LINE} strokeWidth={2.5} />}
              </>,
            )}
          </Animated.View>
        );
      })}
    </View>
  );
}

/**
 * HEAD reads this while the module loads, so it must stay above it. Shapes spread it before their
 * own `fill`, `stroke` or `strokeWidth`, because the later prop wins.
 */
const LINE = { fill: 'none', stroke: INK, strokeWidth: 3.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const HEAD = (
  <>
    <Circle cx={50} cy={50} r={45} fill="#f2b01e" />
    <Circle cx={47.5} cy={47} r={41} fill="#ffd23f" />
    <Circle cx={50} cy={50} r={45} {...LINE} strokeWidth={3} />
    <Path d="M17 36a36 36 0 0 1 16-18" {...LINE} stroke={white} />
  </>
);

const EYES_AND_CHEEKS = (
  <>
    <Circle cx={25} cy={57} r={6} fill="#ff9d4a" />
    <Circle cx={75} cy={57} r={6} fill="#ff9d4a" />
    <Circle cx={36} cy={44} r={4.5} fill={INK} />
    <Circle cx={64} cy={44} r={4.5} fill={INK} />
  </>
);
