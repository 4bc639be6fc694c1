import { Platform } from 'react-native';

import { showAlert, type AlertButton } from '@platform/alerts';

/** An alert of one sentence. Android truncates long titles, so there the sentence is the message. */
export const showErrorAlert = (text: string, button: AlertButton): void =>
  showAlert({
    ...(Platform.OS === 'android' ? { title: '', message: text } : { title: text, message: '' }),
    buttons: [button],
  });
