import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { AVATAR_SIZE, LearnerAvatar } from '../LearnerAvatar';
import { HomeBannerImage } from './HomeBannerImage';

/** The picture and the learner: the sprint and memorisation buttons don't stand beside them yet. */
export function HomeBannerMobile({ design }: { design: Design; isTablette: boolean }) {
  return (
    <View>
      <HomeBannerImage design={design} />
      <LearnerAvatar style={styles.avatar} />
    </View>
  );
}

const styles = StyleSheet.create({ avatar: { marginTop: -AVATAR_SIZE / 2 } });
