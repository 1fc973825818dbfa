import { APP_INTEGRATION_TYPE, type IntegrationType } from '#/models/launch/integrationTypes';
import type { Id } from '#/models/types';
import { withOwnerId } from '#/navigation/linking/withOwnerId';
import { goToUrl, navigationRef } from '#/navigation/navigationService';
import { browser } from '#/platform/browser/browser';
import { updateIntegrationType } from '#/services/launch/actions';
import type { Thunk } from '#/store/types';

const INTEGRATION_TYPE_COOKIE = 'lastIntegrationType';
const WANTED_PAGE_COOKIE = 'originalInitAction';
const WANTED_PAGE_LIFETIME_MS = 600_000;
const WANTED_PAGE_DELAY_MS = 150;

type Visit = { ownerId: Id; isLogged: boolean; integrationType?: IntegrationType };

/** Keeps the organisation in the address, and carries the page that a visitor asked for across the login. */
export const handleWebNavigationChange =
  ({ ownerId, isLogged, integrationType }: Visit): Thunk =>
  (dispatch) => {
    if (!browser) return;
    const address = withOwnerId(browser.getAddress(), ownerId);
    if (address !== browser.getAddress()) browser.replaceAddress(address);

    if (isLogged) {
      // While the signed-in screens are being downloaded there is nowhere to go yet.
      if (!navigationRef.isReady()) return;
      dispatch(consumePersistedData({ ownerId }));
      browser.deleteCookie(INTEGRATION_TYPE_COOKIE);
      browser.deleteCookie(WANTED_PAGE_COOKIE);
    } else if (/^[^?]*logged/.test(address)) {
      if (integrationType) browser.writeCookie(INTEGRATION_TYPE_COOKIE, integrationType);
      browser.writeCookie(WANTED_PAGE_COOKIE, JSON.stringify({ [ownerId]: address }), WANTED_PAGE_LIFETIME_MS);
    }
  };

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
    if (integrationType) dispatch(updateIntegrationType(integrationType));

    const page = readWantedPage(browser.readCookie(WANTED_PAGE_COOKIE), ownerId);
    if (page && page !== browser.getAddress()) setTimeout(() => goToUrl(page), WANTED_PAGE_DELAY_MS);
  };

function readWantedPage(cookie: string | undefined, ownerId: Id) {
  try {
    const page: unknown = cookie && JSON.parse(cookie)?.[ownerId];
    return typeof page === 'string' ? page : undefined;
  } catch (error) {
    console.warn(error);
    return undefined;
  }
}
