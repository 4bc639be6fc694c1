import type { Action } from '@reduxjs/toolkit';
import { call, put, select, take } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData, type ApiRequest } from '@core/api/httpClient';
import type { ResourceLink } from '@core/store/resourceLink';

import type { PharmacyRoot } from '../selectors/fields';
import { getPharmacyRxHome, getPharmacyRxHomeError, getPharmacyRxHomeSuccess } from '../slice';
import type { PharmacySliceState } from '../state';

/** Run with `yield*`, which keeps the result's type. */
export type Saga<Result = void> = Generator<unknown, Result, unknown>;

export type ActionOf<Creator extends (...args: never[]) => Action> = ReturnType<Creator>;

/** A `select` that keeps the selector's type. */
export function* fromState<Value>(selector: (state: PharmacyRoot) => Value): Saga<Value> {
  return (yield select(selector)) as Value;
}

export const pharmacyState = (): Saga<PharmacySliceState> => fromState(({ pharmacy }) => pharmacy);

/**
 * The links are empty while the pharmacy home reloads, so this waits for them instead of failing. If the home has
 * failed, this reloads it first: otherwise no screen's retry could succeed.
 */
export function* getRxResource(feature: string): Saga<ResourceLink | null> {
  if ((yield* pharmacyState()).resourcesError) yield put(getPharmacyRxHome());
  if ((yield* pharmacyState()).resourcesLoading)
    yield take([getPharmacyRxHomeSuccess.type, getPharmacyRxHomeError.type]);
  const resource = (yield* pharmacyState()).resources.find((candidate) => candidate.feature === feature);
  return resource?.link ? resource : null;
}

export function* rxLink(feature: string): Saga<string | undefined> {
  return (yield* getRxResource(feature))?.link;
}

/** Returns the response body. Throws if the request fails or has no URL. */
export function* send(request: ApiRequest): Saga<unknown> {
  return yield call(getAPIResponseData, request);
}

export function* fail(action: Action, error: unknown): Saga {
  yield put(action);
  yield call(trackErrorEvent, error);
}

interface Load<Response> extends Pick<ApiRequest, 'url' | 'params'> {
  read: (body: unknown) => Response;
  success: (payload: { response: Response }) => Action;
  failure: Action;
  /** Put if there is no URL or the response is empty; defaults to `failure`. */
  nothing?: Action;
}

/** A GET that always ends with a result action. Returns the response if it succeeded. */
export function* load<Response>({
  read,
  success,
  failure,
  nothing = failure,
  ...request
}: Load<Response>): Saga<Response | undefined> {
  try {
    const body = request.url && (yield* send(request));
    const response = body ? read(body) : undefined;
    yield put(response === undefined ? nothing : success({ response }));
    return response;
  } catch (error) {
    yield* fail(failure, error);
  }
}
