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
import { withinTokens } from './tokenRefresh';

declare module 'axios' {
  /** Marks that stay inside the application. */
  interface AxiosRequestConfig {
    /** Chooses the contract in place of the completed address. */
    contractLink?: string;
    /** Whether a refusal of the member's tokens may renew them. */
    renewsTokens?: boolean;
    /** Whether the request, once refused, is worth repeating. */
    renewTokens?: () => Promise<boolean>;
  }
}

export type ApiRequest = AxiosRequestConfig;

/** The one way to the member API: API caches, workflows and request stores all send through it. */
export const httpClient = createClient();

/** Android never gives up by itself, and a phone that changes its network loses answers. Files may take longer. */
const answerTimeLimit = 60_000;

/** Completes the address and adds the header set. */
const prepare = (client: AxiosInstance) => (config: InternalAxiosRequestConfig) => {
  if (!config.url) throw new AxiosError('The request has no address.', AxiosError.ERR_INVALID_URL, config);
  const { headers } = config;
  const address = formattedAppAuthUrl(config.url);
  const tokens = headers.has('Authorization') ? undefined : tokenHeaders(address);

  headers.set(fixedHeaders(config.contractLink ?? address));
  if (!headers.get('clientId')) headers.delete('clientId');
  headers.set({ ...defaultHeaders(), ...tokens }, false);
  if (!(config.data instanceof FormData)) {
    headers.setContentType('application/json', false);
    config.timeout ||= answerTimeLimit;
  }

  const mayRenew = config.renewsTokens !== false && headers.get('callRefreshToken') === 'true';
  config.url = address;
  config.renewTokens = tokens && mayRenew ? withinTokens(client) : undefined;
  return config;
};

/** A gateway may send a page in place of the answer, with a status that says that all went well. */
const refusePages = (response: AxiosResponse): AxiosResponse => {
  const { data, config, request } = response;
  if (typeof data !== 'string' || !/^\s*</.test(data)) return response;
  throw new AxiosError('The answer is a page.', AxiosError.ERR_BAD_RESPONSE, config, request, response);
};

const repeatWithNewTokens = (client: AxiosInstance) => async (failure: unknown) => {
  const refused = isAxiosError(failure) && failure.response?.status === 401 ? failure.config : undefined;
  if (!refused?.renewTokens || !(await refused.renewTokens())) throw failure;

  const headers = new AxiosHeaders(refused.headers);
  headers.delete(['Authorization', 'id_token']);
  return client.request({ ...refused, headers, renewsTokens: false });
};

/** Safe to call again when the code is reloaded during development. */
export const setupHttpClient = (client: AxiosInstance): void => {
  client.interceptors.request.clear();
  client.interceptors.response.clear();
  client.interceptors.request.use(prepare(client), undefined, { synchronous: true });
  client.interceptors.response.use(refusePages, repeatWithNewTokens(client));
};

/** Gives the body of the answer; any failure is raised. */
export const getAPIResponseData = async <Data = unknown>(request: ApiRequest): Promise<Data> =>
  (await httpClient.request<Data>(request)).data;

export const generalUrlEndpoint = <Data = unknown>(url: string, request: ApiRequest = {}): Promise<Data> =>
  getAPIResponseData<Data>({ ...request, url });
