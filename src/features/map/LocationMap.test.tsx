import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Platform, Text } from 'react-native';

import { configuration } from '@platform/configuration';
import { fakeMap } from '@testing/nativeMaps';
import { startSandboxSession } from '@testing/sandboxSession';

import { longestWait } from './mapEvents';
import { LocationMap, type LocationMapHandle } from './public';
import { initialState } from './slice';
import type { LocationMapMarker } from './store';

const marker = (id: string, latitude: number) => ({
  id,
  label: id,
  coordinates: { latitude, longitude: -93 },
});
const markers = [marker('a', 41), marker('b', 41.1), marker('c', 41.2)];
const faraway = { latitude: 30, longitude: -90, latitudeDelta: 0.5, longitudeDelta: 0.5 };

const wait = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
const fireMap = async (event: string, payload: object) => {
  await fireEvent(screen.getByTestId('location-map'), event, payload);
  await wait();
};
const tapPin = async (id: string) => {
  await fireEvent.press(screen.getByTestId(new RegExp(`^location-map-marker-${id}`)));
  await wait();
};

async function openMap(os: 'ios' | 'android', first = markers, key = 'a key') {
  const { open, store } = await startSandboxSession('elena');
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', os);
  jest.replaceProperty(configuration, 'MAP_ANDROID_API_KEY', key);
  const handle = createRef<LocationMapHandle>();
  const host = { onSearch: jest.fn(), onOpen: jest.fn(), setMarkers: (_: LocationMapMarker[]) => {} };
  function Host() {
    const [shown, setMarkers] = useState<LocationMapMarker[]>(first);
    Object.assign(host, { setMarkers });
    return (
      <LocationMap
        ref={handle}
        markers={shown}
        hideBottomTabBar
        listSheetContent={<Text>Results</Text>}
        detailSheetContent={<Text>Details</Text>}
        onOpenDetailSheet={host.onOpen}
        onRunMapLocationSearch={host.onSearch}
      />
    );
  }
  const navigation = await open(Host);
  await wait(20);
  const state = () => store.getState().location.locationMap;
  return { host, handle, navigation, store, state, activeId: () => state().map.activeMarkerId };
}

afterEach(() => {
  fakeMap.echoes = 2;
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe.each(['ios', 'android'] as const)('on %s', (os) => {
  it('starts with the first pin active and the list showing', async () => {
    const { activeId, host, state, store } = await openMap(os);
    expect([activeId(), fakeMap.callout, fakeMap.fits]).toEqual(['a', 'a', 1]);
    expect(host.onOpen).not.toHaveBeenCalled();
    expect(state().map.regionDelta).toEqual(initialState.locationMap.map.regionDelta);
    expect(screen.getByText('Results')).toBeOnTheScreen();
    expect(store.getState().app.bottomTabBar.isVisible).toBe(false);
  });

  it('opens a tapped pin once, and clears it on a press on the map', async () => {
    const { activeId, host, state } = await openMap(os);
    await tapPin('b');
    expect([activeId(), fakeMap.callout, fakeMap.region?.latitude]).toEqual(['b', 'b', 41.1]);
    expect(host.onOpen.mock.calls).toEqual([['b']]);
    expect(state().detailSheet).toEqual({ isOpen: true, position: 1, backMode: 'down' });
    expect(screen.getByText('List View')).toBeOnTheScreen();

    await fireMap('press', { nativeEvent: {} });
    expect([activeId(), fakeMap.callout, state().detailSheet.isOpen]).toEqual([undefined, undefined, false]);
  });

  it('opens a pin again after its selection was cleared', async () => {
    const { host } = await openMap(os);
    await tapPin('b');
    await fireMap('poiClick', { nativeEvent: { coordinate: faraway } });
    if (os === 'ios') await fireMap('press', { nativeEvent: {} });
    await tapPin('b');
    expect(host.onOpen.mock.calls).toEqual([['b'], ['b']]);
  });

  it('offers to search an area without pins, and jumps back to a selected pin', async () => {
    const { handle, host, activeId } = await openMap(os);
    await fireMap('regionChangeComplete', faraway);
    expect(screen.getByText('Search This Area')).toBeOnTheScreen();
    await act(async () => handle.current?.selectMarker('c'));
    expect(fakeMap.region).toEqual({ ...markers[2].coordinates, latitudeDelta: 0.06, longitudeDelta: 0.06 });
    expect([activeId(), host.onOpen.mock.calls]).toEqual(['c', []]);
    expect(screen.queryByText('Search This Area')).toBeNull();

    fakeMap.region = faraway;
    await fireMap('regionChangeComplete', faraway);
    await fireEvent.press(screen.getByText('Search This Area'));
    expect(host.onSearch).toHaveBeenCalledWith({ latitude: 30, longitude: -90 });
  });

  it('fits the camera again only for other pins, not for more of them, and leaves nothing behind', async () => {
    const { handle, host, navigation, state, store } = await openMap(os);
    await act(async () => handle.current?.openFullDetailSheet('b'));
    await wait(20);
    expect([fakeMap.fits, state().detailSheet]).toEqual([1, { isOpen: true, position: 0, backMode: 'back' }]);
    await fireMap('regionChangeComplete', faraway);
    await act(async () => host.setMarkers([...markers, marker('d', 42)]));
    await wait(20);
    expect(fakeMap.fits).toBe(1);
    expect(screen.getByText('Search This Area')).toBeOnTheScreen();
    const inView = { id: 'in view', label: '', coordinates: { latitude: 30.1, longitude: -90 } };
    await act(async () => host.setMarkers([...markers, marker('d', 42), inView]));
    expect(screen.queryByText('Search This Area')).toBeNull();
    await tapPin(inView.id);
    expect([fakeMap.fits, fakeMap.region]).toEqual([1, { ...faraway, ...inView.coordinates }]);
    await act(async () => host.setMarkers([marker('e', 43), marker('f', 44)]));
    await wait(20);
    expect(fakeMap.fits).toBe(2);

    await act(async () => navigation.goBack());
    expect(state()).toEqual(initialState.locationMap);
    expect(store.getState().app.bottomTabBar.isVisible).toBe(true);
  });

  it('offers to search at once when there are no pins', async () => {
    await openMap(os, []);
    expect(screen.getByText('Search This Area')).toBeOnTheScreen();
  });
});

it('takes taps again when an echo never comes', async () => {
  fakeMap.echoes = 0;
  const { activeId } = await openMap('ios');
  await tapPin('b');
  expect(activeId()).toBe('a');
  await wait(longestWait);
  await tapPin('c');
  expect(activeId()).toBe('c');
});

it.each([
  ['android', 41.103, 'b'],
  ['android', 41.105, undefined],
  ['ios', 41.103, 'a'],
] as const)('on %s, a press on a place at %d leaves pin %s active', async (os, latitude, expected) => {
  const { activeId } = await openMap(os);
  await fireMap('poiClick', { nativeEvent: { coordinate: { latitude, longitude: -93 } } });
  expect(activeId()).toBe(expected);
});

it('keeps the sheets working on Android without an API key', async () => {
  const { handle } = await openMap('android', markers, '');
  expect(screen.queryByTestId(/^location-map-marker/)).toBeNull();
  expect(screen.getByText('Results')).toBeOnTheScreen();
  await act(async () => handle.current?.openFullDetailSheet('a'));
  expect(screen.getByText('Details')).toBeOnTheScreen();
});
