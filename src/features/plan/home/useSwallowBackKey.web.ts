/** See useSwallowBackKey.ts. On web, `useBrowserBack` keeps the member in the tabs. */
export const useSwallowBackKey = (): void => undefined;
