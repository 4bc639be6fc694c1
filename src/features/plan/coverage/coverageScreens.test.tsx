import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { makePhoneCall, openExternalApp } from '@core/utils/deviceLinks';
import { transportationBenefits } from '@sandbox/coverage/transportation';
import { mountLate } from '@testing/mountLate';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import { CoverageNavigator } from './CoverageNavigator';
import type { CoverageResponse } from './types';

jest.mock('@core/utils/deviceLinks');
// The progress bars skip their animation, which would otherwise outlast a test.
jest.mock('@ui/theme/useReducedMotion', () => ({ useReducedMotion: () => true }));

describe('the list', () => {
  it('retries after a failure, and lists the plans of two policies by type', async () => {
    const { control, open } = await startSandboxSession('victor');
    control.behave({ path: '*/coverages', response: 'error', times: 1 });
    await open(CoverageNavigator);
    await press('Try Again');
    const names = await screen.findAllByTestId('coverage-plan-name');
    expect(names.map(({ props }) => props.children)).toEqual([
      'Medical',
      'Medical',
      'Dental',
      'Dental',
      'Prescription Drug',
      'Vision',
    ]);
  });

  it('is replaced by the only plan, which keeps no back button after its terms', async () => {
    const { open } = await startSandboxSession('jordan');
    await open(CoverageNavigator);
    await press('Medical Coverage Terms');
    await screen.findByTestId('medical-coverage-terms-list');
    await press('Done');
    await screen.findByText('Benefit Highlights');
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    expect(screen.queryByTestId('screen-Coverage', { includeHiddenElements: true })).toBeNull();
    expect(screen.queryByTestId('member-picker')).toBeNull();
  });

  it('is replaced by the only plan if that is known before the tab has loaded', async () => {
    const { open } = await startSandboxSession('jordan');
    // The pharmacy tab and a new message read the plans, too.
    await open(CoverageNavigator);
    await screen.findByText('Benefit Highlights');
    await open(mountLate(CoverageNavigator));
    await screen.findByText('Benefit Highlights');
  });

  it.each([
    ['no policies', {}, 'coverage-empty-result-text'],
    [
      'wrong types',
      { coverages: [null, { members: 3, medical: 'PPO', dental: [] }] },
      'coverage-empty-result-text',
    ],
    [
      'a plan without members',
      { coverages: [{ policyId: 1, members: [null], medical: { planInfo: { planType: {} }, copays: 1 } }] },
      'default-error-image',
    ],
  ])('survives %s', async (_case, body, testID) => {
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse('/coverages', () => body);
    await open(CoverageNavigator);
    await screen.findByTestId(testID);
  });

  it('is an error without the link', async () => {
    const { linkTo, open, requested } = await startSandboxSession('elena');
    linkTo({});
    await open(CoverageNavigator);
    screen.getByTestId('coverage-error-screen');
    expect(requested).toEqual([]);
  });
});

