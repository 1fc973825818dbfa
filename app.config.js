const { version } = require('./package.json');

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
    adaptiveIcon: { foregroundImage: './app/img/icon-foreground.png', backgroundColor: '#22488A' },
  },
  ios: { bundleIdentifier: 'com.kelvora.tavrello', supportsTablet: true },
  web: { bundler: 'metro', output: 'single', favicon: './app/img/favicon.png' },
  plugins: [
    ['expo-audio', { enableBackgroundPlayback: true }],
    'expo-camera',
    'expo-image-picker',
    'expo-localization',
    'expo-screen-orientation',
    'expo-secure-store',
    'expo-sqlite',
    'expo-tracking-transparency',
  ],
  experiments: { reactCompiler: true },
};
