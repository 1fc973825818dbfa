const { version } = require('./package.json');

// Links to the web app open the native one, once that host has published its association files.
const webApp = process.env.EXPO_PUBLIC_WEB_APP_URL;
const linkHosts = webApp?.startsWith('https://') ? [new URL(webApp).hostname] : [];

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
    adaptiveIcon: { foregroundImage: './app/img/icon-foreground.png', backgroundColor: '#22488A' },
  },
  ios: {
    bundleIdentifier: 'com.kelvora.tavrello',
    supportsTablet: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/img/favicon.png' },
  plugins: [
    ['expo-audio', { enableBackgroundPlayback: true }],
    '@react-native-community/datetimepicker',
    'expo-camera',
    'expo-image-picker',
    'expo-localization',
    'expo-screen-orientation',
    'expo-secure-store',
    'expo-sqlite',
    'expo-tracking-transparency',
    'expo-video',
  ],
  experiments: { reactCompiler: true },
};
