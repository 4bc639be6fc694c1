import type { AppStore } from '@app/store';
import type { Coordinates } from '@core/utils/location';
import type { MapMarker, MapViewHandle, Region } from '@platform/map/types';

import { createCallouts } from './callouts';
import {
  DETAIL_SHEET_BACK_MODE,
  DETAIL_SHEET_POSITION,
  LIST_SHEET_POSITION,
  type ListSheetPosition,
} from './constants';
import { closestMarkerToCoordinates, isMarkerInRegion, isSameRegion } from './geometry';
import { createMapEvents } from './mapEvents';
import {
  resetAllLocationMapState,
  resetLocationMapDetailSheetState,
  resetLocationMapListSheetState,
  updateLocationMapDetailSheetState,
  updateLocationMapListSheetState,
  updateLocationMapState,
  type DetailSheetState,
} from './slice';

export interface LocationMapHandle {
  moveMapToRegion(region: Region, options?: { skipAnimation?: boolean }): Promise<void>;
  /** Leaves the camera and the pins as they are. */
  openFullDetailSheet(markerId: string | undefined): void;
  openFullListSheet(): void;
  resetSheets(): void;
  /** With `skipActiveMarkerMovement`, a pin that is already active and in view is left alone. */
  selectMarker(markerId: string | undefined, options?: { skipActiveMarkerMovement?: boolean }): void;
}

export interface MapInputs {
  markers: readonly MapMarker[];
  /** Called just before the detail sheet opens, so the screen can choose its content. */
  onOpenDetailSheet?: (markerId: string) => void;
  /** "Search This Area" was pressed. */
  onRunMapLocationSearch?: (center: Coordinates) => void;
}

/** On Android, a press on a place of the base map this close to a pin counts as a press on the pin. */
const pinReachInMiles = 0.3;

