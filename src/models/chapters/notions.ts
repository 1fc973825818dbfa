import { EMPTY_LIST, EMPTY_MAP } from '#/models/helpers/collections';
import type { Maybe } from '#/models/types';
import type { Notion } from './chapter';
import type { Slide, TodoList, VideoType } from './pageContents';

export const getNotionName = (notion: Maybe<Notion>) => notion?.name;

export const getNotionContent = (notion: Maybe<Notion>) => notion?.content;

export const getNotionType = (notion: Maybe<Notion>) => notion?.type;

export const getNotionScormIndexName = (notion: Maybe<Notion>) => notion?.scormContent?.indexName;

export const getNotionTodoList = (notion: Maybe<Notion>): TodoList => notion?.todoList ?? EMPTY_MAP;

export const getNotionSlideshow = (notion: Maybe<Notion>): readonly Slide[] => notion?.slideshow ?? EMPTY_LIST;

export const getNotionFlashCards = (notion: Maybe<Notion>) => notion?.flashCards;

export const getNotionFirstFlashCards = (notion: Maybe<Notion>) => notion?.flashCards?.[0];

export const getNotionAudioUrl = (notion: Maybe<Notion>) => notion?.audio?.[0]?.value;

export const getNotionAudioDuration = (notion: Maybe<Notion>) => notion?.audio?.[0]?.duration;

export const hasVideo = (notion: Maybe<Notion>) => Boolean(notion?.video?.length);

export const getNotionVideos = (notion: Maybe<Notion>) => notion?.video;

export const getNotionFirstVideo = (notion: Maybe<Notion>) => notion?.video?.[0];

export const getNotionVideoRatio = (notion: Maybe<Notion>) => getNotionFirstVideo(notion)?.ratio;

export const getNotionVideoSubtitles = (notion: Maybe<Notion>) => getNotionFirstVideo(notion)?.videoMetaData?.subtitles;

export const getNotionYoutubeVideoId = (notion: Maybe<Notion>) => getVideoOfType(notion, 'youtube');

export const getNotionVimeoVideoId = (notion: Maybe<Notion>) => getVideoOfType(notion, 'vimeo');

export const getNotionVideoUrl = (notion: Maybe<Notion>) => getVideoOfType(notion, 'generic');

/** The host of these videos wants the token in the address, so the result must be neither cached nor stored. */
export function getNotionLibcastUrl(notion: Maybe<Notion>, accessToken: Maybe<string>): string | undefined {
  const url = getVideoOfType(notion, 'libcast');
  return url ? `${url}?access_token=${encodeURIComponent(accessToken ?? '')}` : undefined;
}

/** The id or the address of the notion's first video of that type. */
export const getVideoOfType = (notion: Maybe<Notion>, type: VideoType) =>
  notion?.video?.find((video) => video.type === type)?.value;

/** The names and texts of the notion and its pages, each after a blank. */
export function getNotionFullTextContent(notion: Maybe<Notion>): string {
  const ownTexts = [notion?.name, notion?.content].filter(Boolean);
  const pageTexts = notion?.contentPages?.map(getNotionFullTextContent) ?? [];
  return [...ownTexts, ...pageTexts].map((text) => ` ${text}`).join('');
}
