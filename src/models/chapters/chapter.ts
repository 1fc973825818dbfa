import type { Quizz } from '#/models/quizz/quizz';
import type { Id, Translations, TypedImage } from '#/models/types';
import type {
  Audio,
  DocumentContent,
  FlashCard,
  H5pData,
  Model3dConfig,
  Model3dMedia,
  ScormContent,
  Slide,
  TodoList,
  Video,
  WebContentMetadata,
} from './pageContents';

export const CONTENT_PAGE_TYPES = {
  STANDARD: 'standard',
  VIDEO: 'video',
  FLASHCARDS: 'flashCards',
  INFOGRAPHIE: 'infographie',
  WEB_CONTENT: 'web-content',
  SLIDESHOW: 'slideshow',
  SCORM_OFFLINE: 'scorm-offline',
  SCRATCH_CARD: 'scratch-card',
  EXTERNAL_WBT: 'external-wbt',
  DOCUMENT: 'document',
  PODCAST: 'podcast',
  TODO_LIST: 'todo-list',
  MODEL3D: 'model3d',
  H5P: 'h5p',
} as const;

export type ContentPageType = (typeof CONTENT_PAGE_TYPES)[keyof typeof CONTENT_PAGE_TYPES];

export const CONTENT_PAGES_TYPES_IN_ORDER: readonly ContentPageType[] = Object.values(CONTENT_PAGE_TYPES);

/** One page of a lesson. Its `type` says which of the content fields is shown. */
export type ContentPage = {
  /** Starts with "local-" until the server knows the page. */
  readonly _id: Id;
  readonly type?: ContentPageType | null;
  /** Its author means it to have content, whether or not a type is chosen yet. */
  readonly hasContent?: boolean;
  readonly name?: string;
  readonly name_i18n?: Translations;
  /** Markdown. */
  readonly content?: string;
  readonly content_i18n?: Translations;
  readonly contentDraftRawContent?: unknown;
  readonly contentDraftRawContent_i18n?: Translations<unknown>;
  readonly description?: string;
  readonly description_i18n?: Translations;
  readonly icons?: readonly TypedImage[];
  readonly icons_i18n?: Translations<readonly TypedImage[]>;
  readonly iconsPreview?: readonly TypedImage[];
  readonly iconsPreview_i18n?: Translations<readonly TypedImage[]>;
  /** No preview is taken from `icons`. */
  readonly iconsDisabled?: boolean;
  readonly iconCredits?: unknown;
  readonly legend?: string;
  readonly link?: string;
  readonly video?: readonly Video[];
  /** Runs parallel to `video`. */
  readonly video_i18n?: readonly Translations<Video>[];
  readonly audio?: readonly Audio[];
  readonly audio_i18n?: readonly Translations<Audio>[];
  readonly mustViewMediaContentFirstTime?: boolean;
  readonly flashCards?: readonly FlashCard[];
  readonly slideshow?: readonly Slide[];
  readonly todoList?: TodoList;
  readonly webContentUrl?: string;
  readonly webContentUrl_i18n?: Translations;
  readonly webContentMetadata?: WebContentMetadata;
  readonly documentContent?: DocumentContent;
  readonly documentContent_i18n?: Translations<DocumentContent>;
  readonly scormContent?: ScormContent;
  readonly scormContent_i18n?: Translations<ScormContent>;
  readonly h5pData?: H5pData;
  readonly model3dConfig?: Model3dConfig;
  readonly model3dMedia?: Model3dMedia;
  readonly model3dRemoteUrl?: string;
};

/**
 * A chapter is the first page of its sequence and holds the rest. Its pages are numbered from 1: page 0, or none, is
 * the chapter itself, and page n is `contentPages[n - 1]`.
 */
export type Chapter = ContentPage & {
  readonly _lessonId?: Id;
  /** Its place in the lesson, from 1. */
  readonly index?: number | null;
  readonly contentPages?: readonly ContentPage[];
  readonly entryQuizz?: Quizz;
  readonly quizz?: Quizz;
  /** Earned by succeeding in the chapter. */
  readonly points?: number;
  /** The share of right answers that makes a success; absent or 0 means a half. */
  readonly validationThreshold?: number;
  /** Seconds; replaces the estimate. */
  readonly overrideDuration?: number;
  /** Shown in place of `name`. */
  readonly mainTitle?: string;
  readonly mainTitle_i18n?: Translations;
  readonly backgroundSound?: Audio;
  readonly templateNotionId?: Id | null;
  /** Where it was imported from. */
  readonly source?: string;
};

/** A chapter or one of its pages: a page is a chapter without the chapter's own fields. */
export type Notion = Chapter;