describe('the detail', () => {
  it('opens on the signed-in spouse, with his own spending', async () => {
    const { open } = await startSandboxSession('marcus');
    await open(CoverageNavigator);
    await press(/^Medical/);
    await screen.findByText('$187.50 / $1,500');
    // The benefit highlights.
    screen.getAllByText('$1,500.00');
    within(screen.getByTestId('member-picker')).getByText('MARCUS WHITAKER');
    expect(screen.queryByText('Keswin Program')).toBeNull();
  });

  it('names the only person covered if that is a relative', async () => {
    const { editResponse, open } = await startSandboxSession('elena');
    editResponse('/coverages', (response: CoverageResponse) => {
      response.coverages?.[0].dental?.dentalMembers?.splice(0, 4);
      return response;
    });
    await open(CoverageNavigator);
    await press(/^Dental/);
    within(await screen.findByTestId('member-picker')).getByText('IRIS WHITAKER');
  });

  it('shows the spending cards after a retry', async () => {
    const { control, open } = await startSandboxSession('elena');
    control.behave({ path: '*/tiered-spending', response: 'error', times: 1 });
    await open(CoverageNavigator);
    await press(/^Dental/);
    await screen.findByTestId('coverage-detail-spending-error-section');
    screen.getByText('Velorin Dental PPO');
    await press('Try Again');
    await screen.findByText('$412.00 / $2,000');
    expect(screen.getAllByTestId('spending-carousel-section-container')).toHaveLength(2);
  });

  it("doesn't size a plan's spending cards by those of the plan before", async () => {
    const { open } = await startSandboxSession('elena');
    await open(CoverageNavigator);
    const carouselHeightOf = async (plan: RegExp) => {
      await press(plan);
      const [carousel] = await screen.findAllByTestId('left-align-carousel');
      const { minHeight } = carousel.props.contentContainerStyle;
      await press('Back');
      return minHeight;
    };
    const dental = await carouselHeightOf(/^Dental/);
    expect(await carouselHeightOf(/^Medical/)).toBeGreaterThan(dental);
    expect(await carouselHeightOf(/^Dental/)).toBe(dental);
  });

  it('marks missing pharmacy numbers as unavailable', async () => {
    const { editResponse, open } = await startSandboxSession('priya');
    editResponse('/coverages', (response: CoverageResponse) => {
      delete response.coverages?.[0].prescriptionDrug?.planInfo?.rxBin;
      return response;
    });
    await open(CoverageNavigator);
    await screen.findByText('Copay Highlights');
    screen.getByText('Unavailable');
    screen.getByText('QVRX');
  });

  it.each([
    ['elena', 1],
    ['victor', 0],
  ])('describes the expert review only for expanded AccessHope (%s)', async (member, count) => {
    const { open } = await startSandboxSession(member);
    await open(CoverageNavigator);
    await fireEvent.press((await screen.findAllByRole('button', { name: /^Medical/ }))[0]);
    await press(/^Access Hope/);
    await screen.findByText('Cancer Support');
    expect(screen.queryAllByText('Cancer Expert Advisory Review and Support')).toHaveLength(count);
  });
});

describe('transportation', () => {
  const openRides = async (policyId: string) => {
    const { linkTo, open } = await startSandboxSession('dolores');
    linkTo({ coverage: `/api/plans/${policyId}/coverages` });
    await open(CoverageNavigator);
    await waitFor(() => expect(screen.queryByTestId('coverage-loading-screen')).toBeNull());
    if (screen.queryByTestId('screen-Coverage')) await press(/^Transportation/);
    await press('Show More Details');
  };

  // Reading a text that a plan type lacks throws in tests.
  it.each(Object.keys(transportationBenefits))(
    'has every text and number for policy %s',
    async (policyId) => {
      await openRides(policyId);
      expect(screen.getAllByRole('link', { name: /\d{3}-\d{4}$/ }).length).toBeGreaterThan(1);
      expect(screen.queryByRole('link', { name: /711/ })).toBeNull();
    },
  );

  it('calls member services as customer support, and ride lines as a partner', async () => {
    await openRides('8210530026');
    expect(screen.queryByText('Call NEMT')).toBeNull();
    for (const name of ['1-800-555-0122', '1-800-555-0123']) {
      await fireEvent.press(screen.getByRole('link', { name }));
    }
    expect(jest.mocked(makePhoneCall).mock.calls).toEqual([
      ['1-800-555-0122', 'partner'],
      ['1-800-555-0123', 'customer support'],
    ]);
  });

  it('links the brochure where the plan has one', async () => {
    await openRides('8210530023');
    screen.getByText('Extra Help Getting a Ride');
    await fireEvent.press(screen.getByRole('link', { name: 'Transportation brochure' }));
    expect(openExternalApp).toHaveBeenCalledWith(expect.stringMatching(/pellum-transportation\.pdf$/));
  });
});
