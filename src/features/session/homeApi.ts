import { commonApi } from '@core/api/commonApi';
import type { HomeResponse } from '@core/store/member';

export const homeApi = commonApi('homeApi').injectEndpoints({
  endpoints: (build) => ({
    getHome: build.query<HomeResponse, string>({ query: (url) => ({ url }) }),
  }),
});
