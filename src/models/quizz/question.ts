import type { Id, Translations, TypedImage } from '#/models/types';

export const QUESTION_TYPES = {
  SIMPLE: 'simple',
  MULTIPLE: 'multiple',
  TRUEFALSE: 'truefalse',
  SWIPECARDS: 'swipecards',
  ORDER: 'order',
  IMAGE_MAP: 'image-map',
  GAP_FILL: 'gap-fill',
  SATISFACTION: 'satisfaction',
  EVALUATION: 'evaluation',
  FREE_NUMBER: 'free-number',
  FREE_TEXT: 'free-text',
} as const;

export type QuestionType = (typeof QUESTION_TYPES)[keyof typeof QUESTION_TYPES];

export const QUESTION_TYPES_WITHOUT_TITLE: ReadonlySet<QuestionType | undefined> = new Set([
  QUESTION_TYPES.GAP_FILL,
  QUESTION_TYPES.SWIPECARDS,
]);

export const QUESTION_CHOICE_ORDER_TYPES = { ORDERED: 'ordered', RANDOM: 'random' } as const;

export const IGapType = {
  WORDSET_LEGACY: 'wordset',
  WORDSET: 'text',
  FREE_TEXT: 'free-text',
  FREE_NUMBER: 'free-number',
} as const;

export type GapType = (typeof IGapType)[keyof typeof IGapType];

/** Gaps that are answered by typing. */
export const FREE_VALUE_GAP_TYPES: ReadonlySet<GapType | undefined> = new Set([
  IGapType.FREE_TEXT,
  IGapType.FREE_NUMBER,
]);

/** Gaps that are answered by picking a word. */
export const WORDSET_GAP_TYPES: ReadonlySet<GapType | undefined> = new Set([IGapType.WORDSET, IGapType.WORDSET_LEGACY]);

/** The zones of an image map: one to tap, or one whose name is typed. */
export const POINT_TYPE = { CHOICE: 'choice-ref', FREE_TEXT: 'free-text' } as const;

export type Question = {
  readonly _id: Id;
  readonly type?: QuestionType;
  /** Markdown. */
  readonly title?: string;
  readonly title_i18n?: Translations;
  readonly titleDraftRawContent?: unknown;
  readonly titleDraftRawContent_i18n?: Translations<unknown>;
  readonly icons?: readonly TypedImage[];
  readonly icons_i18n?: Translations<readonly TypedImage[]>;
  /** "image" when the choices are pictures. */
  readonly contentType?: string;
  /** For an order question, in the right order. */
  readonly choices?: readonly Choice[];
  readonly choicesOrderType?: (typeof QUESTION_CHOICE_ORDER_TYPES)[keyof typeof QUESTION_CHOICE_ORDER_TYPES];
  readonly swipeCards?: SwipeCards;
  readonly gapFill?: GapFill;
  readonly freeNumber?: FreeNumber;
  readonly freeText?: FreeText;
  /** How many mistakes end an image map; absent or 0 means one. */
  readonly allowedAttempt?: number;
  readonly explanation?: string;
  readonly explanation_i18n?: Translations;
  readonly explanationDraftRawContent?: unknown;
  readonly explanationDraftRawContent_i18n?: Translations<unknown>;
  readonly explanationIsCompulsory?: boolean;
  /** The time limit, in milliseconds. */
  readonly maxDelay?: number;
  readonly areBonusPointsEnabled?: boolean;
  /** Set on the questions of surveys and diagnostics. */
  readonly survey?: boolean;
};

export type Choice = {
  readonly _id?: Id;
  /** Identifies the choice within its question. True is 0 and False is 1; the steps of a scale count from 1. */
  readonly value: number;
  readonly name?: string;
  readonly name_i18n?: Translations;
  readonly label?: string;
  readonly label_i18n?: Translations;
  readonly good?: boolean;
  readonly icons?: readonly TypedImage[];
  readonly icons_i18n?: Translations<readonly TypedImage[]>;
  readonly diagnosticInfos?: readonly DiagnosticInfo[];
  readonly position?: Position;
};

export type DiagnosticInfo = { readonly _themeId?: Id; readonly _axisId?: Id; readonly points?: number };

/**
 * A rectangle on an image map, from its top left corner; a mere tap has no size. Questions store it as fractions of
 * the image's side, from 0 to 1.
 */
export type Position = {
  readonly top: number;
  readonly left: number;
  readonly width?: number;
  readonly height?: number;
};

export type SwipeCards = {
  /** The upper answer, then the lower one. */
  readonly choices?: readonly Choice[];
  readonly cards?: readonly SwipeCard[];
};

export type SwipeCard = {
  readonly _id?: Id;
  readonly name?: string;
  readonly name_i18n?: Translations;
  /** The answer that the card belongs to: 0 or 1. */
  readonly choice?: number;
  readonly contentType?: string;
  readonly icons?: readonly TypedImage[];
  readonly icons_i18n?: Translations<readonly TypedImage[]>;
};

export type GapFill = {
  /** Each gap stands in it as "$[gap-start](tag)[gap-end]". */
  readonly text?: string;
  readonly text_i18n?: Translations;
  readonly gaps?: readonly Gap[];
};

export type Gap = {
  readonly tag: string;
  readonly type?: GapType;
  readonly choices?: readonly GapChoice[];
  readonly freeText?: FreeText;
  readonly freeNumber?: FreeNumber;
};

export type GapChoice = Choice & { readonly type?: GapType };

export type FreeNumber = {
  /** The unit. */
  readonly label?: string;
  readonly label_i18n?: Translations;
  readonly value?: number;
  /** How far from `value` an answer may lie. */
  readonly validationRange?: number;
};

export type FreeText = { readonly label?: string; readonly acceptedAnswers?: readonly AcceptedAnswer[] };

export type AcceptedAnswer = {
  readonly _id?: Id;
  readonly value?: string;
  /** On an image map, the accepted answers that share a position make one zone. */
  readonly position?: Position;
};
