/*
 * Shows the subtitle cue of the current moment along the bottom of the video. An empty outer view
 * stays when no cue holds.
 */
import { StyleSheet, View } from 'react-native';
import { convertVttToJson, getCueAt } from '#/models/video/subtitles';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';

type Props = {
  subtitles?: string;
  currentTime: number;
  /** Above the time and the progress bar, while they show. */
  isRaised?: boolean;
};

export function SubtitleViewer({ subtitles, currentTime, isRaised }: Props) {
  // The whole VTT text is converted again at each render. Without a cue for this time, line is
  // undefined and the text with its dark backing is left out.
  const line = getCueAt(convertVttToJson(subtitles), currentTime)?.part;
  return (
    <View style={[styles.place, isRaised && styles.raised]}>{!!line && <Text style={styles.line}>{line}</Text>}</View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 10, bottom: 10, left: 10, alignItems: 'center', pointerEvents: 'none' },
  raised: { bottom: 52 },
  line: {
    paddingHorizontal: 4,
    fontSize: 16,
    textAlign: 'center',
    color: white,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
