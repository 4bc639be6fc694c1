import { dismissAlerts } from '@platform/alerts';

export const UtilsModule = { dismissAlerts };
