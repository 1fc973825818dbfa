const PLATFORM_PATHS = ['/', '/m', '/m/'];

/** The token that an identity provider brings back to the web app, when `address` ends a single sign-on. */
export function getSsoEndToken(
  address: string | undefined,
  webAppUrl: string | readonly string[] | undefined,
  platformDomain?: string,
): string | undefined {
  const url = parse(address);
  if (!address || !url) return undefined;

  const starts = typeof webAppUrl === 'string' ? [webAppUrl, `${webAppUrl}/`] : (webAppUrl ?? []);
  const isWebApp = starts.some((start) => address.startsWith(`${start}?token=`));
  const isPlatform =
    !!platformDomain &&
    `.${url.hostname}`.endsWith(`.${platformDomain}`) &&
    PLATFORM_PATHS.includes(url.pathname) &&
    url.search.startsWith('?token=');
  return isWebApp || isPlatform ? (url.searchParams.get('token') ?? '') : undefined;
}

function parse(address = '') {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
