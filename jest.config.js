/** Packages that ship as modules and have to be compiled for the tests. */
const compiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native-menu',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@shopify/flash-list',
  'immer',
  'redux',
  '@reduxjs',
  'react-redux',
  'reselect',
  'hono',
  '@hono',
  'jose',
];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/jest.setup.ts'],
  testMatch: ['<rootDir>/{src,sandbox,scripts,config}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`/node_modules/(?!(${compiled.join('|')}))`],
  moduleNameMapper: {
    '^@(app|core|features|platform|resources|ui)/(.*)$': '<rootDir>/src/$1/$2',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
  },
};
