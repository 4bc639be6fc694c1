import { useState } from 'react';

import { makePhoneCall, openNativeMapForDirections } from '@core/utils/deviceLinks';
import type { Coordinates } from '@core/utils/location';

import { OpenErrorDialog } from './components/OpenErrorDialog';
import { DETAIL_SHEET_OPEN_ERROR_CONTEXT, type DetailSheetOpenErrorContext } from './constants';

interface ContactActionsOptions {
  /** Reports the calls and directions to analytics under this variant. */
  analyticsVariant?: string;
  dialogTestID?: string;
}

/** Opens the phone app or the maps app. Render `errorDialog`, which says so if that fails. */
export function useContactActions({ analyticsVariant, dialogTestID }: ContactActionsOptions = {}) {
  const [failed, setFailed] = useState<DetailSheetOpenErrorContext>();

  return {
    async call(phone: string | undefined) {
      const { error } = await makePhoneCall(phone, analyticsVariant);
      if (error) setFailed(DETAIL_SHEET_OPEN_ERROR_CONTEXT.PHONE);
    },

    async showDirections(address: string, coordinates?: Coordinates) {
      const { error } = await openNativeMapForDirections(address, {
        coordinates,
        analyticsDirectionVar: analyticsVariant,
      });
      if (error) setFailed(DETAIL_SHEET_OPEN_ERROR_CONTEXT.MAP);
    },

    errorDialog: (
      <OpenErrorDialog context={failed} onClose={() => setFailed(undefined)} testID={dialogTestID} />
    ),
  };
}
