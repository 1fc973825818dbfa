/*
 * Moves the ranking across a band from left to right, over and over. The outer component refreshes
 * and reads the ranking, and mounts the band once there is at least one entry. The band measures
 * itself, then an effect runs one timed pass after another, each started by the end of the one
 * before. Losing focus, a new width or another number of entries stops the chain.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { RankingEntry } from '#/models/home/widgetData';
import { getRankingSmallWidgetData } from '#/models/home/widgetData';
import { refreshRankingSmallWidgetData } from '#/services/widgets/actions';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { Text } from '#/views/components/text/Text';
import { black, white } from '#/views/components/theme/palette';

/**
 * The time for a whole pass, from fully hidden on the left to the right edge, whatever the length
 * of the ranking: a longer one moves faster.
 */
const PASS_MS = 20_000;
const ENTRY_WIDTH = 275;
const MARGIN = 20;

/** The head of the ranking, passing by without end while the home is in front. It begins with its text in view. */
export function RankingTicker({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const ranking = useAppSelector(getRankingSmallWidgetData);
  useRefreshOnMount(refreshRankingSmallWidgetData);
  return ranking.length > 0 && <Band ranking={ranking} style={containerStyle} />;
}

function Band({ ranking, style }: { ranking: readonly RankingEntry[]; style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const isFocused = useIsFocused();
  const { width, onLayout } = useLayout();
  // The position at which the row is just out of sight on the left; its negative is also the row's
  // width. Three entries give -(275 * 3 + 20) = -845, thus a row 845 wide.
  const start = -(ENTRY_WIDTH * ranking.length + MARGIN);
  // False during the first pass, when the row's text is aligned to its left end and so is in view
  // at once.
  const [hasPassed, setHasPassed] = useState(false);
  const translateX = useAnimationValue(MARGIN);

  useEffect(() => {
    // The width is 0 until the first layout; a pass before that would have no right edge to run
    // to.
    if (!isFocused || width === 0) return;
    const passFrom = (from: number) => {
      translateX.setValue(from);
      // The duration shrinks with the distance, so the speed stays the same. With a width of 355
      // and a start of -845, a whole pass covers 1200 in 20 s; the first one, from 20, covers 335
      // in about 5.6 s.
      Animated.timing(translateX, {
        toValue: width,
        duration: (PASS_MS * (width - from)) / (width - start),
        easing: Easing.linear,
        useNativeDriver: NATIVE_DRIVER,
      }).start(({ finished }) => {
        // `stopAnimation` also calls this back, with `finished` false. Without the check, the
        // cleanup would set off a new pass.
        if (!finished) return;
        setHasPassed(true);
        passFrom(start);
      });
    };
    passFrom(MARGIN);
    return () => {
      translateX.stopAnimation();
      // The next run begins at the margin again, so the row must be aligned to its left end as at
      // first.
      setHasPassed(false);
    };
  }, [isFocused, width, start, translateX]);

  return (
    <View onLayout={onLayout} style={[styles.band, style]}>
      <Animated.View style={[styles.row, hasPassed && styles.fromLeft, { width: -start, transform: [{ translateX }] }]}>
        <Text style={styles.bold}>{`${t('global-user:widgets.rankingSmall.title')} :`}</Text>
        {ranking.map(({ name, score = 0 }, index) => (
          // Two learners may have one name, but not one place.
          <View key={index} style={[styles.entry, index < ranking.length - 1 && styles.closed]}>
            <Text style={styles.bold}>{`${index + 1}.`}</Text>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <Text style={styles.bold}>{score}</Text>
            <Text>{t('global-user:pointShort', { count: score })}</Text>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: 10, overflow: 'hidden', opacity: 0.8, backgroundColor: white },
  row: { flexDirection: 'row', gap: 5 },
  // Its end comes in first, and must not keep the band waiting.
  fromLeft: { justifyContent: 'flex-end' },
  entry: { flexShrink: 1, flexDirection: 'row', gap: 5, paddingRight: 5 },
  closed: { borderRightWidth: 1, borderColor: black },
  name: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
});
