import { EMPTY_LIST } from '#/models/helpers/collections';
import { memoize } from '#/models/helpers/memo';
import type { Tab, TabNews } from '#/platform/storage/tabs';
import { LOGOUT } from '#/store/ActionTypes';
import { isChosenLogout, isLogout } from '#/store/logoutAction';
import { withoutOutboxes } from '#/store/outboxes';
import { onBeforeSessionEnd } from '#/store/session';
import { reportStorageFailure } from '#/store/storageFailures';
import type { AppStore, RootState } from '#/store/types';
import { getAllUnsentWork, takeOverWork, type UnsentWork } from '#/store/unsentWork';
import type { PersistenceConfig } from './config';
import type { StateWriter } from './persister';
import { serialise } from './serialise';
import { parseOrPutAside } from './storedState';

// The tabs of a browser share one stored state, where the last to write wins. That does for the server's copies.
// Unsent work is kept out of it: each tab writes its own apart, and takes over that of tabs which are gone.

/** More than a reload takes on a slow phone. */
const LOOK_AROUND_MS = 15_000;

/** Call it once the store has been restored. The result takes the place of `writeShared`. */
export async function shareAmongTabs(
  tab: Tab,
  store: AppStore,
  config: PersistenceConfig,
  writeShared: StateWriter,
): Promise<StateWriter> {
  const writeWork = createWorkWriter(tab, config);
  const isOutdated = followSessions(tab, store);

  // A full disk leaves the entry where it is. What has been sent meanwhile must not come in again.
  const taken = new Set<string>();
  await watchForClosedTabs(tab, async (text) => {
    const work = (await parseOrPutAside(text, config))?.unsentWork ?? [];
    // A draft must not end up in a tab that nobody looks at.
    const left = tab.isSeen() ? [] : work.filter(({ isDraft }) => isDraft);
    for (const part of work) {
      const id = JSON.stringify(part);
      if (left.includes(part) || taken.has(id)) continue;
      store.dispatch(takeOverWork(part));
      taken.add(id);
    }
    await writeWork(store.getState());
    return left.length > 0 ? toText(left, config) : undefined;
  });

  return async (state) => {
    await Promise.all([writeWork(state), isOutdated() ? undefined : writeShared(toShared(state))]);
  };
}

/** A page that is left asks for a write again and again: what hasn't changed must stay the same objects. */
const toShared = memoize((state: RootState): RootState => ({ ...withoutOutboxes(state), unsentWork: EMPTY_LIST }));

function createWorkWriter(tab: Tab, config: PersistenceConfig): StateWriter {
  let last: { text?: string; written: Promise<void> } | undefined = { written: Promise.resolve() };

  return async (state: RootState) => {
    const work = getAllUnsentWork(state);
    const text = work.length > 0 ? toText(work, config) : undefined;
    if (!last || last.text !== text) last = { text, written: tab.write(text) };
    await last.written.catch((error) => {
      last = undefined;
      throw error;
    });
  };
}

const toText = (work: readonly UnsentWork[], config: PersistenceConfig) =>
  `{"unsentWork":${serialise('unsentWork', work, config)}}`;

/** What is found at the start is taken at once. Later, a tab that is only being reloaded gets the time to do the same. */
async function watchForClosedTabs(tab: Tab, take: Parameters<Tab['takeOver']>[1]) {
  let seenBefore: readonly string[] | undefined;

  async function lookAround() {
    const keys = await tab.listLeftBehind();
    const due = keys.filter((key) => seenBefore?.includes(key) ?? true);
    seenBefore = keys;
    await Promise.all(due.map((key) => tab.takeOver(key, take)));
  }

  await lookAround().catch(reportStorageFailure);
  setInterval(() => lookAround().catch(reportStorageFailure), LOOK_AROUND_MS);
}

/**
 * A logout holds for all tabs. The result tells whether the latest sign-in or logout was another tab's: this one would
 * undo it by writing the shared state.
 */
function followSessions(tab: Tab, store: AppStore) {
  const getToken = () => store.getState().userProfile.token;
  let lastToken = getToken();
  let isOutdated = false;

  const tell = (news: TabNews) => {
    isOutdated = false;
    tab.tell(news);
  };

  store.subscribe(() => {
    if (getToken() === lastToken) return;
    lastToken = getToken();
    if (lastToken) tell('signed-in');
  });

  // An expired token each tab finds out for itself, and a launch with a token must not end a lesson in another.
  onBeforeSessionEnd((action) => {
    if (!getToken() || !isLogout(action)) return;
    if (isChosenLogout(action)) tell('signed-out');
    if (action.logoutConfig?.fromLaunch) leaveToOthers().catch(reportStorageFailure);
  });

  /** A page that opens at the login starts signed out. The learner of the tab beside it stays signed in. */
  async function leaveToOthers() {
    isOutdated = true;
    if (await tab.isAlone()) isOutdated = false;
  }

  tab.onNews((news) => {
    isOutdated = true;
    if (news === 'signed-out' && getToken()) {
      store.dispatch({ type: LOGOUT, logoutConfig: { keepDesign: true, fromOtherTab: true } });
    }
  });

  return () => isOutdated;
}
