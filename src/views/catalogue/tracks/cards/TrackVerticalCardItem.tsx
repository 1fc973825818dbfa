/*
 * Draws one track as a vertical card that is pressed through `useOpenTrack`. The full form has the
 * picture, progress label, title and progress bar; the small form drops both progress parts and
 * cuts the title to two lines. `isHover` is passed on to set off the picture's scale animation.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '#/views/components/buttons/Touchable';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { TrackImage } from './TrackImage';
import { TrackProgressBar, TrackProgressLabel, TrackTitle } from './trackCardParts';
import type { TrackCardProps } from './trackCardProps';
import { useOpenTrack } from './trackCardProps';

/**
 * `memo` skips a render while the props are shallowly equal, so a new style or handler on each
 * render of the parent defeats it.
 */
export const TrackVerticalCardItem = memo(withHoverEvent(VerticalCard));

function VerticalCard(props: TrackCardProps) {
  const { track, lessons, design, small } = props;
  const open = useOpenTrack(props);
  return (
    <Touchable onPress={open} style={[styles.card, props.style]}>
      <TrackImage
        track={track}
        categories={props.categories}
        scaleAnimTriggered={props.isHover}
        style={styles.picture}
      />
      {!small && <TrackProgressLabel track={track} lessons={lessons} style={styles.label} />}
      <TrackTitle track={track} numberOfLines={small ? 2 : 3} style={small ? styles.smallTitle : styles.title} />
      {!small && <TrackProgressBar track={track} lessons={lessons} design={design} style={styles.progress} />}
    </Touchable>
  );
}

/**
 * The title heights are whole lines: 48 is 3 lines of 16 and 30 is 2 lines of 15. Short and long
 * titles thus give cards of equal height.
 */
const styles = StyleSheet.create({
  card: { padding: 7, borderRadius: 4, backgroundColor: white, ...elevationStyles.lvl2 },
  picture: { marginBottom: 7 },
  label: { marginBottom: 3.5 },
  title: { height: 48 },
  smallTitle: { height: 30, fontSize: 12, lineHeight: 15 },
  progress: { marginTop: 7 },
});
