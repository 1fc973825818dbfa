import dayjs from 'dayjs';
import { compact } from '#/models/helpers/collections';
import { type DateValue, toTime } from '#/models/helpers/dates';
import type { Tip } from './tip';
import { getTipContent, getTipTitle } from './tipContent';
import { getTipsTimeline, getTotalDuration } from './video/timelineParts';
import { getTipVideoMetaData } from './video/videoData';

// What cards and the viewer say about a tip.

export const getTipsAuthorInfos = (tip?: Tip) => tip?.author;

/** The alias, else the full name. Half a name is not shown. */
export function getTipsAuthor(tip?: Tip) {
  const { alias, firstname, lastname } = tip?.author ?? {};
  return alias || (firstname && lastname ? `${firstname} ${lastname}` : '');
}

/** `addOne` counts the viewing that is under way. */
export const getTipNbView = (tip?: Tip, addOne = false) => (tip ? (tip.metrics?.views ?? 0) + Number(addOne) : 0);

export const getTipNbrOfLikes = (tip?: Tip) => tip?.metrics?.likes ?? 0;

export const getTipNbrOfUsefulls = (tip?: Tip) => tip?.metrics?.usefulls ?? 0;

export const getTipTotalMoods = (tip?: Tip) => getTipNbrOfLikes(tip) + getTipNbrOfUsefulls(tip);

export const getTipFormatedCreationDate = (tip?: Tip) => formatLatest(tip?.createdAt);

export const getFormatedTipsCreatedAt = (tip?: Tip) => formatLatest(tip?.createdAt, tip?.localCreatedAt);

export const getFormatedTipsUpdatedAt = (tip?: Tip) => formatLatest(tip?.updatedAt, tip?.localUpdatedAt);

/** In milliseconds: as the server measured it, else the sum of the parts. */
export const getTipVideoDuration = (tip?: Tip) =>
  getTipVideoMetaData(tip)?.duration ?? getTotalDuration(getTipsTimeline(tip));

/** Nothing for a tip without a video, where its namesake in `video/overlays.ts` gives an empty list. */
export const getTipVideoOverlays = (tip?: Tip) => getTipVideoMetaData(tip)?.overlays;

/** How many seconds it takes to read the title and the content. */
export const getTipNotionLectureTime = (tip?: Tip) =>
  getStringDuration(getTipTitle(tip)) + getStringDuration(getTipContent(tip));

/** About 200 words a minute, counted in characters for the languages that are written without blanks. */
const CHARACTERS_PER_SECOND = 20;

const getStringDuration = (text: string) => Math.ceil(text.trim().length / CHARACTERS_PER_SECOND);

function formatLatest(...dates: (DateValue | undefined)[]) {
  const times = compact(dates).map(toTime);
  return times.length > 0 ? dayjs(Math.max(...times)).format('LLL') : undefined;
}
