// The build configuration comes from the app manifest, which isn't available in tests.
jest.mock('@platform/configuration', () => ({
  configuration: jest.requireActual('./config/build').buildConfiguration({}),
}));
