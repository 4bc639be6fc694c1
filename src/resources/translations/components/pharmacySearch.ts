import type { TextTree } from '../texts';

/** Pharmacy search and drug price comparison. */
export const pharmacySearchComponentTexts = {
  comparePriceDrugSummary: {
    quantityDialog: {
      button: {
        apply: { en: 'Apply', es: 'Aplicar' },
        cancel: { en: 'Cancel', es: 'Cancelar' },
      },
      description: { en: 'Enter a value between 1-999', es: 'Ingrese un valor entre 1 y 999' },
      error: {
        invalidInput: {
          en: '$t(screens.drugDetails.quantityError)',
          es: '$t(screens.drugDetails.quantityError)',
        },
      },
      title: { en: 'Quantity (Per 30 Days)', es: 'Cantidad (por 30 días)' },
    },
    link: {
      edit: { en: 'Edit', es: 'Editar' },
    },
    quantityLine: {
      en: 'Quantity {{ quantity }} per {{ dayCount }} days',
      es: 'Cantidad: {{ quantity }} cada {{ dayCount }} días',
    },
  },
  comparePriceListContent: {
    myPharmacy: { en: '$t(screens.pharmacy.myPharmacy)', es: '$t(screens.pharmacy.myPharmacy)' },
    pharmacies: {
      resultsNear: {
        en: '$t(components.pharmacyListContent.pharmacies.resultsNear)',
        es: '$t(components.pharmacyListContent.pharmacies.resultsNear)',
      },
    },
    noResults: {
      heading: { en: 'No results in this area.', es: 'No hay resultados en esta zona.' },
      subHeading: {
        en: 'Adjust your search and try again.',
        es: 'Ajuste su búsqueda e inténtelo de nuevo.',
      },
    },
    supply: {
      days90: { en: '90-day supply', es: 'Suministro para 90 días' },
    },
    supplyDialog: {
      description: {
        en: 'You may be able to save time and money with a 90-day supply.',
        es: 'Un suministro para 90 días podría ahorrarle tiempo y dinero.',
      },
      title: {
        en: '$t(components.comparePriceListContent.supply.days90)',
        es: '$t(components.comparePriceListContent.supply.days90)',
      },
    },
    priceDisclaimer: {
      en: '$t(screens.drugDetails.priceDisclaimer)',
      es: '$t(screens.drugDetails.priceDisclaimer)',
    },
  },
  comparePriceMap: {
    pharmacyList: {
      title: { en: 'Compare Prices', es: 'Comparar precios' },
    },
    pharmacyDetail: {
      title: { en: 'Pharmacy Details', es: 'Detalles de la farmacia' },
    },
    resultLabel: {
      currentLocation: {
        en: '$t(screens.drugPharmacySearch.pharmacySearch.currentLocation)',
        es: '$t(screens.drugPharmacySearch.pharmacySearch.currentLocation)',
      },
      mapLocation: { en: 'Map Location', es: 'Zona del mapa' },
      myPharmacy: {
        en: '$t(screens.drugPharmacySearch.pharmacySearch.myPharmacy)',
        es: '$t(screens.drugPharmacySearch.pharmacySearch.myPharmacy)',
      },
    },
    noResults: {
      heading: { en: 'No results in this area.', es: 'No hay resultados en esta zona.' },
      subHeading: {
        en: 'Adjust your search and try again.',
        es: 'Ajuste su búsqueda e inténtelo de nuevo.',
      },
    },
  },
  pharmacyDetailContent: {
    button: {
      call: { en: 'Call', es: 'Llamar' },
      directions: { en: 'Directions', es: 'Cómo llegar' },
      weeklyHours: { en: 'Hours for the week', es: 'Horario de la semana' },
      favoritePharmacy: { en: 'Favorite Pharmacy', es: 'Farmacia favorita' },
    },
    closedToday: { en: 'Closed Today', es: 'Cerrada hoy' },
    dialog: {
      button: {
        ok: { en: 'OK', es: 'Aceptar' },
      },
      description_map: {
        en: 'Your device could not open the map application.',
        es: 'Su dispositivo no pudo abrir la aplicación de mapas.',
      },
      description_phone: {
        en: 'Your device could not open the phone application.',
        es: 'Su dispositivo no pudo abrir la aplicación del teléfono.',
      },
      title_map: { en: 'Unable to get directions', es: 'No se pudo obtener la ruta' },
      title_phone: { en: 'Unable to complete call', es: 'No se pudo realizar la llamada' },
    },
    feature: {
      driveThru: { en: 'Drive Thru', es: 'Servicio desde el auto' },
      vaccinationsAvailable: { en: 'Vaccinations Available', es: 'Vacunas disponibles' },
      walkInClinic: { en: 'Walk-In Clinic', es: 'Clínica sin cita previa' },
    },
    hoursNotAvailable: {
      en: '$t(components.pharmacyLocationCard.hoursNotAvailable)',
      es: '$t(components.pharmacyLocationCard.hoursNotAvailable)',
    },
    open24Hours: {
      en: '$t(components.pharmacyLocationCard.openAllDay)',
      es: '$t(components.pharmacyLocationCard.openAllDay)',
    },
    openToday: { en: 'Open today', es: 'Abierta hoy' },
    timeLocal: { en: 'Times shown are in local time', es: 'Los horarios se muestran en la hora local' },
  },
  pharmacyListContent: {
    pharmacies: {
      resultsNear: {
        en: '{{count}} result near {{searchType}}',
        es: '{{count}} resultado cerca de: {{searchType}}',
      },
      resultsNear_plural: {
        en: '{{count}} results near {{searchType}}',
        es: '{{count}} resultados cerca de: {{searchType}}',
      },
    },
    noResults: {
      heading: { en: 'No results in this area.', es: 'No hay resultados en esta zona.' },
      subHeading: {
        en: 'Adjust your search and try again.',
        es: 'Ajuste su búsqueda e inténtelo de nuevo.',
      },
    },
  },
  pharmacyListTabController: {
    tab: {
      pharmacies: { en: 'Pharmacies', es: 'Farmacias' },
      homeDelivery: { en: 'Home Delivery', es: 'Entrega a domicilio' },
    },
  },
  pharmacyLocationCard: {
    closed: { en: 'Closed', es: 'Cerrada' },
    closing: { en: 'Closes {{time}}', es: 'Cierra: {{time}}' },
    distance: { en: '{{distance}} mi', es: '{{distance}} mi' },
    hoursNotAvailable: {
      en: 'Pharmacy hours are not available',
      es: 'El horario de la farmacia no está disponible',
    },
    open: { en: 'Open', es: 'Abierta' },
    openAllDay: { en: 'Open 24 hrs', es: 'Abierta las 24 horas' },
    opening: { en: 'Opens {{time}}', es: 'Abre: {{time}}' },
  },
  pharmacySearchMap: {
    noResults: {
      heading: { en: '0 Results', es: '0 resultados' },
      subheading: {
        en: 'We did not find any pharmacies near you. Adjust your filters and try again.',
        es: 'No encontramos ninguna farmacia cerca de usted. Ajuste los filtros e inténtelo de nuevo.',
      },
    },
    pharmacyDetail: {
      title: { en: '$t(screens.pharmacyDetail.title)', es: '$t(screens.pharmacyDetail.title)' },
    },
    pharmacyList: {
      title: {
        en: '$t(screens.drugPharmacySearch.pharmacySearch.title)',
        es: '$t(screens.drugPharmacySearch.pharmacySearch.title)',
      },
    },
    resultLabel: {
      currentLocation: {
        en: '$t(screens.drugPharmacySearch.pharmacySearch.currentLocation)',
        es: '$t(screens.drugPharmacySearch.pharmacySearch.currentLocation)',
      },
      mapLocation: { en: 'Map Location', es: 'Zona del mapa' },
      myPharmacy: { en: 'My Pharmacy', es: 'Mi farmacia' },
    },
  },
  removeFavoriteLocationAlert: {
    button: {
      cancel: { en: 'Cancel', es: 'Cancelar' },
      confirm: { en: 'Remove', es: 'Quitar' },
      confirm_replace: { en: 'Replace', es: 'Reemplazar' },
    },
    description: {
      en: 'Your current Favorite Pharmacy is:\n{{locationDescription}}',
      es: 'Su farmacia favorita actual es:\n{{locationDescription}}',
    },
    title: { en: 'Remove Your Favorite Pharmacy?', es: '¿Quitar su farmacia favorita?' },
    title_replace: { en: 'Replace Your Favorite Pharmacy?', es: '¿Reemplazar su farmacia favorita?' },
  },
} satisfies TextTree;
