const { version } = require('./package.json');

// A store takes an update only with a higher number: 12.16.2 is 12016002.
const versionCode = version.split('.').reduce((code, part) => code * 1000 + Number(part), 0);

// Links to the web app open the native one, once that host has published its association files.
const webApp = process.env.EXPO_PUBLIC_WEB_APP_URL;
const linkHosts = webApp?.startsWith('https://') ? [new URL(webApp).hostname] : [];

// Without a project to upload them to, no source maps are made: the upload would fail the build.
const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_URL: url } = process.env;
const sourceMapUpload = project ? [['@sentry/react-native/expo', { organization, project, url }]] : [];

// Pushes need the edition's Firebase files, and Google's sign-in on ios the scheme of its client.
const { FIREBASE_ANDROID_FILE: firebaseAndroid, FIREBASE_IOS_FILE: firebaseIos } = process.env;
const iosUrlScheme = process.env.GOOGLE_IOS_URL_SCHEME;
const googleServices = [
  ...(firebaseAndroid || firebaseIos ? ['@react-native-firebase/app'] : []),
  ...(firebaseIos
    ? [
        [
          'expo-build-properties',
          { ios: { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBMessaging'] } },
        ],
      ]
    : []),
  ...(iosUrlScheme ? [['@react-native-google-signin/google-signin', { iosUrlScheme }]] : []),
];

// Videos are cut by FFmpeg, whose binaries an edition has to name.
const { FFMPEG_ANDROID_LIBRARY: androidLibrary, FFMPEG_IOS_PODSPEC: iosPodspec } = process.env;

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Tavrello',
  slug: 'tavrello',
  scheme: 'tavrello',
  version,
  icon: './app/img/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'com.kelvora.tavrello',
    versionCode,
    googleServicesFile: firebaseAndroid,
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: [{ scheme: 'https', host, pathPrefix: '/logged' }],
    })),
    // The template and the tracking library ask for these. We show no advertising, and draw over no other app.
    blockedPermissions: ['com.google.android.gms.permission.AD_ID', 'android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: { foregroundImage: './app/img/icon-foreground.png', backgroundColor: '#22488A' },
  },
  ios: {
    bundleIdentifier: 'com.kelvora.tavrello',
    googleServicesFile: firebaseIos,
    supportsTablet: true,
    // The plugins keep what is written here, in the place of their "Allow … to access …".
    infoPlist: {
      NSCalendarsUsageDescription: 'You can add the sessions that you register for to your calendar.',
      NSCalendarsFullAccessUsageDescription: 'You can add the sessions that you register for to your calendar.',
      NSRemindersUsageDescription: 'The calendar can remind you of the sessions that you register for.',
      NSRemindersFullAccessUsageDescription: 'The calendar can remind you of the sessions that you register for.',
      NSCameraUsageDescription:
        'The camera scans the codes of capsules, and takes the photos and videos for your profile and your posts.',
      NSMicrophoneUsageDescription: 'The microphone records the sound of the videos that you post.',
      NSPhotoLibraryUsageDescription: 'You can choose photos and videos for your profile and your posts.',
      // For "Save image" in a web page's own menu: ios ends an app that gives no reason.
      NSPhotoLibraryAddUsageDescription: 'You can keep the pictures of the pages that you open.',
      NSUserTrackingUsageDescription: 'Statistics on how the app is used help us to improve it.',
    },
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/img/favicon.png' },
  plugins: [
    ['expo-audio', { enableBackgroundPlayback: true }],
    '@react-native-community/datetimepicker',
    'expo-calendar',
    'expo-camera',
    'expo-image-picker',
    // The screens are laid out from left to right, whatever the phone's language.
    ['expo-localization', { supportsRTL: false }],
    // Before the library's own plugin, so that it runs after it: that one removes an icon that it has not made.
    './app/plugins/withNotificationIcon',
    'expo-notifications',
    './app/plugins/withLaunchScreen',
    ...googleServices,
    [
      'expo-sharing',
      {
        android: { enabled: true, singleShareMimeTypes: ['text/plain'] },
        ios: { enabled: true, activationRule: { supportsText: true, supportsWebUrlWithMaxCount: 1 } },
      },
    ],
    'expo-screen-orientation',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    'expo-tracking-transparency',
    'expo-video',
    './app/plugins/withoutMediaBackup',
    ...sourceMapUpload,
    './app/plugins/withLoopbackHttp',
    ['./app/plugins/withVideoTools', { androidLibrary, iosPodspec }],
  ],
  extra: { hasPushes: { android: Boolean(firebaseAndroid), ios: Boolean(firebaseIos) } },
  experiments: { reactCompiler: true },
};
