import type { BackButtonService, BackPress } from './backButton';

let newestFirst: readonly ((press: BackPress) => boolean)[] = [];
let positionOfPage = 0;
/** Steps through the history that this page takes itself. Their events must not read as presses. */
let ownSteps = 0;
let isReturning = false;

export const backButton = {
  listen(listener) {
    newestFirst = [listener, ...newestFirst];
    positionOfPage = getPosition();
    // On the way down: text fields keep their key presses from bubbling.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      newestFirst = newestFirst.filter((other) => other !== listener);
    };
  },

  hold() {
    const { state } = window.history;
    if (state?.isHeld) return;
    // Whoever comes back to this entry later may be signed in, and the address of the login would sign them out.
    const { pathname, search } = window.location;
    const address = pathname.replace(/login$/, '') + search;
    window.history.replaceState({ ...state, isPassedOver: true }, '', address);
    window.history.pushState({ ...state, isHeld: true }, '', pathname + search);
    positionOfPage = getPosition();
  },
} satisfies BackButtonService;

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  if (newestFirst.some((listener) => listener('escape'))) event.stopPropagation();
}

/** The browser has left the page's address already: a press that was heard here returns to it, unseen by the navigation. */
function onStep(event: PopStateEvent) {
  if (isReturning) {
    isReturning = false;
    event.stopImmediatePropagation();
  } else if (ownSteps > 0) {
    ownSteps--;
  } else if (newestFirst.some((listener) => listener('back'))) {
    event.stopImmediatePropagation();
    isReturning = true;
    History.prototype.go.call(window.history, positionOfPage - getPosition() || 1);
  } else if (event.state?.isPassedOver) {
    // The same page as the one that was left.
    event.stopImmediatePropagation();
    History.prototype.go.call(window.history, -1);
  }
}

/** Browsers without the newer interface don't tell: there, each step counts as one back. */
const getPosition = () => window.navigation?.currentEntry?.index ?? 0;

window.history.go = (delta) => {
  ownSteps++;
  History.prototype.go.call(window.history, delta);
};
window.addEventListener('popstate', onStep, true);
