const preset = require('jest-expo/android/jest-preset');

const { watchPlugins: _plugins, displayName: _name, ...android } = preset;

/** Packages that ship modules which Node cannot load as they are. */
const untranspiled = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@gorhom',
  '@shopify',
  'lucide-react-native',
  'standard-navigation',
  'react-redux',
  'jsondiffpatch',
];

// Tests run what phones run: without this flag, which the preset leaves out, the React Compiler stays off.
const { '\\.[jt]sx?$': forPackages, ...forAssets } = android.transform;
const [transformer, { caller }] = forPackages;
const forOurCode = [transformer, { caller: { ...caller, supportsReactCompiler: true } }];

module.exports = {
  ...android,
  testEnvironment: '<rootDir>/test/environment.js',
  reporters: ['default', '<rootDir>/test/endWorkers.js'],
  roots: ['<rootDir>/app', '<rootDir>/src', '<rootDir>/dev-server', '<rootDir>/test'],
  testMatch: ['**/*.test.ts?(x)'],
  ...(process.env.WORKERS && { maxWorkers: Number(process.env.WORKERS) }),
  testTimeout: 600_000,
  transform: { ...forAssets, '/node_modules/.+\\.m?[jt]sx?$': forPackages, '\\.m?[jt]sx?$': forOurCode },
  transformIgnorePatterns: [`/node_modules/(?!(${untranspiled.join('|')}))`],
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#dev-server/(.*)$': '<rootDir>/dev-server/$1',
    '^#test/(.*)$': '<rootDir>/test/$1',
  },
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
};
