import type { TextTree } from '../texts';

/** The coverage tab, coverage details and terms. */
export const coverageTexts = {
  coverage: {
    empty: {
      title: { en: 'No Coverage', es: 'Sin cobertura' },
      body: { en: 'You do not have any coverage at this time.', es: 'No tiene cobertura en este momento.' },
    },
    errorScreen: {
      body: { en: '$t(screens.general.apiErrorMessage)', es: '$t(screens.general.apiErrorMessage)' },
      title: {
        en: "$t(screens.general.apiErrorTitle, {'screen' : 'Coverage'})",
        es: "$t(screens.general.apiErrorTitle, {'screen' : 'coberturas'})",
      },
    },
    title: { en: 'Coverage', es: 'Cobertura' },
  },
  coverageDetail: {
    benefitHighlights: { en: 'Benefit Highlights', es: 'Beneficios destacados' },
    copayHighlights: { en: 'Copay Highlights', es: 'Copagos destacados' },
    dentalCoverage: { en: 'Dental Coverage', es: 'Cobertura dental' },
    effectiveDate: {
      en: '$t(components.coverageCard.effectiveDate)',
      es: '$t(components.coverageCard.effectiveDate)',
    },
    errorScreen: {
      body: { en: '$t(screens.coverage.errorScreen.body)', es: '$t(screens.coverage.errorScreen.body)' },
      title: { en: '$t(screens.coverage.errorScreen.title)', es: '$t(screens.coverage.errorScreen.title)' },
    },
    groupNumber: { en: 'Group Number', es: 'Número de grupo' },
    highlightsDisclaimer: {
      en: "These are only highlights. Refer to your plan's benefit materials for more information on what your plan covers.",
      es: 'Estos son solo los puntos destacados. Consulte los materiales de beneficios de su plan para obtener más información sobre lo que cubre.',
    },
    highlightsEmpty: {
      body: {
        en: "Your plan's benefit materials have a complete list of what your plan covers.",
        es: 'Los materiales de beneficios de su plan tienen una lista completa de lo que cubre.',
      },
      title: {
        en: 'Looking for your coverage benefits?',
        es: '¿Busca los beneficios de su cobertura?',
      },
    },
    idNumber: { en: 'ID Number', es: 'Número de asegurado' },
    loadingSpending: { en: 'loading spending for coverage', es: 'cargando los gastos de la cobertura' },
    member: { en: 'Member', es: 'Miembro' },
    memberPickerPlaceholder: { en: 'Select a member', es: 'Seleccione un miembro' },
    mySpending: { en: 'My Spending', es: 'Mis gastos' },
    // Follows a percentage: "80% covered".
    percentCovered: { en: 'covered', es: 'cubierto' },
    planType: { en: '$t(components.coverageCard.planType)', es: '$t(components.coverageCard.planType)' },
    rxBIN: { en: 'RxBIN', es: 'RxBIN' },
    rxPCN: { en: 'RxPCN', es: 'RxPCN' },
    seeAll: { en: '$t(screens.home.seeAll)', es: '$t(screens.home.seeAll)' },
    spendCard: {
      hmo: { en: 'HMO', es: 'HMO' },
      // The network name follows on the same line, so it starts in lowercase in Spanish.
      individual: { en: 'Individual', es: 'Individual' },
      inNetwork: { en: 'In-Network', es: 'dentro de la red' },
      outOfNetwork: { en: 'Out-of-Network', es: 'fuera de la red' },
      ppo: { en: 'PPO', es: 'PPO' },
      preferredNetwork: { en: 'Preferred Network', es: 'en la red preferida' },
      tierHeading: {
        coinsurance: {
          en: '$t(components.glossary.coinsurance.term)',
          es: '$t(components.glossary.coinsurance.term)',
        },
        deductible: {
          en: '$t(components.glossary.deductible.term)',
          es: '$t(components.glossary.deductible.term)',
        },
        maxBenefit: { en: 'Annual Limit', es: 'Límite anual' },
        outOfPocket: {
          en: '$t(components.glossary.outOfPocketMaximum.term)',
          es: '$t(components.glossary.outOfPocketMaximum.term)',
        },
      },
    },
    spendingErrorSection: {
      title: {
        en: '$t(screens.home.section.spendingErrorTitle)',
        es: '$t(screens.home.section.spendingErrorTitle)',
      },
      tryAgainInFewMinutes: {
        en: '$t(screens.home.section.tryAgainInFewMinutes)',
        es: '$t(screens.home.section.tryAgainInFewMinutes)',
      },
      tryAgain: { en: '$t(screens.home.section.tryAgain)', es: '$t(screens.home.section.tryAgain)' },
    },
    title: { en: '$t(screens.coverage.title)', es: '$t(screens.coverage.title)' },
    title_medical: { en: 'Medical Coverage', es: 'Cobertura médica' },
    title_dental: { en: 'Dental Coverage', es: 'Cobertura dental' },
    title_prescriptionDrug: { en: 'Prescription Drug', es: 'Medicamentos con receta' },
    title_vision: { en: 'Vision Coverage', es: 'Cobertura de la vista' },
    title_transportation: { en: 'Transportation Coverage', es: 'Cobertura de transporte' },
    unavailable: { en: 'Unavailable', es: 'No disponible' },
  },
  coverageTerms: {
    done: { en: 'Done', es: 'Listo' },
    title: { en: 'Coverage Terms', es: 'Términos de cobertura' },
    title_medical: { en: 'Medical Coverage Terms', es: 'Términos del plan médico' },
    title_dental: { en: 'Dental Coverage Terms', es: 'Términos del plan dental' },
    title_prescriptionDrug: {
      en: 'Prescription Drug Terms',
      es: 'Términos de medicamentos',
    },
    errorScreen: {
      body: { en: '$t(screens.coverage.errorScreen.body)', es: '$t(screens.coverage.errorScreen.body)' },
      title: { en: '$t(screens.coverage.errorScreen.title)', es: '$t(screens.coverage.errorScreen.title)' },
    },
  },
} satisfies TextTree;
