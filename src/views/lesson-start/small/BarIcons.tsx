import Laptop from 'lucide-react-native/icons/laptop';
import MapPin from 'lucide-react-native/icons/map-pin';
import RadioWaves from 'lucide-react-native/icons/radio';
import SignatureStroke from 'lucide-react-native/icons/signature';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { black, veil60 } from '#/views/components/theme/palette';

const KINDS: readonly { key: string; Icon: IconComponent; holds: (session: LessonSession) => boolean | undefined }[] = [
  { key: 'onsite', Icon: lineIcon(MapPin), holds: (session) => session.onsite },
  { key: 'live', Icon: lineIcon(RadioWaves), holds: (session) => session.hasLive },
  { key: 'signed', Icon: lineIcon(SignatureStroke), holds: (session) => session.isSignedSession },
  { key: 'remote', Icon: lineIcon(Laptop), holds: (session) => !session.onsite },
];

/** What kind of session it is. */
export function BarIcons({ session, style }: { session: LessonSession | undefined; style?: StyleProp<ViewStyle> }) {
  if (!session) return null;
  return (
    <View style={[styles.row, style]}>
      {KINDS.filter(({ holds }) => holds(session)).map(({ key, Icon }) => (
        <View key={key} style={styles.tile}>
          <Icon fill={black} style={styles.icon} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  tile: { padding: 10, borderRadius: 5, backgroundColor: veil60 },
  icon: { width: 24, height: 24 },
});
