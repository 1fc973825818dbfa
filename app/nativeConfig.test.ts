import { execFileSync } from 'node:child_process';

type Permission = { $: { 'android:name': string; 'tools:node'?: string } };

test('the native projects ask for what the app uses, and say why', () => {
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  const args = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'];
  const { ios, android } = JSON.parse(execFileSync(process.execPath, args, { env }).toString())._internal.modResults;

  const permissions: Permission[] = android.manifest.manifest['uses-permission'];
  const asked = permissions.filter(({ $ }) => $['tools:node'] !== 'remove').map(({ $ }) => $['android:name']);
  expect(asked.filter((name) => /AD_ID|SYSTEM_ALERT_WINDOW/.test(name))).toEqual([]);

  // "Allow … to access …" is what every plugin writes when it is told nothing.
  const reasons = Object.entries<string>(ios.infoPlist).filter(([name]) => name.endsWith('UsageDescription'));
  expect(reasons.filter(([, text]) => text.startsWith('Allow '))).toEqual([]);
  expect(ios.infoPlist.ExpoLocalization_supportsRTL).toBe(false);
}, 120_000);
