import type { RouteName } from '@core/navigation/routes';

/** A screen's analytics name: the matching page on the member website and its parent sections. */
export interface ScreenRecord {
  name: string;
  sectionLevel1: string;
  sectionLevel2: string;
  sectionLevel3: string;
  pageURL: string;
}

const firmSite = 'https://www.quillon.example';

const portalPage = (region: string, path: string): string =>
  `https://myportavia.velorin-${region.toLowerCase()}.example${path}`;

const everyLevel = (name: string, pageURL: string): ScreenRecord => ({
  name,
  sectionLevel1: name,
  sectionLevel2: name,
  sectionLevel3: name,
  pageURL,
});

/** Omitted sections default to the page name. */
const portalScreen = (pageURL: string, name: string, ...sections: string[]): ScreenRecord => {
  const [sectionLevel1, sectionLevel2, sectionLevel3] = [0, 1, 2].map(
    (level) => `myportavia.velorin:${sections[level] ?? name}`,
  );
  return { name: `myportavia.velorin:${name}`, sectionLevel1, sectionLevel2, sectionLevel3, pageURL };
};

/** Agreed names of pages that have no route of their own in this app. */
type OtherPage = 'Settings' | 'SignIn';

/** Keyed by route name. */
export const Screens: Readonly<Partial<Record<string, ScreenRecord>>> = {
  Claims: portalScreen(portalPage('QV', '/claims'), 'claims'),
  Home: portalScreen(portalPage('QW', '/'), 'Home'),
  SignIn: everyLevel('quillon:login', `${firmSite}/login`),
  ContactUs: everyLevel('quillon:contact-us', `${firmSite}/contact-us`),
  Coverage: portalScreen(portalPage('QZ', '/coverage'), 'coverage'),
  CoverageDetail: portalScreen(portalPage('QV', '/coverage/medical'), 'coverage:medical', 'coverage'),
  IdCards: portalScreen(
    portalPage('QV', '/account/id-card/medical'),
    'account:id-card:medical',
    'account',
    'account:id-card',
  ),
  LanguagePreferences: portalScreen(
    portalPage('QV', '/account/preferences/language'),
    'account:preferences:language',
    'account',
    'account:preferences',
  ),
  ContactInformationSettings: portalScreen(
    portalPage('QZ', '/account/preferences/contactInformation'),
    'account:preferences:contactInformation',
    'account',
    'account:preferences',
  ),
  Settings: portalScreen(portalPage('QZ', '/account/my-care-profile'), 'account:my-care-profile', 'account'),
  MessageCenter: portalScreen(portalPage('QV', '/messages/inbox'), 'messages:inbox', 'messages'),
  SpendingSummary: portalScreen(portalPage('QZ', '/spending'), 'spending'),
  SpendingDetails: portalScreen(portalPage('QZ', '/spending/medical'), 'spending:medical', 'spending'),
  DrugPharmacySearch: {
    ...portalScreen('find-care/finddrug', 'find-care:finddrug'),
    sectionLevel1: 'find-care/finddrug',
  },
  PharmacyReminders: portalScreen(
    'reminders',
    'find-care:pharmacy:reminders',
    'find-care',
    'find-care:pharmacy',
  ),
  ClinicalReviews: portalScreen(
    'clinical reivews',
    'find-care:pharmacy:clinical-reviews',
    'find-care',
    'find-care:pharmacy',
  ),
  DrugDetails: portalScreen(
    'find-care/pharmacy/finddrug/drugdetails',
    'find-care:finddrug:drugdetails',
    'find-care',
    'find-care:finddrug',
    'find-care:finddrug',
  ),
  ProviderSearch: portalScreen('Search for New PCP', 'find-care:findmedical', 'find-care'),
  ProviderDetails: portalScreen(
    'PCP Details',
    'find-care:findmedical:results',
    'find-care',
    'find-care:findmedical',
    'find-care:findmedical',
  ),
  ProviderSearchResults: portalScreen(
    'PCP Map Results',
    'find-care:findmedical:medicaldetails:map',
    'find-care',
    'find-care:findmedical',
    'find-care:findmedical',
  ),
  Pharmacy: portalScreen(
    'find-care/pharmacy/medicine-cabinet',
    'find-care:pharmacy:medicine-cabinet',
    'find-care',
    'find-care:pharmacy',
  ),
  PharmacyPastClaims: portalScreen(
    'find-care/pharmacy/medicine-cabinet/pastclaims',
    'find-care:pharmacy:medicine-cabinet:past-claims',
    'find-care',
    'find-care:pharmacy',
    'find-care:pharmacy:past-claims',
  ),
  PharmacyRxDetails: portalScreen(
    'find-care/pharmacy/medicine-cabinet/details',
    'find-care:pharmacy:medicine-cabinet:details',
    'find-care',
    'find-care:pharmacy',
    'find-care:pharmacy:rx-detail',
  ),
  SavingsOpportunities: portalScreen(
    'find-care/pharmacy/medicine-cabinet/savings',
    'find-care:pharmacy:medicine-cabinet:savings',
    'find-care',
    'find-care:pharmacy',
    'find-care:pharmacy:savings',
  ),
} satisfies Partial<Record<RouteName | OtherPage, ScreenRecord>>;
