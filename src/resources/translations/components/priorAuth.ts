/*
 * Holds the English and Spanish labels for referral, service request and specialty request cards.
 * It is plain data without placeholders or nested texts, so a lookup needs no values besides the
 * key and the language.
 */
import type { TextTree } from '../texts';

/**
 * The two request groups carry their own copies of labels such as `procedureCode` and
 * `visitsAllowed`, so rewording one leaves the other as it was. They are not interchangeable: only
 * the service group has `totalVisitsUnits` and a fallback description, and only the specialty
 * group has `unlimited`.
 */
export const priorAuthComponentTexts = {
  referralCard: {
    member: { en: 'Member', es: 'Miembro' },
    valid: { en: 'Valid', es: 'Vigencia' },
    overallStatus: { en: 'Overall status', es: 'Estado general' },
    requestId: { en: 'Request ID', es: 'Número de solicitud' },
    requestingProvider: { en: 'Requesting provider', es: 'Proveedor solicitante' },
    referredTo: { en: 'Referred to', es: 'Dirigida a' },
    referredBy: { en: 'Referred by', es: 'Emitida por' },
    treatmentSetting: { en: 'Treatment setting', es: 'Lugar del tratamiento' },
    providerType: { en: 'Provider type', es: 'Tipo de proveedor' },
    providerNPI: { en: 'Provider NPI', es: 'NPI del proveedor' },
    subscriberID: { en: 'Subscriber ID', es: 'Número de asegurado' },
  },
  serviceRequestCard: {
    procedureCode: { en: 'Procedure code', es: 'Código del procedimiento' },
    procedureCodeDescriptionFallback: { en: 'Unavailable', es: 'No disponible' },
    status: { en: 'Status', es: 'Estado' },
    totalVisitsUnits: { en: 'Total visits/units', es: 'Total de consultas/unidades' },
    validDates: { en: 'Valid dates', es: 'Fechas de vigencia' },
    visitsAllowed: { en: 'Visits allowed', es: 'Consultas permitidas' },
  },
  specialtyRequestCard: {
    procedureCode: { en: 'Procedure code', es: 'Código del procedimiento' },
    status: { en: 'Status', es: 'Estado' },
    unlimited: { en: 'Unlimited', es: 'Ilimitadas' },
    validDates: { en: 'Valid dates', es: 'Fechas de vigencia' },
    visitsAllowed: { en: 'Visits allowed', es: 'Consultas permitidas' },
  },
} satisfies TextTree;
