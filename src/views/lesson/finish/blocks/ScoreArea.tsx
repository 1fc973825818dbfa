/*
 * Shows the learner's total points in a pill, with a bubble beside it for the points this lesson
 * brought. At first the total stands as it was before the lesson; when `showProgression` turns
 * true it jumps to the new total and the bubble fades in. A timer started at mount later takes the
 * bubble away, while the new total stays.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Avatar } from '#/models/profile/avatar';
import { pointsWon } from '#/models/progress/points';
import { View as AnimatableView } from '#/views/components/animation/animatable';
import { Text } from '#/views/components/text/Text';
import { divider } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { useScreenClass } from '../useScreenClass';
import type { BlockProps } from './blockProps';
import { getAvatarSvg } from './getAvatarSvg';

type Props = BlockProps & {
  /** The learner's total, with this lesson. */
  points: number;
  /** Until then, the total is shown as it was before the lesson. */
  showProgression: boolean;
  /** For when the ring has no room for it. */
  avatar?: Avatar;
};

/**
 * Counted from the mount, not from the moment the bubble appears. If `showProgression` turns true
 * after 2000 ms, the bubble has 5500 ms left before it begins to fade; after 7500 ms it no longer
 * appears at all.
 */
const BUBBLE_LIFE_MS = 7500;

export function ScoreArea({ lesson, lessonActive, dimensions, points, showProgression, avatar }: Props) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  // Both style sheets have the same keys, so the markup below can use either without asking which
  // it got.
  const sizes = useScreenClass(dimensions).isSmall ? small : normal;
  const [isBubbleOver, setIsBubbleOver] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsBubbleOver(true), BUBBLE_LIFE_MS);
    // Without this, the timer would still fire after the component has gone.
    return () => clearTimeout(timer);
  }, []);

  const won = pointsWon(lesson, lessonActive);
  // `points` already includes this lesson, so the earlier total is found by taking the gain off:
  // with 120 points of which 20 were won, 100 is shown first and 120 after. The floor of 0 keeps a
  // gain larger than the total from showing a negative number. With external results nothing is
  // taken off, and the full total stands from the start.
  const shown = showProgression || lesson.useExternalResults ? points : Math.max(points - won, 0);
  // The count goes to the translation too, so that the unit can follow singular and plural.
  const withUnit = (count: number) => `${count} ${t('global-user:pointShort', { count })}`;

  return (
    <View style={[styles.pill, sizes.pill]}>
      {getAvatarSvg(avatar, sizes.avatar)}
      <Text style={[styles.bold, sizes.total, { color: mainColor }]}>{withUnit(shown)}</Text>
      <View style={[styles.anchor, sizes.anchor]}>
        <AnimatableView
          mounted={showProgression && !isBubbleOver}
          animation="fadeIn"
          unmountAnimation="fadeOut"
          duration={500}
          style={[styles.bubble, sizes.bubble, { backgroundColor: mainColor }]}
        >
          <Text style={[styles.bold, sizes.won, { color: mainColorText }]}>+{withUnit(won)}</Text>
        </AnimatableView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: divider,
  },
  bold: { fontWeight: 'bold' },
  // Wider than any bubble, which grows from its left end.
  anchor: { position: 'absolute', left: '100%', width: 100, marginLeft: -14, alignItems: 'flex-start' },
  bubble: { justifyContent: 'center', paddingHorizontal: 7, borderRadius: 10, borderBottomLeftRadius: 0 },
});

const normal = StyleSheet.create({
  pill: { height: 30, margin: 15, marginBottom: 7 },
  avatar: { width: 26, height: 26 },
  total: { fontSize: 14 },
  anchor: { bottom: 25 },
  bubble: { height: 20 },
  won: { fontSize: 12 },
});

/**
 * Keep the keys in step with `normal`: a key missing here would leave that part unstyled on small
 * screens.
 */
const small = StyleSheet.create({
  pill: { height: 25, margin: 10 },
  avatar: { width: 22, height: 22 },
  total: { fontSize: 12 },
  anchor: { bottom: 20 },
  bubble: { height: 15 },
  won: { fontSize: 10 },
});
