import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { getDesign } from '#/models/design/selectors';
import { getUserAvatarProgress } from '#/models/profile/avatarLevels';
import { useAppSelector } from '#/store/hooks';
import { ringTrack } from '../theme/palette';
import { ProfilePicture } from './ProfilePicture';

type Props = { size: number; circleSize?: number; tintColor?: string; backgroundColor?: string };

/** The learner's own picture, in a ring that fills on the way to the next avatar. */
export function ProfileAvatarProgress({ size, circleSize = 4, tintColor, backgroundColor = ringTrack }: Props) {
  const { mainColor } = useAppSelector(getDesign);
  const profile = useAppSelector((state) => state.userProfile);
  const progress = useAppSelector((state) => getUserAvatarProgress(state, state.userProfile));

  const ring = { cx: size / 2, cy: size / 2, r: (size - circleSize) / 2, strokeWidth: circleSize, fill: 'none' };
  const length = 2 * Math.PI * ring.r;
  const filled = (length * Math.min(Math.max(progress, 0), 100)) / 100;

  return (
    <View aria-hidden style={[styles.root, { width: size, height: size }]}>
      <View style={styles.ring}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={backgroundColor} />
          <Circle {...ring} stroke={tintColor ?? mainColor} strokeDasharray={`${filled} ${length}`} />
        </Svg>
      </View>
      <ProfilePicture profile={profile} size={size - 2 * (circleSize + 1)} fallbackToAvatar />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
