import { dateOf, phoneOf, textOf, textOrEmpty } from '@core/api/normalize';
import { links, listOf, record, recordResponse, type Reader } from '@core/api/readers';

import type { Amount, Claim, ClaimDetailRecord, ClaimsResponse, DrugLine, ServiceLine } from './types';

/** Keeps a text, because the cost cards show one that isn't a plain number unchanged. */
const amount: Reader<Amount | undefined> = (value) => (typeof value === 'number' ? value : textOf(value));

const sharedFields = {
  billingProvider: record<{ name?: string }>({ name: textOf }),
  insuranceClaimCategory: textOf,
  billingBeginDate: dateOf,
  claimStatusDescription: textOf,
  _links: links,
};

export const readClaims = recordResponse(
  record<ClaimsResponse>({
    // A member without claims may get a response without the list.
    claims: listOf(
      record<Claim>({
        ...sharedFields,
        claimId: textOrEmpty,
        patientFirstName: textOf,
        patientMiddleInitial: textOf,
        patientLastName: textOf,
        patientBirthDate: dateOf,
        totalBilled: amount,
        patientShareAmount: amount,
      }),
    ),
  }),
);

const services = record<{ serviceLines?: ServiceLine[] }>({
  serviceLines: listOf(
    record<ServiceLine>({
      serviceDescription: textOf,
      billedAmount: amount,
      patientShareAmount: amount,
      totalAppliedDeductibleAmount: amount,
      totalCopayAmount: amount,
      totalCoinsuranceAmount: amount,
    }),
  ),
});

const drugs = record<{ serviceLines?: DrugLine[] }>({
  serviceLines: listOf(
    record<DrugLine>({ drugName: textOf, quantityDispensed: amount, drugSupplyDayCount: amount }),
  ),
});

export const readClaimDetail = recordResponse(
  record<ClaimDetailRecord>({
    ...sharedFields,
    patient: record<{ firstName?: string; lastName?: string }>({ firstName: textOf, lastName: textOf }),
    documentControlNumber: textOf,
    eobAvailable: Boolean,
    csPhone: phoneOf,
    totalBilledAmount: amount,
    totalNetworkDiscountsAndReductions: amount,
    totalPaidAmount: amount,
    totalOtherInsurancePaidAmount: amount,
    totalPatientShareAmount: amount,
    medical: services,
    dental: services,
    // Null means that the drugs are withheld, so it stays.
    pharmacy: (value) => (value === null ? null : drugs(value)),
  }),
);
