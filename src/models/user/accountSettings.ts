// Settings of the edition, read from the environment when building. One that is not set matches nobody.

/** Logins that end with it were made by the single-sign-on service. */
export const getSsoLoginDomain = () => process.env.EXPO_PUBLIC_SSO_LOGIN_DOMAIN || undefined;

/** The e-mail domains of the testers, separated by commas. */
export const getTesterDomains = (): string[] =>
  String(process.env.EXPO_PUBLIC_TESTER_EMAIL_DOMAINS ?? '')
    .split(',')
    .map((domain) => domain.trim().toLowerCase())
    .filter(Boolean);

/** The address under which an uploaded file is served, where a CDN stands before the storage. */
export function toCdnUrl(storageUrl: string) {
  const storageHost = process.env.EXPO_PUBLIC_STORAGE_HOST;
  const cdnHost = process.env.EXPO_PUBLIC_CDN_HOST;
  return storageHost && cdnHost ? storageUrl.replace(storageHost, cdnHost) : storageUrl;
}
