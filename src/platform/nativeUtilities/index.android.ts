import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { dismissAlerts } from '@platform/alerts';

export const UtilsModule = {
  /** A date dialog is a native one too. */
  dismissAlerts: async (): Promise<void> => {
    await Promise.all([dismissAlerts(), DateTimePickerAndroid.dismiss('date')]);
  },
};
