import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/views/components/buttons/Touchable';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { TrackImage } from './TrackImage';
import { TrackRemainingLessons } from './TrackRemainingLessons';
import { TrackProgressBar, TrackProgressLabel, TrackTitle } from './trackCardParts';
import type { TrackCardProps } from './trackCardProps';
import { useOpenTrack } from './trackCardProps';

const MAX_THUMBNAILS = 8;

export const TrackHorizontalCardItem = memo(withHoverEvent(HorizontalCard));

/** With `showLessonImages`, its lessons stand in place of the bar of progress. */
function HorizontalCard(props: TrackCardProps & { showLessonImages?: boolean }) {
  const { track, lessons, design, showLessonImages, small = true } = props;
  const open = useOpenTrack(props);
  const sizes = small ? smallSizes : largeSizes;
  return (
    <Touchable onPress={open} style={[styles.card, sizes.card, props.style]}>
      <TrackImage
        track={track}
        categories={props.categories}
        scaleAnimTriggered={props.isHover}
        style={sizes.picture}
      />
      <View style={styles.column}>
        <TrackProgressLabel track={track} lessons={lessons} />
        <TrackTitle track={track} numberOfLines={showLessonImages ? 2 : 3} style={sizes.title} />
        {showLessonImages ? (
          <TrackRemainingLessons
            {...{ track, lessons, small }}
            maxLessonsDisplayed={MAX_THUMBNAILS}
            style={styles.footer}
          />
        ) : (
          <TrackProgressBar {...{ track, lessons, design }} style={styles.footer} />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: 4, backgroundColor: white, ...elevationStyles.lvl2 },
  column: { flex: 1, gap: 4 },
  footer: { marginTop: 'auto' },
});

const smallSizes = StyleSheet.create({
  card: { gap: 7, padding: 7 },
  picture: { width: 125 },
  title: { fontSize: 13, lineHeight: 16 },
});

const largeSizes = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  picture: { width: 165 },
  title: { fontSize: 15, lineHeight: 20 },
});
