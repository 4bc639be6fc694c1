import {
  approvedClinicalReviewIsClosed,
  processClinicalReviews,
} from '../../core/transforms/clinicalReviews';
import type { ClinicalReviewCase } from '../../core/types/reviews';

import {
  getClinicalReviewDocumentDetails,
  getRequestorFromReview,
  getUniqueProgramTypeCodes,
  mapClinicalReviewDetails,
} from './reviewDetails';

const entry = (mid: string, givenName: string, ...cases: unknown[]) => ({
  mid,
  response: { member: { givenName, case: cases } },
});
const process = (reply: unknown) => processClinicalReviews(reply as never);

describe('processClinicalReviews', () => {
  it('lists all cases newest first, each with its own member, and skips members without data', () => {
    const cases = process([
      entry(
        '1',
        'Ann',
        { slaStartTimestamp: '2024-03-01' },
        null,
        {},
        { slaStartTimestamp: '2024-05-01T10:00:00Z' },
      ),
      { mid: '2', response: {} },
      { mid: '3', response: null },
      entry('4', 'Ben', { slaStartTimestamp: '2024-04-01', givenName: 'Benjamin' }),
    ]);
    expect(cases.map(({ mid, givenName, slaStartTimestamp }) => [mid, givenName, slaStartTimestamp])).toEqual(
      [
        ['1', 'Ann', '2024-05-01T10:00:00Z'],
        ['4', 'Benjamin', '2024-04-01'],
        ['1', 'Ann', '2024-03-01'],
        ['1', 'Ann', undefined],
      ],
    );
  });

  it('keeps wrong types away from the screens', () => {
    const [review] = process([
      entry('1', 'Ann', {
        caseIdentifier: 17,
        statusCode: 'New',
        drug: [null, { drugName: {} }],
        provider: 'x',
      }),
    ]);
    expect(mapClinicalReviewDetails(review)).toMatchObject({
      caseIdentifier: '17',
      drugName: '',
      providerName: '',
    });
  });

  it.each([
    [{}],
    [[{ mid: 1, response: { other: 1 } }]],
    [[{ mid: 1, response: { member: { case: 'x' } } }]],
  ])('rejects %j', (reply) => expect(() => process(reply)).toThrow());
});

it.each([
  [null, false],
  ['soon', false],
  ['2001-01-01', true],
  ['2999-01-01', false],
])('an approval that ends on %s has run out: %s', (date, expected) =>
  expect(approvedClinicalReviewIsClosed(date)).toBe(expected),
);

describe('the details of a case', () => {
  const review = (fields: Partial<ClinicalReviewCase>): ClinicalReviewCase => ({ mid: 1, ...fields });

  it('need a status and a case number', () => {
    expect(mapClinicalReviewDetails(review({ statusCode: 'New' }))).toBeNull();
    expect(mapClinicalReviewDetails(review({ caseIdentifier: '1' }))).toBeNull();
  });

  it('leave out incomplete names and addresses of the requestor', () => {
    expect(getRequestorFromReview(review({ provider: { familyName: 'Lee' } }))).toBeNull();
    expect(getRequestorFromReview(review({ provider: { givenName: 'Jo', cityName: 'Ames' } }))).toEqual({
      name: '',
      address: '',
      phoneNumber: '',
    });
  });

  it('list each program once', () => {
    const program = ['PA', 'PA', '', 'ST'].map((programTypeCode) => ({ programTypeCode }));
    expect(getUniqueProgramTypeCodes(review({ drug: [{ program }] }))).toEqual(['PA', 'ST']);
  });

  it.each([
    [[{ id: 'D1', type: 'Letter' }], { id: 'D1', name: 'Letter.pdf' }],
    [[], { id: '', name: '' }],
    [undefined, null],
  ])('name the document of %j', (document, expected) =>
    expect(getClinicalReviewDocumentDetails(review({ document }))).toEqual(expected),
  );
});
