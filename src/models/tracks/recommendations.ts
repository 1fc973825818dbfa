import { type Collection, compact, indexBy, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import { activeLessonSelector } from '#/models/lessons/activeLessons';
import type { Actives } from '#/models/lessons/availability';
import type { Lessons } from '#/models/lessons/lesson';
import { getLessonsOfTrack } from '#/models/lessons/lists/filters';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';
import { getTrackList, getTracks } from './selectors';
import type { Track, TrackRecommendation, Tracks } from './track';
import { isTrackAchieved } from './trackContent';

export type CurrentRecommendation = TrackRecommendation & { readonly _trackId: Id };

type Recommendations = readonly CurrentRecommendation[];

const PREVIEW_SIZE = 2;

/** By track id, what is recommended to the learner now and still has a lesson to do. */
export const getTrackRecommendations = createSelector(
  [getTrackList, (state: RootState) => state.userGroups.userGroups, getAllAvailableLessons],
  (tracks, groups, lessons): ById<CurrentRecommendation> => {
    const current = tracks.flatMap((track) => {
      const recommendation = findCurrent(track, groups, Date.now());
      return recommendation && !isTrackAchieved(track._id, lessons) ? { ...recommendation, _trackId: track._id } : [];
    });
    return indexBy(current, '_trackId');
  },
);

export const filterMandatoryTracks = memo(
  (recommendations: Collection<CurrentRecommendation>): Recommendations => toList(recommendations).filter(isMandatory),
);

export const filterHotTopicTracks = memo(
  (recommendations: Collection<CurrentRecommendation>): Recommendations =>
    toList(recommendations).filter((recommendation) => !isMandatory(recommendation)),
);

export const getStartedTracks = memo(
  (recommendations: Collection<CurrentRecommendation>, lessons: Lessons, actives: Actives): Recommendations =>
    toList(recommendations).filter(({ _trackId }) =>
      getLessonsOfTrack(lessons, _trackId).some((lesson) => lesson.lessonAchieved || actives[lesson._id]),
    ),
);

const getStartedRecommendations = (state: RootState) =>
  getStartedTracks(getTrackRecommendations(state), getAllAvailableLessons(state), activeLessonSelector(state));

/** Two at most, drawn at random: one of each kind where there are both, and started ones before others. */
export const filterTrackRecommendationsForPreview = createSelector(
  [getTrackRecommendations, getStartedRecommendations],
  (recommendations, started): Recommendations => {
    const all = toList(recommendations);
    if (all.length <= PREVIEW_SIZE) return all;

    const choose = (among: Recommendations) => pick(among.filter((one) => started.includes(one))) ?? pick(among);
    const mandatory = choose(filterMandatoryTracks(all));
    const hotTopic = choose(filterHotTopicTracks(all));
    if (mandatory && hotTopic) return [mandatory, hotTopic];
    const first = mandatory ?? hotTopic;
    return compact([first, pick(all.filter((other) => other !== first))]);
  },
);

/** Mandatory ones first; within each kind, the started ones. */
export const sortRecommendTracksByMandatory = createSelector(
  [getTrackRecommendations, getStartedRecommendations],
  (recommendations, started): Recommendations => {
    const startedFirst = [...new Set([...started, ...toList(recommendations)])];
    return [...filterMandatoryTracks(startedFirst), ...filterHotTopicTracks(startedFirst)];
  },
);

export const getPreviewTracksRecommandationList = createSelector(
  [filterTrackRecommendationsForPreview, getTracks],
  toTracks,
);

export const getRecommandedTracksSortByMandatory = createSelector(
  [sortRecommendTracksByMandatory, getTracks],
  toTracks,
);

function toTracks(recommendations: Recommendations, tracks: ById<Track>): Tracks {
  return compact(recommendations.map(({ _trackId }) => tracks[_trackId]));
}

function findCurrent(track: Track, groups: ById<unknown>, now: number) {
  const current = compact(track._recommendedUserGroupIds).filter(
    ({ _userGroupIds, startDate, endDate }) =>
      _userGroupIds?.some((id) => groups[id]) && now > toTime(startDate) && (!endDate || now < toTime(endDate)),
  );
  return current.find(isMandatory) ?? current[0];
}

const isMandatory = ({ endDate }: TrackRecommendation) => !endDate;

const pick = (among: Recommendations): CurrentRecommendation | undefined =>
  among[Math.floor(Math.random() * among.length)];
