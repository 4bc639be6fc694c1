import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { FilterSet } from '../model';

import { FilterMemberScreen } from './FilterMemberScreen';

const members = [
  { id: 'ana', firstName: 'ANA', lastName: 'SOTO' },
  { id: 'leo', firstName: 'LEO', lastName: 'SOTO' },
];

const onApply = jest.fn();

/** Keeps the selection in local state until it is applied, and requires at least one member. */
const OwnSelection = () => {
  const [selection, setSelection] = useState<FilterSet>({ activeFilters: { member: ['ana'] } });
  return (
    <FilterMemberScreen
      uniqueMembers={members}
      pendingFilters={selection.activeFilters}
      onSetPendingFilters={setSelection}
      canApply={!!selection.activeFilters.member?.length}
      onApply={() => onApply(selection.activeFilters)}
      onCancel={() => {}}
    />
  );
};

it('lets a feature control when Apply is enabled', async () => {
  await render(
    <NavigationContainer>
      <OwnSelection />
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Ana Soto', checked: true }));
  screen.getByRole('button', { name: 'Apply', disabled: true });

  await fireEvent.press(screen.getByRole('checkbox', { name: 'Leo Soto' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Apply', disabled: false }));
  expect(onApply.mock.calls).toEqual([[{ member: ['leo'] }]]);
});
