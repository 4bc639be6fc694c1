/*
 * Supplies the English and Spanish wording for finding a drug, reading its details, weighing
 * alternatives, meeting coverage requirements and comparing prices, as one nested object built at
 * module load. Error texts recur across these groups, so they come from two constants that refer
 * to general messages through i18next's $t(...) nesting. Several entries are fragments:
 * landing.line1 runs on into line2, paragraph1 of specialtyMedicineMessage into linkText, and
 * specialtyDisclaimer ends with a space because more text follows. Both languages must break at
 * the same point. quantityError merely states the range 1 to 999, so a changed limit has to be
 * changed here too.
 */
import type { TextTree } from '../texts';

/**
 * Error heading shared by the drug search and comparePrices, so a failed price comparison also
 * names the drug search. Unlike a plain reference, the two languages differ: the nested key is the
 * same, but the screen name passed to it is wording and has to be translated here. In English the
 * general title receives 'Drug Search' as screen. The comma separates the key from its options,
 * and the single quotes belong to those options, which is why the whole string is in double
 * quotes. An apostrophe inside a screen name would break the parsing of the options, so avoid one
 * when rewording.
 */
const drugSearchError = {
  en: "$t(screens.general.apiErrorTitle, {'screen' : 'Drug Search'})",
  es: "$t(screens.general.apiErrorTitle, {'screen' : 'resultados de la búsqueda de medicamentos'})",
};
/**
 * Body text that goes with the error headings, used under three different keys: errorText in
 * drugPharmacySearch, error.message in drugDetails and errorSubHeading in comparePrices. An edit
 * here changes all three; a group that needs its own message should get its own pair in place of
 * the constant. Both languages carry the same reference, since it holds a key and no words to
 * translate. The constant is private to this module, so the one of the same name used for the
 * provider texts is a separate object, and redirecting this reference leaves that one as it is.
 */
const generalErrorMessage = {
  en: '$t(screens.general.apiErrorMessage)',
  es: '$t(screens.general.apiErrorMessage)',
};

