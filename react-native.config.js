/* global __dirname */
const { existsSync } = require('node:fs');

const analyticsPackages = [
  '@adobe/react-native-aepcore',
  '@adobe/react-native-aepedge',
  '@adobe/react-native-aepedgeidentity',
];

/** The analytics SDK is linked into a native project only if `prebuild` was configured to use it. */
function isUnlinked(platform) {
  const configuration = `${__dirname}/${platform}/configuration.json`;
  return !existsSync(configuration) || !require(configuration).ADOBE_APP_ID;
}

const unlinked = ['android', 'ios'].filter(isUnlinked).map((platform) => [platform, null]);

module.exports = {
  dependencies: Object.fromEntries(
    analyticsPackages.map((name) => [name, { platforms: Object.fromEntries(unlinked) }]),
  ),
};
