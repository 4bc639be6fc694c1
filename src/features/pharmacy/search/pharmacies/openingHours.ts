import { formattedTime, isDayOfWeek } from '@core/utils/dates';

import type { DailyHours, UIPharmacyLocation } from '../../core/types/pharmacies';

/** "8:00 AM - 9:00 PM", if both times are known. */
export const hoursRange = (hours: DailyHours | null): string | undefined =>
  hours?.openingTime && hours.closingTime
    ? `${formattedTime(hours.openingTime)} - ${formattedTime(hours.closingTime)}`
    : undefined;

/** Without an entry for today, one whose day can't be read, such as "Mon-Fri", may be the one that applies. */
export const isTodayUnknown = ({ dailyHours, todaysHours }: UIPharmacyLocation): boolean =>
  !todaysHours && dailyHours.some(({ dayOfWeek }) => !isDayOfWeek(dayOfWeek));
