/*
 * Builds edited lessons for what a page shows or plays: video, sound, web content, tasks, H5P data
 * and a 3D model. Most edits go through `onPage`, which takes loose values, or `atPage`, which
 * takes one object; their callbacks give the fields to change, or a function from the present page
 * to those fields. The edits of a video address and of web content call `withPage` themselves and
 * hand the result to `updateLocalLesson`. Video and sound are lists, but only entry 0 is edited.
 */
import type { ContentPage } from '#/models/chapters/chapter';
import type {
  Audio,
  H5pData,
  TodoTask,
  Video,
  VideoMetaData,
  VideoType,
  WebContentMetadata,
} from '#/models/chapters/pageContents';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { withPage } from '#/models/creator/editor/addresses';
import { type Change, change, changeAt } from '#/models/creator/editor/change';
import { removeFromList } from '#/models/creator/editor/lists';
import type { Id, TypedImage } from '#/models/types';
import { atPage, onPage, setterOf } from './edits';
import { updateLocalLesson } from './updateLocalLesson';

// Video

type Subtitling = Pick<VideoMetaData, 'subtitles' | 'subtitleEnabled' | 'subtitleGenerationStatus'>;

/**
 * The video's type decides what is used: `channelId` and `isPlayerUrl` for Vimeo, the subtitle
 * fields for the rest.
 */
type VideoDetails = Subtitling & { readonly channelId?: string; readonly isPlayerUrl?: boolean };

/** A video takes the place of the page's picture. Without an address, the page's video is removed. */
export function updateNotionVideoUrl(
  lesson: CreatorLesson,
  notionIndex: number,
  mediaId: Id | undefined,
  videoUrl: string | undefined,
  contentPageIndex?: number,
  type?: VideoType,
  coverImageUrl?: string,
  details: VideoDetails = {},
) {
  // A call without a type also takes the subtitle branch. There the result is undefined when no
  // subtitle field has a value.
  const videoMetaData =
    type === 'vimeo'
      ? { vimeoMetaData: { videoUrl, channelId: details.channelId, isPlayerUrl: Boolean(details.isPlayerUrl) } }
      : getSubtitling(details);
  // Starts from an empty object, not from the page's present video, so a duration or subtitles set
  // earlier do not carry over to the new address.
  const video = change<Video>({}, { type, value: videoUrl, coverImageUrl, _mediaId: mediaId, videoMetaData });
  // `icons` is named only when a video comes in. Removing a video therefore leaves the picture
  // fields alone, and an empty address counts as none.
  const fields = videoUrl ? { video: [video], icons: undefined } : { video: [] };
  return updateLocalLesson(withPage({ lesson, notionIndex, contentPageIndex }, fields));
}

export const updateNotionVideoDuration = onPage((duration: number) => inVideoMetaData({ duration }));

/**
 * Values that are all empty change nothing, so this cannot clear subtitles: `{ subtitleEnabled:
 * false }` alone gives `{}`, while the same with `subtitles` filled in writes all three fields.
 */
export const updateNotionVideoSubtitles = atPage((given: Subtitling) => {
  const subtitling = getSubtitling(given);
  return subtitling ? inVideoMetaData(subtitling) : {};
});

// Sound

export const updateChapterContentAudio = onPage((value: string, duration?: number) => inAudio({ value, duration }));
export const updatePodcastCoverImage = onPage((coverImages: readonly TypedImage[]) => inAudio({ coverImages }));
/**
 * Takes out entry 0, the one that `inAudio` edits.
 */
export const removeChapterContentAudio = onPage(() => ({ audio }) => ({ audio: removeFromList(audio, 0) }));

// Other kinds

/** Content that reports its own results makes the whole lesson rely on them. */
export function updateChapterContentUrl(
  lesson: CreatorLesson,
  notionIndex: number,
  contentPageIndex: number | undefined,
  webContentUrl: string,
  given?: WebContentMetadata | null,
) {
  // Null and a missing argument both get this default, which leaves the lesson's own flag
  // untouched.
  const metadata = given ?? { isSecure: false, xframeOptionsAllowed: true };
  // A true flag moves from the page's metadata up to the lesson. A false one stays in the page's
  // metadata and does not reset a lesson that already relies on external results.
  const { useExternalResults, ...ofPage } = metadata;
  const edited = withPage(
    { lesson, notionIndex, contentPageIndex },
    { webContentUrl, webContentMetadata: useExternalResults ? ofPage : metadata },
  );
  return updateLocalLesson(useExternalResults ? { ...edited, useExternalResults } : edited);
}

/**
 * Spreading the old list keeps its other fields; missing tasks become an empty list.
 */
export const updateNotionTodoListTasks = atPage(({ tasks }: { tasks?: readonly TodoTask[] }) => ({ todoList }) => ({
  todoList: { ...todoList, tasks: tasks ?? [] },
}));

export const updateNotionH5PData = atPage(({ data }: { data?: H5pData }) => ({ h5pData: data ?? {} }));

export const updateModel3dConfig = onPage(setterOf<ContentPage>()('model3dConfig'));

/** All three fields, or nothing when none of them has a value. */
const getSubtitling = ({ subtitles, subtitleEnabled, subtitleGenerationStatus }: Subtitling) =>
  subtitles || subtitleEnabled || subtitleGenerationStatus
    ? { subtitles, subtitleEnabled, subtitleGenerationStatus }
    : undefined;

/**
 * Goes down from page to first video to its metadata and changes only the given fields, so a new
 * duration leaves the subtitles in place.
 */
const inVideoMetaData =
  (fields: VideoMetaData): Change<ContentPage> =>
  ({ video }) => ({
    video: changeAt(video, 0, ({ videoMetaData }) => ({ videoMetaData: change(videoMetaData, fields) })),
  });

/**
 * Changes only the given fields of the first sound, so new cover images keep its address.
 */
const inAudio =
  (fields: Audio): Change<ContentPage> =>
  ({ audio }) => ({ audio: changeAt(audio, 0, fields) });
