/**
 * Makes a page's element its `main`, named by its first heading, even one that is still being loaded. Else a screen
 * reader that is brought to it would read out the whole page. Returns what ends the watch for the heading.
 */
export function makeMain(page: HTMLElement) {
  // Of navigators inside each other, the inner one holds the page.
  if (page.querySelector('[role=main]:not([inert], [inert] *)')) return () => {};
  page.parentElement?.closest('[role=main]')?.removeAttribute('role');
  page.setAttribute('role', 'main');

  const watch = new MutationObserver(nameByHeading);
  watch.observe(page, { childList: true, subtree: true, characterData: true });
  nameByHeading();
  return () => watch.disconnect();

  function nameByHeading() {
    const heading = page.querySelector('h1, h2, [role=heading]')?.textContent;
    if (!heading) return;
    page.setAttribute('aria-label', heading);
    watch.disconnect();
  }
}