/** Keeps the camera, the pins and the sheets of one map in step. */
export function createMapController(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  initialRegion: Region,
  onNoMarkerInViewChange: (isNoMarkerInView: boolean) => void,
) {
  let view: MapViewHandle | null = null;
  let inputs: MapInputs = { markers: [] };
  /** Pin events count only once the map is "interactive". */
  let phase: 'loading' | 'fitting' | 'interactive' = 'loading';
  let lastRegion: Region | undefined;
  let isNoMarkerInView = false;
  const events = createMapEvents();
  const callouts = createCallouts(() => view, events);

  const state = () => getState().location.locationMap;
  const activeId = () => state().map.activeMarkerId;
  const setActiveId = (activeMarkerId?: string) => dispatch(updateLocationMapState({ activeMarkerId }));
  const findMarker = (id?: string) => inputs.markers.find((marker) => Boolean(id) && marker.id === id);
  const setNoMarkerInView = (value: boolean) => onNoMarkerInViewChange((isNoMarkerInView = value));

  function moveListSheet(position: ListSheetPosition) {
    if (state().listSheet.position !== position) dispatch(updateLocationMapListSheetState({ position }));
  }

  function openDetailSheet(id: string, sheet: Omit<DetailSheetState, 'isOpen'>) {
    inputs.onOpenDetailSheet?.(id);
    dispatch(updateLocationMapDetailSheetState({ isOpen: true, ...sheet }));
  }

  function openShortDetailSheet(id: string) {
    moveListSheet(LIST_SHEET_POSITION.MINIMIZED);
    openDetailSheet(id, { backMode: DETAIL_SHEET_BACK_MODE.DOWN, position: DETAIL_SHEET_POSITION.SHORT });
  }

  function applyRegion(region: Region) {
    const { latitudeDelta, longitudeDelta } = region;
    const stored = state().map.regionDelta;
    if (stored.latitudeDelta !== latitudeDelta || stored.longitudeDelta !== longitudeDelta) {
      dispatch(updateLocationMapState({ regionDelta: { latitudeDelta, longitudeDelta } }));
    }
    setNoMarkerInView(!inputs.markers.some((marker) => isMarkerInRegion(marker, region)));
  }

  async function moveMapToRegion(region: Region, { skipAnimation = false } = {}) {
    if (!view) return;
    view.moveToRegion(region, { animated: !skipAnimation });
    if (skipAnimation) applyRegion(region);
    else await events.waitFor('regionChangeComplete:postInitial');
  }

  /** Keeps the member's zoom, unless the pins are out of view: then it jumps back to the initial zoom. */
  function centerOn({ id, coordinates }: MapMarker) {
    setActiveId(id);
    const zoom = isNoMarkerInView ? initialRegion : state().map.regionDelta;
    return moveMapToRegion({ ...zoom, ...coordinates }, { skipAnimation: isNoMarkerInView });
  }

  async function openFromMap(marker: MapMarker) {
    openShortDetailSheet(marker.id);
    await centerOn(marker);
    // The member may have moved on while the camera was moving.
    if (activeId() === marker.id) await callouts.refresh(marker.id);
  }

  async function deselect() {
    const id = activeId();
    if (!id) return;
    await callouts.hide(id);
    if (activeId() === id) setActiveId(undefined);
  }

  function clearSelection() {
    moveListSheet(LIST_SHEET_POSITION.MINIMIZED);
    const isClosed = state().detailSheet.position === DETAIL_SHEET_POSITION.CLOSED;
    if (!isClosed) dispatch(resetLocationMapDetailSheetState());
    void deselect();
  }

  const viewEvents = {
    async onReady() {
      dispatch(updateLocationMapState({ isReady: true }));
      const first = inputs.markers.at(0);
      if (first && view) {
        phase = 'fitting';
        const fitted = events.waitFor('regionChangeComplete:initial');
        view.fitToMarkers();
        await fitted;
        void callouts.show(first.id);
        setActiveId(first.id);
      }
      phase = 'interactive';
      // A map without pins may have reported its only region before it was ready.
      if (!first && view) applyRegion(lastRegion ?? initialRegion);
    },

    onRegionChangeComplete(region: Region) {
      const isRepeated = isSameRegion(region, lastRegion);
      lastRegion = region;
      if (phase === 'fitting') events.emit('regionChangeComplete:initial');
      if (phase !== 'interactive' || isRepeated) return;
      applyRegion(region);
      events.emit('regionChangeComplete:postInitial');
    },

    onMarkerSelect(id: string) {
      const marker = findMarker(id);
      if (phase !== 'interactive' || !marker) return;
      events.emit('selectMarker:postValidMarker');
      if (!callouts.isBusy() && id !== activeId()) void openFromMap(marker);
    },

    onMarkerDeselect() {
      if (phase !== 'interactive' || !activeId()) return;
      events.emit('deselectMarker:postValidMarker');
      if (!callouts.isBusy()) setActiveId(undefined);
    },

    onCalloutPress(id: string) {
      if (findMarker(id) && !state().detailSheet.isOpen) openShortDetailSheet(id);
    },

    onPress: clearSelection,

    onPointOfInterestPress(coordinates: Coordinates) {
      const closest = closestMarkerToCoordinates(inputs.markers, coordinates);
      if (!closest || closest.distance >= pinReachInMiles) return clearSelection();
      void openFromMap(closest.marker);
      void callouts.show(closest.marker.id);
    },
  };

  const handle: LocationMapHandle = {
    moveMapToRegion,
    openFullDetailSheet(id) {
      if (!id) return;
      openDetailSheet(id, { backMode: DETAIL_SHEET_BACK_MODE.BACK, position: DETAIL_SHEET_POSITION.FULL });
    },
    openFullListSheet: () => moveListSheet(LIST_SHEET_POSITION.FULL),
    resetSheets() {
      dispatch(resetLocationMapListSheetState());
      dispatch(resetLocationMapDetailSheetState());
    },
    selectMarker(id, { skipActiveMarkerMovement = false } = {}) {
      const marker = findMarker(id);
      if (!marker) return;
      const isShown = id === activeId() && lastRegion && isMarkerInRegion(marker, lastRegion);
      if (skipActiveMarkerMovement && isShown) return;
      void centerOn(marker);
      void callouts.show(marker.id);
    },
  };

  return {
    handle,
    viewEvents,
    moveListSheet,

    setView(next: MapViewHandle | null) {
      view = next;
    },

    setInputs(next: MapInputs) {
      const first = next.markers.at(0);
      // "Load More" appends pins. The member may have moved the map meanwhile, so the camera stays. A new pin may be in
      // view there.
      const isOtherList = first && first.id !== inputs.markers.at(0)?.id;
      inputs = next;
      if (phase !== 'interactive') return;
      if (isOtherList) view?.fitToMarkers();
      else if (isNoMarkerInView && lastRegion) applyRegion(lastRegion);
    },

    async searchThisArea() {
      // Before the search starts, which replaces this map.
      moveListSheet(LIST_SHEET_POSITION.SHORT);
      setNoMarkerInView(false);
      if (view) inputs.onRunMapLocationSearch?.(await view.getCenter());
    },

    /** The member swiped the detail sheet away. */
    dismissDetailSheet() {
      dispatch(updateLocationMapDetailSheetState({ isOpen: false, position: DETAIL_SHEET_POSITION.CLOSED }));
      void deselect();
    },

    dispose() {
      phase = 'loading';
      events.abandonAll();
      dispatch(resetAllLocationMapState());
    },
  };
}
