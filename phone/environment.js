const Base = require('@react-native/jest-preset/jest/react-native-env.js');

/** Hands the real network of Node into the sandbox. */
module.exports = class extends Base {
  async setup() {
    await super.setup();
    this.global.realFetch = fetch;
  }
};
