import { fireEvent, screen } from '@testing-library/react-native';

import type { AppRoutes } from '@core/navigation/routes';
import { showAlert } from '@platform/alerts';
import { startSandboxSession, type SandboxSession } from '@testing/sandboxSession';

import { PharmacyNavigator } from '../PharmacyNavigator';
import { getPharmacyRxHome } from '../core/slice';

/** Signs a member in, loads the pharmacy home and opens a screen of the pharmacy navigator. */
export async function openPharmacyScreen<
  Name extends 'DrugPharmacySearch' | 'PharmacyDetail' | 'ComparePrices',
>(member: string | SandboxSession, name: Name, params?: AppRoutes[Name]) {
  const session = typeof member === 'string' ? await startSandboxSession(member) : member;
  const pharmacy = () => session.store.getState().pharmacy;
  session.store.dispatch(getPharmacyRxHome());
  await session.settled();
  const navigation = await session.open(PharmacyNavigator, { screen: name, params });
  return { ...session, navigation, pharmacy };
}

export const typeDrug = (text: string) => fireEvent.changeText(screen.getByTestId('drug-search-input'), text);

/** Searches for a drug and picks the first result. */
export async function pickDrug(name: string) {
  await typeDrug(name);
  await fireEvent.press((await screen.findAllByTestId('drug-search-result'))[0]);
}

export async function submitPlace(text: string) {
  await fireEvent.changeText(screen.getByTestId('location-search-input'), text);
  await fireEvent(screen.getByTestId('location-search-input'), 'submitEditing');
}

/** The last alert. The test must mock `@platform/alerts`. */
export const lastAlert = () => jest.mocked(showAlert).mock.lastCall?.[0];
