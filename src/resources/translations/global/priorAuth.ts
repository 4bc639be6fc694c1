import type { TextTree } from '../texts';

/** Prior authorizations, referrals and the telemedicine links shown next to them. */
export const priorAuthGlobalTexts = {
  preAuthOverallStatus: { en: 'Overall Status', es: 'Estado general' },
  denied: { en: 'Denied', es: 'Negada' },
  approved: { en: 'Approved', es: 'Aprobada' },
  pending: { en: 'Pending', es: 'Pendiente' },
  touTitle: { en: 'Terms of Use', es: 'Términos de uso' },
  touMessage: {
    en: 'Please read and accept the Terms of Use to continue.',
    es: 'Lea y acepte los Términos de uso para continuar.',
  },
  currentlyUnavailable: { en: 'Currently Unavailable', es: 'No disponible en este momento' },
  partiallyApproved: { en: 'Partially Approved', es: 'Aprobada parcialmente' },
  unknown: { en: 'Unknown', es: 'Desconocido' },
  partially: { en: 'Partially', es: 'Parcialmente' },
  datesUnavailable: { en: 'Dates Unavailable', es: 'Fechas no disponibles' },
  viewDetails: { en: 'View Details', es: 'Ver detalles' },
  preAuthDetail: { en: 'Prior Authorization Details', es: 'Autorización previa' },
  referralDetail: { en: 'Referral Details', es: 'Orden médica' },
  visitsAllowed: { en: 'Visits Allowed', es: 'Consultas permitidas' },
  treatmentSetting: { en: 'Treatment Setting', es: 'Lugar del tratamiento' },
  preAuthUnlimited: { en: 'Unlimited', es: 'Ilimitadas' },
  preAuthRequestIdTitle: { en: 'Request ID', es: 'Número de solicitud' },
  preAuthDetailsErrorMsg: {
    en: 'We’re having trouble loading this prior authorization.',
    es: 'Estamos experimentando dificultades para cargar esta autorización previa.',
  },
  referralDetailsErrorMsg: {
    en: 'We’re having trouble loading this referral.',
    es: 'Estamos experimentando dificultades para cargar esta orden médica.',
  },
  referralTitle: { en: 'Referrals', es: 'Órdenes médicas' },
  preAuthTitle: { en: 'Prior Authorizations', es: 'Autorizaciones previas' },

  teladocTitle: { en: 'Teladoc®', es: 'Teladoc®' },
  telemedicineDescription: {
    en: 'Talk to a doctor by phone or video, wherever you are.',
    es: 'Hable con un médico por teléfono o video, esté donde esté.',
  },
  getStartedWithTeladoc: { en: 'Get started with Teladoc', es: 'Comenzar con Teladoc' },
  getStartedWithMdlive: { en: 'Get started with MDLive', es: 'Comenzar con MDLive' },
  checkTheRequestStatus: { en: 'Check the status of your request', es: 'Consulte el estado de su solicitud' },
  providerNotListed: { en: 'Provider Not Listed', es: 'Proveedor no indicado' },
  datesNotListed: { en: 'Dates Not Listed', es: 'Fechas no indicadas' },
  referredTo: { en: 'Referred To', es: 'Dirigida a' },
  validDates: { en: 'Valid Dates', es: 'Fechas de vigencia' },
  requestId: { en: 'Request ID', es: 'Número de solicitud' },
  requestingProvider: { en: 'Requesting Provider', es: 'Proveedor solicitante' },
  referredBy: { en: 'Referred By', es: 'Emitida por' },
  emptyPriorAuthHeader: { en: 'You have no prior authorizations', es: 'No tiene autorizaciones previas' },
  emptyPriorAuthBody: {
    en: 'When your provider asks for approval of a service, you will see it here.',
    es: 'Cuando su proveedor solicite la aprobación de un servicio, aparecerá aquí.',
  },
  emptyReferralsHeader: { en: 'You have no referrals', es: 'No tiene órdenes médicas' },
  emptyReferralsBody: {
    en: 'When your provider refers you to a specialist, you will see it here.',
    es: 'Cuando su proveedor le dé una orden médica para consultar a un especialista, aparecerá aquí.',
  },
  errorPriorAuthsReferralsHeader: {
    en: 'We’re having trouble loading your prior authorizations and referrals',
    es: 'Estamos experimentando dificultades para cargar sus autorizaciones previas y órdenes médicas',
  },
  errorPriorAuthsReferralsBody: {
    en: 'Try again in a few minutes.',
    es: 'Inténtelo de nuevo en unos minutos.',
  },
  serviceRequestsTitleWithCount: { en: 'Service Requests (%1$d)', es: 'Solicitudes de servicio (%1$d)' },
  preAuthDetailUnitsLabel: { en: 'Total Units', es: 'Total de unidades' },
  subscriberId: { en: 'Subscriber ID', es: 'Número de asegurado' },
  providerNpi: { en: 'Provider NPI', es: 'NPI del proveedor' },
  forQuestionsAboutYourPriorAuthorization: {
    en: 'For questions about your prior authorization, call the number on the back of your member ID card.',
    es: 'Si tiene preguntas sobre su autorización previa, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
  },
  procedureCode: { en: 'Procedure Code', es: 'Código del procedimiento' },
} satisfies TextTree;
