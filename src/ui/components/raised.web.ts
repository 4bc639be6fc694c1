import type { ViewStyle } from 'react-native';

/** The browser aligns the texts themselves and has to be told. The style types know no such value. */
export const raised = { alignSelf: 'flex-end', verticalAlign: 'super' } as ViewStyle;
