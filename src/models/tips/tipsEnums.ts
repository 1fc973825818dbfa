/*
 * Holds the fixed values that describe tips, from types and statuses to metrics, layouts and
 * colours. The enums are declared `as const`, so the union types follow from their values and
 * widen when one is added. The strings are compared with those in tips and in the organisation's
 * rules, so renaming one stops it from matching data that holds the old one.
 */
import type { TipsTypeConfig } from '#/models/design/memberConfig';
import type { ValueOf } from '#/models/types';

export const TIPS_TYPE = {
  /** A video tip. */
  TIPS: 'tips',
  INFORMATION: 'information',
  QUESTION: 'question',
  PODCAST: 'podcast',
} as const;
export type TipsType = ValueOf<typeof TIPS_TYPE>;

/**
 * A tip's `status` may also be "validated", which is not listed here because only the server
 * writes it.
 */
export const TIPS_STATUS = { DRAFT: 'draft', COMPLETED: 'completed' } as const;
export type TipsStatus = ValueOf<typeof TIPS_STATUS>;

/**
 * Belongs to `validationStatus`, a separate field from `status`, although both can read
 * "validated".
 */
export const TIPS_VALIDATION_STATUS = { PENDING: 'pending', VALIDATED: 'validated', REFUSED: 'refused' } as const;
export type TipsValidationStatus = ValueOf<typeof TIPS_VALIDATION_STATUS>;

export const TIPS_ASSETS_TYPES = { VIDEO_GENERIC: 'video-generic' } as const;

export const UPLOAD_TYPES = { VIDEO_ASSET: 'video-asset', NOTION_IMAGE: 'notion-image' } as const;
export type UploadType = ValueOf<typeof UPLOAD_TYPES>;

/**
 * The two mood counts must keep the form mood plus "s", because `getAccurateTipsMetrics` builds
 * its keys that way.
 */
export const TIPS_METRICS = { SHARES: 'shares', VIEWS: 'views', LIKES: 'likes', USEFULLS: 'usefulls' } as const;
export type TipMetric = ValueOf<typeof TIPS_METRICS>;

export const LAYOUT_MODELS = {
  /** For a text over the moving picture. */
  OVERLAYS: {
    SIMPLE_TOP: 'simple-top',
    SIMPLE_BOTTOM: 'simple-bottom',
    LEFT_WITH_BOX: 'left-with-box',
    GRADIENT_BOTTOM: 'gradient-bottom',
    BOX_WITH_BARS: 'box-with-bars',
    SURROUNDED_TEXT: 'surrounded-text',
  },
  /** For the text of a pause. */
  INSERTS: {
    FULL_SHADOW: 'full-shadow',
    WHITE_TRANSPARENT_BOX: 'white-transparent-box',
    FULL_PRIMARY_COLOR_BOX: 'full-primary-color-box',
  },
} as const;
export type LayoutModel = ValueOf<typeof LAYOUT_MODELS.OVERLAYS> | ValueOf<typeof LAYOUT_MODELS.INSERTS>;

const PART_COLORS = [
  'rgb(15,120,229)',
  'rgb(201,175,25)',
  'rgb(118,62,202)',
  'rgb(83,207,98)',
  'rgb(206,47,117)',
  'rgb(18,235,216)',
  'rgb(175,87,52)',
  'rgb(33,87,0)',
  'rgb(168,130,126)',
  'rgb(177,165,60)',
  'rgb(64,1,119)',
  'rgb(94,122,129)',
];

/**
 * The twelve colours twice over, so index 12 gives the first one again. Indexes run from 0 to 23,
 * and beyond that a lookup gives undefined.
 */
export const TIPS_TIMELINE_COLORS: readonly string[] = [...PART_COLORS, ...PART_COLORS];

/** For an organisation that has configured nothing: every type is off. */
export const DEFAULT_TIPS_TYPE_CONFIGS: readonly TipsTypeConfig[] = [
  TIPS_TYPE.TIPS,
  TIPS_TYPE.INFORMATION,
  TIPS_TYPE.QUESTION,
].map((tipType) => ({ tipType, _restrictedUserGroupIds: [], requireValidation: false, isTipTypeEnabled: false }));
