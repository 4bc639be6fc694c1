/** Services outside the member API. Their routes are absolute. */
export { appStore } from './areas/appStore.ts';
export { chatService } from './areas/chatService.ts';
export { control } from './areas/control.ts';
export { feedback } from './areas/feedback.ts';
export { flags } from './areas/flags.ts';
export { paymentPortal } from './areas/programs.ts';
export { publicSites } from './areas/publicSites.ts';
export { session } from './areas/session.ts';
export { sso } from './areas/sso.ts';
export { telemetry } from './areas/telemetry.ts';
export { tiles } from './areas/tiles.ts';
