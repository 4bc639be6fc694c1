import { apiDate } from '../format.ts';

import type { ClaimRecord, Patient } from './claim.ts';
import { providers } from './providers.ts';

/** A claim for services of the same provider: `visit(rosa, 'paid', now, 'Office visit')`. */
export function visit(
  patient: Patient,
  status: ClaimRecord['status'],
  day: Date,
  ...serviceNames: string[]
): ClaimRecord {
  for (const { category, name, services: offered } of providers) {
    const services = offered.filter(({ description }) => serviceNames.includes(description.en));
    if (services.length > 0)
      return { category, status, patient, provider: name, date: apiDate(day), services };
  }
  throw new Error(`No provider offers "${serviceNames}".`);
}
