import type { TextTree } from '../texts';

/** Prior authorizations, referrals and recommended clinical reviews: lists, details, filters and terms. */
export const priorAuthTexts = {
  priorAuthReferral: {
    title: { en: 'Prior Authorizations', es: 'Autorizaciones previas' },
    title_referral: { en: 'Referrals', es: 'Órdenes médicas' },
    done: { en: 'Done', es: 'Listo' },
    error: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'prior authorizations or referrals'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'autorizaciones previas u órdenes médicas'})",
    },
    error_description: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    missingValue: { en: 'Currently Unavailable', es: 'No disponible' },
    noItems: { en: 'You have no prior authorizations', es: 'No tiene autorizaciones previas' },
    noItems_referral: { en: 'You have no referrals', es: 'No tiene órdenes médicas' },
    noItemsDescription: {
      en: 'When your health care provider requests a prior authorization, it will appear here.',
      es: 'Cuando su proveedor de atención médica solicite una autorización previa, aparecerá aquí.',
    },
    noItemsDescription_referral: {
      en: 'When your primary care provider refers you to a specialist, it will appear here.',
      es: 'Cuando su médico de cabecera le dé una orden médica para consultar a un especialista, aparecerá aquí.',
    },
    noResults: { en: '0 Results', es: '0 resultados' },
    noResultsDescription: {
      en: 'We did not find any results. Adjust your filters and try again.',
      es: 'No encontramos resultados. Ajuste los filtros e inténtelo de nuevo.',
    },
    activeFilters: {
      en: 'Displaying {{filteredResultsLength}} of {{totalResultsLength}} prior authorizations',
      es: 'Mostrando {{filteredResultsLength}} de {{totalResultsLength}} autorizaciones previas',
    },
    activeFilters_referral: {
      en: 'Displaying {{filteredResultsLength}} of {{totalResultsLength}} referrals',
      es: 'Mostrando {{filteredResultsLength}} de {{totalResultsLength}} órdenes médicas',
    },
  },
  priorAuthReferralDetails: {
    title: { en: 'Prior Authorization Details', es: 'Autorización previa' },
    title_referral: { en: 'Referral Details', es: 'Orden médica' },
    error: {
      bannerText: {
        en: 'One or more of the requests has been denied. Contact the requesting physician for next steps.',
        es: 'Una o más de las solicitudes fueron negadas. Comuníquese con el médico solicitante para conocer los próximos pasos.',
      },
      heading: {
        en: 'We’re having trouble loading this page',
        es: 'Estamos experimentando dificultades para cargar esta página',
      },
      text: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
      },
    },
    noValidDates: { en: 'N/A', es: 'N/D' },
    datesNotListed: { en: 'Dates not listed', es: 'Fechas no indicadas' },
    procedureCode: { en: 'Procedure code', es: 'Código del procedimiento' },
    procedureCodeDescriptionFallback: { en: 'Unavailable', es: 'No disponible' },
    questions: { en: 'Questions?', es: '¿Tiene preguntas?' },
    questionsInfo: {
      en: 'For questions about your prior authorization, call the number on the back of your member ID card.',
      es: 'Si tiene preguntas sobre su autorización previa, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    serviceRequests: { en: 'Service Requests', es: 'Solicitudes de servicio' },
    specialtyRequests: { en: 'Specialty Requests', es: 'Solicitudes de especialidad' },
    status: { en: 'Status', es: 'Estado' },
    totalVisitsUnits: { en: 'Total visits/units', es: 'Total de consultas/unidades' },
    unlimited: { en: 'Unlimited', es: 'Ilimitadas' },
    validDates: { en: 'Valid dates', es: 'Fechas de vigencia' },
    visitsAllowed: { en: 'Visits allowed', es: 'Consultas permitidas' },
  },
  priorAuthFilters: {
    title: { en: 'Filters', es: 'Filtros' },
    title_preauthorization: { en: 'Prior Auth Filters', es: 'Filtros' },
    title_recommended_clinical_reviews: {
      en: 'Recommended Clinical Review Filters',
      es: 'Filtros',
    },
    providerLabel: { en: 'Requesting Provider', es: 'Proveedor solicitante' },
    selectProviderLabel: { en: 'Select Requesting Provider', es: 'Seleccionar proveedor solicitante' },
  },
  priorAuthReferralFilterByProvider: {
    title: { en: 'Requesting Providers', es: 'Proveedores' },
    title_referredTo: { en: 'Referred To', es: 'Dirigida a' },
    title_referredBy: { en: 'Referred By', es: 'Emitida por' },
    allCheckbox: { en: 'All Requesting Providers', es: 'Todos los proveedores' },
    allCheckbox_referredTo: { en: 'All Referred To', es: 'Todos los proveedores' },
    allCheckbox_referredBy: { en: 'All Referred By', es: 'Todos los proveedores' },
  },
  priorAuthTerms: {
    title: { en: 'Prior Authorizations', es: 'Autorizaciones previas' },
    done: { en: 'Done', es: 'Listo' },
    certainServices: {
      en: 'Certain services require approval from Velorin of {{stateName}}. This approval is called a “prior authorization.” If you do not get approval, the costs will not be covered. Velorin of {{stateName}} will check to see if the service:',
      es: 'Ciertos servicios requieren la aprobación de Velorin of {{stateName}} (Velorin{{stateAbbr}}). Esta aprobación se llama “autorización previa”. Si no obtiene la aprobación, los costos no estarán cubiertos. Velorin{{stateAbbr}} verificará si el servicio:',
    },
    isCoveredByPlan: { en: 'Is covered by your plan', es: 'Está cubierto por su plan' },
    meetsYourPlan: {
      en: 'Meets your plan’s definition of “medically necessary”',
      es: 'Cumple con la definición de “médicamente necesario” de su plan',
    },
    makeSureYouGet: {
      en: 'Make sure you get prior approval before:',
      es: 'Asegúrese de obtener la aprobación previa antes de:',
    },
    youVisitAProvider: {
      en: 'You visit a provider that is not in network',
      es: 'Consultar a un proveedor que no pertenece a la red',
    },
    youAreAdmitted: {
      en: 'You are admitted as an inpatient to a hospital',
      es: 'Ingresar en un hospital como paciente internado',
    },
    youReceiveAService: {
      en: 'You receive a service as listed as need approval',
      es: 'Recibir un servicio que figura entre los que requieren aprobación',
    },
  },
  referralFilters: {
    title: { en: 'Referral Filters', es: 'Filtros' },
    referredBy: { en: 'Referred By', es: 'Emitida por' },
    referredTo: { en: 'Referred To', es: 'Dirigida a' },
    selectReferredToLabel: { en: 'Select Referred To', es: 'Seleccionar proveedor' },
    selectReferredByLabel: { en: 'Select Referred By', es: 'Seleccionar proveedor' },
  },
  recommendedClinicalReviews: {
    title: { en: 'Recommended Clinical Reviews', es: 'Revisiones recomendadas' },
    done: { en: 'Done', es: 'Listo' },
    error: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'recommended clinical reviews'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'revisiones clínicas recomendadas'})",
    },
    error_description: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    noItems: {
      en: 'You have no recommended clinical reviews',
      es: 'No tiene revisiones clínicas recomendadas',
    },
    noItemsDescription: {
      en: 'When your health care provider requests a recommended clinical review, it will appear here.',
      es: 'Cuando su proveedor de atención médica solicite una revisión clínica recomendada, aparecerá aquí.',
    },
    noResults: { en: '0 Results', es: '0 resultados' },
    noResultsDescription: {
      en: 'We did not find any results. Adjust your filters and try again.',
      es: 'No encontramos resultados. Ajuste los filtros e inténtelo de nuevo.',
    },
    activeFilters: {
      en: 'Displaying {{filteredResultsLength}} of {{totalResultsLength}} recommended clinical reviews.',
      es: 'Mostrando {{filteredResultsLength}} de {{totalResultsLength}} revisiones clínicas recomendadas.',
    },
  },
  recommendedClinicalReviewDetails: {
    title: { en: 'Details', es: 'Detalles' },
    error: {
      bannerText: {
        en: 'One or more of the requests has been denied. Contact the requesting physician for next steps.',
        es: 'Una o más de las solicitudes fueron negadas. Comuníquese con el médico solicitante para conocer los próximos pasos.',
      },
      heading: {
        en: 'We’re having trouble loading this page',
        es: 'Estamos experimentando dificultades para cargar esta página',
      },
      text: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
      },
    },
    datesNotListed: { en: 'Dates not listed', es: 'Fechas no indicadas' },
    procedureCode: { en: 'Procedure code', es: 'Código del procedimiento' },
    procedureCodeDescriptionFallback: { en: 'Unavailable', es: 'No disponible' },
    questions: { en: 'Questions?', es: '¿Tiene preguntas?' },
    questionsInfo: {
      en: 'For questions about your prior authorization, call the number on the back of your member ID card.',
      es: 'Si tiene preguntas sobre su autorización previa, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    serviceRequests: { en: 'Service Requests', es: 'Solicitudes de servicio' },
    status: { en: 'Status', es: 'Estado' },
    totalVisitsUnits: { en: 'Total visits/units', es: 'Total de consultas/unidades' },
    unlimited: { en: 'Unlimited', es: 'Ilimitadas' },
    validDates: { en: 'Valid dates', es: 'Fechas de vigencia' },
    visitsAllowed: { en: 'Visits allowed', es: 'Consultas permitidas' },
  },
} satisfies TextTree;
