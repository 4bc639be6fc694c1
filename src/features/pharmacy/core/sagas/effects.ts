import type { Action } from '@reduxjs/toolkit';
import { call, put, select, take } from 'redux-saga/effects';

import { trackErrorEvent } from '@core/analytics/analytics';
import { getAPIResponseData, type ApiRequest } from '@core/api/httpClient';
import { pharmacyResourcesSelector } from '@core/store/pharmacySelectors';
import type { ResourceLink } from '@core/store/resources';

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
 * The pharmacy home has no links while it reloads, so this waits for them. If it has failed, this reloads it first:
 * otherwise "Try Again" on a screen could never succeed.
 */
export function* getRxResource(feature: string): Saga<ResourceLink | null> {
  const find = (state: PharmacyRoot) =>
    pharmacyResourcesSelector(state).find((resource) => resource.feature === feature && resource.link) ??
    null;
  const held = yield* fromState(find);
  if (held) return held;
  if ((yield* pharmacyState()).resourcesError) yield put(getPharmacyRxHome());
  if ((yield* pharmacyState()).resourcesLoading)
    yield take([getPharmacyRxHomeSuccess.type, getPharmacyRxHomeError.type]);
  return yield* fromState(find);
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
