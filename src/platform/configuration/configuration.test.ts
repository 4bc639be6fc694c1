jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    expoConfig: { extra: { configuration: { API_BASE_URL: 'http://localhost:8787', CORP_STATE: 'QX' } } },
  },
}));

it("prefers the bundler's configuration to the one that the native build embeds", () => {
  process.env.EXPO_PUBLIC_CONFIGURATION = '{"API_BASE_URL":"http://192.168.1.20:8787"}';
  expect(jest.requireActual('./index').configuration).toEqual({
    API_BASE_URL: 'http://192.168.1.20:8787',
    CORP_STATE: 'QX',
  });
});
