import {
  CLAIM_STATUSES,
  claimStatusTranslationKey,
  getClaimBadgeVariant,
  trackerStateForClaim,
} from './claimStatus';

it('defines nine statuses in two languages', () => {
  expect(Object.keys(CLAIM_STATUSES)).toHaveLength(18);
  expect(CLAIM_STATUSES).toMatchObject({ NOT_PAID: 'Not Paid', NOT_PAID_ES: 'Por pagar' });
});

it.each([
  ['In Process', 'inProcess', 'neutral', 'Processing'],
  ['En proceso', 'inProcess', 'neutral', 'Processing'],
  ['Rechazada', 'rejected', 'danger', 'Decision'],
  ['Procesado', 'processed', 'processed', 'Decision'],
  ['Se aplicaron descuentos', 'discountsApplied', 'warning', 'Decision'],
  ['in process', 'fallback', 'neutral', 'Decision'],
  [' Paid', 'fallback', 'neutral', 'Decision'],
  [undefined, 'fallback', 'neutral', 'Decision'],
])('maps the status %p', (claimStatusDescription, ...expected) => {
  expect([
    claimStatusTranslationKey(claimStatusDescription),
    getClaimBadgeVariant(claimStatusDescription),
    trackerStateForClaim({ claimStatusDescription }),
  ]).toEqual(expected);
});
