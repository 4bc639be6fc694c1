import {
  AxiosError,
  AxiosHeaders,
  create as createClient,
  isAxiosError,
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';

import { defaultHeaders, fixedHeaders, formattedAppAuthUrl, tokenHeaders } from './headers';
import { prepareTokenRefresh } from './tokenRefresh';
import { isTrustedUrl } from './trustedHosts';

declare module 'axios' {
  /** Internal options; never sent to the server. */
  interface AxiosRequestConfig {
    /** Determines the Contract header instead of the resolved URL. */
    contractLink?: string;
    /** Whether a 401 may trigger a token refresh. Defaults to the `callRefreshToken` header. */
    canRefreshTokens?: boolean;
    /**
     * Set this for a request that carries the member's password, so that it only goes to trusted hosts. `isWrong` tells
     * from the body of a 401 whether the password is wrong. Otherwise the tokens are refreshed, and the request is
     * repeated unless its `callRefreshToken` header is "false".
     */
    password?: { isWrong: (body: unknown) => boolean };
    /** Called after a 401; resolves to true if the request should be retried. */
    renewTokens?: () => Promise<boolean>;
  }
}

export type ApiRequest = AxiosRequestConfig;

/** The shared member API client, used by RTK Query, sagas and request stores. */
export const httpClient = createClient();

/** Android has no default timeout, and a network change can drop responses. Uploads of files set their own. */
const requestTimeoutMs = 60_000;

const allowsRetry = (headers: AxiosHeaders) => headers.get('callRefreshToken') === 'true';

/** Resolves the URL and adds the standard headers. */
const prepare = (client: AxiosInstance) => (config: InternalAxiosRequestConfig) => {
  if (!config.url) throw new AxiosError('The request has no URL.', AxiosError.ERR_INVALID_URL, config);
  const { headers } = config;
  const url = formattedAppAuthUrl(config.url);
  if (config.password && !isTrustedUrl(url)) {
    throw new AxiosError('Passwords are not sent to this host.', AxiosError.ERR_BAD_REQUEST, config);
  }
  const tokens = headers.has('Authorization') ? undefined : tokenHeaders(url);

  headers.set(fixedHeaders(config.contractLink ?? url));
  if (!headers.get('clientId')) headers.delete('clientId');
  headers.set({ ...defaultHeaders(), ...tokens }, false);
  if (!(config.data instanceof FormData)) headers.setContentType('application/json', false);
  config.timeout ||= requestTimeoutMs;

  const mayRenew = config.canRefreshTokens ?? (allowsRetry(headers) || config.password !== undefined);
  config.url = url;
  config.renewTokens = tokens && mayRenew ? prepareTokenRefresh(client) : undefined;
  return config;
};

/** A gateway may return an HTML page with a success status instead of the API response. */
const rejectHtmlResponse = (response: AxiosResponse): AxiosResponse => {
  const { data, config, request } = response;
  if (typeof data !== 'string' || !/^\s*</.test(data)) return response;
  throw new AxiosError(
    'The response is an HTML page.',
    AxiosError.ERR_BAD_RESPONSE,
    config,
    request,
    response,
  );
};

const retryWithNewTokens = (client: AxiosInstance) => async (failure: unknown) => {
  if (!isAxiosError(failure) || failure.response?.status !== 401) throw failure;
  const { config: original, response } = failure;
  if (!original?.renewTokens || original.password?.isWrong(response.data)) throw failure;
  if (!(await original.renewTokens())) throw failure;
  // The server may have counted this as an attempt with a wrong password, so leave the next one to the member.
  if (original.password && !allowsRetry(original.headers)) throw failure;

  const headers = new AxiosHeaders(original.headers);
  headers.delete(['Authorization', 'id_token']);
  return client.request({ ...original, headers, canRefreshTokens: false });
};

/** Safe to call again on a hot reload. */
export const setupHttpClient = (client: AxiosInstance): void => {
  client.interceptors.request.clear();
  client.interceptors.response.clear();
  client.interceptors.request.use(prepare(client), undefined, { synchronous: true });
  client.interceptors.response.use(rejectHtmlResponse, retryWithNewTokens(client));
};

/** Returns the response body; throws on any failure. */
export const getAPIResponseData = async <Data = unknown>(request: ApiRequest): Promise<Data> =>
  (await httpClient.request<Data>(request)).data;

export const generalUrlEndpoint = <Data = unknown>(url: string, request: ApiRequest = {}): Promise<Data> =>
  getAPIResponseData<Data>({ ...request, url });
