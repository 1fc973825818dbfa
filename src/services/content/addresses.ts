/*
 * Builds addresses that carry the access token in their query, for a document reader and for video
 * subtitles. Values placed in a query go through `encode`, so that a character such as `&` cannot
 * end a parameter early.
 */
import { APP_INTEGRATION_TYPE, type IntegrationType } from '#/models/launch/integrationTypes';
import type { Id, Maybe } from '#/models/types';
import type { TextTrack } from '#/platform/video/VideoView';
import { getApiUrl } from '../api';
import { path } from '../request/path';

// What a player or a web view opens by itself. These addresses hold the token: never show, store or report them.

export const getDocsReaderUrl = ({ docUrl, accessToken }: { docUrl: string; accessToken: Maybe<string> }) =>
  `${getApiUrl()}/user/docs-reader?docUrl=${encode(docUrl)}&access_token=${encode(accessToken)}`;

type Subtitles = {
  readonly locale?: string;
  /** Only says whether there are any. */
  readonly subtitles?: string;
  readonly lessonId?: Id;
  readonly notionId?: Id;
  readonly contentPageIndex?: number;
  readonly accessToken: Maybe<string>;
  readonly integrationType?: IntegrationType;
};

/**
 * Gives null when the video has no subtitles or no page address results. For lesson `a`, chapter
 * `b` and no page index, the page is `/user/lessons/a/chapters/b/contentPage/0`, or the same under
 * `/preview` in a preview.
 */
export function buildTextTrack(video: Subtitles): readonly TextTrack[] | null {
  const { locale = 'en', lessonId = '', notionId = '', contentPageIndex = 0 } = video;
  const scope = video.integrationType === APP_INTEGRATION_TYPE.PREVIEW ? 'preview' : 'user';
  const page = path`/${scope}/lessons/${lessonId}/chapters/${notionId}/contentPage/${contentPageIndex}`.encoded;
  if (!video.subtitles || !page) return null;
  const uri = `${getApiUrl()}${page}/subtitles.vtt?access_token=${encode(video.accessToken)}&locale=${encode(locale)}`;
  return [{ uri, type: 'text/vtt', language: locale, title: `Text ${locale}` }];
}

/**
 * A missing value becomes an empty parameter. Without the fallback, `encodeURIComponent` would
 * write the word `undefined` or `null` into the address.
 */
const encode = (value: Maybe<string>) => encodeURIComponent(value ?? '');
