const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');

const ownZone = process.env.TZ;

/**
 * Lets a test live in other time zones: `setTimeZone('America/Chicago')`. A test's own `process.env` is a copy that
 * changes nothing. Name this file in the test's first comment, `@jest-environment <rootDir>/jest.timeZones.js`.
 */
module.exports = class TimeZoneEnvironment extends NativeEnvironment {
  async setup() {
    await super.setup();
    this.global.setTimeZone = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (ownZone === undefined) delete process.env.TZ;
    else process.env.TZ = ownZone;
    await super.teardown();
  }
};
