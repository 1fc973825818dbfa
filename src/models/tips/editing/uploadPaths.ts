export const PATH_STORAGE_LOCATIONS = { TIPS: 'tips/', DEFAULT: 'default/' } as const;

export const STORAGE_START_PATH = 'kelvora/';
export const STORAGE_START_PATH_WEBAPP = 'kelvora/webapp/';

/** Of the account at the hosted file service, for editions that have one. */
export const FILESTACK_KELVORA_DOMAIN = process.env.EXPO_PUBLIC_FILE_SERVICE_DOMAIN;

type Owner = { readonly type: 'TIPS-NEWS'; readonly data: { readonly tipCid: string } } | { readonly type?: undefined };

/** The storage's folder for what belongs to it. */
export const getUploadPath = (owner: Owner) =>
  owner.type === 'TIPS-NEWS' ? `${PATH_STORAGE_LOCATIONS.TIPS}${owner.data.tipCid}/` : PATH_STORAGE_LOCATIONS.DEFAULT;
