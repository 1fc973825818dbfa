import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDesign } from '#/views/components/theme/useDesign';
import type { ProfileProps } from '../page/profilePageProps';
import { ProfileIdentity } from './ProfileIdentity';
import { ProfilePortrait } from './ProfileImageProgression';

const ARC_WIDTH = 125;

export function UserProfileDesktopInformationBloc({
  style,
  ...props
}: ProfileProps & { style?: StyleProp<ViewStyle> }) {
  const { mainColor } = useDesign();
  return (
    <View style={[styles.row, style]}>
      <UserProfileDesktopCircleBackground width={ARC_WIDTH} color={mainColor} />
      <ProfilePortrait {...props} />
      <ProfileIdentity {...props} style={styles.identity} />
    </View>
  );
}

/** Along its parent's left edge: the right-hand arc of a large disc. */
function UserProfileDesktopCircleBackground({ width, color }: { width: number; color: string }) {
  const size = 3.5 * width;
  return (
    <View style={[styles.strip, { width }]}>
      <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 28, padding: 24, paddingLeft: 50 },
  strip: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  identity: { flex: 1 },
});
