const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');
const addDrawable = require('./addDrawable');

const NAME = 'launch_screen';
const BACKGROUND = 'android:windowBackground';

const DRAWING = `<layer-list xmlns:android="http://schemas.android.com/apk/res/android">
  <item android:drawable="@android:color/white" />
  <item android:drawable="@mipmap/ic_launcher" android:gravity="center" android:width="108dp" android:height="108dp" />
</layer-list>
`;

/** Up to version 11, android shows this until the app draws: its icon, in the place of the template's grey picture. */
module.exports = function withLaunchScreen(config) {
  return withAndroidStyles(addDrawable(config, NAME, DRAWING), (mod) => {
    // The app's own theme takes over before its first frame.
    const values = [
      { parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' }, name: BACKGROUND, value: `@drawable/${NAME}` },
      { parent: AndroidConfig.Styles.getAppThemeGroup(), name: BACKGROUND, value: `@drawable/${NAME}` },
      { parent: AndroidConfig.Styles.getAppThemeGroup(), name: 'android:windowLightStatusBar', value: 'true' },
    ];
    for (const style of values) {
      mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, { add: true, ...style });
    }
    return mod;
  });
};
