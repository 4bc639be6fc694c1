import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';

import { dismissAlerts } from '@platform/alerts';

export const UtilsModule = {
  /** Also dismisses the native date picker dialog. */
  dismissAlerts: async (): Promise<void> => {
    await Promise.all([dismissAlerts(), DateTimePickerAndroid.dismiss('date')]);
  },
};
