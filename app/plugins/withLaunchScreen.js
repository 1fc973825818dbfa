const fs = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidStyles, withDangerousMod } = require('expo/config-plugins');

const NAME = 'launch_screen';

const DRAWING = `<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
  <item android:drawable="@android:color/white" />
  <item android:drawable="@mipmap/ic_launcher" android:gravity="center" android:width="108dp" android:height="108dp" />
</layer-list>
`;

/** Up to version 11, android shows this until the app draws: its icon, in the place of the template's grey picture. */
module.exports = function withLaunchScreen(config) {
  const withFile = withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = path.join(mod.modRequest.platformProjectRoot, 'app/src/main/res/drawable');
      fs.mkdirSync(folder, { recursive: true });
      fs.writeFileSync(path.join(folder, `${NAME}.xml`), DRAWING);
      return mod;
    },
  ]);
  return withAndroidStyles(withFile, (mod) => {
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
      name: 'android:windowBackground',
      value: `@drawable/${NAME}`,
    });
    return mod;
  });
};
