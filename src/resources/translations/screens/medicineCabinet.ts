import type { TextTree } from '../texts';

const claimsError = { en: '$t(screens.claims.error)', es: '$t(screens.claims.error)' };
const generalErrorMessage = {
  en: '$t(screens.general.apiErrorMessage)',
  es: '$t(screens.general.apiErrorMessage)',
};

/**
 * The member's prescriptions, past claims and potential savings. Reuses the claims error from the claims
 * texts and the price disclaimer from the drug texts.
 */
export const medicineCabinetTexts = {
  pharmacyRx: {
    title: { en: 'Medicine Cabinet', es: 'Botiquín' },
    prescriptionNotAvailable: {
      en: 'Prescription Name Not Available',
      es: 'Nombre del medicamento no disponible',
    },
    errorHeading: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'prescriptions'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'recetas'})",
    },
    errorSubheading: generalErrorMessage,
    noRecentPrescriptions: { en: 'No Recent Prescriptions', es: 'No hay recetas recientes' },
    noRecentPrescriptionsSubText: {
      en: 'You have no prescriptions at this time.',
      es: 'No tiene recetas en este momento.',
    },
    segmentLabel: {
      current: { en: 'Current', es: 'Actuales' },
      past: { en: 'Past', es: 'Anteriores' },
    },
    noCurrentPrescriptions: { en: 'You have no current prescriptions', es: 'No tiene recetas actuales' },
    noCurrentPrescriptionsSubText: {
      en: 'When a prescription drug claim is added, we’ll show your prescription here.',
      es: 'Cuando se agregue una reclamación de medicamentos con receta, mostraremos su receta aquí.',
    },
    noPastPrescriptions: { en: 'You have no past prescriptions', es: 'No tiene recetas anteriores' },
    noPastPrescriptionsSubText: {
      en: 'When a prescription is no longer active, we’ll show your prescription here.',
      es: 'Cuando una receta deje de estar activa, la mostraremos aquí.',
    },
    activeFiltersSubHeader: {
      en: 'Displaying {{filteredRxLength}} of {{rxLength}} prescriptions',
      es: 'Mostrando {{filteredRxLength}} de {{rxLength}} recetas',
    },
    noResultsFound: { en: 'No results found', es: 'No se encontraron resultados' },
    noResultsFoundSubText: {
      en: 'Try adjusting your filters to find what you are looking for.',
      es: 'Ajuste los filtros para encontrar lo que busca.',
    },
  },
  pharmacyRxDetails: {
    title: { en: 'Prescription Details', es: 'Detalles de la receta' },
    viewNotes: { en: 'View Prescription Notes', es: 'Ver las notas de la receta' },
    savings: {
      saveUpTo: { en: 'Save up to', es: 'Ahorre hasta' },
      onThisPrescription: { en: 'on this prescription.', es: 'en esta receta.' },
      button: { en: 'Find Savings Opportunities', es: 'Buscar oportunidades de ahorro' },
    },
    drugInfo: {
      title: { en: 'Drug Info', es: 'Medicamento' },
      error: {
        heading: {
          en: "We're having trouble loading your drug info",
          es: 'Estamos experimentando dificultades para cargar la información de su medicamento',
        },
        description: generalErrorMessage,
      },
      generalDrugInfo: { en: 'General Drug Info', es: 'Información general del medicamento' },
    },
    fillInfo: {
      title: { en: 'Fill Info', es: 'Surtido' },
      callPharmacyToRefill: {
        en: 'Call Pharmacy to Refill',
        es: 'Llamar a la farmacia para resurtir',
      },
      clinicalApproval: { en: 'Clinical Approval', es: 'Aprobación clínica' },
      clinicalApprovalDetails: {
        en: 'Show Clinical Approval Details',
        es: 'Mostrar detalles de la aprobación clínica',
      },
      clinicalApprovalDetails_hide: {
        en: 'Hide Clinical Approval Details',
        es: 'Ocultar detalles de la aprobación clínica',
      },
      clinicalApprovalHowToRenew: {
        en: 'How to renew your clinical approval',
        es: 'Cómo renovar su aprobación clínica',
      },
      comparePrices: { en: 'Compare Prices', es: 'Comparar precios' },
      daysSupply: { en: 'Days Supply', es: 'Días de suministro' },
      effectiveUntil: { en: 'Effective Until', es: 'Válida hasta' },
      error: {
        heading: {
          en: "We're having trouble loading your fill info",
          es: 'Estamos experimentando dificultades para cargar la información de surtido de su receta',
        },
        description: generalErrorMessage,
      },
      estimatedPrice: { en: 'Estimated Price', es: 'Precio estimado' },
      estimatedRefillCost: { en: 'Estimated Refill Cost', es: 'Costo estimado del resurtido' },
      fillDate: { en: 'Fill Date', es: 'Fecha de surtido' },
      lastFillDetails: { en: 'Last Fill Details', es: 'Detalles del último surtido' },
      nextRefillDate: { en: 'Next Refill', es: 'Próximo resurtido' },
      pastClaims: { en: 'Past Claims', es: 'Historial' },
      pharmacy: { en: 'Pharmacy', es: 'Farmacia' },
      prescriber: { en: 'Prescriber', es: 'Recetado por' },
      prescriptionDetails: { en: 'Prescription Details', es: 'Detalles de la receta' },
      quantity: { en: 'Quantity', es: 'Cantidad' },
      refillRemaining: { en: 'Refill Remaining', es: 'Resurtidos restantes' },
      refillRemainingCount: {
        en: '{{refillsRemaining}} (of {{authorizedRefillCount}})',
        es: '{{refillsRemaining}} (de {{authorizedRefillCount}})',
      },
      rxNumber: { en: 'Rx Number', es: 'Número de receta' },
      totalPrice: { en: 'Total Price', es: 'Precio total' },
      unit: { en: 'unit', es: 'unidad' },
      youPaid: { en: 'You Paid', es: 'Usted pagó' },
    },
  },
  pharmacyPastClaims: {
    title: { en: 'Past Claims', es: 'Reclamaciones anteriores' },
    error: claimsError,
    error_description: generalErrorMessage,
    noResults: { en: 'You have no claims', es: 'No tiene reclamaciones' },
    noResults_description: {
      en: 'When a claim is submitted, it will appear here.',
      es: 'Cuando se presente una reclamación, aparecerá aquí.',
    },
  },
  pharmacyPastClaimDetails: {
    title: { en: 'Past Claim Details', es: 'Detalles de la reclamación' },
    callClaimsExpert: {
      en: 'Call a Claims Expert',
      es: 'Llamar a un experto en reclamaciones',
    },
    claimNumber: { en: 'Claim Number', es: 'Número de reclamación' },
    claimStatus: { en: 'Claim Status', es: 'Estado de la reclamación' },
    claimTotal: { en: 'Claim Total', es: 'Total de la reclamación' },
    claimType: { en: 'Claim Type', es: 'Tipo de reclamación' },
    error: claimsError,
    errorSubheading: generalErrorMessage,
    liveChat: {
      en: 'Live chat with a Claims Expert',
      es: 'Chat en vivo con un experto en reclamaciones',
    },
    member: { en: 'Member', es: 'Miembro' },
    numberOfDays: { en: 'Number of days', es: 'Número de días' },
    prescriptionDrug: { en: 'Prescription Drug', es: 'Medicamentos con receta' },
    quantity: { en: 'Quantity', es: 'Cantidad' },
    rxNumber: { en: 'Rx Number', es: 'Número de receta' },
    serviceDate: { en: 'Service date', es: 'Fecha del servicio' },
    youMayOwe: { en: 'You may owe', es: 'Usted podría deber' },
    form: { en: 'Form', es: 'Presentación' },
    dosage: { en: 'Dosage', es: 'Dosis' },
    notAvailable: { en: 'N/A', es: 'N/D' },
  },
  savingsOpportunities: {
    title: { en: 'Savings Opportunities', es: 'Oportunidades de ahorro' },
    empty: {
      heading: {
        en: 'You currently have the lowest priced option for this drug',
        es: 'Ya tiene la opción de menor precio para este medicamento',
      },
      message: {
        en: 'New savings opportunities may be added in the future, so you can always check again later.',
        es: 'Es posible que se agreguen nuevas oportunidades de ahorro, así que puede volver a consultar más adelante.',
      },
    },
    description: {
      en: 'These savings opportunities provide clinically sound ways to spend less on prescriptions. Giving you insight and guidance to drive savings and improve health outcomes.',
      es: 'Estas oportunidades de ahorro le ofrecen formas clínicamente adecuadas de gastar menos en recetas, con información y orientación para ahorrar y cuidar mejor su salud.',
    },
    asLowAs: { en: 'As low as', es: 'Desde' },
    saveUpTo: { en: 'Save up to', es: 'Ahorre hasta' },
    badgeText: { en: 'Suggested to Save the Most', es: 'Sugerida para ahorrar más' },
    savingsLink: { en: 'Continue to Savings Opportunities', es: 'Ir a oportunidades de ahorro' },
    disclaimer: {
      en: '$t(screens.drugDetails.priceDisclaimer)',
      es: '$t(screens.drugDetails.priceDisclaimer)',
    },
    opportunityDescriptions: {
      CE: {
        en: 'Try a different combination of medications that treat the same condition(s).',
        es: 'Pruebe una combinación diferente de medicamentos que traten la misma afección.',
      },
      CS: {
        en: 'Try taking the active ingredients individually.',
        es: 'Pruebe tomar los ingredientes activos por separado.',
      },
      DF: {
        en: 'Try taking this medication in a different form.',
        es: 'Pruebe tomar este medicamento en otra presentación.',
      },
      DS: {
        en: 'Try taking multiple lower doses of the same medication.',
        es: 'Pruebe tomar varias dosis más bajas del mismo medicamento.',
      },
      GC: {
        en: "Try taking the generic of this medication that's the same as the branded product in every way.",
        es: 'Pruebe el genérico de este medicamento, que es igual en todo al producto de marca.',
      },
      GS: {
        en: 'Try taking the generic of this medication.',
        es: 'Pruebe el genérico de este medicamento.',
      },
      MC: {
        en: 'Use a manufacturer’s card to save.',
        es: 'Use una tarjeta del fabricante para ahorrar.',
      },
      MO: { en: 'Have it delivered and save.', es: 'Recíbalo a domicilio y ahorre.' },
      PS: {
        en: 'Transfer your prescription to a different pharmacy to save.',
        es: 'Transfiera su receta a otra farmacia para ahorrar.',
      },
      TA: {
        en: 'Try a different medication that treats the same condition.',
        es: 'Pruebe un medicamento diferente que trate la misma afección.',
      },
      TS: {
        en: 'Try splitting a higher-dose tablet in half (achieves the same dose).',
        es: 'Pruebe partir por la mitad una tableta de dosis más alta (se obtiene la misma dosis).',
      },
    },
  },
} satisfies TextTree;
