/*
 * Lays out the recording views side by side, with props that hold them in chosen states: no takes,
 * three takes, a take in progress, and waiting. Presses are mostly just reported through `record`.
 * Removing a take is different, as it shortens the list in state and so redraws the second
 * section.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { useDesign } from '#/views/components/theme/useDesign';
import { TipsVideoLoader } from '#/views/tips-editor/generation/TipsVideoEditGenerationWrapper';
import { RecordControls } from '#/views/tips-editor/recording/RecordControls';
import { SequenceBar } from '#/views/tips-editor/recording/SequenceBar';
import { VideoProcessingOverlay } from '#/views/tips-editor/recording/VideoProcessingOverlay';
import { Recorder } from '#/views/tips-editor/recording/VideoRecorder';
import { record, Section } from './kit';

/**
 * Both the first value of the state and the fixed list of the running take, so removing a take
 * leaves that sequence bar as it is.
 */
const TAKES: readonly VideoData[] = [
  { url: 'first', duration: 12_000 },
  { url: 'second', duration: 31_000 },
  { url: 'third', duration: 6000 },
];

/** What only a phone shows: the recorder, before and after its first takes, and what covers it. */
export function VideoRecording() {
  const design = useDesign();
  const [takes, setTakes] = useState(TAKES);
  // Shared by two sets of controls that differ only in whether the running take can be stopped
  // yet.
  const controls = {
    design,
    onRecordPress: () => record('pressed'),
    onRemovePress: () => record('removed'),
    onVideoChosenInLibrary: () => record('imported'),
  };
  const recorder = {
    design,
    isFocused: true,
    onVideoUrlChange: (url: string) => record(url),
    // Copies all but the last take, so `TAKES` stays whole and an empty list stays empty. The
    // second recorder's `videoUrl` follows: "third", then "second", and undefined once no take is
    // left.
    onRemoveVideo: () => setTakes(takes.slice(0, -1)),
  };
  return (
    <ScrollView contentContainerStyle={styles.sections}>
      <Section title="Nothing recorded">
        <Recorder {...recorder} videoList={[]} />
      </Section>
      <Section title="Three takes">
        <Recorder {...recorder} videoList={takes} videoUrl={takes.at(-1)?.url} />
      </Section>
      <Section title="A running take">
        <SequenceBar design={design} videoList={TAKES} currentTime={20_000} />
        <RecordControls {...controls} hasVideo isRecording canStopRecord />
        <RecordControls {...controls} hasVideo isRecording canStopRecord={false} />
      </Section>
      <Section title="Waiting">
        <View style={styles.cover}>
          <VideoProcessingOverlay design={design} text="Video loading in progress..." progress={60} />
        </View>
        <View style={styles.cover}>
          <TipsVideoLoader progress={30} onClose={() => record('closed')} />
        </View>
      </Section>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sections: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12 },
  cover: { height: 340 },
});
