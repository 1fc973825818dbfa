/*
 * Provides two mood buttons that fix the mood and the icon size of one shared MoodButton. Whether
 * a mood is given is derived from tipsUserMetrics, and a press only reports the mood to the
 * parent. The one piece of local state records whether the button has been inactive since it was
 * mounted, which decides if its icon pulses.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/i18n/useTranslation';
import { getMetricCount, hasMoodOnTips } from '#/models/tips/moods/moodSelectors';
import { MOODS, type Mood, type UserMoods } from '#/models/tips/moods/moods';
import type { TipMetrics } from '#/models/tips/tip';
import { getCustomAnimation } from '#/views/components/animation/customAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { Text } from '#/views/components/text/Text';
import { getTipMetricColor, getTipMetricIcon } from '../../tipLooks';

type Props = {
  /**
   * Read for the number alone, so it can be left out when hideMoodNumber is set.
   */
  tipsMetrics?: TipMetrics;
  tipsUserMetrics?: UserMoods;
  onPress?: (mood: Mood) => void;
  hideMoodNumber?: boolean;
  inactiveColor?: string;
  style?: StyleProp<ViewStyle>;
};

export const LikeMoodButton = (props: Props) => <MoodButton {...props} mood={MOODS.LIKE} iconSize={32} />;

export const UsefullMoodButton = (props: Props) => <MoodButton {...props} mood={MOODS.USEFULL} iconSize={36} />;

function MoodButton({ mood, iconSize, inactiveColor = 'rgb(110, 114, 119)', ...props }: Props & Look) {
  const t = useTranslation();
  // The mood with an s added is the key for the icon, the colour, the label and the number, so a
  // new mood needs a metric named that way.
  const metric = `${mood}s` as const;
  const Icon = getTipMetricIcon(metric);
  const isActive = hasMoodOnTips(props.tipsUserMetrics, mood);
  const color = isActive ? getTipMetricColor(metric) : inactiveColor;
  // A mood that was given on an earlier visit does not pulse.
  const [wasInactive, setWasInactive] = useState(!isActive);
  // React allows a component to set its own state while rendering if a condition ends it, as here,
  // where the next pass finds wasInactive true. A button mounted active starts with false and
  // stays still; once the mood is taken back it turns true, and giving it again pulses.
  if (!isActive && !wasInactive) setWasInactive(true);

  return (
    <Touchable {...toggleState(isActive)} onPress={() => props.onPress?.(mood)} style={[styles.button, props.style]}>
      <Animated.View
        style={[
          styles.iconBox,
          { animationName: isActive && wasInactive ? getCustomAnimation('bigPulse') : 'none', animationDuration: 375 },
        ]}
      >
        <Icon fill={color} style={{ width: iconSize, height: iconSize }} />
      </Animated.View>
      <Text style={[styles.label, { color }]}>{t(`global-user:tips.moods.types.${metric}`)}</Text>
      {!props.hideMoodNumber && (
        <Text style={[styles.count, { color }]}>{getMetricCount(props.tipsMetrics, metric)}</Text>
      )}
    </Touchable>
  );
}

/**
 * Kept out of Props, so that users of the exported buttons are not offered these two.
 */
type Look = { mood: Mood; iconSize: number };

/**
 * The fixed box of 40 holds icons of 32 and 36 alike, which keeps the labels of both buttons at
 * one height.
 */
const styles = StyleSheet.create({
  button: { minWidth: 48, alignItems: 'center' },
  iconBox: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14, lineHeight: 17 },
  count: { fontSize: 14, lineHeight: 15, fontWeight: 'bold' },
});
