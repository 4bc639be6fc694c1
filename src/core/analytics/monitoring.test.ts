import { enterManualAction, reportError, type ManualAction } from '@platform/monitoringClient';

import { AppMonitoringUtils } from './monitoring';

jest.mock('@platform/monitoringClient');

it('reports numbers as numbers and other values as strings, then closes the action', () => {
  const calls: unknown[][] = [];
  const action: ManualAction = {
    reportDoubleValue: (...values) => calls.push(['double', ...values]),
    reportStringValue: (...values) => calls.push(['string', ...values]),
    leaveAction: () => calls.push(['leave']),
  };
  jest.mocked(enterManualAction).mockReturnValue(action);

  AppMonitoringUtils.log('LoginSuccessful', { planState: 'QV1', plans: 2, isNew: true });
  AppMonitoringUtils.log('User cancelled app update');
  expect(calls).toEqual([
    ['string', 'planState', 'QV1'],
    ['double', 'plans', 2],
    ['string', 'isNew', 'true'],
    ['leave'],
    ['leave'],
  ]);
});

it('strips URL query strings from error messages', () => {
  AppMonitoringUtils.logError('Loading https://a.example/x?member=7 failed', '/am?token=8 broke');
  expect(reportError).toHaveBeenCalledWith('Loading https://a.example/x failed', '/am broke');
});
