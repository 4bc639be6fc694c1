const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');

const originalZone = process.env.TZ;

/** Lets a test change the process's time zone: `setTimeZone('Asia/Tokyo')`. */
module.exports = class TimeZones extends NativeEnvironment {
  constructor(config, context) {
    super(config, context);
    this.global.setTimeZone = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (originalZone === undefined) delete process.env.TZ;
    else process.env.TZ = originalZone;
    await super.teardown();
  }
};
