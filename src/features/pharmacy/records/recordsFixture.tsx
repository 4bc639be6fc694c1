import { act } from '@testing-library/react-native';

import type { SandboxSession } from '@testing/sandboxSession';
import { Stack } from '@ui/navigation/Stack';

import {
  allCurrentPrescriptionsNdcSelector,
  medicineCabinetAllMedicationsSelector,
} from '../core/selectors/prescriptions';
import { fetchMedicineCabinetId, getPharmacyRxHome } from '../core/slice';

import { rxDetailsParams } from './cabinet/prescriptionRow';
import { recordScreens } from './recordScreens';

const OtherArea = () => null;

const Records = () => (
  <Stack.Navigator>
    {recordScreens}
    <Stack.Screen name="ComparePrices" component={OtherArea} />
    <Stack.Screen name="SsoWebView" component={OtherArea} />
  </Stack.Navigator>
);

/** Loads what the dashboard and the pharmacy landing would have loaded. */
export async function loadPharmacy({ store, settled }: SandboxSession) {
  await act(async () => void store.dispatch(getPharmacyRxHome()));
  await settled();
  const ndcs = allCurrentPrescriptionsNdcSelector(store.getState());
  await act(async () => void store.dispatch(fetchMedicineCabinetId({ ndcs })));
  await settled();
}

export async function openRecords(session: SandboxSession, name: string, params?: object) {
  await loadPharmacy(session);
  return session.open(Records, { screen: name, params });
}

export const paramsOf = ({ store }: SandboxSession, drugName: string) =>
  rxDetailsParams(
    medicineCabinetAllMedicationsSelector(store.getState()).find((row) => row.drugName === drugName)!,
  );

export async function openPrescription(session: SandboxSession, drugName: string, tab?: string) {
  await loadPharmacy(session);
  const params = { ...paramsOf(session, drugName), tab };
  const navigation = await session.open(Records, { screen: 'PharmacyRxDetails', params });
  await session.settled();
  return navigation;
}
