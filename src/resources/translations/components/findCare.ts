import type { TextTree } from '../texts';

export const findCareComponentTexts = {
  needAssistanceBanner: {
    heading: { en: 'Need assistance?', es: '¿Necesita ayuda?' },
    text: { en: 'Contact your customer advocate', es: 'Comuníquese con su asesor de servicio al cliente' },
    // Follows `text` in the same paragraph, hence the leading space.
    text_noPhoneNumber: {
      en: ' by calling the number on the back of your ID card.',
      es: ' llamando al número que aparece en el reverso de su tarjeta de identificación.',
    },
  },
  providerLocationCard: {
    acceptingPatientsFalse: { en: 'Not accepting new patients', es: 'No acepta pacientes nuevos' },
    acceptingPatientsTrue: { en: 'Accepting new patients*', es: 'Acepta pacientes nuevos*' },
    contactProvider: {
      en: '*Contact provider to confirm',
      es: '*Comuníquese con el proveedor para confirmar',
    },
    distance: { en: '{{distance}} mi', es: '{{distance}} mi' },
    selectPCP: { en: 'Select PCP', es: 'Seleccionar PCP' },
    virtualProvider: { en: 'Virtual visit provider', es: 'Proveedor de consultas virtuales' },
  },
  providerListContent: {
    resultsNear: {
      en: '$t(components.pharmacyListContent.pharmacies.resultsNear)',
      es: '$t(components.pharmacyListContent.pharmacies.resultsNear)',
    },
    noProviders: {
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
    noMedicalGroups: {
      title: {
        en: 'We couldn’t find any medical groups near you',
        es: 'No encontramos ningún grupo médico cerca de usted',
      },
      description: {
        en: 'Please adjust your search and try again. Try increasing the distance, checking your spelling, or leaving the “specialty” field blank.',
        es: 'Ajuste su búsqueda e inténtelo de nuevo. Intente aumentar la distancia, revisar la ortografía o dejar en blanco el campo “especialidad”.',
      },
      buttonText: { en: 'Back to Search', es: 'Volver a la búsqueda' },
    },
  },
  providerSearchMap: {
    title: { en: '', es: '' },
    title_pcp: { en: 'PCP Details', es: 'Detalles del PCP' },
    title_mg: { en: 'Medical Group Details', es: 'Detalles del grupo médico' },
    title_mg_pcp: { en: 'Details', es: 'Detalles' },
    currentLocation: {
      en: '$t(components.locationSearchInput.currentLocation)',
      es: '$t(components.locationSearchInput.currentLocation)',
    },
    mapLocation: {
      en: '$t(components.pharmacySearchMap.resultLabel.mapLocation)',
      es: '$t(components.pharmacySearchMap.resultLabel.mapLocation)',
    },
  },
} satisfies TextTree;
