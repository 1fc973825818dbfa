const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Keeps Node's own network classes at hand: Expo's set-up replaces them with ones that need a device. */
module.exports = class extends ReactNativeEnvironment {
  async setup() {
    await super.setup();
    this.global.nodeNetwork = { fetch, AbortController, FormData, Blob, URL, URLSearchParams, TextDecoder };
  }
};
