import type { UnknownAction } from '@reduxjs/toolkit';

import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { assembleFeatureLinks } from '@core/api/resourceLinks';
import type { HomeResponse } from '@core/store/member';
import type { ResourceLink } from '@core/store/resourceLink';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { homeSuccess, setUserResources } from '@core/store/userSlice';

const hasResource = (resources: ResourceLink[], name: string) =>
  resources.some(({ feature, link }) => feature === name && Boolean(link));

export type MemberHome = HomeResponse & { isPharmacyUser: boolean };

/** Stores a home document: its links are the member's permissions, its fields the member's identity. */
export function applyHome(document: HomeResponse, dispatch: (action: UnknownAction) => unknown): MemberHome {
  const resources = assembleFeatureLinks(document._links);
  const isPharmacyUser =
    hasResource(resources, RESOURCE_NAME.FIND_CARE_RX) && !hasResource(resources, RESOURCE_NAME.FIND_CARE);
  const response = { ...document, isPharmacyUser };

  dispatch(setUserResources({ resources }));
  dispatch(homeSuccess({ response }));

  const { subLineOfBusiness, healthPlanStatus, planState } = document;
  AppMonitoringUtils.log('LoginSuccessful', { subLineOfBusiness, healthPlanStatus, planState });
  return response;
}
