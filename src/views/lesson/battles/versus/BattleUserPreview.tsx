import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import { forumName } from '#/models/user/displayNames';
import type { UserIdentity } from '#/models/user/userProfile';
import { useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER } from '#/views/components/animation/animationValues';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText } from '#/views/components/theme/palette';
import { type PicturedUser, ProfilePicture } from '#/views/components/user/ProfilePicture';

type Props = {
  user?: PicturedUser & UserIdentity;
  color?: string;
  points?: number;
  /** Until then, the player is said to be waited for. */
  hasStartedBattle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Brings a preview, or what lies between the two, into view. */
export const appear = (value: Animated.Value, delay: number) =>
  Animated.timing(value, {
    toValue: 1,
    delay,
    duration: 500,
    easing: Easing.bezier(0.23, 1, 0.32, 1),
    useNativeDriver: NATIVE_DRIVER,
  });

type AnimatedProps = Props & { animationSide: 'left' | 'right'; animationValue: Animated.Value };

/** One side of the versus background. It slides towards its `animationSide`: the upper one to the right. */
export function AnimatedBattleUserPreview({ animationSide, animationValue, ...preview }: AnimatedProps) {
  const isLow = useAppSelector(isLowScreen);
  const translateX = animationValue.interpolate({
    inputRange: [0, 1],
    outputRange: [animationSide === 'left' ? 100 : -100, 0],
  });
  return (
    <Animated.View
      style={[styles.side, isLow && lowSides[animationSide], { opacity: animationValue, transform: [{ translateX }] }]}
    >
      <BattleUserPreview {...preview} />
    </Animated.View>
  );
}

function BattleUserPreview({ user, color = bodyText, points = 0, hasStartedBattle, style }: Props) {
  const t = useTranslation();
  const isLow = useAppSelector(isLowScreen);
  return (
    <View style={[styles.preview, isLow && styles.lowPreview, style]}>
      <ProfilePicture profile={user} size={isLow ? 60 : 85} fallbackToAvatar style={elevationStyles.lvl1} />
      <View style={styles.texts}>
        <Text aria-live="polite" numberOfLines={1} style={[styles.name, { color }]}>
          {forumName(user)}
        </Text>
        <Text style={[styles.points, { color }]}>
          {hasStartedBattle
            ? `${points} ${t('global-user:pointShort', { count: points })}`
            : t('global-user:lesson.battle.awaiting')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  side: { height: '45%', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  preview: { maxWidth: 280, alignItems: 'center', gap: 12 },
  lowPreview: { flexDirection: 'row' },
  texts: { maxWidth: '100%', flexShrink: 1 },
  name: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  points: { fontSize: 13, textAlign: 'center' },
});

// In a low window the players keep to their corners, clear of what lies between them.
const lowSides = StyleSheet.create({ right: { alignItems: 'flex-start' }, left: { alignItems: 'flex-end' } });
