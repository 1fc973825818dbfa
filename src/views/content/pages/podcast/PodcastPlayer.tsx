/*
 * Lays out a podcast page: title, square cover and, beneath, one of three things. Without an
 * address that is a message, after an error a message with a retry button, and otherwise the
 * controls. Playback lives in `usePodcast`; this component passes its state down and turns the
 * jump buttons into calls of `seekTo`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { PodcastControls } from './PodcastControls';
import { PodcastCover, PodcastTitle } from './podcastParts';
import { type Podcast, usePodcast } from './usePodcast';

type Props = Podcast & {
  design: Design;
  /** Seconds; 0 when it isn't known. */
  audioDuration: number;
};

/**
 * Has to match the ten on the icons of the jump buttons. Jumps are kept within the audio: back
 * from 4 gives 0, and forward from 55 in a minute of audio gives 60. With a duration of 0 the
 * upper limit becomes Infinity, since a limit of 0 would send each jump forward to the start.
 */
const JUMP_SECONDS = 10;

/** It plays on behind a locked screen, and answers the controls there. */
export function PodcastPlayer({ design, audioDuration, ...podcast }: Props) {
  const t = useTranslation();
  // The size of the area around the cover. The shorter side becomes the cover's width, so the
  // square fits in both directions: in 358 by 300 it is 300 wide.
  const { onLayout, width, height } = useLayout();
  const { isInError, isLoading, isPlaying, position, togglePlay, seekTo, retry } = usePodcast(podcast);

  return (
    <View style={styles.player}>
      <PodcastTitle title={podcast.title} color={design.mainColor} />
      <View onLayout={onLayout} style={styles.coverArea}>
        <PodcastCover
          coverImageUrl={podcast.coverImageUrl}
          containerStyle={[styles.cover, { width: Math.min(width, height) }]}
        />
      </View>
      <View style={styles.controlsArea}>
        {!podcast.audioUrl && <Text style={styles.message}>{t('global-user:noAudioFound')}</Text>}
        {podcast.audioUrl && isInError ? (
          <>
            <Text role="alert" style={styles.message}>
              {t('global-user:audioLoadingError')}
            </Text>
            <RoundedButton
              text={t('global-user:retry')}
              look="primary"
              size="medium"
              btnStyle={styles.retry}
              onPress={retry}
            />
          </>
        ) : null}
        {podcast.audioUrl && !isInError ? (
          <PodcastControls
            isLoading={isLoading}
            isPlaying={isPlaying}
            currentTime={position}
            maxTime={audioDuration}
            sliderColor={design.mainColor}
            onPlayPauseToggle={togglePlay}
            onMoveBackwardPress={() => seekTo(Math.max(0, position - JUMP_SECONDS))}
            onMoveForwardPress={() => seekTo(Math.min(audioDuration || Infinity, position + JUMP_SECONDS))}
            onProgressBarChange={seekTo}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, justifyContent: 'space-between' },
  coverArea: { flex: 1, width: '100%', marginVertical: 16, alignItems: 'center', justifyContent: 'center' },
  // Out of the flow, so that the area can shrink with the window.
  cover: { position: 'absolute' },
  controlsArea: { minHeight: 125, alignItems: 'center', justifyContent: 'center' },
  message: { width: 280, marginBottom: 8, fontSize: 16, color: bodyText, letterSpacing: -0.15, textAlign: 'center' },
  retry: { minWidth: 180 },
});
