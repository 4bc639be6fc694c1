/** Packages that ship as modules and have to be compiled for the tests. */
const compiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native-menu',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@fontsource',
  '@shopify/flash-list',
  '@launchdarkly',
  'immer',
  'redux',
  '@reduxjs',
  'react-redux',
  'reselect',
  'hono',
  '@hono',
  'jose',
  'parse5(-htmlparser2-tree-adapter)?',
  'css-(select|what)',
  'boolbase',
  'nth-check',
  'entities',
  'dom(handler|utils|elementtype|-serializer)',
];

const shared = {
  transformIgnorePatterns: [`/node_modules/(?!(${compiled.join('|')}))`],
  moduleNameMapper: {
    '^@(app|core|features|platform|resources|testing|ui)/(.*)$': '<rootDir>/src/$1/$2',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
  },
};

/** Tests run on the native preset; `*.browser.test` files run in jsdom with the `.web` modules. */
module.exports = {
  // Jest ignores the limit of a project.
  testTimeout: 180_000,
  projects: [
    {
      ...shared,
      displayName: 'phone',
      preset: 'jest-expo',
      resolver: 'react-native-reanimated/jest/resolver.js',
      setupFiles: [
        'react-native-gesture-handler/jestSetup.js',
        '@shopify/flash-list/jestSetup.js',
        '<rootDir>/jest.setup.ts',
      ],
      testMatch: ['<rootDir>/@(src|sandbox|scripts|config)/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', '\\.browser\\.test\\.'],
    },
    {
      ...shared,
      displayName: 'browser',
      preset: 'jest-expo/web',
      transform: { '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js' },
      setupFiles: ['<rootDir>/jest.setup.browser.ts'],
      testMatch: ['<rootDir>/src/**/*.browser.test.{ts,tsx}'],
      moduleNameMapper: { '^react-native$': 'react-native-web', ...shared.moduleNameMapper },
    },
  ],
};
