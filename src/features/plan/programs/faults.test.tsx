import { act, screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';

import { EmployeeAssistanceProgram } from './screens/EmployeeAssistanceProgram';

describeFaults('the employee assistance program', {
  member: 'jordan',
  path: '*/eap',
  open: ({ open }) => open(EmployeeAssistanceProgram),
  async retry() {
    screen.getByTestId('eap-error-image');
    await act(async () =>
      screen.getByTestId('base-screen-scrollview').props.refreshControl.props.onRefresh(),
    );
  },
  loaded: () => screen.findByText('Child and elder care'),
});
