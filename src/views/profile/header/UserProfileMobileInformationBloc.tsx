import { StyleSheet, View } from 'react-native';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import type { ProfileProps } from '../page/profilePageProps';
import { ProfileIdentity } from './ProfileIdentity';
import { ProfilePortrait } from './ProfileImageProgression';

export function UserProfileMobileInformationBloc(props: ProfileProps) {
  const { mainColor } = useDesign();
  const width = useAppSelector((state) => getWindowDimensions(state).width);
  return (
    <View style={styles.bloc}>
      <UserProfileCircleBackground
        color={mainColor}
        width={width}
        height={Math.max(80, width / 8.1)}
        sizeRatio={2.15}
      />
      <ProfilePortrait {...props} />
      <ProfileIdentity {...props} isCentred style={styles.identity} />
    </View>
  );
}

type BandProps = { color: string; width: number; height: number; sizeRatio: number };

/** A gently curved band: the foot of a disc that is `sizeRatio` times as wide. */
function UserProfileCircleBackground({ color, width, height, sizeRatio }: BandProps) {
  const size = width * sizeRatio;
  return (
    <View style={[styles.band, { height }]}>
      <View style={{ top: height - size, width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({
  bloc: { alignItems: 'center', gap: 12, paddingVertical: 12 },
  band: { position: 'absolute', top: 0, width: '100%', alignItems: 'center', overflow: 'hidden' },
  identity: { width: '100%', maxWidth: 340, paddingHorizontal: 8 },
});
