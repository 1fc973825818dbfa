import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import { browser } from '#/platform/browser/browser';

const TYPE_COOKIE = 'lastIntegrationType';
const PAGE_COOKIE = 'originalInitAction';
const PAGE_LIFETIME_MS = 600_000;

/** The page that was asked for before the login, and the launch that it belongs to, as the cookies have them. */
type WantedPage = { readonly page?: string; readonly integrationType?: string };

/**
 * All tabs share the cookies, and a frame may have none, so each page goes by its own memory. It reads them only as it
 * starts, since they bring what the page before it wanted: across a reload, or a single sign-on.
 */
let wanted: WantedPage = {};

export const getWantedPage = () => wanted;

export function setWantedPage(page: WantedPage) {
  wanted = page;
  storeWantedPage();
}

/** Call it also before a single sign-on: another tab may have written its own since. */
export function storeWantedPage() {
  const store = (name: string, value?: string, lifetimeMs?: number) =>
    value ? browser?.writeCookie(name, value, lifetimeMs) : browser?.deleteCookie(name);
  store(TYPE_COOKIE, wanted.integrationType);
  store(PAGE_COOKIE, wanted.page, PAGE_LIFETIME_MS);
}

/**
 * Call it at the start. A page that asks for something itself needs no other, and the plain app takes over no launch.
 * The way back from a single sign-on is neither: it brings nothing but a token.
 */
export function recallWantedPage({ token, integrationType }: UrlLaunchParams = {}) {
  if (!browser) return;
  const address = browser.getAddress();
  if (isSignedInPage(address) || address.includes('integrationType=')) return;
  const stored = { page: browser.readCookie(PAGE_COOKIE), integrationType: browser.readCookie(TYPE_COOKIE) };
  if (token || integrationType || !stored.integrationType) wanted = stored;
}

export const isSignedInPage = (address: string) => /^[^?]*logged/.test(address);
