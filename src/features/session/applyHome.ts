import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { isRecord, recordsOf, withTexts } from '@core/api/normalize';
import type { HomeResponse } from '@core/store/member';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { assembleFeatureLinks, hasResources } from '@core/store/resources';
import { dispatchAction } from '@core/store/storeRef';
import { homeSuccess, profileFields, setUserResources } from '@core/store/userSlice';

export type MemberHome = HomeResponse & { isPharmacyUser: boolean };

const planTexts = ['planType', 'lineOfBusiness', 'benefitsType', 'accountName', 'policyStatus'] as const;

/** Undefined without a plan state, a list of plans, or the link that tells which of them is selected. */
function normalize(body: HomeResponse | undefined): HomeResponse | undefined {
  if (!isRecord(body) || typeof body.planState !== 'string' || !Array.isArray(body.otherPlans))
    return undefined;
  const otherPlans = recordsOf(body.otherPlans).map((plan) => withTexts(plan, ...planTexts));
  if (!isRecord(body._links) || (otherPlans.length > 0 && !isRecord(body._links.self))) return undefined;
  return {
    ...withTexts(body, 'planState', ...profileFields),
    marketingSalesOptOutEnabled: body.marketingSalesOptOutEnabled === true,
    otherPlans,
  };
}

/**
 * Stores a home document: its links are the member's permissions, its fields the member's identity. Returns undefined,
 * and stores nothing, if the document is invalid or permits nothing.
 */
export function applyHome(body: HomeResponse | undefined): MemberHome | undefined {
  const document = normalize(body);
  const resources = assembleFeatureLinks(document?._links ?? {});
  if (!document || resources.length === 0) return undefined;

  const isPharmacyUser =
    hasResources(resources, RESOURCE_NAME.FIND_CARE_RX) && !hasResources(resources, RESOURCE_NAME.FIND_CARE);
  const response = { ...document, isPharmacyUser };
  dispatchAction(setUserResources({ resources }));
  dispatchAction(homeSuccess({ response }));

  const { subLineOfBusiness, healthPlanStatus, planState } = document;
  AppMonitoringUtils.log('LoginSuccessful', { subLineOfBusiness, healthPlanStatus, planState });
  return response;
}
