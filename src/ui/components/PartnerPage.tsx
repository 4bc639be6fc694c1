/** A partner's website inside the app. */
export { WebView as PartnerPage } from '@platform/webView';
