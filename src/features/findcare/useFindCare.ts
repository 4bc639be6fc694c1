import { skipToken } from '@reduxjs/toolkit/query/react';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { useQueryResult } from '@core/api/useQueryResult';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { openExternalApp } from '@core/utils/deviceLinks';

import { useGetFindCareQuery } from './api';

export function useFindCare() {
  const link = useUserResourceLink(RESOURCE_NAME.FIND_CARE);
  const query = useQueryResult(useGetFindCareQuery(link || skipToken));
  const findCareLinks = query.data?._links;

  /** Opens the virtual care app, or its store page if it isn't installed. */
  async function handleTeledocAppPress() {
    const outcome = await openExternalApp(findCareLinks?.teladocUrl?.href);
    return outcome.error ? openExternalApp(findCareLinks?.teladocStore?.href) : outcome;
  }

  return { ...query, findCareLinks, handleTeledocAppPress };
}
