import { APP_INTEGRATION_TYPE, type IntegrationType } from '#/models/launch/integrationTypes';
import { parseLaunchParams } from '#/models/launch/parseLaunchParams';
import type { Id } from '#/models/types';
import { withOwnerId, withParams } from '#/navigation/linking/withOwnerId';
import { getNavigationState, goToUrl } from '#/navigation/navigationService';
import { browser } from '#/platform/browser/browser';
import { updateIntegrationType } from '#/services/launch/actions';
import { getWantedPage, isSignedInPage, setWantedPage } from '#/services/launch/wantedPage';
import type { Thunk } from '#/store/types';

const ARRIVAL_DELAY_MS = 150;

/** The session whose learner has been taken to the wanted page. */
let arrivedSession: number | undefined;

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
      if (getNavigationState()?.type !== 'drawer' || session.serial === arrivedSession) return;
      arrivedSession = session.serial;
      dispatch(consumePersistedData({ ownerId }));
      setWantedPage({});
    } else if (isSignedInPage(address)) {
      // In the middle of a launch, its address no longer tells what it is for.
      const { integrationId } = appParams.parameters.urlLaunchParams ?? {};
      const page = withParams(address, { integrationType, integrationId });
      setWantedPage({ page: JSON.stringify({ [ownerId]: page }), integrationType });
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
    const wanted = getWantedPage();
    const page = pageOfOwner(ownerId, wanted.page);
    if (!browser || !page) return;
    const integrationType = Object.values(APP_INTEGRATION_TYPE).find((type) => type === wanted.integrationType);
    if (integrationType) {
      const { integrationId } = parseLaunchParams(new URLSearchParams(page.split('?')[1]));
      dispatch(updateIntegrationType(integrationType, integrationId));
    }
    if (page !== browser.getAddress()) setTimeout(() => goToUrl(page), ARRIVAL_DELAY_MS);
  };

function pageOfOwner(ownerId: Id, cookie: string | undefined) {
  try {
    const page: unknown = cookie && JSON.parse(cookie)?.[ownerId];
    return typeof page === 'string' ? page : undefined;
  } catch (error) {
    console.warn(error);
    return undefined;
  }
}
