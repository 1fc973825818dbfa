import { EMPTY_MAP, filterMap, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { ById } from '#/models/types';
import { hasUserAdminRole } from '../account/memberSelectors';
import type { CreatorState } from '../creatorState';
import type { CreatorTracks } from '../lessons/lessonFilters';
import { type CreatorTrack, isCatalogTrack, isCompulsoryIntroduction } from './creatorTrack';

const getOwnTracks = (state: CreatorState): ById<CreatorTrack> => state.memberTracks?.tracks ?? EMPTY_MAP;

export const getOwnedAndParentTracks = createSelector(
  [getOwnTracks, (state: CreatorState) => state.memberTracks?.parentTracks],
  (own, ofParent): ById<CreatorTrack> => ({ ...own, ...ofParent }),
);

export const visibleTracks = createSelector([getOwnTracks, hasUserAdminRole], (tracks, isAdmin) =>
  filterMap(tracks, (track) => !isCompulsoryIntroduction(track) && (isAdmin || !isCatalogTrack(track))),
);

export const enabledTracks = createSelector([visibleTracks], (tracks) => filterMap(tracks, (track) => !track.disabled));

export const getCatalogTracks = createSelector([getOwnTracks], (tracks) => filterMap(tracks, isCatalogTrack));

export const getIntroductionTracks = createSelector([getOwnTracks], (tracks) =>
  filterMap(tracks, isCompulsoryIntroduction),
);

export const getIntroductionTrack = (state: CreatorState) => toList(getIntroductionTracks(state))[0];

export const isIntroductionTrackActive = (state: CreatorState) => Boolean(getIntroductionTrack(state));

/** Those of the tracks in which a suggested question waits. All of them, until suggestions and lessons are there. */
export const hasSuggestion = createSelector(
  [
    (state: CreatorState) => state.memberSuggestions?.suggestions,
    (state: CreatorState) => state.memberLesson?.lessons,
    (_: CreatorState, tracks: CreatorTracks) => tracks,
  ],
  (suggestions, lessons, tracks) => {
    if (!suggestions || !lessons) return toList(tracks);
    const pending = toList(suggestions).filter(({ status }) => status === 'pending');
    const trackIds = new Set(pending.flatMap(({ _lessonId = '' }) => toList(lessons[_lessonId]?._accessingTrackIds)));
    return toList(tracks).filter(({ _id }) => trackIds.has(_id));
  },
);
