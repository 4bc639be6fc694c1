import type { TextTree } from '../texts';

/** Benefit highlights, spending limits and definitions of coverage terms. */
export const coverageGlobalTexts = {
  individualDeductible: { en: 'Individual Deductible', es: 'Deducible por persona' },
  limitWithPlaceholder: { en: 'of %1$s Limit', es: 'del límite de %1$s' },
  messages: { en: 'Messages', es: 'Mensajes' },
  idCard: { en: 'ID Card', es: 'Tarjeta de identificación' },
  tempIdCardTitle: { en: 'Temporary ID Card', es: 'Tarjeta temporal de miembro' },
  digitalIdCardTitle: { en: 'Digital ID Card', es: 'Tarjeta digital de miembro' },
  benefitHighlightsHeader: { en: 'Benefit Highlights', es: 'Beneficios destacados' },
  claimTypeMedical: { en: 'Medical', es: 'Médica' },
  claimTypeDental: { en: 'Dental', es: 'Dental' },
  coverageTypeMedical: { en: 'Medical', es: 'Médica' },
  coverageTypePrescription: { en: 'Prescription Drug', es: 'Medicamentos con receta' },
  coverageTypeDental: { en: 'Dental', es: 'Dental' },
  medicalCoverageHeader: { en: 'Medical Coverage', es: 'Cobertura médica' },
  prescriptionDrugCoverageHeader: {
    en: 'Prescription Drug Coverage',
    es: 'Cobertura de medicamentos con receta',
  },
  dentalCoverageHeader: { en: 'Dental Coverage', es: 'Cobertura dental' },
  dentalAnnualLimit: { en: 'Dental Annual Limit', es: 'Límite anual dental' },
  annualLimit: { en: 'Annual Limit', es: 'Límite anual' },
  coverageBenefitHighlightsDisclaimer: {
    en: 'These highlights are a summary. See your benefit booklet for everything your plan covers.',
    es: 'Estos beneficios destacados son un resumen. Consulte su folleto de beneficios para ver todo lo que cubre su plan.',
  },
  coverageBenefitHighlightsEmptyDisclaimer: {
    en: 'Your benefit highlights are not available in the app. See your benefit booklet for what your plan covers.',
    es: 'Sus beneficios destacados no están disponibles en la aplicación. Consulte su folleto de beneficios para ver lo que cubre su plan.',
  },

  brandNameDrugDescription: {
    en: 'A drug sold under the name its maker gave it. It usually costs more than its generic.',
    es: 'Un medicamento que se vende con el nombre que le dio su fabricante. Por lo general, cuesta más que su versión genérica.',
  },
  genericDrugDescription: {
    en: 'A drug with the same active ingredients as a brand name drug, usually at a lower cost.',
    es: 'Un medicamento con los mismos ingredientes activos que uno de marca, por lo general a un costo menor.',
  },
  fomularyDescription: {
    en: 'The list of drugs that your plan covers.',
    es: 'La lista de medicamentos que cubre su plan.',
  },
  nonPreferredDrugDescription: {
    en: 'A covered drug that costs you more than a preferred drug.',
    es: 'Un medicamento cubierto que le cuesta más que uno preferido.',
  },
  preferredDrugDescription: {
    en: 'A covered drug that your plan offers at a lower cost.',
    es: 'Un medicamento cubierto que su plan ofrece a un costo menor.',
  },
  specialtyDrugDescription: {
    en: 'A drug for a complex or long-term condition. It may need special handling.',
    es: 'Un medicamento para una afección compleja o prolongada. Puede requerir un manejo especial.',
  },
  coverageTerms: { en: 'Coverage Terms', es: 'Términos de cobertura' },
  coinsuranceTextDescription: {
    en: 'Your share of the cost of a covered service, shown as a percentage.',
    es: 'La parte del costo de un servicio cubierto que le corresponde pagar, expresada como porcentaje.',
  },
  deductibleTextDescription: {
    en: 'The amount you pay for covered services before your plan starts to pay.',
    es: 'El monto que usted paga por los servicios cubiertos antes de que su plan comience a pagar.',
  },
  inNetworkTextDescription: {
    en: 'Providers that have a contract with your health plan. You usually pay less when you use them.',
    es: 'Proveedores que tienen un contrato con su plan de salud. Por lo general, usted paga menos si recibe atención de ellos.',
  },
  lifetimeMaximumTextDescription: {
    en: 'The most your plan pays for a benefit over your lifetime.',
    es: 'Lo máximo que su plan paga por un beneficio durante toda su vida.',
  },
  outOfNetworkTextDescription: {
    en: 'Providers that have no contract with your health plan. You usually pay more when you use them.',
    es: 'Proveedores que no tienen un contrato con su plan de salud. Por lo general, usted paga más si recibe atención de ellos.',
  },
  outOfPocketMaximumTextDescription: {
    en: 'The most you pay for covered services in a plan year. After that, your plan pays the full cost.',
    es: 'Lo máximo que usted paga por los servicios cubiertos en un año del plan. Después, su plan paga el costo completo.',
  },
  copayHmo: {
    en: 'A fixed amount you pay for a covered service, such as a doctor visit.',
    es: 'Un monto fijo que usted paga por un servicio cubierto, como una consulta médica.',
  },
  specialistTextDescription: {
    en: 'A doctor who focuses on one area of medicine or one group of patients.',
    es: 'Un médico que se dedica a un área de la medicina o a un grupo de pacientes.',
  },
  primaryCareVisitTextDescription: {
    en: 'A visit to your main doctor for a checkup, an illness, or an injury.',
    es: 'Una consulta con su médico de cabecera por un chequeo, una enfermedad o una lesión.',
  },
  coinsuranceTitle: { en: 'Coinsurance', es: 'Coseguro' },
  logoutTitle: { en: 'Your session has ended', es: 'Su sesión ha finalizado' },
  logoutMessage: {
    en: 'For security reasons, your session has been ended due to inactivity.',
    es: 'Por motivos de seguridad, su sesión se cerró por inactividad.',
  },
  copayTitle: { en: 'Copay', es: 'Copago' },
  lifetimeMaximum: { en: 'Lifetime Maximum', es: 'Máximo de por vida' },
  outOfPocketMaximum: { en: 'Out-of-Pocket Maximum', es: 'Máximo de gastos de bolsillo' },
  primaryCareVisit: { en: 'Primary Care Visit', es: 'Consulta de atención primaria' },
  specialist: { en: 'Specialist', es: 'Especialista' },
  brandNameDrug: { en: 'Brand Name Drug', es: 'Medicamento de marca' },
  formulary: { en: 'Formulary', es: 'Formulario de medicamentos' },
  genericDrug: { en: 'Generic Drug', es: 'Medicamento genérico' },
  nonPreferredDrug: { en: 'Non-Preferred Drug', es: 'Medicamento no preferido' },
  preferredDrug: { en: 'Preferred Drug', es: 'Medicamento preferido' },
  specialityDrug: { en: 'Specialty Drug', es: 'Medicamento especializado' },
  coverageBirthdate: { en: 'Birthdate', es: 'Fecha de nacimiento' },
} satisfies TextTree;
