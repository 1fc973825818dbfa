/*
 * Reads a lesson's places in tracks from `_trackOrganization`. Most of the lookups for one track
 * stop at the first entry with its id, so rank and selected sub-track come from the same entry;
 * `getSubTrackIds` takes all of them. The two list filters at the end compare sub-track ids alone,
 * whichever track an entry belongs to.
 */
import { compact } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { getSubTrack as getSubTrackById } from '#/models/tracks/subTracks';
import type { SubTrack, Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import type { Lesson, Lessons, TrackOrganization } from '../lesson';

type Entries = readonly TrackOrganization[] | undefined;

export const getTrackOrgForTrack = (entries: Entries, track: Track | undefined) => findEntry(entries, track?._id);

/**
 * Gives -1 both when there is no entry for the track and when either argument is missing.
 */
export const getTrackOrgIndexFromTrack = (entries: Entries, track: Track | undefined) =>
  entries && track ? entries.findIndex((entry) => entry?._trackId === track._id) : -1;

export const getLessonTrackOrgaData = (lesson: Lesson | undefined, trackId: Id | undefined) =>
  findEntry(lesson?._trackOrganization, trackId);

export const getSelectedSubTrackId = (lesson: Lesson | undefined, track: Track | undefined) =>
  getLessonTrackOrgaData(lesson, track?._id)?._subTrackId || undefined;

/** Of all the lesson's places in the track. */
export const getSubTrackIds = (lesson: Lesson, track: Track | undefined): readonly Id[] => {
  // Null entries fail this test, so the next line can read `_subTrackId` directly.
  const places = lesson._trackOrganization?.filter((entry) => track && entry?._trackId === track._id);
  // Two places in the same sub-track give its id once.
  return [...new Set(compact((places ?? []).map((entry) => entry._subTrackId)))];
};

export function getSubTrack(lesson: Lesson | undefined, track: Track | undefined) {
  const subTrackId = getSelectedSubTrackId(lesson, track);
  return subTrackId ? getSubTrackById(subTrackId, track) : undefined;
}

/**
 * A null rank becomes undefined, which lets `getLessonRank` fall back to the lesson's own rank. A
 * rank of 0 is kept and does not fall back.
 */
export const getRankFromTrackOrg = (lesson: Lesson | undefined, track: Track | undefined) =>
  getLessonTrackOrgaData(lesson, track?._id)?.rank ?? undefined;

/** A lesson has a rank only within a track: the one that the track gives it, else its own. */
export const getLessonRank = (lesson: Lesson | undefined, track: Track | undefined) =>
  track && (getRankFromTrackOrg(lesson, track) ?? lesson?.rank);

/**
 * Without a sub-track id no lesson matches, so the list is empty.
 */
export const getLessonsInSubTrack = memo(
  (lessons: Lessons | undefined, subTrackId: Id | undefined): Lessons =>
    lessons?.filter((lesson) => isInSubTrack(lesson, subTrackId)) ?? [],
);

/**
 * Without sub-tracks there is nothing to exclude, and all lessons stay.
 */
export const getLessonsNotInSubtracks = memo(
  (lessons: Lessons | undefined, subTracks: readonly SubTrack[] | undefined): Lessons =>
    lessons?.filter((lesson) => !subTracks?.some(({ _id }) => isInSubTrack(lesson, _id))) ?? [],
);

/**
 * The first match wins when a lesson has several places in the track. Entries can be null, hence
 * the `?.`.
 */
const findEntry = (entries: Entries, trackId: Id | undefined) =>
  trackId ? entries?.find((entry) => entry?._trackId === trackId) : undefined;

const isInSubTrack = (lesson: Lesson, subTrackId: Id | undefined) =>
  subTrackId && lesson._trackOrganization?.some((entry) => entry?._subTrackId === subTrackId);
