import { formattedTime } from '@core/utils/dates';

import type { DailyHours } from '../../core/types/pharmacies';

/** "8:00 AM - 9:00 PM", if both times are known. */
export const hoursRange = (hours: DailyHours | null): string | undefined =>
  hours?.openingTime && hours.closingTime
    ? `${formattedTime(hours.openingTime)} - ${formattedTime(hours.closingTime)}`
    : undefined;
