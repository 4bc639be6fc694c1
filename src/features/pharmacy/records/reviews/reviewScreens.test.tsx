import { screen, within } from '@testing-library/react-native';

import { ClaimNavigator } from '@features/claims/ClaimNavigator';
import { shareFile } from '@platform/share';
import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import { getPharmacyRxHome } from '../../core/slice';
import { openRecords } from '../recordsFixture';

jest.mock('@platform/share', () => ({ shareFile: jest.fn(async () => undefined) }));

const reviewsPath = '*/medicationCabinetPriorAuthorization';

const openReview = async (member: string, drug: string) => {
  const session = await startSandboxSession(member);
  await openRecords(session, 'ClinicalReviews');
  await press(new RegExp(drug));
  await screen.findByText('Questions?');
  return session;
};

it.each([
  ['elena', 'Budesonide', 'Clinical Review Submitted', /Awaiting review/, ['done', 'pending', 'pending']],
  ['elena', 'Migravel', 'Review in Progress', /estimate a decision by \w+/, ['done', 'done', 'pending']],
  ['elena', 'Corvastat', 'Clinical Review Approved', /\d{4} - \w+/, ['done', 'done', 'done']],
  ['elena', 'Immunara', 'Clinical Review Expiring', /Effective Dates/, ['done', 'done', 'done']],
  ['elena', 'Sumatriptan', 'Clinical Review Expired', /Effective Dates/, ['done', 'done', 'done']],
  ['elena', 'Apixaban', 'Clinical Review Closed', /Effective Dates/, ['done', 'done', 'done']],
  ['elena', 'Levantra', 'Clinical Review Denied', /not covered/, ['done', 'done', 'denied']],
  ['victor', 'Serenova', 'Clinical Review Closed', /withdrew/, ['done', 'done', 'denied']],
])('tracks %s’s review of %s as "%s"', async (member, drug, heading, text, stages) => {
  await openReview(member, drug);
  const tracker = within(screen.getByTestId('clinical-review-tracker'));
  expect(tracker.getByRole('heading', { name: heading })).toBeTruthy();
  expect(tracker.getByText(text)).toBeTruthy();
  const icons = tracker.getAllByTestId(/^stage-/, { includeHiddenElements: true });
  expect(icons.map(({ props }) => props.testID)).toEqual(stages.map((stage) => `stage-${stage}`));
});

it('has no tracker for an unknown status', async () => {
  await openReview('victor', 'Glucavera');
  expect(screen.getByText('Status Unavailable')).toBeTruthy();
  expect(screen.queryByTestId('clinical-review-tracker')).toBeNull();
});

it.each(['error', 'drop', 'empty', 'html'] as const)(
  'shares the decision letter only once a retry after "%s" has downloaded it',
  async (response) => {
    jest.mocked(shareFile).mockClear();
    const { control } = await openReview('elena', 'Levantra');
    control.behave({ path: '*/documents/search', response, times: 1 });
    await press('Decision Letter.pdf', 'link');
    await screen.findByText("We're having trouble loading your document");
    expect(screen.getByRole('button', { name: 'Share' })).toBeDisabled();

    await press('Try Again');
    await screen.findByText(/successfully downloaded/);
    await press('Share');
    expect(shareFile).toHaveBeenLastCalledWith({
      path: expect.stringContaining('clinical-review-'),
      title: 'Clinical Review',
    });
  },
);

it('retries a failed load when it opens', async () => {
  const session = await startSandboxSession('elena');
  session.control.behave({ path: reviewsPath, response: 'error', times: 1 });
  await openRecords(session, 'ClinicalReviews');
  expect(await screen.findAllByTestId('clinical-review-card')).toHaveLength(7);
});

it.each([
  ['rosa', true],
  ['jordan', false],
])('the claims tab offers clinical reviews to %s: %s', async (member, isOffered) => {
  const { open, settled } = await startSandboxSession(member);
  await open(ClaimNavigator);
  await settled();
  expect(!!screen.queryByTestId('clinical-reviews')).toBe(isOffered);
});

describe('opened from the claims tab', () => {
  const homePath = '*/find-care-rx';
  const params = { screen: 'ClinicalReviews' };

  it('loads the pharmacy home if the dashboard has not', async () => {
    const { holdResponses, open, settled } = await startSandboxSession('elena');
    const release = holdResponses(homePath.slice(2));
    await open(ClaimNavigator, params);
    await screen.findByText('Clinical Reviews');
    await settled();
    screen.getByText('Loading Results');
    release();
    await screen.findByText('Migravel');
  });

  it('shows a failed pharmacy home as an error, not as an empty list', async () => {
    const { control, open, settled, store } = await startSandboxSession('elena');
    control.behave({ path: homePath, response: 'error', times: 2 });
    store.dispatch(getPharmacyRxHome());
    await settled();
    await open(ClaimNavigator, params);
    await settled();
    await press('Try Again');
    await screen.findByText('Migravel');
  });
});

describeFaults('the clinical reviews', {
  member: 'elena',
  path: reviewsPath,
  open: (session) => openRecords(session, 'ClinicalReviews'),
  loaded: () => screen.findByText('Migravel'),
  accepts: ['empty'],
});
