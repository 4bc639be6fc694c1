import { createContext, type Ref, useContext, useEffect, useImperativeHandle, useState } from 'react';
import { Platform, Pressable, View } from 'react-native';
import type { MapMarkerProps, MapViewProps, Region } from 'react-native-maps';

/**
 * Stands in for react-native-maps. Like the real map it reports asynchronously, and on iOS it echoes the app's own
 * callout calls as marker events. Press a pin by its test id; fire `regionChangeComplete` on the map to move it.
 */
export const fakeMap = {
  /** How many events iOS sends for one callout call. */
  echoes: 2,
  /** The id of the pin whose callout is showing. */
  callout: undefined as string | undefined,
  /** Android's selected pin, which only taps change. */
  tapped: undefined as string | undefined,
  region: undefined as Region | undefined,
  fits: 0,
};

type Report = (name: 'onMarkerPress' | 'onMarkerSelect' | 'onMarkerDeselect', id: string) => void;
const ReportContext = createContext<Report>(() => undefined);
const later = (work: () => void) => void Promise.resolve().then(work);

export default function MapView({ ref, ...props }: MapViewProps & { ref?: Ref<unknown> }) {
  const [pins] = useState(() => new Map<string, MapMarkerProps['coordinate']>());
  const moveTo = (region: Region) => {
    fakeMap.region = region;
    later(() => props.onRegionChangeComplete?.(region, { isGesture: false }));
  };
  useImperativeHandle(ref, () => ({
    animateToRegion: moveTo,
    getCamera: async () => ({ center: fakeMap.region }),
    fitToElements() {
      fakeMap.fits += 1;
      moveTo({ ...[...pins.values()][0], latitudeDelta: 1, longitudeDelta: 1 });
    },
  }));

  const [{ onMapReady, initialRegion }] = useState(props);
  useEffect(() => {
    Object.assign(fakeMap, { callout: undefined, tapped: undefined, region: initialRegion, fits: 0 });
    later(() => onMapReady?.());
  }, [initialRegion, onMapReady]);

  const report: Report = (name, id) => props[name]?.({ nativeEvent: { id } } as never);
  return (
    <PinsContext value={pins}>
      <ReportContext value={report}>
        <View {...(props as object)} />
      </ReportContext>
    </PinsContext>
  );
}

const PinsContext = createContext(new Map<string, MapMarkerProps['coordinate']>());

export function Marker({ ref, identifier = '', ...props }: MapMarkerProps & { ref?: Ref<unknown> }) {
  const report = useContext(ReportContext);
  const pins = useContext(PinsContext);
  useEffect(() => void pins.set(identifier, props.coordinate), [identifier, pins, props.coordinate]);

  const setCallout = (id: string | undefined, echo: Parameters<Report>[0]) => {
    fakeMap.callout = id;
    const echoes = Platform.OS === 'ios' ? fakeMap.echoes : 0;
    if (echoes > 0) later(() => Array.from({ length: echoes }, () => report(echo, identifier)));
  };
  useImperativeHandle(ref, () => ({
    showCallout: () => setCallout(identifier, 'onMarkerSelect'),
    hideCallout: () => setCallout(undefined, 'onMarkerDeselect'),
  }));

  const press = () => {
    const previous = Platform.OS === 'android' ? fakeMap.tapped : fakeMap.callout;
    Object.assign(fakeMap, { callout: identifier, tapped: identifier });
    report('onMarkerPress', identifier);
    if (previous === identifier) return;
    if (previous) report('onMarkerDeselect', previous);
    report('onMarkerSelect', identifier);
  };
  return <Pressable {...(props as object)} onPress={press} />;
}

/** The map renders callouts itself, so their texts aren't on the screen. */
export const Callout = () => null;
