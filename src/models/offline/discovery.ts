/*
 * Collects the addresses of the media that lessons, tracks, designs, profiles and avatars use, as
 * entries for the download queue. Each exported function chooses the owners, a priority and a
 * walk, and hands them to `discover`. That calls the walk once for each owner with an `add`
 * callback, which turns every address into an entry in that owner's name. Entries keep the order
 * of the walk, and an address that is met twice gives two entries; `enqueue` merges them.
 */
import type { Chapter, ContentPage } from '#/models/chapters/chapter';
import type { MemberConfig } from '#/models/design/memberConfig';
import type { Lesson } from '#/models/lessons/lesson';
import type { Quizz } from '#/models/quizz/quizz';
import type { Track } from '#/models/tracks/track';
import type { Id, TypedImage } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { getUserProfilePicture } from '#/models/user/userRules';
import { type Collection, toList } from '../helpers/collections';
import { MediaImageType } from './mediaTypes';
import { getExtensionFromMimeType } from './mimeTypes';
import type { QueueEntry } from './offlineFile';

export type ImageOwner = { readonly _id: Id; readonly images?: readonly TypedImage[] };

/** The lessons that were updated longest ago come first. */
export function getFilesToDownloadInLessons(lessons: Collection<Lesson>): QueueEntry[] {
  // Dates are compared as strings, which follows time as long as they share one ISO format. A
  // lesson without a date counts as '' and so comes first. The spread gives the in-place sort a
  // copy to work on.
  const byAge = [...toList(lessons)].sort((a, b) => {
    const [first, second] = [a.lastUpdate ?? '', b.lastUpdate ?? ''];
    return first < second ? -1 : Number(first > second);
  });
  return discover(byAge, false, walkLesson);
}

export const getFilesToDownloadInSingleLesson = (lesson: Lesson, { priority = false } = {}) =>
  discover([lesson], priority, walkLesson);

/**
 * The chapters come apart from their lesson, so a bare id stands in as the owner of what they
 * contain.
 */
export const getFilesToDownloadInLessonChapters = ({
  lessonId,
  chapters,
}: {
  lessonId: Id;
  chapters: Collection<Chapter>;
}) =>
  discover([{ _id: lessonId }], false, (_, add) => {
    for (const chapter of toList(chapters)) walkChapter(chapter, add);
  });

export const getFilesToDownloadInTracks = (tracks: Collection<Track>) =>
  discover(tracks, true, (track, add) => walkImages(track.icons, add));

export const getFilesToDownloadInConfigs = (configs: Collection<MemberConfig>) =>
  discover(configs, true, ({ design }, add) => {
    // A logo is also taken in its original size, which other pictures are not.
    walkImages(design?.companyLogo, add, MediaImageType.ORIGINAL);
    add(design?.backgroundImageUrl, 'jpg');
  });

export const getFilesToDownloadInUserProfile = (profile: Partial<UserProfile> | undefined) =>
  discover(profile && [profile], true, (user, add) => add(getUserProfilePicture(user), 'jpg'));

export const getFilesToDownloadInAvatars = (avatars: Collection<ImageOwner>) =>
  discover(avatars, true, ({ images }, add) => {
    // The first low-resolution picture is enough; an avatar that has none is left out.
    const image = images?.find((candidate) => candidate?.type === MediaImageType.SITE_LOW_RES);
    if (image) add(image.url, extensionOf(image));
  });

type Add = (fileUrl: string | undefined, fileExtension: string) => void;

/** Runs inside a reducer over whole catalogues, so the walks add to one list and build none of their own. */
function discover<Owner extends { readonly _id?: Id }>(
  owners: Collection<Owner>,
  priority: boolean,
  walk: (owner: Owner, add: Add) => void,
): QueueEntry[] {
  const entries: QueueEntry[] = [];
  for (const owner of toList(owners)) {
    // One array serves all entries of an owner. `mergeByAddress` compares these arrays by
    // identity, and skips the union when one owner repeats an address.
    const ids = owner._id ? [owner._id] : [];
    walk(owner, (fileUrl, fileExtension) => {
      // Drops missing and empty addresses here, so that the walks can pass on optional fields
      // unchecked.
      if (fileUrl) entries.push({ fileUrl, fileExtension, ids, priority });
    });
  }
  return entries;
}

function walkLesson(lesson: Lesson, add: Add) {
  walkImages(lesson.icons, add);
  walkImages(lesson.images, add);
  for (const chapter of toList(lesson.chapters)) {
    walkChapter(chapter, add);
    walkQuizz(chapter.entryQuizz, add);
    walkQuizz(chapter.quizz, add);
  }
}

/**
 * A chapter is itself walked as a page, before the pages inside it. Its quizzes are left to
 * `walkLesson`.
 */
function walkChapter(chapter: Chapter, add: Add) {
  walkImages(chapter.iconsPreview, add);
  walkPage(chapter, add);
  for (const page of toList(chapter.contentPages)) walkPage(page, add);
}

/** "[](address)" is a picture and "[audio](address)" a sound. */
const MEDIA_LINK = /\[(audio)?\]\(([^)]+)\)/g;

function walkPage({ type, icons, content, video, audio, flashCards, slideshow }: ContentPage, add: Add) {
  walkImages(icons, add);
  // A cheap test that spares most plain texts the regular expression.
  if (content?.includes('](')) {
    for (const [, isAudio, url] of content.matchAll(MEDIA_LINK)) add(url, isAudio ? 'mp3' : 'jpg');
  }
  // Only the first medium counts, and only a generic one has a file to fetch; a "youtube" value is
  // passed over.
  if (type === 'video' && video?.[0]?.type === 'generic') add(video[0].value, 'mp4');
  if (type === 'podcast' && audio?.[0]?.type === 'generic') add(audio[0].value, 'mp3');
  for (const card of toList(flashCards)) {
    walkImages(card?.frontContent?.images, add);
    walkImages(card?.backContent?.images, add);
  }
  for (const slide of toList(slideshow)) walkImages(slide?.icons, add);
}

function walkQuizz(quizz: Quizz | undefined, add: Add) {
  for (const question of toList(quizz?.questions)) {
    walkImages(question?.icons, add);
    for (const choice of toList(question?.choices)) walkImages(choice?.icons, add);
    for (const card of toList(question?.swipeCards?.cards)) walkImages(card?.icons, add);
  }
}

function walkImages(images: readonly TypedImage[] | undefined, add: Add, extraType?: string) {
  if (!images) return;
  for (const image of images) {
    // A PNG data address carries its picture within itself, so there is nothing to download.
    if (!image?.type || !image.url || image.url.startsWith('data:image/png')) continue;
    // Without `extraType` the last comparison fails, as `type` is known to be set: of "original",
    // "site" and "small", only "site" is added.
    if (image.type === MediaImageType.SITE || image.type === MediaImageType.MOBILE || image.type === extraType) {
      add(image.url, extensionOf(image));
    }
  }
}

const extensionOf = (image: TypedImage) => getExtensionFromMimeType(image.mimetype) ?? 'jpg';
