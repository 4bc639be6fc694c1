import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import NativeMap, { Marker, type MapMarker as NativeMarker } from 'react-native-maps';

import { configuration } from '@platform/configuration';

import { Pin, pinImage, pinOffset } from './Pin';
import { markerTestID, surfaceColor } from './appearance';
import type { MapViewProps, StillMapProps } from './types';

const isAndroid = () => Platform.OS === 'android';

/** Without an API key, Android crashes as soon as a map is rendered. */
const canShowMap = () => !isAndroid() || configuration.MAP_ANDROID_API_KEY !== '';

const surface = (isDark: boolean) => [StyleSheet.absoluteFill, { backgroundColor: surfaceColor(isDark) }];

/** Room for the pins, which rise above their coordinates. Android adds this to the map's own padding. */
const edgePadding = { top: 56, right: 24, bottom: 16, left: 24 };

function PlainSurface({ isDark, onReady, testID }: MapViewProps) {
  const reportReady = useEffectEvent(onReady);
  useEffect(() => void reportReady(), []);
  return <View testID={testID} style={surface(isDark)} />;
}

function SystemMap({ ref, markers, activeMarkerId, bottomPadding, isDark, testID, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [pins] = useState(() => new Map<string, NativeMarker | null>());
  const lastSelectedId = useRef<string>(undefined);
  const padding = { top: 0, right: 0, bottom: bottomPadding, left: 0 };

  useImperativeHandle(ref, () => ({
    fitToMarkers() {
      // Android adds the pins to the map just after it reports ready.
      if (isAndroid()) setTimeout(() => map.current?.fitToElements({ edgePadding }), 10);
      else map.current?.fitToElements();
    },
    moveToRegion: (region, { animated }) => map.current?.animateToRegion(region, animated ? 500 : 0),
    async getCenter() {
      const { latitude, longitude } = (await map.current?.getCamera())?.center ?? props.initialRegion;
      return { latitude, longitude };
    },
    showCallout: (id) => pins.get(id)?.showCallout(),
    hideCallout: (id) => pins.get(id)?.hideCallout(),
  }));

  return (
    <NativeMap
      ref={map}
      testID={testID}
      style={StyleSheet.absoluteFill}
      initialRegion={props.initialRegion}
      mapPadding={padding}
      // Android would fit a single pin by zooming in until no street is in view.
      maxZoomLevel={isAndroid() ? 18 : undefined}
      moveOnMarkerPress={false}
      showsUserLocation={props.showCurrentLocation}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      onMapReady={() => props.onReady()}
      onRegionChangeComplete={(region) => props.onRegionChangeComplete(region)}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && props.onPress()}
      // Android keeps a pin selected after `hideCallout`, and reports the next tap on it only as a press.
      onMarkerPress={({ nativeEvent: { id } }) => {
        if (isAndroid() && id === lastSelectedId.current) props.onMarkerSelect(id);
      }}
      onMarkerSelect={({ nativeEvent: { id } }) => {
        lastSelectedId.current = id;
        props.onMarkerSelect(id);
      }}
      onMarkerDeselect={() => {
        lastSelectedId.current = undefined;
        props.onMarkerDeselect();
      }}
      onPoiClick={({ nativeEvent }) => isAndroid() && props.onPointOfInterestPress(nativeEvent.coordinate)}
    >
      {markers.map((marker) => (
        <Pin
          key={`${marker.id}/${marker.coordinates.latitude}/${marker.coordinates.longitude}`}
          marker={marker}
          isActive={marker.id === activeMarkerId}
          isDark={isDark && !isAndroid()}
          handles={pins}
          onCalloutPress={props.onCalloutPress}
          testID={markerTestID(testID, marker.id, marker.id === activeMarkerId)}
        />
      ))}
    </NativeMap>
  );
}

/** Only the browser has code to download before it can show a map. */
export const preloadMap = (): void => undefined;

/** Fills its parent. */
export const MapView = (props: MapViewProps) =>
  canShowMap() ? <SystemMap {...props} /> : <PlainSurface {...props} />;

/** Fills its parent. */
export const StillMap = ({ region, identifier, isDark, markerTestID: testID }: StillMapProps) =>
  canShowMap() ? (
    <NativeMap
      style={StyleSheet.absoluteFill}
      region={region}
      liteMode
      cacheEnabled
      pitchEnabled={false}
      rotateEnabled={false}
      scrollEnabled={false}
      scrollDuringRotateOrZoomEnabled={false}
      toolbarEnabled={false}
      zoomControlEnabled={false}
      zoomEnabled={false}
      zoomTapEnabled={false}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
    >
      <Marker
        identifier={identifier}
        coordinate={{ latitude: region.latitude, longitude: region.longitude }}
        image={pinImage(isDark)}
        centerOffset={pinOffset()}
        testID={testID}
      />
    </NativeMap>
  ) : (
    <View style={surface(isDark)} />
  );
