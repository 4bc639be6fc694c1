import type { TextTree } from '../texts';

const sameAs = (key: string) => {
  const nested = `$t(screens.${key})`;
  return { en: nested, es: nested };
};

/**
 * The search for a new primary care provider (PCP) or medical group. Each screen picks its group by provider
 * type, so both groups must have the same keys.
 */
export const providerSearchTexts = {
  pcpSearch: {
    acceptingNewPatients: { en: 'Accepting new patients', es: 'Acepta pacientes nuevos' },
    description: {
      en: 'Search for a Primary Care Provider for',
      es: 'Buscar un médico de cabecera para',
    },
    distance: { en: '*Distance', es: '*Distancia' },
    distancePlaceholder: { en: 'Select distance', es: 'Seleccione la distancia' },
    effectiveDate: { en: '*Effective Date', es: '*Fecha de vigencia' },
    effectiveDatePlaceholder: { en: 'Select date', es: 'Seleccione la fecha' },
    enterZipCodeInstead: {
      en: 'Enter zip code instead',
      es: 'Ingresar un código postal',
    },
    invalidZip: {
      en: 'Please enter a valid 5-digit ZIP Code',
      es: 'Ingrese un código postal válido de 5 dígitos',
    },
    locationOrZip: { en: '*Location or Zip Code', es: '*Ubicación o código postal' },
    locationOrZipPlaceholder: {
      en: 'Enable location or enter zip code',
      es: 'Ingrese el código postal',
    },
    myCurrentLocation: { en: 'My Current Location', es: 'Mi ubicación actual' },
    providerName: { en: 'Provider Name (Optional)', es: 'Nombre del proveedor (opcional)' },
    providerNamePlaceholder: {
      en: 'Enter provider name',
      es: 'Ingrese el nombre del proveedor',
    },
    specialty: { en: 'Specialty (Optional)', es: 'Especialidad (opcional)' },
    specialtyPlaceholder: { en: 'Select specialty', es: 'Seleccione la especialidad' },
    search: { en: 'Search', es: 'Buscar' },
    title: { en: 'Search for a PCP', es: 'Buscar un PCP' },
    useMyCurrentLocation: { en: 'Use My Current Location', es: 'Usar mi ubicación actual' },
    loadingYourLocation: { en: 'Loading your location', es: 'Cargando su ubicación' },
    replaceProviderAlert: {
      title: {
        en: 'Are you sure you want to select a new PCP?',
        es: '¿Seguro que desea elegir un nuevo PCP?',
      },
      description: {
        en: 'We already have a new PCP pending for you at this time. If you select another, it will replace your upcoming PCP change.',
        es: 'Ya tenemos un nuevo PCP pendiente para usted. Si elige otro, reemplazará su próximo cambio de PCP.',
      },
      continue: { en: 'Continue', es: 'Continuar' },
      cancel: { en: 'Cancel', es: 'Cancelar' },
    },
  },
  providerSearchOptions: {
    radius: { en: '{{miles}} miles', es: '{{miles}} millas' },
    searchBy: {
      medicalGroupName: { en: 'Medical Group Name', es: 'Nombre del grupo médico' },
      providerName: { en: 'Provider Name', es: 'Nombre del proveedor' },
    },
    specialty: {
      familyPractice: { en: 'Family Practice', es: 'Medicina familiar' },
      generalPractice: { en: 'General Practice', es: 'Medicina general' },
      geriatricMedicine: { en: 'Geriatric Medicine', es: 'Geriatría' },
      internalMedicine: { en: 'Internal Medicine', es: 'Medicina interna' },
      obstetricsGynecology: { en: 'Obstetrics Gynecology', es: 'Obstetricia y ginecología' },
      pediatrics: { en: 'Pediatrics', es: 'Pediatría' },
    },
  },
  medicalGroupSearch: {
    description: { en: 'Search for a Medical Group for', es: 'Buscar un grupo médico para' },
    distance: sameAs('pcpSearch.distance'),
    distancePlaceholder: sameAs('pcpSearch.distancePlaceholder'),
    effectiveDate: sameAs('pcpSearch.effectiveDate'),
    effectiveDatePlaceholder: sameAs('pcpSearch.effectiveDatePlaceholder'),
    enterZipCodeInstead: sameAs('pcpSearch.enterZipCodeInstead'),
    invalidZip: sameAs('pcpSearch.invalidZip'),
    locationOrZip: sameAs('pcpSearch.locationOrZip'),
    locationOrZipPlaceholder: sameAs('pcpSearch.locationOrZipPlaceholder'),
    medicalGroupName: {
      en: 'Medical Group Name (Optional)',
      es: 'Nombre del grupo médico (opcional)',
    },
    medicalGroupNamePlaceholder: {
      en: 'Enter Medical Group Name',
      es: 'Ingrese el nombre del grupo',
    },
    medicalGroupNumber: {
      en: 'Medical Group Number (Optional)',
      es: 'Número del grupo médico (opcional)',
    },
    medicalGroupNumberPlaceholder: {
      en: 'Enter Medical Group Number',
      es: 'Ingrese el número del grupo',
    },
    myCurrentLocation: sameAs('pcpSearch.myCurrentLocation'),
    providerName: sameAs('pcpSearch.providerName'),
    providerNamePlaceholder: sameAs('pcpSearch.providerNamePlaceholder'),
    search: sameAs('pcpSearch.search'),
    searchBy: { en: 'Search by (Optional)', es: 'Buscar por (opcional)' },
    searchByPlaceholder: sameAs('medicalGroupSearch.medicalGroupName'),
    specialty: sameAs('pcpSearch.specialty'),
    specialtyPlaceholder: sameAs('pcpSearch.specialtyPlaceholder'),
    title: { en: 'Search for a Medical Group', es: 'Buscar un grupo médico' },
    useMyCurrentLocation: sameAs('pcpSearch.useMyCurrentLocation'),
    loadingYourLocation: sameAs('pcpSearch.loadingYourLocation'),
    replaceProviderAlert: {
      title: {
        en: 'Are you sure you want to select a new medical group?',
        es: '¿Seguro que desea elegir un nuevo grupo médico?',
      },
      description: {
        en: 'We already have a new medical group pending for you at this time. If you select another, it will replace your upcoming medical group change.',
        es: 'Ya tenemos un nuevo grupo médico pendiente para usted. Si elige otro, reemplazará su próximo cambio de grupo médico.',
      },
      continue: sameAs('pcpSearch.replaceProviderAlert.continue'),
      cancel: sameAs('pcpSearch.replaceProviderAlert.cancel'),
    },
  },
  pcpSearchResults: {
    title: sameAs('pcpSearch.title'),
    error: {
      noSearchResults: {
        title: {
          en: "We couldn't find any providers near you",
          es: 'No encontramos ningún proveedor cerca de usted',
        },
        description: {
          en: 'Please adjust your search and try again. Try increasing the distance, checking your spelling, or leaving the “specialty” field blank.',
          es: 'Ajuste su búsqueda e inténtelo de nuevo. Intente aumentar la distancia, revisar la ortografía o dejar en blanco el campo “especialidad”.',
        },
        buttonText: { en: 'Back to Search', es: 'Volver a la búsqueda' },
      },
      troubleLoading: {
        title: {
          en: "We're having trouble loading health services near you",
          es: 'Estamos experimentando dificultades para cargar los servicios médicos cerca de usted',
        },
        description: {
          en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
          es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
        },
        buttonText: { en: 'Try Again', es: 'Intentar de nuevo' },
      },
    },
  },
  medicalGroupSearchResults: {
    title: { en: 'Medical Group', es: 'Grupo médico' },
    error: {
      noSearchResults: {
        title: {
          en: 'We couldn’t find any medical groups near you',
          es: 'No encontramos ningún grupo médico cerca de usted',
        },
        description: sameAs('pcpSearchResults.error.noSearchResults.description'),
        buttonText: sameAs('pcpSearchResults.error.noSearchResults.buttonText'),
      },
      troubleLoading: {
        title: sameAs('pcpSearchResults.error.troubleLoading.title'),
        description: sameAs('pcpSearchResults.error.troubleLoading.description'),
        buttonText: sameAs('pcpSearchResults.error.troubleLoading.buttonText'),
      },
    },
  },
} satisfies TextTree;
