/** A page of the platform's own site, such as a mailed link leads to. */
export const renderPage = (title: string, text: string, markup = '') => `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${escapeHtml(title)}</title>
  <main style="max-width: 36em; margin: 4em auto; padding: 0 1.5em; font: 17px/1.5 system-ui, sans-serif; color: #1e3145">
    <h1>${escapeHtml(title)}</h1>
    <p style="white-space: pre-line">${escapeHtml(text)}</p>
    ${markup}
  </main>
</html>`;

const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);
