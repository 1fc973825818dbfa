import type { BackButtonService, BackPress } from './backButton';

let newestFirst: readonly ((press: BackPress) => boolean)[] = [];
/** Where the browser's last step began. Browsers without the newer interface don't tell: there, each counts as one back. */
let origin: NavigationHistoryEntry | null = null;
/** Steps through the history that this page takes itself. Their events must not read as presses. */
let ownSteps = 0;
let isReturning = false;
/** The entries that `hold` has left behind: the navigation doesn't know them. */
const passedOver = new Set<string | undefined>();

export const backButton = {
  listen(listener) {
    newestFirst = [listener, ...newestFirst];
    // On the way down: text fields keep their key presses from bubbling.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      newestFirst = newestFirst.filter((other) => other !== listener);
    };
  },

  hold() {
    const { state } = window.history;
    if (state?.isHeld) return;
    passedOver.add(window.navigation?.currentEntry?.key);
    window.history.replaceState({ ...state, isPassedOver: true }, '');
    History.prototype.pushState.call(window.history, { ...state, isHeld: true }, '');
  },
} satisfies BackButtonService;

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  if (newestFirst.some((listener) => listener('escape'))) event.stopPropagation();
}

/** The browser has left the page's address already: a press that was heard here returns to it, unseen by the navigation. */
function onStep(event: PopStateEvent) {
  const step = (window.navigation?.currentEntry?.index ?? 0) - (origin?.index ?? 1);
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
  } else if (ownSteps > 0) {
    ownSteps--;
  } else if (newestFirst.some((listener) => listener('back'))) {
    event.stopImmediatePropagation();
    isReturning = true;
    History.prototype.go.call(window.history, -step || 1);
  } else if (event.state?.isPassedOver) {
    event.stopImmediatePropagation();
    // It stands for the page that was left, and becomes it where the browser has nothing further on.
    window.history.replaceState(event.state, '', origin?.url);
    History.prototype.go.call(window.history, Math.sign(step));
  }
}

window.history.go = (delta) => {
  const { navigation } = window;
  const here = navigation?.currentEntry?.key;
  // What `hold` has left behind, and the pages that were turned in a package's frames, count only in the browser's.
  const entries = navigation?.entries().filter(({ key }) => key === here || !passedOver.has(key)) ?? [];
  const entry = delta && entries[entries.findIndex(({ key }) => key === here) + delta];
  ownSteps++;
  if (entry) navigation?.traverseTo(entry.key).committed?.catch(() => ownSteps--);
  else History.prototype.go.call(window.history, delta);
};
window.history.pushState = (...next) => {
  const { state } = window.history;
  // The app goes on from here: this is a page to come back to.
  if (state?.isPassedOver) {
    passedOver.delete(window.navigation?.currentEntry?.key);
    window.history.replaceState({ ...state, isPassedOver: false }, '');
  }
  History.prototype.pushState.apply(window.history, next);
};
window.addEventListener('popstate', onStep, true);
window.navigation?.addEventListener('currententrychange', ({ from }) => {
  origin = from;
});
