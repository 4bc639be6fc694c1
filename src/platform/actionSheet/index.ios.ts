import { ActionSheetIOS } from 'react-native';

import type { ShowActionSheet } from './types';

export const showActionSheet: ShowActionSheet | undefined = ({ options, ...sheet }) =>
  ActionSheetIOS.showActionSheetWithOptions(
    { ...sheet, options: options.map(({ title }) => title) },
    (index) => options[index]?.action?.(),
  );
