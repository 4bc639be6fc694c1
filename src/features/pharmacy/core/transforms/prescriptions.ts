import { numberOf } from '@core/api/normalize';
import { formattedDate } from '@core/utils/dates';
import { combineStrings } from '@core/utils/text';
import { i18n } from '@resources/i18n';
import type { ActiveFilters } from '@ui/filters/model';

import { NOT_AVAILABLE, SORT_FILTER } from '../constants';
import type {
  CabinetMedication,
  CabinetMember,
  MedicineCabinetResponse,
  PrescriptionRow,
} from '../types/cabinet';
import type { ClinicalReviewCase } from '../types/reviews';

import {
  equalsIgnoringCase,
  getClinicalReviewEffectuationDate,
  getClinicalReviewStatus,
  getRefillStatusTag,
  hasNextRefill,
  sortMissingLast,
  sortNextFillDate,
} from './medications';

function refillDateOf(medication: CabinetMedication): string {
  const date = hasNextRefill(medication) ? formattedDate(medication.nextRefillDate) : undefined;
  // `formattedDate` returns what it can't parse unchanged.
  return date && date !== medication.nextRefillDate ? date : NOT_AVAILABLE;
}

function rowsOfMember(
  { mid, firstName, lastName, medications }: CabinetMember,
  reviews: readonly ClinicalReviewCase[],
): PrescriptionRow[] {
  const id = String(mid);
  // The cabinet has no birth dates; the member filter needs them to tell namesakes apart.
  const dateOfBirth = reviews.find((review) => String(review.mid) === id)?.dateOfBirth;
  const memberInfo = { id, firstName, lastName, dateOfBirth };
  return medications.map((medication) => {
    const { lastFillDetails, _links, ...prescription } = medication;
    const lookup = [numberOf(mid), medication.nationalDrugCode, reviews] as const;
    return {
      ...prescription,
      member: combineStrings([firstName, lastName]),
      mid,
      memberInfo,
      drugName: medication.drugName || i18n.t('screens.pharmacyRx.prescriptionNotAvailable'),
      lowerCaseDrugName: medication.drugName?.toLowerCase(),
      lastRefillDate: lastFillDetails.lastRefillDate,
      pharmacyNpi: lastFillDetails.pharmacyNpi,
      drugInfoUrl: _links.drugInfo,
      medicationDetailsUrl: _links.medicationDetails,
      refillStatus: getRefillStatusTag(medication.rxStatus),
      refillDate: refillDateOf(medication),
      clinicalReviewStatus: getClinicalReviewStatus(...lookup),
      effectuationDate: getClinicalReviewEffectuationDate(...lookup),
    };
  });
}

/** Every medication of every member, most recently filled first. */
export const toPrescriptionRows = (
  cabinet: MedicineCabinetResponse,
  reviews: readonly ClinicalReviewCase[],
): PrescriptionRow[] =>
  sortMissingLast(
    cabinet.flatMap((member) => rowsOfMember(member, reviews)),
    'lastRefillDate',
  );

function sortPrescriptions(rows: PrescriptionRow[], sort?: string): PrescriptionRow[] {
  switch (sort) {
    case SORT_FILTER.FILL_DATE:
      return sortMissingLast(rows, 'drugFillDate');
    case SORT_FILTER.NEXT_REFILL_DATE:
      return sortNextFillDate(rows, 'nextRefillDate', 'drugFillDate');
    case SORT_FILTER.A_TO_Z:
      return sortMissingLast(rows, 'lowerCaseDrugName', 'asc');
    default:
      return rows;
  }
}

const allows = (selected: readonly string[] = [], value?: string) =>
  selected.length === 0 || selected.some((choice) => equalsIgnoringCase(choice, value));

export const filterPrescriptions = (
  rows: readonly PrescriptionRow[],
  { sort, member, prescriber, status }: ActiveFilters,
): PrescriptionRow[] =>
  sortPrescriptions(
    rows.filter(
      (row) =>
        allows(member, String(row.mid)) &&
        allows(prescriber, row.prescriberName) &&
        allows(status, row.rxStatus),
    ),
    sort?.[0],
  );
