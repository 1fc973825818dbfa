/**
 * What says which page this is: its heading, the tab that is chosen above it, or the field that it is searched by. A tab
 * or a step that is covered stays in the page, but can't be reached.
 */
const NAME =
  ':is([role=search] input, :is(h1, h2, [role=heading], [role=tab][aria-selected=true]):not(:empty)):not(:scope [inert] *)';

/**
 * Makes a page's element its `main`, named by its first heading, also when that comes later or changes. Else a screen
 * reader that is brought to it would read out the whole page. Returns what ends the watch for the heading.
 */
export function makeMain(page: HTMLElement) {
  // Of navigators inside each other, the inner one holds the page.
  if (page.querySelector('[role=main]:not([inert], [inert] *)')) return () => {};
  page.parentElement?.closest('[role=main]')?.removeAttribute('role');
  page.setAttribute('role', 'main');

  const watch = new MutationObserver(nameByHeading);
  watch.observe(page, {
    childList: true,
    subtree: true,
    characterData: true,
    attributeFilter: ['inert', 'aria-selected'],
  });
  nameByHeading();
  return () => watch.disconnect();

  function nameByHeading() {
    const heading = page.querySelector(NAME);
    const label = heading?.getAttribute('aria-label') || heading?.getAttribute('placeholder');
    const name = label || heading?.textContent || null;
    // Most changes of a page leave its name.
    if (name === page.getAttribute('aria-label')) return;
    if (name) page.setAttribute('aria-label', name);
    else page.removeAttribute('aria-label');
  }
}
