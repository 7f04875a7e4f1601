const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');
const { removeGaps } = require('../engineGaps');

/** Where tests run: Node, without what phones lack. */
module.exports = class extends ReactNativeEnvironment {
  constructor(config, context) {
    super(config, context);
    removeGaps(this.global);
    // A fake clock goes on with the `Date` that it once found.
    const FakeTimers = this.fakeTimersModern.constructor;
    this.fakeTimersModern = new FakeTimers({ config: config.projectConfig, global: this.global });
  }
};
