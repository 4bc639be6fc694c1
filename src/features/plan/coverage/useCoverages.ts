import { skipToken } from '@reduxjs/toolkit/query/react';
import { useMemo } from 'react';

import { useUserHasResources, useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { COVERAGE_TYPE } from '@core/plan/coverageType';
import { RESOURCE_NAME } from '@core/store/resourceNames';

import { useGetCoveragesQuery } from './api';
import { appendUIMetaDataToCoverageResponse, getUICoverageCardsFromCoverageResponse } from './plans';

/** The coverage document. A member without the link gets `isError`. */
export function useCoverages() {
  const link = useUserResourceLink(RESOURCE_NAME.COVERAGE);
  const isPermitted = useUserHasResources(RESOURCE_NAME.COVERAGE);
  return useQueryResult(useGetCoveragesQuery(link && isPermitted ? { getCoveragesUrl: link } : skipToken));
}

/** The policies, with an id on every plan. */
export function useCoveragesWithMetaData() {
  const { data, ...outcome } = useCoverages();
  return { ...outcome, data: useMemo(() => appendUIMetaDataToCoverageResponse(data?.coverages), [data]) };
}

/** The cards of the coverage list. */
export function useHandleCoverageScreenFocus() {
  const { data, ...outcome } = useCoveragesWithMetaData();
  return { ...outcome, data: useMemo(() => getUICoverageCardsFromCoverageResponse(data), [data]) };
}

export function usePharmacyCoverageCards() {
  const { data, ...outcome } = useHandleCoverageScreenFocus();
  const cards = useMemo(
    () => data.filter(({ coverageType }) => coverageType === COVERAGE_TYPE.PRESCRIPTION_DRUG),
    [data],
  );
  return { ...outcome, data: cards };
}

/** The transportation plan of the first policy. */
export function useTransportationCoverage() {
  const { data, ...outcome } = useCoverages();
  return { ...outcome, data: data?.coverages?.[0]?.transportation ?? undefined };
}
