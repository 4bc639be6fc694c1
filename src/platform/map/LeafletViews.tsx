import {
  circleMarker,
  control,
  Draggable,
  Map as Leaflet,
  marker,
  tileLayer,
  type MapOptions,
} from 'leaflet';
import 'leaflet/dist/leaflet.css';
import { type CSSProperties, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { configuration } from '@platform/configuration';

import { showMarkers, showRegion, visibleRegion } from './leafletCamera';
import { createPins, pinIcon } from './leafletPins';
import { css } from './leafletStyle';
import type { MapViewProps, StillMapProps } from './types';

// A mouse moves a little while it presses a pin. Leaflet adds up the horizontal and the vertical distance.
Draggable.mergeOptions({ clickTolerance: 12 });

/** Leaflet caches the size of its element. A screen that another one covers has no size at all. */
const updateSize = (map: Leaflet) => map.getContainer().clientWidth > 0 && map.invalidateSize({ pan: false });

function createMap(element: HTMLElement, options: MapOptions = {}) {
  const map = new Leaflet(element, {
    zoomControl: false,
    zoomSnap: 0.5,
    minZoom: 4,
    maxZoom: 18,
    ...options,
  });
  map.attributionControl.setPrefix(false);
  // The zoom buttons are links, which the browser would drag instead of pressing.
  element.addEventListener('dragstart', (event) => event.preventDefault());
  // Leaflet only notices the window's size.
  const observer = new ResizeObserver(() => updateSize(map));
  observer.observe(element);
  return map.on('unload', () => observer.disconnect());
}

const createTiles = (isDark: boolean) =>
  tileLayer(configuration.MAP_TILE_URL.replace('{scheme}', isDark ? 'dark' : 'light'), {
    // A link in the page itself would end the session.
    attribution: configuration.MAP_TILE_ATTRIBUTION.replace(/<a /gi, '<a target="_blank" '),
  });

function showPositionDot(map: Leaflet) {
  const dot = circleMarker([0, 0], { radius: 7, color: '#fff', fillColor: '#0a7aff', fillOpacity: 1 });
  map.on('locationfound', ({ latlng }) => dot.setLatLng(latlng).addTo(map)).locate({ watch: true });
  return () => {
    map.stopLocate().off('locationfound');
    dot.remove();
  };
}

interface FrameProps {
  isDark: boolean;
  bottomPadding?: number;
  label?: string;
  testID?: string;
  ref: Ref<HTMLDivElement>;
}

/** Leaflet owns the class names of the inner element, so React's go on the outer one. */
const Frame = ({ isDark, bottomPadding = 0, label, testID, ref }: FrameProps) => (
  <div
    className={isDark ? 'map is-dark' : 'map'}
    style={{ '--bottom-padding': `${bottomPadding}px` } as CSSProperties}
    inert={!label}
  >
    <style href="map" precedence="default">
      {css}
    </style>
    <div ref={ref} role={label && 'region'} aria-label={label} data-testid={testID} />
  </div>
);

export function LeafletMap({ ref, ...rest }: MapViewProps) {
  const { markers, activeMarkerId, bottomPadding, isDark, showCurrentLocation, labels, testID } = rest;
  const element = useRef<HTMLDivElement>(null);
  const view = useRef<{ map: Leaflet; pins: ReturnType<typeof createPins> }>(undefined);
  const props = useRef({ ref, ...rest });
  useLayoutEffect(() => {
    props.current = { ref, ...rest };
  });

  useImperativeHandle(ref, () => {
    // A frame later, the padding of a sheet that opens with the same tap is known, and the tab bar is hidden. The
    // observer reports the new size only after that frame.
    const moveCamera = (move: (map: Leaflet, padding: number) => void) =>
      requestAnimationFrame(() => {
        if (!view.current) return;
        updateSize(view.current.map);
        move(view.current.map, props.current.bottomPadding);
      });
    return {
      fitToMarkers: () => moveCamera((map, padding) => showMarkers(map, props.current.markers, padding)),
      moveToRegion: (region, { animated }) =>
        moveCamera((map, padding) => showRegion(map, region, padding, animated)),
      async getCenter() {
        const { latitude, longitude } = view.current
          ? visibleRegion(view.current.map, props.current.bottomPadding)
          : props.current.initialRegion;
        return { latitude, longitude };
      },
      showCallout: (id) => view.current?.pins.showCallout(id),
      hideCallout: (id) => view.current?.pins.hideCallout(id),
    };
  }, []);

  useEffect(() => {
    if (!element.current) return undefined;
    const first = props.current;
    const map = createMap(element.current);
    control.zoom({ zoomInTitle: first.labels.zoomIn, zoomOutTitle: first.labels.zoomOut }).addTo(map);
    // Starting at the pins saves downloading the tiles of the initial region.
    if (first.markers.length > 0) showMarkers(map, first.markers, first.bottomPadding);
    else showRegion(map, first.initialRegion, first.bottomPadding, false);

    const report = () =>
      props.current.onRegionChangeComplete(visibleRegion(map, props.current.bottomPadding));
    map.on('moveend', report).on('click', () => props.current.onPress());
    view.current = { map, pins: createPins(map, () => props.current) };
    first.onReady();
    report();
    return () => {
      view.current = undefined;
      // A zoom animation that ends after `remove` would throw.
      Object.assign(map, { _animatingZoom: false }).off('moveend', report).remove();
    };
  }, []);

  useEffect(() => view.current?.pins.update(props.current), [markers, activeMarkerId]);

  useEffect(() => {
    const tiles = view.current && createTiles(isDark).addTo(view.current.map);
    return () => void tiles?.remove();
  }, [isDark]);

  useEffect(
    () => (showCurrentLocation && view.current ? showPositionDot(view.current.map) : undefined),
    [showCurrentLocation],
  );

  return <Frame ref={element} {...{ isDark, bottomPadding, testID }} label={labels.map} />;
}

export function LeafletStillMap({ region, isDark, markerTestID }: StillMapProps) {
  const element = useRef<HTMLDivElement>(null);
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;

  useEffect(() => {
    if (!element.current) return undefined;
    const map = createMap(element.current, { keyboard: false, maxZoom: 16 });
    const center = { latitude, longitude, latitudeDelta, longitudeDelta };
    // The negative padding centers the whole pin instead of its tip.
    const show = () => showRegion(map, center, -36, false);
    show();
    map.on('resize', show).addLayer(createTiles(isDark));
    const pin = marker([latitude, longitude], { icon: pinIcon, keyboard: false }).addTo(map);
    pin.getElement()?.setAttribute('data-testid', markerTestID);
    return () => void map.remove();
  }, [isDark, latitude, latitudeDelta, longitude, longitudeDelta, markerTestID]);

  return <Frame ref={element} isDark={isDark} />;
}
