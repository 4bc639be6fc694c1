import type { TextTree } from './texts';

/** Bottom tab labels. Space is tight: keep them to one or two short words. */
export const navigationTexts = {
  home: { en: 'Home', es: 'Inicio' },
  claims: { en: 'Claims', es: 'Reclamaciones' },
  coverage: { en: 'Coverage', es: 'Cobertura' },
  findCare: { en: 'Find Care', es: 'Buscar atención médica' },
  findRx: { en: 'Find Rx', es: 'Medicamentos' },
  pharmacy: { en: 'Pharmacy', es: 'Farmacias' },
} satisfies TextTree;
