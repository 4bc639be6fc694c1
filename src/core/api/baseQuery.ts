import type { BaseQueryFn, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { AxiosError, isAxiosError, type AxiosResponse } from 'axios';

import { readState } from '@core/store/storeRef';

import { httpClient, type ApiRequest } from './httpClient';

/** The request of an RTK Query endpoint; a plain URL string is a GET. */
export interface EndpointRequest extends Pick<ApiRequest, 'method' | 'params' | 'timeout'> {
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
}

export type ApiError = FetchBaseQueryError | { message: string };

interface QueryMeta {
  request?: ApiRequest;
  response?: AxiosResponse;
}

type ApiBaseQuery = BaseQueryFn<string | EndpointRequest, unknown, ApiError, object, QueryMeta>;

const toApiError = (failure: unknown): ApiError => {
  if (!isAxiosError(failure)) return { message: String(failure) };
  const { response, code, message: error } = failure;
  if (!response) return { status: code === AxiosError.ETIMEDOUT ? 'TIMEOUT_ERROR' : 'FETCH_ERROR', error };
  const { status, data } = response;
  return status >= 400
    ? { status, data }
    : { status: 'PARSING_ERROR', originalStatus: status, data: String(data), error };
};

const sendWith =
  (options: Pick<ApiRequest, 'canRefreshTokens'>): ApiBaseQuery =>
  async (args, { signal, type }) => {
    const { body, headers, ...request } = typeof args === 'string' ? { url: args } : args;
    try {
      const response = await httpClient.request({
        ...request,
        ...options,
        data: body,
        headers,
        contractLink: request.url,
        // Abort queries when their cache is reset, but let mutations complete.
        signal: type === 'query' ? signal : undefined,
        responseType: 'json',
        // The status alone decides whether a mutation succeeded: its response may be plain text.
        transitional: { silentJSONParsing: type === 'mutation', clarifyTimeoutError: true },
      });
      const meta = { request: response.config, response };
      const data = response.data === '' ? null : response.data;
      // Treat an empty body as an error, so cached data is kept.
      if (data === null && type === 'query') return { error: { message: 'The response is empty.' }, meta };
      return { data, meta };
    } catch (failure) {
      const meta = isAxiosError(failure) ? { request: failure.config, response: failure.response } : {};
      return { error: toApiError(failure), meta };
    }
  };

/** Sends a request with the standard headers; a 401 is returned without a token refresh. */
export const baseQuery = sendWith({ canRefreshTokens: false });

const sendInSession = sendWith({});

/** Requires a session; on a 401, refreshes the tokens and retries once. */
export const baseQueryWithReauth: ApiBaseQuery = (request, api, extraOptions) =>
  readState().user.tokens?.idToken
    ? sendInSession(request, api, extraOptions)
    : { error: { message: 'invalid token' } };
