import type { TextInputProps } from 'react-native';

import type { MessageSearch } from '../useMessageSearch';

/** The events of the search box that start and end search mode: it lasts while the keyboard is open. */
export const searchModeEvents = ({ start, end }: MessageSearch): TextInputProps => ({
  onFocus: start,
  onPressIn: start,
  onBlur: end,
});
