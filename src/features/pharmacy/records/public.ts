/** What the pharmacy landing shows of the member's records. */
export { PharmacyRxCard } from './cabinet/components/PharmacyRxCard';
export { rxCardProps, rxDetailsParams } from './cabinet/prescriptionRow';
export { PharmacyRemindersBanner } from './reminders/components/PharmacyRemindersBanner';
export { CheckingSavingsBanner, MiniSavingsBanner, SavingsBanner } from './savings/components/SavingsBanners';
