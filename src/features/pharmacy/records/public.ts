import './texts';

/** What the pharmacy landing and the drug details show of the member's records. */
export { PharmacyRxCard } from './cabinet/components/PharmacyRxCard';
export { rxCardProps, rxDetailsParams } from './cabinet/prescriptionRow';
export { DrugInfoAccordion } from './prescription/components/DrugInfoAccordion';
export { PharmacyRemindersBanner } from './reminders/components/PharmacyRemindersBanner';
export { CheckingSavingsBanner, MiniSavingsBanner, SavingsBanner } from './savings/components/SavingsBanners';
