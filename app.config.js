const { version } = require('./package.json');

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Tavrello',
  slug: 'tavrello',
  scheme: 'tavrello',
  version,
  platforms: ['android', 'ios', 'web'],
  android: { package: 'com.kelvora.tavrello' },
  ios: { bundleIdentifier: 'com.kelvora.tavrello', supportsTablet: true },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-audio', { enableBackgroundPlayback: true }],
    'expo-localization',
    'expo-screen-orientation',
    'expo-secure-store',
    'expo-sqlite',
  ],
  experiments: { reactCompiler: true },
};
