/** The loading caption for each search, rendered in its animation and announced by screen readers. */
export const captions = {
  drug: { en: 'Finding Medications', es: 'Buscando medicamentos' },
  pharmacy: { en: 'Finding Pharmacies', es: 'Buscando farmacias' },
  pcp: { en: 'Finding Providers', es: 'Buscando proveedores' },
} as const;

export type Search = keyof typeof captions;
export type CaptionLanguage = 'en' | 'es';
