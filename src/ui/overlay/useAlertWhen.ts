import { useEffect, useEffectEvent } from 'react';

import { showAlert, type AlertRequest } from '@platform/alerts';

/** Shows the alert each time the condition becomes true. */
export function useAlertWhen(condition: boolean, alert: AlertRequest): void {
  const show = useEffectEvent(() => showAlert(alert));
  useEffect(() => {
    if (condition) show();
  }, [condition]);
}
