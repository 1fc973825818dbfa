import type { Maybe } from '#/models/types';
import type { Notion } from './chapter';

/** The author's choice for this platform, else the web view's own, else one that packages are known to accept. */
export function getScormUserAgent({
  notion,
  defaultUserAgent,
  platform = 'android',
}: {
  readonly notion: Maybe<Notion>;
  readonly defaultUserAgent?: Maybe<string>;
  readonly platform?: string;
}): string {
  return notion?.scormContent?.useragents?.[platform] || defaultUserAgent || getBuiltIn(platform);
}

export function getWebContentUserAgent(
  notion: Maybe<Notion>,
  platform: Maybe<string> = 'android',
  suffix = '',
): string {
  if (!notion || typeof platform !== 'string') return DESKTOP_USER_AGENT;
  const name = platform.toLowerCase();
  return (notion.scormContent?.useragents?.[name] ?? getBuiltIn(name)) + suffix;
}

export const DESKTOP_USER_AGENT =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36';
const IOS =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 11_4 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15F79';
const ANDROID =
  'Mozilla/5.0 (Linux; Android 7.0; SM-A510F Build/NRD90M; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/84.0.4147.105 Mobile Safari/537.36 ';

function getBuiltIn(platform: string) {
  if (platform === 'ios') return IOS;
  return platform === 'android' ? ANDROID : DESKTOP_USER_AGENT;
}
