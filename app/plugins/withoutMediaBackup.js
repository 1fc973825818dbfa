const { withAppDelegate } = require('expo/config-plugins');

const ANCHOR = /^( *)return super\.application\(application, didFinishLaunchingWithOptions: launchOptions\)/m;

// The folder is `OFFLINE_FOLDER`. What is put into it later is left out with it.
const SWIFT = [
  'if var media = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first?',
  '  .appendingPathComponent("offline", isDirectory: true) {',
  '  var values = URLResourceValues()',
  '  values.isExcludedFromBackup = true',
  '  try? FileManager.default.createDirectory(at: media, withIntermediateDirectories: true)',
  '  try? media.setResourceValues(values)',
  '}',
];

/**
 * Keeps downloaded media out of iCloud's backups, as Apple asks of what can be fetched again. Expo's file system cannot
 * set that flag, and the cache folder would not do: ios empties it, also for a learner who is offline.
 */
module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes('isExcludedFromBackup')) return mod;
    if (!ANCHOR.test(contents)) throw new Error('The AppDelegate has changed: see withoutMediaBackup.js');
    mod.modResults.contents = contents.replace(ANCHOR, (line, indent) =>
      [...SWIFT.map((statement) => indent + statement), '', line].join('\n'),
    );
    return mod;
  });
