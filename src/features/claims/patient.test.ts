import { getFilterMemberId, getPatientDisplayName } from './patient';

it.each([
  [{ patientFirstName: 'ANA MARIA', patientLastName: 'SOTO' }, 'ANA MARIA SOTO', 'ANA-MARIA-SOTO-1990-02-03'],
  [
    { patientFirstName: '  ', patientMiddleInitial: 'L', patientLastName: ' Soto ' },
    'L Soto',
    'L-Soto-1990-02-03',
  ],
  [{}, '', '-1990-02-03'],
])('builds the display name and ID for %j', (name, displayName, memberId) => {
  const claim = { claimId: '1', patientBirthDate: '1990-02-03', ...name };
  expect([getPatientDisplayName(claim), getFilterMemberId(claim)]).toEqual([displayName, memberId]);
});
