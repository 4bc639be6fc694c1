import { useMemo, type ComponentType } from 'react';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { TAB_ROUTE_NAMES } from '@core/navigation/routeNames';
import type { AppRoutes, RouteName } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { isPharmacyUserSelector } from '@core/store/userSelectors';
import { ClaimNavigator } from '@features/claims/entries';
import { FindCareNavigator } from '@features/findcare/entries';
import { PharmacyNavigator } from '@features/pharmacy/entries';
import { CoverageNavigator } from '@features/plan/coverage/entries';
import {
  ClaimsTabIcon,
  CoverageTabIcon,
  FindCareTabIcon,
  HomeTabIcon,
  PharmacyTabIcon,
} from '@ui/icons/tabIcons';
import type { ColorReference } from '@ui/theme/styleReferences';

import { DashboardNavigator } from './DashboardNavigator';
import { useShouldShowPharmacy } from './useShouldShowPharmacy';

type PharmacyParams = AppRoutes['PharmacyDashboard'];

export interface Tab {
  name: RouteName;
  /** A translation key. */
  label: string;
  testID: string;
  component: ComponentType;
  icon: ComponentType<{ color: ColorReference; size?: number }>;
  initialParams?: object;
}

const homeTab: Tab = {
  name: TAB_ROUTE_NAMES.HOME,
  label: 'navigation.home',
  testID: 'bottom-tab-home',
  component: DashboardNavigator,
  icon: HomeTabIcon,
};

const claimsTab: Tab = {
  name: TAB_ROUTE_NAMES.CLAIMS,
  label: 'navigation.claims',
  testID: 'bottom-tab-claims',
  component: ClaimNavigator,
  icon: ClaimsTabIcon,
};

const coverageTab: Tab = {
  name: TAB_ROUTE_NAMES.COVERAGE,
  label: 'navigation.coverage',
  testID: 'bottom-tab-coverage',
  component: CoverageNavigator,
  icon: CoverageTabIcon,
};

const findCareTab: Tab = {
  name: TAB_ROUTE_NAMES.FIND_CARE,
  label: 'navigation.findCare',
  testID: 'bottom-tab-find-care',
  component: FindCareNavigator,
  icon: FindCareTabIcon,
};

/** A pharmacy-only member searches drugs where others find care. */
const findRxTab: Tab = {
  name: TAB_ROUTE_NAMES.FIND_CARE,
  label: 'navigation.findRx',
  testID: 'bottom-tab-find-rx',
  component: PharmacyNavigator,
  icon: FindCareTabIcon,
  initialParams: { screen: 'DrugPharmacySearch', params: { showBackButton: false } } satisfies PharmacyParams,
};

const pharmacyTab: Tab = {
  name: TAB_ROUTE_NAMES.PHARMACY,
  label: 'navigation.pharmacy',
  testID: 'bottom-tab-pharmacy',
  component: PharmacyNavigator,
  icon: PharmacyTabIcon,
};

/** Opens the pharmacy benefit manager's own page. */
const singleSignOnPharmacyTab: Tab = {
  ...pharmacyTab,
  testID: 'bottom-tab-pharmacy-prime',
  initialParams: { screen: 'PharmacyPrimeSso' } satisfies PharmacyParams,
};

export function useTabs(): Tab[] {
  const isPharmacyUser = useAppSelector(isPharmacyUserSelector);
  const showsPharmacy = useShouldShowPharmacy();
  const hasFullTab = useFeatureFlag(FEATURE_FLAGS.SHOW_PHARMACY_TAB);
  const isSingleSignOnOnly = useAppSelector(({ pharmacy }) => pharmacy.isSingleSignOnOnly);

  return useMemo(() => {
    const tabs = [homeTab, claimsTab, coverageTab, isPharmacyUser ? findRxTab : findCareTab];
    if (!showsPharmacy) return tabs;
    return [...tabs, hasFullTab && !isSingleSignOnOnly ? pharmacyTab : singleSignOnPharmacyTab];
  }, [hasFullTab, isPharmacyUser, isSingleSignOnOnly, showsPharmacy]);
}
