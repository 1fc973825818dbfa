const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// Expo's own `fetch` waits for ever for the rest of an answer that breaks off (ios), or takes its half for all (android).
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// The crash reporter's variant marks each bundle and its source map with one id, by which reports find their map.
const config = process.env.SENTRY_PROJECT
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname);

if (process.env.WORKERS) config.maxWorkers = Number(process.env.WORKERS);

// Settings are inlined while a file is transformed, so a cached file is only good for the same settings.
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_')));

// With fast reload, the app takes in the .env files by itself, and prefers them to the environment.
if (process.env.EXPO_NO_DOTENV) {
  config.resolver.blockList = [config.resolver.blockList ?? [], /[\\/]\.env[^\\/]*$/].flat();
}

// Test and benchmark pages are built exactly like the app, with their own module in the place of `app/start`.
const pageEntry = process.env.PAGE_ENTRY;
if (pageEntry) {
  const appEntry = path.join(__dirname, 'app', 'index.ts');
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, context.originModulePath === appEntry ? path.resolve(pageEntry) : name, platform);
}

module.exports = config;
