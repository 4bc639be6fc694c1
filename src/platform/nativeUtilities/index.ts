import { dismissAlerts } from '@platform/alerts';

interface NativeUtilities {
  dismissAlerts: () => Promise<void>;
}

export const UtilsModule: NativeUtilities = { dismissAlerts };
