/*
 * Defines the props shared by track cards and track lists, with the key and press handler that go
 * with them.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Category } from '#/models/categories/category';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import type { Track, Tracks } from '#/models/tracks/track';
import type { ById } from '#/models/types';
import { goToTrack } from '#/navigation/actions/pages';
import { useAppDispatch } from '#/store/hooks';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import type { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';

export type TrackCardProps = HoverProps & {
  track: Track;
  /** The learner's lessons, among which the card finds those of its track. */
  lessons: Lessons;
  categories?: ById<Category>;
  design: Design;
  small?: boolean;
  /** Without it, a press opens the track's page. */
  onPress?: (track: Track) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * `data` and `renderItem` are taken out because the list fills them itself, the first from
 * `tracks`. The other list props stay open to callers.
 */
export type TrackListProps = Omit<ComponentProps<typeof UniversalFlatlist<Track>>, 'data' | 'renderItem'> &
  Pick<TrackCardProps, 'lessons' | 'categories' | 'design' | 'small'> & {
    tracks: Tracks;
    onItemPress?: (track: Track) => void;
  };

/**
 * A track with an empty `_id` is keyed by its position, so two such tracks in one list still
 * differ.
 */
export const trackKey = (track: Track, index: number) => track._id || String(index);

/**
 * `onPress` replaces the navigation instead of adding to it: when it is given, `goToTrack` is not
 * dispatched. The returned function is new on each render.
 */
export function useOpenTrack({ track, onPress }: Pick<TrackCardProps, 'track' | 'onPress'>) {
  const dispatch = useAppDispatch();
  return () => (onPress ? onPress(track) : dispatch(goToTrack(track._id)));
}
