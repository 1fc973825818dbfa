const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

module.exports = class extends ReactNativeEnvironment {
  timers = [];

  async setup() {
    await super.setup();
    // Keeps Node's own network classes at hand: Expo's set-up replaces them with ones that need a device.
    this.global.nodeNetwork = { fetch, AbortController, FormData, Blob, URL, URLSearchParams, TextDecoder };

    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = Object.assign((...args) => {
        const timer = start(...args);
        this.timers.push(timer);
        return timer;
      }, start);
    }
  }

  /** An app never ends, it is killed: its next write, its sockets' pings and its requests' time limits die with it. */
  async teardown() {
    for (const timer of this.timers.splice(0)) clearTimeout(timer);
    await super.teardown();
  }
};
