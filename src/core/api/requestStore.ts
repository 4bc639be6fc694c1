import { isAxiosError, type AxiosResponse } from 'axios';
import { useState } from 'react';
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

interface RequestState<Data> extends ApiOutcome<Data> {
  /** The request in flight, if any. */
  pending?: { request: ApiRequest; outcome: Promise<ApiOutcome<Data>> };
}

export interface ApiStoreState<Data = unknown> extends RequestState<Data> {
  /** Resolves to the outcome of this request, whatever the store shows by then. */
  callApi: (request: ApiRequest) => Promise<ApiOutcome<Data>>;
}

export type ResponseTransform<Data> = (response: AxiosResponse) => Data;
type Update<Data> = (part: Partial<RequestState<Data>>) => void;

export const initialApiState = { data: null, loading: false, error: null, pending: undefined };

export const getError = (failure: unknown): ApiStoreError => {
  if (isAxiosError(failure)) {
    return { code: failure.code, message: failure.message, data: failure.response?.data };
  }
  return { message: failure instanceof Error ? failure.message : String(failure) };
};

const sendRequest = async <Data>(
  request: ApiRequest,
  transform: ResponseTransform<Data>,
): Promise<ApiOutcome<Data>> => {
  try {
    return { ...initialApiState, data: transform(await httpClient.request(request)) };
  } catch (failure) {
    trackErrorEvent(failure);
    return { ...initialApiState, error: getError(failure) };
  }
};

const isSameRequest = (one: ApiRequest, other: ApiRequest) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Sends a request and stores its outcome, unless a later request or a reset has taken over the store. Repeating the
 * request in flight, as a double tap does, sends nothing.
 */
export const makeApiRequest = <Data>(
  request: ApiRequest,
  read: () => RequestState<Data>,
  update: Update<Data>,
  transform: ResponseTransform<Data> = ({ data }) => data,
): Promise<ApiOutcome<Data>> => {
  const { pending } = read();
  if (pending && isSameRequest(pending.request, request)) return pending.outcome;
  if (!request.url) {
    const failed = { ...initialApiState, error: { message: 'Url is null.' } };
    update(failed);
    return Promise.resolve(failed);
  }

  const stillSamePlan = createPlanGuard();
  const outcome = sendRequest(request, transform).then((result) => {
    if (read().pending?.outcome === outcome) update(stillSamePlan() ? result : initialApiState);
    return result;
  });
  update({ ...initialApiState, loading: true, pending: { request, outcome } });
  return outcome;
};

const resets = new Set<() => void>();

/** Resets all global stores. They discard the results of their in-flight requests. */
export const resetAllStores = (): void => resets.forEach((reset) => reset());

registerMemberData(resetAllStores);

export const apiStoreState = <Data>(
  set: Update<Data>,
  get: () => RequestState<Data>,
  transform?: ResponseTransform<Data>,
): ApiStoreState<Data> => ({
  ...initialApiState,
  callApi: (request) => makeApiRequest(request, get, set, transform),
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
  const [useStore] = useState(() =>
    create<ApiStoreState<Data>>()((set, get) => apiStoreState<Data>(set, get, transform)),
  );
  return useStore();
};
