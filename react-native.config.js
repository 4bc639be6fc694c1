const analyticsPackages = [
  '@adobe/react-native-aepcore',
  '@adobe/react-native-aepedge',
  '@adobe/react-native-aepedgeidentity',
];

const unlinked = { platforms: { android: null, ios: null } };

/** The analytics SDK is linked into the native projects only for a build that is configured to use it. */
module.exports = {
  dependencies: Object.fromEntries(
    process.env.ADOBE_APP_ID ? [] : analyticsPackages.map((name) => [name, unlinked]),
  ),
};
