import { act, screen, within } from '@testing-library/react-native';

import { i18n } from '@resources/i18n';
import { describeFaults } from '@testing/faults';
import { press } from '@testing/press';
import { startSandboxSession } from '@testing/sandboxSession';

import {
  prescriptionActiveFiltersSelector,
  prescriptionPendingFiltersSelector,
} from '../../core/selectors/prescriptions';
import type { MedicineCabinetResponse } from '../../core/types/cabinet';
import type { RxssMemberSavings } from '../../core/types/savings';
import { openRecords } from '../recordsFixture';

const names = () => screen.queryAllByTestId('pharmacy-rx-card-name').map(({ props }) => props.children);
const card = (name: RegExp) => within(screen.getByRole('button', { name }));
const openFilters = () => press('Medicine Cabinet Filters');

async function openCabinet(member = 'elena') {
  const session = await startSandboxSession(member);
  await openRecords(session, 'PharmacyRx');
  return session;
}

describe('a card', () => {
  it('shows savings to the member who has them, although the responses type `mid` differently', async () => {
    await openCabinet();
    expect(card(/Corvastat/).getByText('Save up to $60.20 on this prescription')).toBeTruthy();
    expect(card(/Albuterol/).queryByText(/Save up to/)).toBeNull();
  });

  it('shows each member their own savings on a drug that both take', async () => {
    const session = await startSandboxSession('elena');
    session.editResponse('/medicationCabinetMedications', ([elena, marcus]: MedicineCabinetResponse) =>
      [elena, marcus].map((person) => ({ ...person, medications: elena.medications })),
    );
    session.editResponse('/medicationCabinetOpportunities', ([elena, marcus]: RxssMemberSavings[]) =>
      [marcus, elena].map((person, index) => ({
        ...person,
        opportunities: elena.opportunities?.map((each) => ({ ...each, memberSavings: 10 + index })),
      })),
    );
    await openRecords(session, 'PharmacyRx');
    expect(card(/Corvastat.*Marcus/i).getByText(/Save up to \$10\.00/)).toBeOnTheScreen();
    expect(card(/Corvastat.*Elena/i).getByText(/Save up to \$11\.00/)).toBeOnTheScreen();
  });

  it('has badges and a refill date only while the prescription is current', async () => {
    await openCabinet();
    expect(card(/Immunara/).getByText('Ready for Refill')).toBeTruthy();
    expect(card(/Immunara/).getByText('Clinical Approval Expiring')).toBeTruthy();
    await press('Past', 'tab');
    expect(names()).toEqual(['Meloxicam', 'Azithromycin', 'Omeprazole']);
    expect(card(/Meloxicam/).queryByText(/Rx Expired|Next Refill/)).toBeNull();
  });

  it('shows placeholders for a missing name and unit', async () => {
    await openCabinet('victor');
    expect(card(/Prescription Name Not Available/).getByText('Dosage: N/A')).toBeTruthy();
  });

  it('translates "N/A"', async () => {
    await i18n.changeLanguage('es');
    try {
      await openCabinet('victor');
      expect(screen.getAllByText('N/D')).not.toEqual([]);
      expect(screen.queryAllByText('N/A')).toEqual([]);
    } finally {
      await act(() => i18n.changeLanguage('en'));
    }
  });
});

describe('the filters', () => {
  it('apply a member, a status and an order together, and count per segment', async () => {
    await openCabinet();
    await openFilters();
    await press('Select Member');
    expect(screen.getByTestId('apply-button')).toBeDisabled();
    await press(/Marcus/, 'checkbox');
    await press('Apply');
    await press('A-Z', 'radio');
    await press('Ready for Refill', 'checkbox');
    await press('Overdue Refill', 'checkbox');
    expect(screen.getByRole('checkbox', { name: 'Overdue Refill' })).toBeChecked();
    await press('Apply');
    expect(names()).toEqual(['Immunara', 'Lisinopril']);
    expect(screen.getByText('Displaying 2 of 9 prescriptions')).toBeTruthy();

    await press('Past', 'tab');
    expect(screen.getByText('Displaying 0 of 3 prescriptions')).toBeTruthy();
    expect(screen.getByText('No results found')).toBeTruthy();
    await press('Clear filters');
    expect(names()).toHaveLength(3);
  });

  it('write nothing on "Cancel", and "Reset" waits for "Apply"', async () => {
    const { store } = await openCabinet();
    await openFilters();
    await press('Select Prescriber');
    await press('Imani Brooks', 'checkbox');
    expect(prescriptionPendingFiltersSelector(store.getState()).prescriber).toEqual([]);
    await press('Cancel');
    expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();

    await press('A-Z', 'radio');
    await press('Apply');
    await openFilters();
    await press('Reset');
    expect(screen.getByRole('radio', { name: 'Fill Date' })).toBeChecked();
    await press('Cancel');
    expect(prescriptionActiveFiltersSelector(store.getState()).sort).toEqual(['aToZ']);
  });

  it('can remove the only applied prescriber', async () => {
    await openCabinet();
    await openFilters();
    await press('Select Prescriber');
    await press('Tomas Lindqvist', 'checkbox');
    await press('Apply');
    await press('Apply');
    expect(names()).toEqual(['Immunara', 'Sumatriptan']);
    await openFilters();
    await press(/Remove Tomas Lindqvist/);
    await press('Apply');
    expect(screen.queryByText(/Displaying/)).toBeNull();
  });

  it('offer a status once, however the server capitalizes it', async () => {
    await openCabinet('victor');
    await openFilters();
    await press('Ready for Refill', 'checkbox');
    expect(screen.getByRole('checkbox', { name: 'Ready for Refill' })).toBeChecked();
    await press('Apply');
    expect(names()).toContain('Insulin Glargine');
  });

  it('are disabled for a single prescription', async () => {
    const session = await startSandboxSession('rosa');
    session.editResponse('/medicationCabinetMedications', ([member]: MedicineCabinetResponse) => [
      { ...member, medications: member.medications.slice(0, 1) },
    ]);
    await openRecords(session, 'PharmacyRx');
    expect(screen.getByRole('button', { name: 'Medicine Cabinet Filters' })).toBeDisabled();
  });
});

describeFaults('the cabinet', {
  member: 'elena',
  path: '*/medicationCabinetMedications',
  open: (session) => openRecords(session, 'PharmacyRx'),
  loaded: () => screen.findByText('Corvastat'),
});
