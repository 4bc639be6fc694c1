import { isAxiosError, type AxiosResponse } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { create, type UseBoundStore, type StoreApi } from 'zustand';

import { trackErrorEvent } from '@core/analytics/analytics';
import { createPlanGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';

import { httpClient, type ApiRequest } from './httpClient';

export interface ApiStoreError {
  code?: string;
  message: string;
  /** The response body, if any. */
  data?: unknown;
}

export interface ApiOutcome<Data> {
  data: Data | null;
  loading: boolean;
  error: ApiStoreError | null;
}

export interface ApiStoreState<Data = unknown> extends ApiOutcome<Data> {
  callApi: (request: ApiRequest) => Promise<void>;
}

export type ResponseTransform<Data> = (response: AxiosResponse) => Data;
type Update<Data> = (part: Partial<ApiOutcome<Data>>) => void;

export const initialApiState = { data: null, loading: false, error: null };

export const getError = (failure: unknown): ApiStoreError => {
  if (isAxiosError(failure)) {
    return { code: failure.code, message: failure.message, data: failure.response?.data };
  }
  return { message: failure instanceof Error ? failure.message : String(failure) };
};

const sendRequest = async <Data>(request: ApiRequest, transform: ResponseTransform<Data>) => {
  try {
    return { ...initialApiState, data: transform(await httpClient.request(request)) };
  } catch (failure) {
    trackErrorEvent(failure);
    return { ...initialApiState, error: getError(failure) };
  }
};

/** Sends a request and stores the result. Calls are ignored while the store is loading. */
export const makeApiRequest = async <Data>(
  request: ApiRequest,
  state: ApiOutcome<Data>,
  update: Update<Data>,
  transform: ResponseTransform<Data> = ({ data }) => data,
): Promise<void> => {
  if (state.loading) return;
  if (!request.url) return update({ ...initialApiState, error: { message: 'Url is null.' } });

  const stillSamePlan = createPlanGuard();
  update({ ...initialApiState, loading: true });
  const outcome = await sendRequest(request, transform);
  update(stillSamePlan() ? outcome : initialApiState);
};

const resets = new Set<() => void>();
let resetCount = 0;

/** Resets all global stores and discards the results of their in-flight requests. */
export const resetAllStores = (): void => {
  resetCount += 1;
  resets.forEach((reset) => reset());
};

registerMemberData(resetAllStores);

export const apiStoreState = <Data>(
  set: Update<Data>,
  get: () => ApiOutcome<Data>,
  transform?: ResponseTransform<Data>,
): ApiStoreState<Data> => ({
  ...initialApiState,
  callApi: (request) => {
    const resetsBefore = resetCount;
    const update: Update<Data> = (part) => {
      if (resetCount === resetsBefore) set(part);
    };
    return makeApiRequest(request, get(), update, transform);
  },
});

/** A store shared by all screens; create it once at module level. */
export const createGlobalApiStore = <Data = unknown>(
  transform?: ResponseTransform<Data>,
): UseBoundStore<StoreApi<ApiStoreState<Data>>> => {
  const useStore = create<ApiStoreState<Data>>()((set, get) => apiStoreState<Data>(set, get, transform));
  resets.add(() => useStore.setState(useStore.getInitialState(), true));
  return useStore;
};

/** A store scoped to the calling component's lifetime. */
export const useLocalApiStore = <Data = unknown>(transform?: ResponseTransform<Data>) => {
  const latestTransform = useRef(transform);
  useEffect(() => {
    latestTransform.current = transform;
  });
  const [useStore] = useState(() =>
    create<ApiOutcome<Data> & { callApi: (request: ApiRequest) => void }>()((set, get) => ({
      ...initialApiState,
      callApi: (request) => {
        void makeApiRequest(request, get(), set, latestTransform.current);
      },
    })),
  );
  return useStore();
};
