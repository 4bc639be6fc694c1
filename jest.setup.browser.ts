// The build's settings come out of the application's manifest, which tests don't have.
jest.mock('@platform/configuration', () => ({
  buildConfiguration: jest.requireActual('./config/build').buildConfiguration({}),
}));
