import { configuration } from '@platform/configuration';

const stateNames = new Map([
  ['QV', 'Varnholm'],
  ['QZ', 'Zorvath'],
  ['QY', 'Ystera'],
  ['QX', 'Xandrel'],
  ['QW', 'Wessary'],
]);

export const getStateName = (regionCode: string): string | undefined => stateNames.get(regionCode);

/** A region's public website, which has a host of its own for Spanish. */
export const regionSiteUrl = (regionCode: string, language = 'en'): string =>
  `https://${language === 'es' ? 'es' : 'www'}.velorin-${regionCode.toLowerCase()}.example`;

/** Public website URLs for this build's region. */
export function corpStateSpecificUrls() {
  const site = regionSiteUrl(configuration.CORP_STATE);
  return {
    legalAndPrivacyUrl: `${site}/legal-and-privacy`,
    contactUsUrl: `${site}/member/quick-links/contact-us`,
    termsOfUseUrl: `${site}/member/account-access/mobile/app-terms-of-use`,
    nonDiscriminationNoticeUrl: `${site}/legal-and-privacy/non-discrimination-notice`,
  };
}
