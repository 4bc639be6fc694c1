export { SsoWebView, type SsoWebViewParams } from './SsoWebView';
