import type { View } from 'react-native';
import type { FocusService } from './focus';

document.addEventListener(
  'keydown',
  ({ key }) => {
    if (key === 'Tab') setTimeout(showFocused);
  },
  true,
);

/**
 * A browser does not scroll to a control of which a sliver shows, such as the next card of a carousel, nor away from a
 * button that floats over it.
 */
function showFocused() {
  const focused = document.querySelector(':focus');
  focused?.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  if (focused && isCovered(focused)) focused.scrollIntoView({ block: 'center', inline: 'nearest' });
}

function isCovered(element: Element) {
  const { left, top, width, height } = element.getBoundingClientRect();
  const onTop = document.elementFromPoint(left + width / 2, top + height / 2);
  return onTop !== null && !element.contains(onTop) && !onTop.contains(element);
}

const TAB_STEPS: Readonly<Record<string, number>> = { ArrowLeft: -1, ArrowRight: 1 };

// Screen readers tell their users to go from tab to tab by the arrows.
document.addEventListener('keydown', ({ key, target }) => {
  const step = TAB_STEPS[key];
  if (!step || !(target instanceof Element) || !target.matches('[role=tab]')) return;
  const tabs = [...(target.closest('[role=tablist]')?.querySelectorAll<HTMLElement>('[role=tab]') ?? [])];
  tabs.at((tabs.indexOf(target as HTMLElement) + step) % tabs.length)?.focus();
});

/** A frame must not take the focus from the page that embeds it. */
export const mayTakeFocus = () => window.parent === window || document.hasFocus();

let waiting: View | undefined;

export const focus = {
  moveTo(view) {
    if (!(view instanceof HTMLElement)) return;
    const focused = document.activeElement;
    const isUnderModal = focused?.closest('[aria-modal]')?.contains(view) === false;
    waiting = isUnderModal ? view : undefined;
    if (isUnderModal || view.contains(focused) || !mayTakeFocus()) return;
    view.tabIndex = -1;
    view.focus({ preventScroll: true });
  },
} satisfies FocusService;

/** For the end of a modal that has led to another screen: what opened the modal is covered, and nothing has the focus. */
export function focusWaitingView() {
  if (waiting && document.activeElement === document.body) focus.moveTo(waiting);
}

let focusedPath: readonly Element[] = [];
/** The last one outside the modal that has the focus. */
let outerPath: readonly Element[] = [];
document.addEventListener('focusin', (event) => {
  const path = event.composedPath().filter((target) => target instanceof Element);
  const modal = findModal(path);
  const wasLetGo = !event.relatedTarget && focusedPath[0]?.isConnected;
  if (modal && !focusedPath.includes(modal)) outerPath = wasLetGo ? [] : focusedPath;
  focusedPath = path;
});

const findModal = (path: readonly Element[]) => path.find((element) => element.matches('[aria-modal]'));

/** What had the focus before a modal, and what was around it then: the entry of a menu may have gone with its menu. */
export function getOpenerPath(modal: Element) {
  // A field with `autoFocus` has taken the focus before its modal can ask who had it.
  if (modal.contains(document.activeElement)) return outerPath;
  const wasLetGo = document.activeElement === document.body && focusedPath[0]?.isConnected;
  return wasLetGo ? [] : focusedPath;
}

/** Long enough for a modal to give the focus back to its opener, and for a new screen to take it. */
const RESCUE_DELAY_MS = 100;
let rescue: ReturnType<typeof setTimeout> | undefined;

// A control that goes away would leave the focus to the page's top. The nearest thing around it that is left takes it.
new MutationObserver(() => {
  if (document.activeElement !== document.body || !focusedPath[0] || focusedPath[0].isConnected) return;
  clearTimeout(rescue);
  rescue = setTimeout(() => {
    focusWhatIsLeft(focusedPath);
    // A post that its own menu has removed has taken both along.
    if (findModal(focusedPath)) focusWhatIsLeft(outerPath);
  }, RESCUE_DELAY_MS);
}).observe(document, { childList: true, subtree: true });

/** Of an element and those around it, from the inside out, the first that can still be reached takes a free focus. */
export function focusWhatIsLeft(path: readonly Element[]) {
  const left = path.find((element) => element.isConnected && !element.closest('[inert]'));
  const isFocusFree = mayTakeFocus() && document.activeElement === document.body;
  // What holds whole pages would be read out from the first to the last.
  if (!isFocusFree || !(left instanceof HTMLElement) || left.querySelector('[role=main]')) return;
  if (left.tabIndex < 0) {
    left.tabIndex = -1;
    left.style.outline = 'none';
  }
  left.focus({ preventScroll: true });
}

// A button that was disabled while it was busy has lost the focus for good.
new MutationObserver((changes) => {
  const [last] = focusedPath;
  const isBack = changes.some(({ target }) => target === last) && last?.matches('button:enabled');
  if (isBack && last instanceof HTMLElement && document.activeElement === document.body && mayTakeFocus())
    last.focus({ preventScroll: true });
}).observe(document, { subtree: true, attributeFilter: ['disabled'] });