/** Drug lookup: search, details, alternatives, coverage requirements and prices. */
export const drugsTexts = {
  drugPharmacySearch: {
    drugSearch: {
      empty: {
        heading: { en: '0 Results', es: '0 resultados' },
        subheading: {
          en: 'Please enter the name of a medication and try again',
          es: 'Ingrese el nombre de un medicamento e inténtelo de nuevo',
        },
      },
      errorHeading: drugSearchError,
      landing: {
        line1: { en: 'Start your search by entering the', es: 'Para empezar a buscar, ingrese el' },
        line2: { en: 'name of a medication.', es: 'nombre de un medicamento.' },
      },
      searchInput: {
        label: { en: 'Drug Search', es: 'Buscar medicamentos' },
        placeholder: { en: 'Search drug by name', es: 'Buscar por nombre' },
      },
      recentSearch: {
        label: { en: 'Recent Searches', es: 'Búsquedas recientes' },
        clearAll: { en: 'Clear All', es: 'Borrar todo' },
      },
      medicineCabinet: { label: { en: 'From Medicine Cabinet', es: 'De su botiquín' } },
    },
    errorText: generalErrorMessage,
    pharmacySearch: {
      currentLocation: { en: 'Current Location', es: 'Ubicación actual' },
      errorHeading: {
        en: "$t(screens.general.apiErrorTitle, {'screen' : 'Pharmacy Information'})",
        es: "$t(screens.general.apiErrorTitle, {'screen' : 'datos de farmacia'})",
      },
      myPharmacy: { en: 'Favorite Pharmacy', es: 'Farmacia favorita' },
      title: { en: 'Pharmacy Search', es: 'Buscar farmacias' },
    },
    segmentLabel: {
      drug: { en: 'Drug', es: 'Medicamento' },
      pharmacy: { en: 'Pharmacy', es: 'Farmacia' },
    },
    startOver: { en: 'Start Over', es: 'Empezar de nuevo' },
    title: { en: 'Search', es: 'Buscar' },
    title_withPharmacyResults: { en: 'Pharmacy Search', es: 'Buscar farmacias' },
  },
  drugDetails: {
    title: { en: 'Drug Details', es: 'Detalles del medicamento' },
    and: { en: 'and', es: 'y' },
    comparePrices: { en: 'Compare Prices', es: 'Comparar precios' },
    coverageInformationMessages: {
      en: 'Coverage Information Messages',
      es: 'Información sobre la cobertura',
    },
    coverageRequirements: { en: 'Coverage Requirements', es: 'Requisitos de cobertura' },
    // The requirement names below complete this sentence, so they include their articles in Spanish.
    coverageRequirementsMessage: {
      en: 'To request coverage, speak to your physician about',
      es: 'Para solicitar la cobertura, hable con su médico sobre',
    },
    coverageStatus: {
      covered: { en: 'Covered', es: 'Cubierto' },
      notCovered: { en: 'Not Covered', es: 'No cubierto' },
      coveredWithRequirements: { en: 'Covered with Requirements', es: 'Cubierto con requisitos' },
    },
    drugCoveredMessage: {
      en: 'This medicine is covered by your pharmacy benefit plan.',
      es: 'Su plan de beneficios de farmacia cubre este medicamento.',
    },
    drugNotCoveredMessage: {
      en: 'This medicine is not covered by your pharmacy benefit plan.',
      es: 'Su plan de beneficios de farmacia no cubre este medicamento.',
    },
    drugOnListMessage: {
      en: "This drug is included on your health plan's drug list, or formulary.",
      es: 'Este medicamento está en la lista de medicamentos (o formulario) de su plan de salud.',
    },
    drugNotOnListMessage: {
      en: "This drug is not included on your health plan's drug list, or formulary.",
      es: 'Este medicamento no está en la lista de medicamentos (o formulario) de su plan de salud.',
    },
    error: {
      title: {
        en: "We're having trouble loading drug information",
        es: 'Estamos experimentando dificultades para cargar la información del medicamento',
      },
      message: generalErrorMessage,
    },
    estimatedPrice: { en: 'Estimated Price', es: 'Precio estimado' },
    estimatedPricePanel: {
      generalEstimatedPrice: { en: 'General Estimated Price', es: 'Precio estimado general' },
      totalPrice: { en: 'Total Price', es: 'Precio total' },
      paidByPlan: { en: 'Paid by Plan', es: 'Pagado por el plan' },
      yourCost: { en: 'Your Cost', es: 'Su costo' },
    },
    findSavingsOpportunities: {
      en: 'Find Savings Opportunities',
      es: 'Buscar oportunidades de ahorro',
    },
    generalDrugInfo: { en: 'General Drug Info', es: 'Información general del medicamento' },
    hasBrandedName: { en: 'Generic version of', es: 'Versión genérica de' },
    hasGenericName: { en: 'Branded version of', es: 'Versión de marca de' },
    myPharmacy: { en: 'Favorite Pharmacy', es: 'Farmacia favorita' },
    monographDetails: {
      interactions: { en: 'Interactions', es: 'Interacciones' },
      fdaWarning: { en: 'FDA Warning', es: 'Advertencia de la FDA' },
      commonUses: { en: 'Common Uses', es: 'Usos comunes' },
      precautions: { en: 'Precautions', es: 'Precauciones' },
      howToUse: { en: 'How to Use', es: 'Modo de uso' },
      sideEffects: { en: 'Side Effects', es: 'Efectos secundarios' },
      disclaimer: { en: 'Disclaimer', es: 'Aviso' },
    },
    notAvailable: { en: 'N/A', es: 'N/D' },
    notAvailableSpecialtyDrug: { en: 'N/A*', es: 'N/D*' },
    per30Days: { en: 'Per 30 Days', es: 'Por 30 días' },
    priceDisclaimer: {
      en: 'Prices are retail pharmacy estimates only and are based on normal contracted prices paid to pharmacies. Prices do not include federal, state, or local taxes or added fees. The final price you pay is based on your benefit plan and will be calculated at your pharmacy at the time you purchase.',
      es: 'Los precios son solo estimaciones para farmacias minoristas y se basan en los precios que normalmente se pagan a las farmacias por contrato. No incluyen impuestos federales, estatales ni locales ni cargos adicionales. El precio final que usted paga depende de su plan de beneficios y se calculará en su farmacia al momento de la compra.',
    },
    priorAuth: { en: 'Prior Authorization', es: 'la autorización previa' },
    quantity: { en: 'Quantity', es: 'Cantidad' },
    quantityError: {
      en: 'Please enter a number between 1 and 999',
      es: 'Ingrese un número entre 1 y 999',
    },
    quantityLimit: { en: 'Quantity Limit', es: 'el límite de cantidad' },
    seeDetails: { en: 'See Details', es: 'Ver detalles' },
    specialty: { en: 'Specialty', es: 'Especializado' },
    specialtyDisclaimer: {
      en: '*Pricing for specialty drugs is not yet available. To get pricing, please call a ',
      es: '*Los precios de los medicamentos especializados aún no están disponibles. Para consultarlos, llame a una ',
    },
    specialtyMedicine: { en: 'Specialty Medicine', es: 'Medicamento especializado' },
    specialtyMedicineMessage: {
      paragraph1: {
        en: 'Specialty drugs treat complex or long-term conditions and often need special storage or handling. You should use a',
        es: 'Los medicamentos especializados tratan afecciones complejas o de larga duración y a menudo requieren un almacenamiento o un manejo especial. Debe usar una',
      },
      linkText: { en: 'network specialty pharmacy', es: 'farmacia especializada de la red' },
      paragraph2: {
        en: 'You may need approval before this drug is covered. It may also be covered under your medical benefit instead of your pharmacy benefit.',
        es: 'Es posible que necesite una aprobación para que este medicamento tenga cobertura. También puede estar cubierto por su beneficio médico en lugar de su beneficio de farmacia.',
      },
    },
    stepTherapy: { en: 'Step Therapy', es: 'la terapia escalonada' },
    thirtyDay: { en: '30 Day', es: '30 días' },
    update: { en: 'Update', es: 'Actualizar' },
  },
  drugAlternatives: {
    done: { en: 'Done', es: 'Listo' },
    title: { en: 'Alternative Medication', es: 'Medicamentos alternativos' },
    screenTitle: { en: 'Alternatives', es: 'Alternativas' },
    description: {
      en: 'A therapeutic alternative is a drug that treats the same condition but has different active ingredients. It may cost you less.',
      es: 'Una alternativa terapéutica es un medicamento que trata la misma afección, pero tiene ingredientes activos diferentes. Es posible que le cueste menos.',
    },
    findAlternatives: { en: 'Find Alternatives', es: 'Buscar alternativas' },
    noResults: { en: 'No Results', es: 'Sin resultados' },
    generic: {
      title: { en: 'Generic', es: 'Genéricas' },
      description: {
        en: 'A generic equivalent has the exact same active ingredients as the brand drug and are often available at the same dose.',
        es: 'Un equivalente genérico tiene exactamente los mismos ingredientes activos que el medicamento de marca y suele estar disponible en la misma dosis.',
      },
      noResults: {
        en: 'There are currently no covered generic equivalents for this drug',
        es: 'Actualmente no hay equivalentes genéricos cubiertos para este medicamento',
      },
    },
    therapeutic: {
      title: { en: 'Therapeutic', es: 'Terapéuticas' },
      description: {
        en: 'A therapeutic alternative treats the same conditions as your drug but has different active ingredients.',
        es: 'Una alternativa terapéutica trata las mismas afecciones que su medicamento, pero tiene ingredientes activos diferentes.',
      },
      note: {
        en: 'If a therapeutic alternative is right for you, your doctor will need to write a new prescription for the medicine.',
        es: 'Si una alternativa terapéutica es adecuada para usted, su médico deberá escribir una nueva receta.',
      },
      noResults: {
        en: 'There are currently no covered therapeutic alternatives for this drug',
        es: 'Actualmente no hay alternativas terapéuticas cubiertas para este medicamento',
      },
    },
    disclaimer: {
      title: { en: 'Disclaimer', es: 'Aviso' },
      description: {
        en: 'This clinical information does not replace the judgment of a health care professional, and the list may not show every option. Talk to your doctor about which alternatives are right for you.',
        es: 'Esta información clínica no reemplaza el criterio de un profesional de la salud, y es posible que la lista no muestre todas las opciones. Hable con su médico sobre las alternativas adecuadas para usted.',
      },
    },
    tiers: {
      title: { en: 'What are tiers?', es: '¿Qué son los niveles?' },
      none: { en: 'None', es: 'sin asignar' },
      tier: { en: 'Tier', es: 'Nivel' },
      description: {
        en: 'The drugs on your drug list are grouped into tiers. A drug in a lower tier generally costs you less than a drug in a higher tier.',
        es: 'Los medicamentos de su lista se agrupan en niveles. Por lo general, un medicamento de un nivel más bajo le cuesta menos que uno de un nivel más alto.',
      },
    },
  },
  coverageRequirements: {
    title: { en: 'Coverage Requirements', es: 'Requisitos de cobertura' },
    done: { en: 'Done', es: 'Listo' },
    clinicalReview: {
      title: { en: 'Clinical Review', es: 'Revisión clínica' },
      description: {
        en: 'Some drugs must meet certain criteria, called utilization management, before they are covered. Your doctor can submit requests for review to CoverMyMeds® or find more info at ',
        es: 'Algunos medicamentos deben cumplir ciertos criterios, llamados control de utilización, para tener cobertura. Su médico puede enviar solicitudes de revisión a CoverMyMeds® u obtener más información en ',
      },
      footnote: {
        en: 'The review type required for this drug is:',
        es: 'El tipo de revisión que requiere este medicamento es:',
      },
    },
    exception: {
      title: { en: 'Coverage Exception', es: 'Excepción de cobertura' },
      description: {
        en: 'Your doctor will need to send us a coverage request for a medicine that is not covered on your drug list (or formulary)',
        es: 'Su médico deberá enviarnos una solicitud de cobertura para un medicamento que no está cubierto en su lista de medicamentos (o formulario)',
      },
    },
    priorauth: {
      title: { en: 'Prior Authorization', es: 'Autorización previa' },
      description: {
        en: 'Your doctor will need to send us a pre-approval request before your drug may be covered.',
        es: 'Su médico deberá enviarnos una solicitud de aprobación previa para que su medicamento pueda tener cobertura.',
      },
    },
    stepTherapy: {
      title: { en: 'Step Therapy', es: 'Terapia escalonada' },
      description: {
        en: 'You may need to try a less costly, or more common drug before the prescribed drug may be covered. If you cannot try the more common drug, your doctor will need to request an exception.',
        es: 'Es posible que deba probar un medicamento más económico o más común antes de que el medicamento recetado pueda tener cobertura. Si no puede probar el medicamento más común, su médico deberá solicitar una excepción.',
      },
    },
    quantityLimit: {
      title: { en: 'Quantity Limits', es: 'Límites de cantidad' },
      description: {
        en: 'You may only be able to get a certain amount of your drug at one time. If you need more than your plan allows, your doctor can send us a request.',
        es: 'Es posible que solo pueda obtener cierta cantidad de su medicamento cada vez. Si necesita más de lo que permite su plan, su médico puede enviarnos una solicitud.',
      },
    },
  },
  comparePrices: {
    errorHeading: drugSearchError,
    errorSubHeading: generalErrorMessage,
    genericFor: {
      en: '(Generic version of {{brandName}})',
      es: '(Versión genérica de {{brandName}})',
    },
    inputLabel: { en: 'City and State or ZIP Code', es: 'Ciudad y estado o código postal' },
    title: { en: 'Compare Prices', es: 'Comparar precios' },
    title_withResults: { en: 'Compare Prices', es: 'Comparar precios' },
  },
} satisfies TextTree;
