import { StyleSheet, View } from 'react-native';
import { convertVttToJson, getCueAt } from '#/models/video/subtitles';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

export function SubtitleViewer({ subtitles, currentTime }: { subtitles?: string; currentTime: number }) {
  const line = getCueAt(convertVttToJson(subtitles), currentTime)?.part;
  return <View style={styles.place}>{!!line && <Text style={styles.line}>{line}</Text>}</View>;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 10, bottom: 10, left: 10, alignItems: 'center', pointerEvents: 'none' },
  line: {
    paddingHorizontal: 4,
    fontSize: 16,
    textAlign: 'center',
    color: white,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
