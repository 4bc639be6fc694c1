import type { PayloadAction } from '@reduxjs/toolkit';

import type { PharmacySliceState } from '../state';

export type State = PharmacySliceState;

export type ResponseAction<Response> = PayloadAction<{ response: Response }>;

/** `Object.assign` that checks the fields against the target's type. */
export function update<Target extends object>(target: Target, fields: Partial<Target>): void {
  Object.assign(target, fields);
}
