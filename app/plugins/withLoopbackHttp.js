const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const RULES = {
  main: `<domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">localhost</domain>
  </domain-config>`,
  // The bundler may be on any machine.
  debug: '<base-config cleartextTrafficPermitted="true" />',
};

/** Android refuses plain HTTP, which is how the app serves SCORM packages to its own web view. */
module.exports = function withLoopbackHttp(config) {
  const withRules = withDangerousMod(config, ['android', writeRules]);
  return withAndroidManifest(withRules, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return manifest;
  });
};

function writeRules(config) {
  for (const [variant, rule] of Object.entries(RULES)) {
    const folder = path.join(config.modRequest.platformProjectRoot, 'app/src', variant, 'res/xml');
    mkdirSync(folder, { recursive: true });
    writeFileSync(
      path.join(folder, 'network_security_config.xml'),
      `<network-security-config>\n  ${rule}\n</network-security-config>\n`,
    );
  }
  return config;
}
