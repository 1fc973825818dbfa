import { type Collection, toList, toListMemo } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { matchSearchValue } from '#/models/helpers/search';
import { getI18nValueForCurrentLang } from '#/models/helpers/translatedValues';
import { getTrackImage } from '#/models/tracks/trackFields';
import type { Id, Maybe } from '#/models/types';
import { NO_CREATOR_GROUP } from '../creatorGroupTree';
import type { CreatorLesson } from '../creatorLesson';
import { type CreatorTracks, filterLessonsFromTrackId } from '../lessons/lessonFilters';
import type { CreatorTrack } from './creatorTrack';
import { type Direction, sortRows } from './sortRows';

export type TrackRow = ReturnType<typeof formatTracksDataTableData>[number];

export const getTracksDataTableData = memo(
  (
    tracks: CreatorTracks,
    searchText: Maybe<string>,
    creatorGroupId: Maybe<Id>,
    status: Maybe<string>,
    lessons: Collection<CreatorLesson>,
    fallbackDepartmentName: Maybe<string>,
    sortKey: keyof TrackRow,
    sortDirection: Direction,
    lang?: string,
  ) => {
    const shown = filterTracksDataTableData(tracks, searchText, creatorGroupId, status);
    const rows = formatTracksDataTableData(shown, lessons, fallbackDepartmentName, lang);
    return sortTracksDataTableData(rows, sortKey, sortDirection);
  },
);

/** Any `status` but "enabled" keeps the disabled tracks. */
export const filterTracksDataTableData = memo(
  (tracks: CreatorTracks, searchText?: Maybe<string>, creatorGroupId?: Maybe<Id>, status?: Maybe<string>) =>
    filterTracksByCreatorGroup(tracks, creatorGroupId).filter(
      (track) =>
        matchSearchValue({ obj: track, keyName: 'title', searchText }) &&
        (!status || (status === 'enabled') === !track.disabled),
    ),
);

export const filterTracksByCreatorGroup = memo((tracks: CreatorTracks, creatorGroupId?: Maybe<Id>) =>
  toList(tracks).filter((track) => matchTrackDepartment(track, creatorGroupId)),
);

export const formatTracksDataTableData = memo(
  (tracks: CreatorTracks, lessons: Collection<CreatorLesson>, fallbackDepartmentName?: Maybe<string>, lang?: string) =>
    toList(tracks).map((track) => ({
      track,
      icon: getTrackImage(track, 'mobile'),
      title: getI18nValueForCurrentLang({ source: track, keyName: 'title', lang }),
      department: track.creatorGroup?.name || fallbackDepartmentName || '-',
      groupAccessesNumber: track._userGroupIds?.length ?? 0,
      onlineCapsulesNumber: filterLessonsFromTrackId(toListMemo(lessons), track._id).length,
      subTracksNumber: track.subTracks?.length ?? 0,
    })),
);

export const sortTracksDataTableData = memo((rows: readonly TrackRow[], key: keyof TrackRow, direction: Direction) =>
  sortRows(rows, key, direction),
);

const matchTrackDepartment = ({ creatorGroup }: CreatorTrack, creatorGroupId: Maybe<Id>) =>
  !creatorGroupId || creatorGroupId === (creatorGroup?._id ?? NO_CREATOR_GROUP);
