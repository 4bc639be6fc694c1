import { ActionSheetIOS } from 'react-native';

import type { ShowActionSheet } from './types';

let isOpen = false;

export const showActionSheet: ShowActionSheet | undefined = ({ options, ...sheet }) => {
  isOpen = true;
  ActionSheetIOS.showActionSheetWithOptions(
    { ...sheet, options: options.map(({ title }) => title) },
    (index) => {
      isOpen = false;
      options[index]?.action?.();
    },
  );
};

/** Closes the open action sheet without an action. The native call must not be made if there is none. */
export const dismissActionSheet = (): void => {
  if (isOpen) ActionSheetIOS.dismissActionSheet();
  isOpen = false;
};
