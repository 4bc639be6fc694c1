import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Callout, Marker, type MapMarker as NativeMarker } from 'react-native-maps';

import pin from '../../assets/images/map_pin.png';
import activePin from '../../assets/images/map_pin_active.png';
import darkPin from '../../assets/images/map_pin_dark.png';
import activeDarkPin from '../../assets/images/map_pin_dark_active.png';

import { calloutColors } from './appearance';
import type { MapMarker } from './types';

export function pinImage(isDark: boolean, isActive = false) {
  if (isDark) return isActive ? activeDarkPin : darkPin;
  return isActive ? activePin : pin;
}

/** iOS centers the image on the coordinate; this moves the pin's tip there. */
export const pinOffset = (isActive = false) => ({ x: 0, y: isActive ? -24 : -19 });

interface PinProps {
  marker: MapMarker;
  isActive: boolean;
  isDark: boolean;
  /** Collects the native markers by id. */
  handles: Map<string, NativeMarker | null>;
  /** Set on each marker, because the map doesn't forward its own callout handler. */
  onCalloutPress: (id: string) => void;
  testID: string;
}

export const Pin = memo(function Pin({
  marker,
  isActive,
  isDark,
  handles,
  onCalloutPress,
  testID,
}: PinProps) {
  const { background, text } = calloutColors(isDark);
  return (
    <Marker
      ref={(handle) => void handles.set(marker.id, handle)}
      identifier={marker.id}
      coordinate={marker.coordinates}
      image={pinImage(isDark, isActive)}
      centerOffset={pinOffset(isActive)}
      calloutAnchor={{ x: 0.5, y: -0.3 }}
      calloutOffset={{ x: 0, y: 5 }}
      stopPropagation
      onCalloutPress={() => onCalloutPress(marker.id)}
      tracksViewChanges={false}
      accessibilityLabel={marker.label}
      testID={testID}
    >
      <Callout tooltip alphaHitTest>
        <View style={[styles.callout, { backgroundColor: background }]}>
          <Text numberOfLines={1} style={[styles.label, { color: text }]}>
            {marker.label}
          </Text>
        </View>
      </Callout>
    </Marker>
  );
});

const styles = StyleSheet.create({
  callout: { borderRadius: 4, paddingHorizontal: 8, paddingVertical: 4 },
  label: { fontSize: 13, fontWeight: '700', lineHeight: 18, maxWidth: 200 },
});
