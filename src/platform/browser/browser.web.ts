import type { BrowserService } from './browser';

export const browser = {
  getAddress: () => window.location.pathname + window.location.search,

  replaceAddress(pathAndQuery) {
    const path = window.location.origin + pathAndQuery;
    // The rest of the entry's state is how the navigation finds its own entries again.
    window.history.replaceState({ ...window.history.state, path }, '', path);
  },

  async reloadIfReplaced() {
    const script = document.querySelector('body > script')?.getAttribute('src');
    const answer = await fetch('/', { cache: 'no-store' });
    if (script && answer.ok && !(await answer.text()).includes(script)) window.location.reload();
  },

  readCookie(name) {
    const cookie = document.cookie.split('; ').find((pair) => pair.startsWith(`${name}=`));
    return new URLSearchParams(cookie).get(name) ?? undefined;
  },

  writeCookie,
  deleteCookie: (name) => writeCookie(name, '', 0),
} satisfies BrowserService;

function writeCookie(name: string, value: string, lifetimeMs?: number) {
  const maxAge = lifetimeMs === undefined ? '' : `; max-age=${lifetimeMs / 1000}`;
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is asynchronous, and missing in older browsers
  document.cookie = `${name}=${encodeURIComponent(value)}; path=/; SameSite=Lax${maxAge}`;
}
