const { existsSync } = require('node:fs');
const path = require('node:path');

// The first has no window around the page, which takes a third of the work off a test.
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_APPS = ['Chromium', 'Google Chrome'].map((name) => `/Applications/${name}.app/Contents/MacOS/${name}`);

/** The browser that `CHROMIUM_PATH` names, else the first one installed. */
exports.findChromium = () => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return process.env.CHROMIUM_PATH ?? [...onPath, ...MAC_APPS].find(existsSync);
};
