/** Where a medium is hosted. */
export const MEDIA_SERVICES = {
  LIBCAST: 'libcast',
  INTERNAL: 'internal',
  YOUTUBE: 'youtube',
  FILESTACK: 'filestack',
} as const;

export const MEDIA_TYPES = {
  IMAGE: 'image',
  VIDEO: 'video',
  AUDIO: 'audio',
  SCORM: 'scorm',
  PDF: 'pdf',
  PPT: 'ppt',
  MODEL3D: 'model3d',
  PRESENTATION: 'presentation',
  GENERIC: 'generic',
} as const;

/** The outside tool that a picture was made with. */
export const INTEGRATION_TYPES = {
  CANVA: 'canva',
  EXCALIDRAW: 'excalidraw',
} as const;

/** The sizes in which a picture is stored. */
export const MediaImageType = {
  ORIGINAL: 'original',
  SITE: 'site',
  SITE_LOW_RES: 'site-low-res',
  MOBILE: 'mobile',
  SMALL: 'small',
  TINY: 'tiny',
  SPECIFIC: 'specific',
} as const;

export const SubtitleGenerationStatus = {
  IN_PROGRESS: 'in-progress',
  COMPLETED: 'completed',
  FAILED: 'failed',
} as const;
