import type { Claim, ClaimDetailRecord } from '@features/claims/types';
import type { MedicineCabinetResponse, RxHistoryResponse } from '@features/pharmacy/core/types/cabinet';
import type { PolicySpending } from '@features/plan/spending/types';

import { createSandbox } from '../app.ts';
import { headerSet, send } from '../testing.ts';

const sum = (amounts: (number | string | null | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + Number(amount ?? 0), 0);

const openClaims = async (member: string, language = 'en') => {
  const sandbox = createSandbox({ now: () => new Date(2026, 4, 20, 12).getTime() });
  const { accessToken, idToken } = await sandbox.control.signIn(member);
  const tokens = { Authorization: `Bearer ${accessToken}`, id_token: idToken };
  const headers = { ...headerSet(), ...tokens, 'Accept-Language': language };
  const get = (url: string, contract = 'v3') =>
    send(sandbox, url, undefined, { ...headers, Contract: contract });
  const { _links: links } = await (await get('/api/home', 'new')).json();
  const { claims }: { claims: Claim[] } = await (await get(links.claims.href)).json();
  const detailOf = async ({ _links }: Claim): Promise<ClaimDetailRecord> =>
    (await get(_links?.['claims-detail-v2']?.href ?? '')).json();
  return { claims, detailOf, get, links };
};

describe('sandbox claims', () => {
  it('are localized by Accept-Language', async () => {
    const [english, spanish] = [await openClaims('elena'), await openClaims('elena', 'es-MX')];
    const texts = ({ claims }: typeof english) =>
      claims
        .slice(0, 3)
        .map(({ claimStatusDescription, insuranceClaimCategory }) => [
          claimStatusDescription,
          insuranceClaimCategory,
        ]);
    expect(texts(english)).toEqual([
      ['In Process', 'MEDICAL'],
      ['Awaiting Second Look', 'MEDICAL'],
      ['Processed', 'MEDICAL'],
    ]);
    expect(texts(spanish)).toEqual([
      ['En proceso', 'SERVICIOS MÉDICOS'],
      ['Awaiting Second Look', 'SERVICIOS MÉDICOS'],
      ['Procesado', 'SERVICIOS MÉDICOS'],
    ]);
  });

  it('have discounts, payments and member share that add up to the billed amount', async () => {
    const { claims, detailOf } = await openClaims('elena');
    const decided = claims.filter((claim) => claim._links?.['claims-detail-v2'] && claim.patientShareAmount);
    expect(decided.length).toBeGreaterThan(20);
    for (const claim of decided) {
      const detail = await detailOf(claim);
      const parts = [
        detail.totalNetworkDiscountsAndReductions,
        detail.totalPaidAmount,
        detail.totalOtherInsurancePaidAmount,
        detail.totalPatientShareAmount,
      ];
      expect(parts.reduce<number>((sum, part = NaN) => sum + Number(part), 0)).toBeCloseTo(
        Number(claim.totalBilled),
      );
      expect(detail.totalPatientShareAmount).toBeCloseTo(Number(claim.patientShareAmount));
    }
  });

  it.each(['elena', 'rosa', 'samuel', 'victor', 'hannah', 'dolores', 'walter', 'noah'])(
    'add up to what %s has spent, the newest ones with a single service',
    async (member) => {
      const { claims, detailOf, get, links } = await openClaims(member);
      const newestFirst = claims.toSorted((a, b) => b.billingBeginDate!.localeCompare(a.billingBeginDate!));
      const pastYear = newestFirst.filter(
        ({ billingBeginDate = '', _links }) =>
          billingBeginDate > '2025-05-20' && _links?.['claims-detail-v2'],
      );
      const details = await Promise.all(pastYear.map(detailOf));
      const linesOf = ({ medical, dental, pharmacy }: ClaimDetailRecord) =>
        (medical ?? dental ?? pharmacy)?.serviceLines ?? [];
      expect(details.slice(0, 2).map((detail) => linesOf(detail).length)).toEqual(
        pastYear.slice(0, 2).map(() => 1),
      );

      const appliedTo = (kind: 'medical' | 'dental') =>
        sum(
          details.flatMap((detail) =>
            (detail[kind]?.serviceLines ?? []).map((line) => line.totalAppliedDeductibleAmount),
          ),
        );
      const response = await get(links['tiered-spending-summary'].href, 'new');
      const [policy]: PolicySpending[] = (await response.json()).tieredSpendingSummary;
      const spentIn = (tiers: PolicySpending['medicalTiers']) =>
        sum(
          (tiers ?? []).flatMap(({ deductible }) =>
            (deductible?.individualDetail ?? []).map(({ spent }) => spent),
          ),
        );
      expect(spentIn(policy.medicalTiers)).toBeCloseTo(appliedTo('medical'));
      expect(spentIn(policy.dentalTiers)).toBeCloseTo(appliedTo('dental'));
    },
  );

  it('are those in the histories of the prescriptions', async () => {
    const { claims, detailOf, get, links } = await openClaims('priya');
    const details = await Promise.all(claims.map(detailOf));
    const read = async (url: string) => (await get(url, 'new')).json();
    const { _links } = await read(links['find-care-rx'].href);
    const cabinet: MedicineCabinetResponse = await read(_links.medicationCabinetMedications.href);
    const histories = cabinet
      .flatMap(({ medications }) => medications)
      .map(async (medication): Promise<RxHistoryResponse> => {
        const prescription = await read(medication._links.medicationDetails?.href ?? '');
        return read(prescription._links.rxHistorySummary.href);
      });
    const fills = (await Promise.all(histories))
      .flatMap(({ memberPrescriptions }) => memberPrescriptions)
      .flatMap(({ prescriptionInformation }) => prescriptionInformation);
    const numbersOf = (records: { documentControlNumber?: string }[]) =>
      records.map(({ documentControlNumber }) => documentControlNumber).toSorted();
    expect(numbersOf(details)).toEqual(numbersOf(fills));
    expect(fills.length).toBeGreaterThan(2);
  });

  it('hide the prescriptions of an adult dependant', async () => {
    const { claims, detailOf } = await openClaims('elena');
    const drugsOf = async (name: string) => {
      const claim = claims.find(
        ({ patientFirstName, insuranceClaimCategory }) =>
          patientFirstName === name && insuranceClaimCategory === 'PHARMACY',
      );
      return (await detailOf(claim!)).pharmacy;
    };
    expect(await drugsOf('JUNE')).toBeNull();
    expect((await drugsOf('ELENA'))?.serviceLines?.[0].drugName).toBe('CORVASTAT 20 MG TABLET');
  });

  it('have an explanation of benefits once they are decided', async () => {
    const { claims, detailOf, get } = await openClaims('elena');
    const [inProcess, , decided] = await Promise.all(claims.slice(0, 3).map(detailOf));
    expect([inProcess.eobAvailable, inProcess._links]).toEqual([false, undefined]);
    const file = await get(decided._links?.['eob-v2']?.href ?? '');
    expect(await file.text()).toMatch(/^%PDF-1\.4[^]*Member: MARCUS WHITAKER[^]*%%EOF\n$/);
  });
});
