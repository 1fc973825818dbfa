/*
 * Draws the learner's avatar on a white disc with their points below. The points come from the
 * profile in the store, so the caller gives no more than a style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getUserProfile } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { PointsBadge } from '#/views/components/user/PointsBadge';
import { ProfileAvatarProgress } from '#/views/components/user/ProfileAvatarProgress';

/**
 * The full width of the disc, its white rim included. The picture takes 96 - 8 = 88, and the
 * padding of 4 on both sides makes it 96 again, so the 8 and the padding must change together.
 */
export const AVATAR_SIZE = 96;

/** The learner's picture in its ring of progress, over their points. */
export function LearnerAvatar({ style }: { style?: StyleProp<ViewStyle> }) {
  const design = useDesign();
  const points = useAppSelector((state) => getUserProfile(state).points);
  return (
    <View style={[styles.root, style]}>
      <View style={styles.disc}>
        <ProfileAvatarProgress size={AVATAR_SIZE - 8} circleSize={3} hideScore />
      </View>
      <PointsBadge
        points={points}
        design={design}
        backgroundColor={design.mainColor}
        textColor={design.mainColorText}
        style={styles.points}
      />
    </View>
  );
}

/**
 * The negative margin draws the points up over the lower edge of the disc.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  disc: { padding: 4, borderRadius: AVATAR_SIZE / 2, backgroundColor: white },
  points: { marginTop: -14 },
});
