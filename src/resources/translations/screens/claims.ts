import type { TextTree } from '../texts';

/** The claims tab, the list, a claim's detail with its cost cards, and the explanation of benefits. */
export const claimsTexts = {
  claims: {
    title: { en: 'Claims', es: 'Reclamaciones' },
    pre_auth_copy: {
      en: 'Approvals required before you can get certain services and medications.',
      es: 'Aprobaciones necesarias para que pueda recibir ciertos servicios y medicamentos.',
    },
    clinical_reviews: { en: 'Clinical Reviews', es: 'Revisiones clínicas' },
    clinical_reviews_copy: {
      en: 'Approvals required before you can get certain medications.',
      es: 'Aprobaciones necesarias para que pueda recibir ciertos medicamentos.',
    },
    my_spending: { en: 'My Spending', es: 'Mis gastos' },
    my_spending_copy: {
      en: 'Progress on deductibles and out-of-pocket maximums.',
      es: 'Avance en sus deducibles y máximos de gastos de bolsillo.',
    },
    health_savings_account: { en: 'Health Savings Account', es: 'Cuenta de ahorros para la salud' },
    health_savings_account_copy: {
      en: 'Your balance and recent transactions.',
      es: 'Su saldo y sus transacciones recientes.',
    },
    recent_claims: { en: 'Recent Claims', es: 'Reclamaciones recientes' },
    no_recent_claims: { en: 'No Recent Claims', es: 'No hay reclamaciones recientes' },
    no_recent_claims_sub: {
      en: 'You have no claims at this time.',
      es: 'No tiene reclamaciones en este momento.',
    },
    error: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'Claims'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'reclamaciones'})",
    },
    error_subtext: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    see_all: { en: 'See all', es: 'Ver todo' },
    recommendedClinicalReviews: {
      headline: { en: 'Recommended Clinical Reviews', es: 'Revisiones clínicas recomendadas' },
      text: {
        en: 'This optional review is used to determine if a covered service is medically necessary. It should be done before you get certain medical care.',
        es: 'Esta revisión opcional se usa para determinar si un servicio cubierto es médicamente necesario. Debe hacerse antes de que reciba cierta atención médica.',
      },
    },
  },
  claimDetail: {
    title: { en: 'Claim Details', es: 'Detalles de la reclamación' },
    member: { en: 'Member', es: 'Miembro' },
    claimNumber: { en: 'Claim number', es: 'Número de reclamación' },
    claimStatus: { en: 'Claim status', es: 'Estado de la reclamación' },
    claimType: { en: 'Claim type', es: 'Tipo de reclamación' },
    claimTotal: { en: 'Claim total', es: 'Total de la reclamación' },
    descriptionUnavailable: { en: 'Description Unavailable', es: 'Descripción no disponible' },
    visitedOn: { en: 'Visited on', es: 'Fecha de la consulta' },
    serviceDate: { en: 'Service date', es: 'Fecha del servicio' },
    networkDiscountsAndReductions: {
      en: 'Network Discounts and Reductions',
      es: 'Descuentos y reducciones de la red',
    },
    paidBy: { en: 'Paid by Velorin{{planState}}', es: 'Pagado por Velorin{{planState}}' },
    paidByAnotherSource: { en: 'Paid by another source', es: 'Pagado por otra fuente' },
    totalBilledByProvider: { en: 'Total billed by provider', es: 'Total facturado por el proveedor' },
    youMayOwe: { en: 'You may owe', es: 'Usted podría deber' },
    quantity: { en: 'Quantity', es: 'Cantidad' },
    numberOfDays: { en: 'Number of days', es: 'Número de días' },
    networkDiscounts: { en: 'Network discounts', es: 'Descuentos de la red' },
    billedByProvider: { en: 'Billed by provider', es: 'Facturado por el proveedor' },
    viewServiceCosts: { en: 'View Service Costs', es: 'Ver costos de los servicios' },
    hideServiceCosts: { en: 'Hide Service Costs', es: 'Ocultar costos de los servicios' },
    summaryNotBill: {
      en: 'This is a claim summary and not a bill.',
      es: 'Este es un resumen de la reclamación, no una factura.',
    },
    haveQuestions: {
      en: "Have questions? We're here to help.",
      es: '¿Tiene preguntas? Estamos aquí para ayudarle.',
    },
    callAClaimsExpert: {
      en: 'Call a Claims Expert',
      es: 'Llamar a un experto en reclamaciones',
    },
    liveChatWithAClaimsExpert: {
      en: 'Live chat with a Claims Expert',
      es: 'Chat en vivo con un experto en reclamaciones',
    },
    drugNameNotAvailable: {
      en: 'Drug name not available',
      es: 'Nombre del medicamento no disponible',
    },
    error: { en: '$t(screens.claims.error)', es: '$t(screens.claims.error)' },
    errorSubheading: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    unavailable: { en: 'Unavailable', es: 'No disponible' },
    totalAppliedDeductibleAmount: {
      en: 'Applied Towards Deductible',
      es: 'Aplicado al deducible',
    },
    totalCopayAmount: { en: 'Copay', es: 'Copago' },
    totalCoinsuranceAmount: { en: 'Coinsurance', es: 'Coseguro' },
    insuranceClaimCategory: {
      medical: { en: 'Medical', es: 'Médica' },
      dental: { en: 'Dental', es: 'Dental' },
      pharmacy: { en: 'Pharmacy', es: 'Farmacia' },
    },
    detailsSoon: {
      en: 'Details will be available soon',
      es: 'Los detalles estarán disponibles pronto',
    },
    detailsProcessing: {
      en: 'Your claim is being processed. More information will be ready soon.',
      es: 'Su reclamación se está procesando. Pronto habrá más información.',
    },
  },
  claimEob: {
    screenTitle: {
      en: 'Full Claim Detail (EOB)',
      es: 'Explicación de beneficios',
    },
    error: {
      heading: {
        en: "$t(screens.general.apiErrorTitle, {'screen' : 'EOB'})",
        es: 'Estamos experimentando dificultades para cargar su explicación de beneficios',
      },
      text: {
        en: '$t(screens.general.apiErrorMessage)',
        es: '$t(screens.general.apiErrorMessage)',
      },
    },
    downloadSuccessful: {
      en: 'Your EOB successfully downloaded. If you would like to share the file, click the icon at the top.',
      es: 'Su explicación de beneficios se descargó correctamente. Si desea compartir el archivo, toque el ícono de la parte superior.',
    },
  },
  claimsSummary: {
    title: { en: 'Claims', es: 'Reclamaciones' },
    emptyStateHeading: { en: 'You have no claims', es: 'No tiene reclamaciones' },
    emptyStateSubheading: {
      en: 'When a claim is submitted, it will appear here.',
      es: 'Cuando se presente una reclamación, aparecerá aquí.',
    },
    filterEmptyHeading: { en: 'No results found', es: 'No se encontraron resultados' },
    filterEmptySubheading: {
      en: 'Try adjusting your filters to find what you are looking for.',
      es: 'Ajuste los filtros para encontrar lo que busca.',
    },
    filterEmptyHelpText: {
      en: 'Need help? Call the number on the back of your member ID card for assistance.',
      es: '¿Necesita ayuda? Llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    errorHeading: { en: '$t(screens.claims.error)', es: '$t(screens.claims.error)' },
    errorSubheading: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    claimStatus: {
      fullyPaid: { en: 'Fully Paid', es: 'Pagado en su totalidad' },
      paid: { en: 'Paid', es: 'Pagado' },
      processed: { en: 'Processed', es: 'Procesado' },
      partiallyPaid: { en: 'Partially Paid', es: 'Pagado parcialmente' },
      discountsApplied: { en: 'Discounts Applied', es: 'Se aplicaron descuentos' },
      noActionNeeded: { en: 'No Action Needed', es: 'No se necesita hacer nada' },
      notPaid: { en: 'Not Paid', es: 'Por pagar' },
      fallback: { en: 'Status Unavailable', es: 'Estado no disponible' },
    },
    activeFiltersSubHeader: {
      en: 'Displaying {{filteredClaimsLength}} of {{claimsLength}} claims',
      es: 'Mostrando {{filteredClaimsLength}} de {{claimsLength}} reclamaciones',
    },
  },
  claimTerms: {
    title: { en: 'Claim Terms', es: 'Términos de reclamaciones' },
    done: { en: 'Done', es: 'Listo' },
  },
} satisfies TextTree;
