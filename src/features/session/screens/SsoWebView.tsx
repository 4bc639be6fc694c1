export const SsoWebView = () => null;
