const { version } = require('./package.json');

// Links to the web app open the native one, once that host has published its association files.
const webApp = process.env.EXPO_PUBLIC_WEB_APP_URL;
const linkHosts = webApp?.startsWith('https://') ? [new URL(webApp).hostname] : [];

// Without a project to upload them to, no source maps are made: the upload would fail the build.
const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_URL: url } = process.env;
const sourceMapUpload = project ? [['@sentry/react-native/expo', { organization, project, url }]] : [];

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
    supportsTablet: true,
    // The plugins keep what is written here, in the place of their "Allow … to access …".
    infoPlist: {
      NSCalendarsUsageDescription: 'You can add the sessions that you register for to your calendar.',
      NSCalendarsFullAccessUsageDescription: 'You can add the sessions that you register for to your calendar.',
      NSCameraUsageDescription:
        'The camera scans the codes of capsules, and takes the photos and videos for your profile and your posts.',
      NSMicrophoneUsageDescription: 'The microphone records the sound of the videos that you post.',
      NSPhotoLibraryUsageDescription: 'You can choose photos and videos for your profile and your posts.',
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
    'expo-screen-orientation',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    'expo-tracking-transparency',
    'expo-video',
    './app/plugins/withoutMediaBackup',
    ...sourceMapUpload,
    './app/plugins/withLoopbackHttp',
  ],
  experiments: { reactCompiler: true },
};
