// How the launch pages of outside learning platforms open their activities, and what a web view makes of that.

export type LaunchStep =
  { readonly kind: 'load' | 'refuse' } | { readonly kind: 'openApart' | 'openOnClick'; readonly url: string };

/** Marks an address that our injected scripts want in the second web view. */
export const LAUNCH_MARKER = '-trigger-scorm-';

const EMBEDDED = '&embedded=true';

export function filterMainRequest(url: string): LaunchStep {
  if (url.includes(LAUNCH_MARKER)) return { kind: 'openApart', url: url.replace(LAUNCH_MARKER, EMBEDDED) };
  if (url.includes('iframebootstrap') && !url.includes('embedded=1'))
    return { kind: 'openOnClick', url: `${url}&embedded=${LAUNCH_MARKER}` };
  return { kind: 'load' };
}

export function filterSecondRequest(url: string): LaunchStep {
  if (url.includes('about:blank')) return { kind: 'refuse' };
  return url.includes('?') && !url.includes(EMBEDDED) ? { kind: 'openApart', url: url + EMBEDDED } : { kind: 'load' };
}

/** A document or a launcher, which has no way back of its own. */
export const isDocumentLike = (url: string) =>
  /\.(ppt|doc|pdf|od[pts]|xls|pps|txt|jpe?g|gif|png)|aicc_launcher\.php|ckplayer2|dl_file\.php/.test(url);
