import type { Category } from '#/models/categories/category';
import { getChildOfCategory } from '#/models/categories/categoryTree';
import { type Collection, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { getIn } from '#/models/helpers/keyPaths';
import { memo } from '#/models/helpers/memo';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import { searchEqual } from '#/models/helpers/search';
import { getOptionsList } from '#/models/helpers/selectOptions';
import type { TrackOrganization } from '#/models/lessons/lesson';
import type { SubTrack } from '#/models/tracks/track';
import type { ById, Id, Maybe } from '#/models/types';
import type { CreatorGroupNode } from '../creatorGroupTree';
import type { CreatorLesson } from '../creatorLesson';
import { type CreatorTracks, lessonIsInTrack, type Selection } from '../lessons/lessonFilters';
import { type CreatorTrack, isCatalogTrack } from './creatorTrack';

export const ownedTracks = (ownerId: Id, tracks: CreatorTracks) =>
  toList(tracks).filter(({ _ownerId }) => _ownerId === ownerId);

export const privateTracks = (tracks: CreatorTracks) => toList(tracks).filter(({ _ownerId }) => _ownerId);

export const getTracksFromCategory = memo(
  (tracks: CreatorTracks, category: Maybe<Category>, categories?: Collection<Category>, withChildren?: boolean) => {
    if (!category) return toList(tracks);
    const wanted = [category, ...(withChildren ? getChildOfCategory(category, toList(categories)) : [])];
    return toList(tracks).filter((track) => wanted.some(({ _id }) => track._categoryIds?.includes(_id)));
  },
);

export const filterTracksStats = memo((searchText: Maybe<string>, userGroupId: Maybe<Id>, tracks: CreatorTracks) =>
  toList(tracks).filter(
    ({ title, _userGroupIds }) =>
      searchEqual(title, searchText) && (!userGroupId || _userGroupIds?.includes(userGroupId)),
  ),
);

export const getMultiSelectTracksOptions = memo((tracks: CreatorTracks) =>
  getOptionsList({ list: tracks, valueGetter: ({ _id }) => _id, labelGetter: ({ title }) => title }),
);

/** The highest rank first. */
export const sortSubtracksByRank = (subTracks: Collection<SubTrack>) =>
  sortByNumber(toList(subTracks), ({ rank }) => rank);

/** For the keys of grouped lessons: "default" comes last. */
export function sortTrackGroupComparator(a: string, b: string) {
  const first = a.trim().toLowerCase();
  const second = b.trim().toLowerCase();
  if (second === 'default') return -1;
  return first === 'default' || first > second ? 1 : -1;
}

// Catalogues: each department has one, and so has the main account.

export const getCatalogTrack = (tracks: CreatorTracks, group?: Maybe<CreatorGroupNode>) =>
  toList(tracks).find((track) => {
    const owners = [track.creatorGroup?._id, track._creatorGroupId];
    return isCatalogTrack(track) && (group ? owners.includes(group._id) : !owners.some(Boolean));
  });

export const hasAnyCatalogTrack = getCatalogTrack;

export const getCreatorGroupsCatalogTracksByCreatorGroupId = memo(
  (tracks: CreatorTracks, groups: Selection): ById<CreatorTrack> =>
    Object.fromEntries(
      toList(groups).flatMap(({ _id }) => {
        const catalog = toList(tracks).find((track) => isCatalogTrack(track) && track.creatorGroup?._id === _id);
        return catalog ? [[_id, catalog]] : [];
      }),
    ),
);

export const getActiveCreatorGroupsCatalogTracksForLesson = memo(
  (tracks: CreatorTracks, lesson: Maybe<CreatorLesson>) =>
    toList(tracks).filter(({ _id }) => lesson?._accessingCatalogTrackIds?.includes(_id)),
);

export const isAnyActingCreatorGroupParentCatalogTrackActive = (lesson: CreatorLesson, tracks: CreatorTracks) =>
  toList(tracks).some((track) => lessonIsInTrack(lesson, track));

/** What saving a lesson's choice of tracks changes. A track that is not among `tracks` is left alone. */
export function getTrackUpdatesForLesson(
  tracks: CreatorTracks,
  lesson: CreatorLesson,
  selectedTrackIds: Maybe<readonly Id[]>,
  editedLesson?: Maybe<CreatorLesson>,
) {
  const knownIds = new Set<Maybe<Id>>(toList(tracks).map(({ _id }) => _id));
  const current = toList(lesson._accessingTrackIds).filter((id) => knownIds.has(id));
  const selected = toList(selectedTrackIds).filter((id) => knownIds.has(id));
  return {
    trackIdsToAdd: selected.filter((id) => !current.includes(id)),
    trackIdsToRemove: current.filter((id) => !selected.includes(id)),
    modifiedTrackOrgs: toList(editedLesson?._trackOrganization).filter(
      (place) => knownIds.has(place._trackId) && hasMoved(lesson, place),
    ),
  };
}

function hasMoved(lesson: CreatorLesson, place: TrackOrganization) {
  const before = lesson._trackOrganization?.find(({ _trackId }) => _trackId === place._trackId);
  return Object.entries(place).some(([field, value]) => !isDeepEqual(value, getIn(before, [field])));
}
