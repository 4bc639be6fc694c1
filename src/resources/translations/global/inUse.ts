import type { TextTree } from '../texts';

/** General strings used by several features, including the sign-in screen. */
export const globalTextsInUse = {
  idNumber: { en: 'ID Number', es: 'Asegurado n.º' },
  groupNumber: { en: 'Group Number', es: 'Grupo n.º' },
  unavailable: { en: 'Unavailable', es: 'Indisponible' },
  moreInformation: { en: 'More Information', es: 'Más información' },
  showMoreDetails: { en: 'Show More Details', es: 'Mostrar más detalles' },
  showLessDetails: { en: 'Show Less Details', es: 'Mostrar menos detalles' },
  preAuth: { en: 'Prior Authorizations & Referrals', es: 'Autorizaciones previas y órdenes médicas' },
  medicareSupplementInsurancePlanNotice: {
    en: 'Medicare Supplement Insurance Plan Notice',
    es: 'Aviso para la cobertura de seguro suplementario de Medicare',
  },
  eobLinkLabel: { en: 'Full Claim Detail (EOB)', es: 'Descargar reclamación desglosada' },
  done: { en: 'Done', es: 'Hecho' },
  noProviderNameAvailable: { en: 'Doctor Name Not Available', es: 'Nombre del médico (no disponible)' },
  noPhoneAvailable: { en: 'Phone Number Not Available', es: 'Número de teléfono (no disponible)' },
  serviceDateNotAvailable: { en: 'Service Date Not Available', es: 'Fecha del servicio (no disponible)' },
  noEndDate: { en: 'no end date', es: 'sin fecha de fin' },
  serviceNotAvailable: { en: 'Service Not Available', es: 'Tipo de servicio (no disponible)' },
  contactUs: { en: 'Contact Us', es: 'Contáctenos' },
  legalAndPrivacy: { en: 'Legal & Privacy', es: 'Aviso legal y Declaración de privacidad' },
} satisfies TextTree;
