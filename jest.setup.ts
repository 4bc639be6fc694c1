import type { DownloadRequest } from '@platform/download';

jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: undefined,
}));

// The build's settings come out of the application's manifest, which tests don't have.
jest.mock('@platform/configuration', () => ({
  buildConfiguration: jest.requireActual('./config/build').buildConfiguration({}),
}));

// Tests have no phone's cookie store and no phone's random numbers.
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { set: jest.fn(async () => true), clearAllStores: jest.fn(async () => true) },
}));
jest.mock('expo-crypto', () => {
  const { createHash, randomBytes, randomUUID } = jest.requireActual('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
    CryptoEncoding: { BASE64: 'base64', HEX: 'hex' },
    getRandomBytes: randomBytes,
    randomUUID,
    digestStringAsync: async (
      _algorithm: string,
      text: string,
      { encoding }: { encoding: 'base64' | 'hex' },
    ) => createHash('sha256').update(text).digest(encoding),
  };
});

// Phones download by native code. Tests ask whoever answers the application's requests, and keep no file.
jest.mock('@platform/download', () => ({
  downloadDocument: async ({ address, fileName, method, headers, body }: DownloadRequest) => ({
    status: (await fetch(address, { method, headers, body })).status,
    path: `/documents/${fileName}`,
  }),
}));

// Phones take their time to open and close a window; tests needn't wait for it.
jest.mock('@ui/overlay/useWindowOrder', () => ({ useWindowOrder: (isVisible: boolean) => isVisible }));

// A web view is a native control; tests see what it is told to show.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// A component that is tested alone finds its texts too, although no area has registered them.
jest.mock('@resources/i18n', () => {
  const engine = jest.requireActual('@resources/i18n');
  engine.registerTexts(jest.requireActual('@resources/translations/tables').allTexts);
  return engine;
});
jest.mock('react-i18next', () => {
  const actual = jest.requireActual('react-i18next');
  const withTexts =
    (use: (...parameters: unknown[]) => unknown) =>
    (...parameters: unknown[]) => {
      jest.requireMock('@resources/i18n');
      return use(...parameters);
    };
  return { ...actual, useTranslation: withTexts(actual.useTranslation), Trans: withTexts(actual.Trans) };
});

// Nothing leaves a test: no records for outside services, and flags that the test itself sets.
jest.mock('@platform/telemetry', () => ({ createTelemetry: () => () => undefined }));
jest.mock('@platform/flagClient', () => jest.requireActual('@platform/flagClient/fake'));
