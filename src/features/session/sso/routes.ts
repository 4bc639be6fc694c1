import type { SsoWebViewParams } from './SsoWebView';

declare module '@core/navigation/routes' {
  interface RegisteredRoutes {
    SsoWebView: SsoWebViewParams;
  }
}
