/*
 * Turns a notion into the props of the podcast player and hands the page's events on to it. Keyed
 * by the audio address, the player is built anew when the address changes, so no position or error
 * of the old audio carries over.
 */
import { StyleSheet, View } from 'react-native';
import { getNotionImage } from '#/models/chapters/chapterImages';
import { getNotionAudioDuration, getNotionAudioUrl, getNotionName } from '#/models/chapters/notions';
import type { PageProps } from '../../pageProps';
import { PodcastPlayer } from './PodcastPlayer';

/** The player exists only while the page is on display: leaving the page stops it. */
export function PodcastPage({ notion, design, isActive, ...events }: PageProps<'isActive' | 'onEnd' | 'onUnplayable'>) {
  // The duration is converted from milliseconds to seconds below; 0 stands for a missing one.
  const audioUrl = getNotionAudioUrl(notion);
  return (
    <View style={styles.page}>
      {isActive && (
        <PodcastPlayer
          key={audioUrl}
          design={design}
          title={getNotionName(notion)}
          audioUrl={audioUrl}
          audioDuration={(getNotionAudioDuration(notion) ?? 0) / 1000}
          coverImageUrl={getNotionImage(notion, 'site')}
          {...events}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%', padding: 16 } });
