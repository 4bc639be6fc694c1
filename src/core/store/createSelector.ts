// eslint-disable-next-line no-restricted-imports -- this is the one place that may use it
import { createSelector as createMemoizedSelector } from '@reduxjs/toolkit';

import { registerMemberData } from '@core/session/memberData';

type AnyFunction = (...parameters: unknown[]) => unknown;

/**
 * Redux Toolkit's `createSelector`, for module-level selectors. The original keeps its last result even after
 * `clearCache`, which would leave a member's data in memory, so this one starts afresh at sign-out and plan switch.
 */
export const createSelector = ((...definition: unknown[]) => {
  let selector: AnyFunction | undefined;
  registerMemberData(() => (selector = undefined));
  return (...parameters: unknown[]) =>
    (selector ??= (createMemoizedSelector as AnyFunction)(...definition) as AnyFunction)(...parameters);
}) as unknown as typeof createMemoizedSelector;
