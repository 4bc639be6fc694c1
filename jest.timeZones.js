const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');

const ownZone = process.env.TZ;

/** Lets a test move the machine to another time zone: `moveTo('Asia/Tokyo')`. */
module.exports = class TimeZones extends NativeEnvironment {
  constructor(config, context) {
    super(config, context);
    this.global.moveTo = (zone) => {
      process.env.TZ = zone;
    };
  }

  async teardown() {
    if (ownZone === undefined) delete process.env.TZ;
    else process.env.TZ = ownZone;
    await super.teardown();
  }
};
