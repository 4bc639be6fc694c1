import { createMemberStore } from '@core/session/memberStore';

/**
 * Whether a pin's sheet covers the lower part of the screen. Unlike the slice's `detailSheet`, which is kept for the way
 * back, it is false while another screen covers the map.
 */
export const usePinSheet = createMemberStore(() => ({ isShown: false }));
