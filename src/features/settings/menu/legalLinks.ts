import { corpStateSpecificUrls, regionSiteUrl } from '@core/config/region';

interface LegalLink {
  /** A translation key. */
  title: string;
  url: string;
  testId?: string;
}

const regionPages = [
  {
    region: 'QV',
    title: 'screens.account.varnholmCalvessa',
    path: '/calvessa/legal-and-privacy',
    testId: 'varnholm-state-calvessa-settings',
  },
  {
    region: 'QV',
    title: 'screens.account.importantDualtraPlanInformation',
    path: '/dualtra/important-plan-information-dualtra',
    testId: 'varnholm-state-dualtra-settings',
  },
  {
    region: 'QZ',
    title: 'screens.account.qzMedicaidInformation',
    path: '/medicaid',
    testId: 'zorvath-state-medicaid-settings',
  },
  {
    region: 'QX',
    title: 'screens.account.qxmcInformation',
    path: '/dravenna',
    testId: 'xandrel-state-qxmc-settings',
  },
];

/** The app's own terms are on the site of the build's region, plan information on the site of the plan's. */
export function legalLinks(planRegion: string): LegalLink[] {
  const urls = corpStateSpecificUrls();
  const planSite = regionSiteUrl(planRegion);
  return [
    {
      title: 'screens.account.legalAndPrivacy',
      url: urls.legalAndPrivacyUrl,
      testId: 'account-settings-legal-and-policies-legal-and-privacy',
    },
    {
      title: 'screens.account.mobileTermsOfUse',
      url: urls.termsOfUseUrl,
      testId: 'account-settings-legal-and-policies-mobile-terms-of-use',
    },
    {
      title: 'screens.account.nonDiscriminationNotice',
      url: urls.nonDiscriminationNoticeUrl,
      testId: 'account-settings-legal-and-policies-non-discrimination-notice',
    },
    {
      title: 'screens.account.importantMedicarePlanInformation',
      url: `${planSite}/medicare/important-plan-information`,
    },
    ...regionPages
      .filter(({ region }) => region === planRegion)
      .map(({ title, path, testId }) => ({ title, url: planSite + path, testId })),
  ];
}
