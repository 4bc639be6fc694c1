import type { BaseQueryFn, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { AxiosError, isAxiosError, type AxiosResponse } from 'axios';

import { readState } from '@core/store/holder';

import { httpClient, type ApiRequest } from './httpClient';

/** How an endpoint of an API cache describes its request; a bare link is a GET. */
export interface EndpointRequest extends Pick<ApiRequest, 'method' | 'params' | 'timeout'> {
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
}

export type ApiError = FetchBaseQueryError | { message: string };

interface Exchange {
  request?: ApiRequest;
  response?: AxiosResponse;
}

type ApiBaseQuery = BaseQueryFn<string | EndpointRequest, unknown, ApiError, object, Exchange>;

const errorOf = (failure: unknown): ApiError => {
  if (!isAxiosError(failure)) return { message: String(failure) };
  const { response, code, message: error } = failure;
  if (!response) return { status: code === AxiosError.ETIMEDOUT ? 'TIMEOUT_ERROR' : 'FETCH_ERROR', error };
  const { status, data } = response;
  return status >= 400
    ? { status, data }
    : { status: 'PARSING_ERROR', originalStatus: status, data: String(data), error };
};

const sendWith =
  (marks: Pick<ApiRequest, 'renewsTokens'>): ApiBaseQuery =>
  async (described, { signal, type }) => {
    const { body, headers, ...request } = typeof described === 'string' ? { url: described } : described;
    try {
      const response = await httpClient.request({
        ...request,
        ...marks,
        data: body,
        headers: { ...headers, 'Accept-Language': readState().base.appLanguage },
        contractLink: request.url,
        // Nobody waits for a query any more once its cache is reset; what a member has sent off goes through.
        signal: type === 'query' ? signal : undefined,
        responseType: 'json',
        transitional: { silentJSONParsing: false, clarifyTimeoutError: true },
      });
      const meta = { request: response.config, response };
      const data = response.data === '' ? null : response.data;
      // Whoever asks for something keeps what is there already rather than get nothing for it.
      if (data === null && type === 'query') return { error: { message: 'The answer is empty.' }, meta };
      return { data, meta };
    } catch (failure) {
      const meta = isAxiosError(failure) ? { request: failure.config, response: failure.response } : {};
      return { error: errorOf(failure), meta };
    }
  };

/** One request with the header set; a refusal goes to the caller as it comes. */
export const baseQuery = sendWith({ renewsTokens: false });

const sendInSession = sendWith({});

/** Sends nothing without a session; a refusal renews the tokens and repeats the request once. */
export const baseQueryWithReauth: ApiBaseQuery = (request, api, extraOptions) =>
  readState().user.tokens?.idToken
    ? sendInSession(request, api, extraOptions)
    : { error: { message: 'invalid token' } };
