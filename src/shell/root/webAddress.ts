import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import { APP_INTEGRATION_TYPE, type IntegrationType } from '#/models/launch/integrationTypes';
import { parseLaunchParams } from '#/models/launch/parseLaunchParams';
import type { Id } from '#/models/types';
import { withOwnerId, withParams } from '#/navigation/linking/withOwnerId';
import { goToUrl, navigationRef } from '#/navigation/navigationService';
import { type BrowserService, browser } from '#/platform/browser/browser';
import { updateIntegrationType } from '#/services/launch/actions';
import type { Thunk } from '#/store/types';

const INTEGRATION_TYPE_COOKIE = 'lastIntegrationType';
const WANTED_PAGE_COOKIE = 'originalInitAction';
const WANTED_PAGE_LIFETIME_MS = 600_000;
const WANTED_PAGE_DELAY_MS = 150;

/** The session whose learner has been taken to the wanted page. The browser is slow to answer for its cookies. */
let arrivedSession: number | undefined;

/** What this page has put into the cookie, which ends after ten minutes. Other tabs write it too, and frames may not. */
let ownCookie: string | undefined;

type Visit = { ownerId: Id; isLogged: boolean; integrationType?: IntegrationType };

/** Keeps the organisation in the address, and carries the page that a visitor asked for across the login. */
export const handleWebNavigationChange =
  ({ ownerId, isLogged, integrationType }: Visit): Thunk =>
  (dispatch, getState) => {
    if (!browser) return;
    const { appParams, session } = getState();
    const address = withOwnerId(browser.getAddress(), ownerId);
    if (address !== browser.getAddress()) browser.replaceAddress(address);

    if (isLogged) {
      // While the signed-in screens are being downloaded there is nowhere to go yet.
      if (!navigationRef.isReady() || session.serial === arrivedSession) return;
      arrivedSession = session.serial;
      dispatch(consumePersistedData({ ownerId }));
      forgetWantedPage(browser);
    } else if (isSignedInPage(address)) {
      if (integrationType) browser.writeCookie(INTEGRATION_TYPE_COOKIE, integrationType);
      // In the middle of a launch, its address no longer tells what it is for.
      const { integrationId } = appParams.parameters.urlLaunchParams ?? {};
      ownCookie = JSON.stringify({ [ownerId]: withParams(address, { integrationType, integrationId }) });
      browser.writeCookie(WANTED_PAGE_COOKIE, ownCookie, WANTED_PAGE_LIFETIME_MS);
    }
  };

/**
 * Call it at the start. What was wanted at an earlier login is given up for a page that asks for something itself, and a
 * launch also for the plain app. The way back from a single sign-on is neither: it brings nothing but a token.
 */
export function forgetEarlierVisit({ token, integrationType }: UrlLaunchParams = {}) {
  if (!browser) return;
  const address = browser.getAddress();
  const hasOwnWish = isSignedInPage(address) || address.includes('integrationType=');
  const isPlain = !token && !integrationType;
  if (hasOwnWish || (isPlain && browser.readCookie(INTEGRATION_TYPE_COOKIE))) forgetWantedPage(browser);
}

/** The signed-in screens bring an address of their own. Until then, a reload at that of the login would sign out. */
export function leaveLoginAddress() {
  const address = browser?.getAddress() ?? '';
  if (/^\/login(\?|$)/.test(address)) browser?.replaceAddress(address.replace('/login', '/'));
}

export const consumePersistedData =
  ({ ownerId }: { ownerId: Id }): Thunk =>
  (dispatch) => {
    if (!browser) return;
    const storedType = browser.readCookie(INTEGRATION_TYPE_COOKIE);
    const integrationType = Object.values(APP_INTEGRATION_TYPE).find((type) => type === storedType);
    const page = readWantedPage(ownCookie ?? browser.readCookie(WANTED_PAGE_COOKIE), ownerId);
    // This page knows its own launch. Another that was given up at its login leaves its type behind.
    if (integrationType && page && !ownCookie) {
      const { integrationId } = parseLaunchParams(new URLSearchParams(page.split('?')[1]));
      dispatch(updateIntegrationType(integrationType, integrationId));
    }
    if (page && page !== browser.getAddress()) setTimeout(() => goToUrl(page), WANTED_PAGE_DELAY_MS);
  };

function forgetWantedPage({ deleteCookie }: BrowserService) {
  deleteCookie(INTEGRATION_TYPE_COOKIE);
  deleteCookie(WANTED_PAGE_COOKIE);
  ownCookie = undefined;
}

const isSignedInPage = (address: string) => /^[^?]*logged/.test(address);

function readWantedPage(cookie: string | undefined, ownerId: Id) {
  try {
    const page: unknown = cookie && JSON.parse(cookie)?.[ownerId];
    return typeof page === 'string' ? page : undefined;
  } catch (error) {
    console.warn(error);
    return undefined;
  }
}
