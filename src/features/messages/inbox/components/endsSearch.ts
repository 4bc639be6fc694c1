import type { BlurEvent } from 'react-native';

/** Whether losing the focus ends search mode. On native it does: the keyboard has closed. */
export const endsSearch = (_event: BlurEvent): boolean => true;
