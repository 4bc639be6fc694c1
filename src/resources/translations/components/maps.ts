import type { TextTree } from '../texts';

/** The map, its search field and location prompts, shared by pharmacy and provider search. */
export const mapsComponentTexts = {
  drugSearchLocationDialog: {
    title: {
      en: 'Your location is needed for price estimates',
      es: 'Necesitamos su ubicación para calcular los precios',
    },
    description: {
      en: 'Please enter your city and state, or ZIP Code (e.g. Brenmoor, QZ or 70051)',
      es: 'Ingrese su ciudad y estado, o su código postal (p. ej., Brenmoor, QZ o 70051)',
    },
    buttons: {
      apply: { en: 'Apply', es: 'Aplicar' },
      useCurrentLocation: { en: 'Use Current Location', es: 'Usar mi ubicación actual' },
      cancel: { en: 'Cancel', es: 'Cancelar' },
    },
    errors: {
      invalidZip: {
        en: 'Please enter a valid 5-digit ZIP Code',
        es: 'Ingrese un código postal válido de 5 dígitos',
      },
      invalidCityState: {
        en: 'Please enter a valid city and state with the format e.g. Brenmoor, QZ',
        es: 'Ingrese una ciudad y un estado válidos con este formato: Brenmoor, QZ',
      },
      invalidEntry: {
        en: 'Please enter a valid ZIP code, or city and state with the format e.g. Brenmoor, QZ',
        es: 'Ingrese un código postal válido, o una ciudad y un estado con este formato: Brenmoor, QZ',
      },
    },
  },
  locationDisabledAlert: {
    button: {
      notNow: { en: 'Not Now', es: 'Ahora no' },
      settings: { en: 'Settings', es: 'Ajustes' },
    },
    description: {
      en: 'To provide better results, enable location services in Settings on your device.',
      es: 'Para obtener mejores resultados, active los servicios de localización en los ajustes de su dispositivo.',
    },
    title: { en: 'Location Disabled', es: 'Localización deshabilitada' },
  },
  locationMap: {
    button: {
      searchArea: { en: 'Search This Area', es: 'Buscar en esta zona' },
      showOnMap: { en: 'Show on map', es: 'Ver en el mapa' },
      zoomIn: { en: 'Zoom in', es: 'Acercar' },
      zoomOut: { en: 'Zoom out', es: 'Alejar' },
    },
    label: { en: 'Map', es: 'Mapa' },
  },
  locationMapLandingContent: {
    line1: { en: 'Start your search by entering', es: 'Para comenzar, ingrese arriba' },
    line2: {
      en: 'the City, State, or Zip Code above.',
      es: 'la ciudad y el estado, o el código postal.',
    },
    line3: { en: '(E.g. Brenmoor, QZ or 75001)', es: '(P. ej., Brenmoor, QZ o 75001)' },
  },
  locationMapListSheet: {
    listView: { en: 'List View', es: 'Vista de lista' },
  },
  locationSearchInput: {
    currentLocation: { en: 'Current Location', es: 'Ubicación Actual' },
    searchInput: {
      label: { en: 'Pharmacy Search', es: 'Buscar farmacias' },
      placeholder: {
        en: 'Search by city and state or Zip code',
        es: 'Ciudad y estado o código postal',
      },
    },
  },
} satisfies TextTree;
