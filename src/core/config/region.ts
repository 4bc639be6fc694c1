import { configuration } from './configuration';

const stateNames = new Map([
  ['QV', 'Varnholm'],
  ['QZ', 'Zorvath'],
  ['QY', 'Ystera'],
  ['QX', 'Xandrel'],
  ['QW', 'Wessary'],
]);

export const getStateName = (regionCode: string): string | undefined => stateNames.get(regionCode);

/** Public website URLs for this build's region. */
export function corpStateSpecificUrls() {
  const site = `https://www.velorin-${configuration.CORP_STATE.toLowerCase()}.example`;
  return {
    legalAndPrivacyUrl: `${site}/legal-and-privacy`,
    contactUsUrl: `${site}/member/quick-links/contact-us`,
    termsOfUseUrl: `${site}/member/account-access/mobile/app-terms-of-use`,
    nonDiscriminationNoticeUrl: `${site}/legal-and-privacy/non-discrimination-notice`,
  };
}
