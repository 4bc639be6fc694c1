import type { ComponentType } from 'react';
import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { DASHBOARD_ROUTE_NAMES } from '@core/navigation/routeNames';
import { useAppNavigation, type AppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { userResourcesSelector } from '@core/store/userSelectors';
import { openWebPage } from '@core/utils/deviceLinks';
import type { homeTexts } from '@resources/translations/screens/home';
import { FooterLink } from '@ui/components/FooterLink';
import { Column } from '@ui/primitives/Box';

import {
  AssistancePicture,
  HealthHistoryPicture,
  MentalHealthPicture,
  PrescriptionPicture,
  ProviderPicture,
  WebsitePicture,
  WellnessPicture,
} from './footerPictures';

interface FooterRow {
  /** The row shows when the member has this link. */
  feature: string;
  needsPcpFlag?: boolean;
  texts: keyof typeof homeTexts.home.footerLinks;
  Picture: ComponentType;
  open: (navigation: AppNavigation, link: string) => void;
  testID?: string;
}

const provider: Pick<FooterRow, 'needsPcpFlag' | 'Picture' | 'open'> = {
  needsPcpFlag: true,
  Picture: ProviderPicture,
  open: (navigation) => navigation.navigate(DASHBOARD_ROUTE_NAMES.PCP, { screen: 'ProviderDetails' }),
};

const openInBrowser: FooterRow['open'] = (_navigation, link) => void openWebPage(link);

const rows: FooterRow[] = [
  { ...provider, feature: RESOURCE_NAME.PRIMARY_CARE_PROVIDERS, texts: 'pcp', testID: 'footer-link-PCP' },
  { ...provider, feature: RESOURCE_NAME.MEDICAL_GROUP, texts: 'medicalGroup', testID: 'footer-link-MG' },
  {
    feature: RESOURCE_NAME.LEARN_TO_LIVE,
    texts: 'learnToLive',
    Picture: MentalHealthPicture,
    open: (navigation) => navigation.navigate(DASHBOARD_ROUTE_NAMES.LEARN_TO_LIVE),
    testID: 'footer-link-L2L',
  },
  {
    feature: RESOURCE_NAME.FENNORY_POLICY_SSO,
    texts: 'fennory',
    Picture: WellnessPicture,
    open: (navigation) => navigation.navigate(DASHBOARD_ROUTE_NAMES.FENNORY),
    testID: 'footer-link-FNY',
  },
  {
    feature: RESOURCE_NAME.PHARMACY_BENEFIT_MANAGER,
    texts: 'prescriptionCoverage',
    Picture: PrescriptionPicture,
    open: openInBrowser,
    testID: 'footer-link-PBM',
  },
  {
    feature: RESOURCE_NAME.ACCOUNT_CUSTOM_URL,
    texts: 'myKovrell',
    Picture: WebsitePicture,
    open: openInBrowser,
    testID: 'footer-link-customURL',
  },
  {
    feature: RESOURCE_NAME.EMPLOYEE_ASSISTANCE_PROGRAM,
    texts: 'eap',
    Picture: AssistancePicture,
    open: (navigation) => navigation.navigate(DASHBOARD_ROUTE_NAMES.EAP),
    testID: 'footer-link-EAP',
  },
  {
    feature: RESOURCE_NAME.MY_HEALTH_HISTORY,
    texts: 'myHealthHistory',
    Picture: HealthHistoryPicture,
    open: (navigation) => navigation.navigate(DASHBOARD_ROUTE_NAMES.MY_HEALTH_HISTORY),
  },
];

/** Links to the care, programs and partners that come with the plan. */
export function FooterLinks() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const resources = useAppSelector(userResourcesSelector);
  const showsPcp = useFeatureFlag(FEATURE_FLAGS.SHOW_PCP_VIEW);

  const links = rows.flatMap(({ feature, needsPcpFlag, texts, Picture, open, testID }) => {
    const link = resources.find((resource) => resource.feature === feature)?.link;
    if (!link || (needsPcpFlag && !showsPcp)) return [];
    return (
      <FooterLink
        key={feature}
        testID={testID}
        headline={t(`screens.home.footerLinks.${texts}.title`)}
        text={t(`screens.home.footerLinks.${texts}.description`)}
        icon={<Picture />}
        onPress={() => open(navigation, link)}
      />
    );
  });
  if (links.length === 0) return null;

  // The gaps show the background as dividers.
  return (
    <Column gap={1} py={1} bg="$cardBorderColor">
      {links}
    </Column>
  );
}
