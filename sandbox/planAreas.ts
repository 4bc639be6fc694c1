/** The areas of the member API. Their routes are relative to `/api/plans/:policyId` and need a session. */
export { claims } from './areas/claims.ts';
export { contacts } from './areas/contacts.ts';
export { coverage } from './areas/coverage.ts';
export { engagement } from './areas/engagement.ts';
export { findCare } from './areas/findCare.ts';
export { home } from './areas/home.ts';
export { idCards } from './areas/idCards.ts';
export { liveChat } from './areas/liveChat.ts';
export { messages } from './areas/messages.ts';
export { pharmacyHome } from './areas/pharmacyHome.ts';
export { pharmacyRecords } from './areas/pharmacyRecords.ts';
export { pharmacySearch } from './areas/pharmacySearch.ts';
export { primaryCare } from './areas/primaryCare.ts';
export { priorAuth } from './areas/priorAuth.ts';
export { programs } from './areas/programs.ts';
export { settings } from './areas/settings.ts';
export { spending } from './areas/spending.ts';
