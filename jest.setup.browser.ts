// The build configuration comes from the app manifest, which isn't available in tests.
jest.mock('@platform/configuration', () => ({
  buildConfiguration: jest.requireActual('./config/build').buildConfiguration({}),
}));
