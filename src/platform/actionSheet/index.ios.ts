import { ActionSheetIOS } from 'react-native';

import type { ShowActionSheet } from './types';

export const showActionSheet: ShowActionSheet | undefined = ({ options, cancelButtonIndex }) =>
  ActionSheetIOS.showActionSheetWithOptions(
    { options: options.map(({ title }) => title), cancelButtonIndex },
    (index) => options[index]?.action(),
  );
