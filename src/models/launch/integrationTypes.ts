/** The ways in which a host (an LMS, a web page, the back office) can embed the app. */
export const APP_INTEGRATION_TYPE = {
  SCO: 'sco',
  SCO_LESSON: 'sco-lesson',
  SCO_LESSON_STANDALONE: 'sco-lesson-standalone',
  SCO_CATEGORY: 'sco-category',
  MSCO_CATEGROY: 'msco-category',
  SCO_TRACK: 'sco-track',
  SCO_TRACK_STANDALONE: 'sco-track-standalone',
  TSCO_TRACK: 'tsco-track',
  PREVIEW: 'preview',
  PREVIEW_STANDALONE: 'preview-standalone',
  LMS: 'lms',
  WEB_CAPSULED_LOCKED: 'web-capsule-locked',
  WEB_TRACK_LOCKED: 'web-track-locked',
} as const;

export type IntegrationType = (typeof APP_INTEGRATION_TYPE)[keyof typeof APP_INTEGRATION_TYPE];

/** A set that can be asked about a plain launch too, which has no integration type. */
export type IntegrationTypes = readonly (IntegrationType | undefined)[];

export const LMS_LIKE_INTEGRATION_TYPES: IntegrationTypes = Object.values(APP_INTEGRATION_TYPE).filter(
  (type) => type !== 'preview-standalone' && type !== 'web-capsule-locked',
);

export const LESSON_LOCKED_INTEGRATION_TYPE: IntegrationTypes = [
  'sco-lesson',
  'sco-lesson-standalone',
  'web-capsule-locked',
  'preview',
];

/** Launches that bring their own data and talk to no server. */
export const STANDALONE_INTEGRATION_TYPE: IntegrationTypes = ['sco-lesson-standalone', 'sco-track-standalone'];

export const PREVIEW_INTEGRATION_TYPE: IntegrationTypes = ['preview', 'preview-standalone'];
