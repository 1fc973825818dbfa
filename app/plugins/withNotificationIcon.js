const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const addDrawable = require('./addDrawable');

const NAME = 'ic_stat_name';

const READERS = [
  'com.google.firebase.messaging.default_notification_icon',
  'expo.modules.notifications.default_notification_icon',
];

/** Android draws a notification's small icon from its outline alone. This one is a mortarboard. */
const DRAWING = `<vector xmlns:android="http://schemas.android.com/apk/res/android"
  android:width="24dp" android:height="24dp" android:viewportWidth="24" android:viewportHeight="24">
  <path android:fillColor="#FFFFFF" android:pathData="M12,4L1,9.5L12,15L23,9.5zM5,13.5V17L12,20.5L19,17V13.5L12,17z" />
</vector>
`;

module.exports = function withNotificationIcon(config) {
  return withAndroidManifest(addDrawable(config, NAME, DRAWING), (mod) => {
    const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    for (const key of READERS) addMetaDataItemToMainApplication(application, key, `@drawable/${NAME}`, 'resource');
    return mod;
  });
};
