import type { DownloadRequest } from '@platform/download';

// This function throws in Jest, and the gesture handler calls it unless it is missing.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: undefined,
}));

// The build configuration comes from the app manifest, which isn't available in tests.
jest.mock('@platform/configuration', () => ({
  configuration: jest.requireActual('./config/build').buildConfiguration({}),
}));

// The native cookie store and crypto modules aren't available in tests.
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

// Downloads use native code. In tests they go through `fetch` like other requests, and no file is saved.
jest.mock('@platform/download', () => ({
  downloadDocument: async ({ url, fileName, method, headers, body, accepts }: DownloadRequest) => {
    const response = await fetch(url, { method, headers, body });
    const isKept = response.status === 200 && accepts(await response.text());
    return { status: response.status, path: isKept ? `/documents/${fileName}` : undefined };
  },
}));

jest.mock('@platform/storedFiles', () => ({
  saveDownload: jest.fn(),
  releaseFiles: jest.fn(async () => {}),
}));

// Skip the wait for native modals to open and close.
jest.mock('@ui/overlay/useModalQueue', () => ({ useModalQueue: (isVisible: boolean) => isVisible }));

// WebView is a native component; tests inspect its props.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

// Throws on import without its native module, and every navigator with a download screen imports it.
jest.mock('react-native-share', () => ({ open: jest.fn() }));

// The map's native module isn't available in tests.
jest.mock('react-native-maps', () => jest.requireActual('@testing/nativeMaps'));

// Register all translations, so that components tested in isolation can resolve theirs.
jest.mock('@resources/i18n', () => {
  const engine = jest.requireActual('@resources/i18n');
  engine.registerTexts(jest.requireActual('@resources/translations/tables').allTexts);
  return engine;
});
// `useTranslation` and `Trans` need the engine, which a component doesn't import itself.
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

// No external services in tests: telemetry is dropped, and each test sets its own feature flags.
jest.mock('@platform/telemetry', () => ({ createTelemetry: () => () => undefined }));
jest.mock('@platform/flagClient', () => jest.requireActual('@platform/flagClient/fake'));
