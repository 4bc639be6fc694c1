/*
 * Builds one constant table of bilingual interface strings, keyed by name, with the English
 * wording under `en` and the Spanish under `es`. Nearly all entries are written out as literals,
 * while the titles for failed care searches come from a small local helper, so their shared
 * sentence is worded in one place. The whole table is evaluated once, when the module loads, and
 * keeps no changing state. `satisfies TextTree` checks its shape at compile time yet keeps the
 * exact key names in the inferred type, so a misspelled key fails where it is used. Several
 * entries carry only `en`, so code that reads `es` has to allow for its absence. Some strings hold
 * markers such as `{STATE}` or `%1$s`, which are plain text here and must stay intact in both
 * languages when the wording changes.
 */
import type { TextTree } from '../texts';

/**
 * Puts each phrase at the end of a fixed sentence in its own language, so `troubleFinding('urgent
 * care', 'atención de urgencia')` gives "We’re having trouble finding urgent care" and "Estamos
 * experimentando dificultades para encontrar atención de urgencia". The phrases go in unchanged:
 * pass them in lower case, without a closing period, and worded to follow "finding" and
 * "encontrar". Both arguments are required, so an English-only title can't be made this way.
 * Rewording the sentence here changes the general, urgent, emergency and virtual care titles
 * together. It must stay above the table, because a `const` arrow function can't be called before
 * its own line has run and the table calls it while loading.
 */
const troubleFinding = (en: string, es: string) => ({
  en: `We’re having trouble finding ${en}`,
  es: `Estamos experimentando dificultades para encontrar ${es}`,
});

/** Where to get care, virtual visits, and the programs and payments that outside services offer. */
export const findCareGlobalTexts = {
  findCareTitle: { en: 'Find Care', es: 'Buscar atención médica' },
  mostExpensive: { en: 'Most Expensive', es: 'Más costoso' },
  leastExpensive: { en: 'Least Expensive', es: 'Menos costoso' },
  findTheCareYouNeed: { en: 'Find the Care You Need', es: 'Encuentre la atención que necesita' },
  virtualCare: { en: 'Virtual Care', es: 'Atención virtual' },
  generalCare: { en: 'General Care', es: 'Atención general' },
  urgentCare: { en: 'Urgent Care', es: 'Atención de urgencia' },
  emergencyCare: { en: 'Emergency Care', es: 'Atención de emergencia' },
  findCareNowTitle: { en: 'Find Care Now', es: 'Buscar atención ahora' },

  findCareNowSummaryDesc: {
    en: 'Choose the kind of care that fits your needs. The right choice can save you time and money.',
    es: 'Elija el tipo de atención que se ajuste a sus necesidades. La elección adecuada puede ahorrarle tiempo y dinero.',
  },
  virtualCareDesc: {
    en: 'Talk to a doctor by phone or video about minor illnesses, such as a cold or a rash.',
    es: 'Hable con un médico por teléfono o video sobre enfermedades leves, como un resfriado o un sarpullido.',
  },
  generalCareDesc: {
    en: 'See your primary care provider for checkups, vaccines, and ongoing conditions.',
    es: 'Consulte a su médico de cabecera para chequeos, vacunas y afecciones crónicas.',
  },
  urgentCareDesc: {
    en: 'Go to urgent care when you can’t wait for your doctor but your life is not in danger.',
    es: 'Acuda a un centro de atención de urgencia cuando no pueda esperar a su médico, pero su vida no corra peligro.',
  },
  emergencyCareDesc: {
    en: 'Go to the emergency room or call 911 when your life may be in danger.',
    es: 'Acuda a la sala de emergencias o llame al 911 cuando su vida pueda correr peligro.',
  },
  findCareNowUrgentCareSubtitle: {
    en: 'Urgent care centers near you',
    es: 'Centros de atención de urgencia cerca de usted',
  },
  findCareNowUrgentCareTitle: { en: 'Urgent Care', es: 'Atención de urgencia' },
  primaryCarePhysician: { en: 'Primary Care Physician', es: 'Médico de cabecera' },
  findCareNowEmergency911Message: {
    en: 'If you think your life is in danger, call 911.',
    es: 'Si cree que su vida corre peligro, llame al 911.',
  },
  findCareNowEmergencyCareSubtitle: {
    en: 'Emergency rooms near you',
    es: 'Salas de emergencias cerca de usted',
  },
  findCareNowEmergencyCareTitle: { en: 'Emergency Care', es: 'Atención de emergencia' },
  findCareNowPermissionDeniedTitle: { en: 'Location Is Off', es: 'La ubicación está desactivada' },
  findCareNowPermissionDeniedDescription: {
    en: 'Velorin{STATE} uses your location to find health services closest to you. Enable location for the Velorin{STATE} app in Settings.',
    es: 'Velorin{STATE} usa su ubicación para encontrar los servicios de salud más cercanos. Active la ubicación para la aplicación de Velorin{STATE} en Ajustes.',
  },
  findCareNowGoToSettings: { en: 'Go to Settings', es: 'Ir a Ajustes' },
  includedInYourPlanHeader: { en: 'Included in Your Plan', es: 'Incluido en su plan' },
  bilingualNurseline247: { en: '24/7 Bilingual Nurseline', es: 'Línea de enfermería bilingüe 24/7' },
  available247: { en: 'Available 24/7', es: 'Disponible las 24 horas, los 7 días de la semana' },
  nurseLineDescription: {
    en: 'A registered nurse can answer your health questions and help you choose where to get care.',
    es: 'Un enfermero titulado puede responder sus preguntas sobre la salud y ayudarle a elegir dónde recibir atención.',
  },
  speakToANurseNow: { en: 'Speak to a Nurse Now', es: 'Hable con un enfermero ahora' },
  mdliveVirtualVisit: { en: 'MDLive Virtual Visit', es: 'Consulta virtual de MDLive' },
  mdliveTrademard: { en: 'MDLive®' },
  virtualCareMdliveDescription: {
    en: 'Talk to an MDLive doctor from home, day or night.',
    es: 'Hable con un médico de MDLive desde su casa, de día o de noche.',
  },
  startYourVisitNow: { en: 'Start Your Visit Now', es: 'Comenzar su consulta ahora' },
  drOnDemand: { en: 'Doctor on Demand', es: 'Doctor on Demand' },
  validatingSpinnerText: { en: 'Checking your plan', es: 'Verificando su plan' },
  findCareNowGeneralCareErrorTitle: troubleFinding('general care', 'atención general'),
  findCareNowErrorDescription: {
    en: 'This can be caused by poor connectivity or an issue with our servers.',
    es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores.',
  },
  findCareLandingErrorTextFooter: {
    en: 'Try again in a few minutes.',
    es: 'Inténtelo de nuevo en unos minutos.',
  },
  weReHavingTroubleLoadingThisPage: {
    en: 'We’re having trouble loading this page',
    es: 'Estamos experimentando dificultades para cargar esta página',
  },
  findCareNowUrgentCareErrorTitle: troubleFinding('urgent care', 'atención de urgencia'),
  findCareNowEmergencyCareErrorTitle: troubleFinding('emergency care', 'atención de emergencia'),
  findCareNowEmergencyCall911: { en: 'Call 911', es: 'Llamar al 911' },
  findCareNowVirtualCareErrorTitle: troubleFinding('virtual care', 'atención virtual'),
  locationErrorDescription: {
    en: 'We couldn’t find your location. Please try again.',
    es: 'No pudimos encontrar su ubicación. Inténtelo de nuevo.',
  },

  learnToLiveUrl: { en: 'https://www.learntolive.example/mobile?landing=Velorin%1$s&code=zozadava' },
  descriptionDigitalMentalHealth: {
    en: 'Online programs that help you with stress, worry, sleep, and more, at your own pace.',
    es: 'Programas en línea que le ayudan con el estrés, la preocupación, el sueño y más, a su propio ritmo.',
  },
  learnToLiveLegal: {
    en: 'Learn to Live, Inc. is an independent company that provides online programs for Velorin%1$s. %2$s makes no endorsement of its services. © %3$s',
    es: 'Learn to Live, Inc. es una compañía independiente que ofrece programas en línea para Velorin%1$s. %2$s no respalda sus servicios. © %3$s',
  },
  dmhButtonText: { en: 'Get Started', es: 'Comenzar' },
  dmhTitle: { en: 'Digital Mental Health', es: 'Salud mental digital' },
  dmhLearnToLive: { en: 'Learn to Live', es: 'Learn to Live' },
  dmhLearnToLiveLogo: { en: 'Learn to Live logo' },
  healthCarePlanInformation: {
    en: 'Health Care Plan Information',
    es: 'Información del plan de atención médica',
  },
  healthCarePlanInformationDescription: {
    en: 'See the documents and resources of your plan.',
    es: 'Vea los documentos y recursos de su plan.',
  },
  hintLocation: { en: 'City, state, or ZIP code' },
  vpcTitle: { en: 'Virtual Primary Care' },
  vpcBody: {
    en: 'See a primary care doctor by phone or video.',
    es: 'Consulte a un médico de cabecera por teléfono o video.',
  },
  vpcLink: { en: 'Get Started', es: 'Comenzar' },
  titleEapDashboard: { en: 'Employee Assistance Program', es: 'Programa de Asistencia para empleados' },
  troubleLoadingThisPage: {
    en: 'We’re having trouble loading this page',
    es: 'Estamos experimentando dificultades para cargar esta página',
  },
  pleaseTryAgainFewMinutes: {
    en: 'Please try again in a few minutes.',
    es: 'Inténtelo de nuevo en unos minutos.',
  },

  disclaimer: { en: 'Disclaimer', es: 'Aviso' },
  confirm: { en: 'Confirm' },
  payABill: { en: 'Pay a Bill', es: 'Pagar una factura' },
  paymentPortal: { en: 'Payment Portal' },
  paymentPortalError: {
    en: 'We’re having trouble opening the payment portal. Please try again later.',
    es: 'Estamos experimentando dificultades para abrir el portal de pagos. Inténtelo de nuevo más tarde.',
  },
  virtualProvider: { en: 'Virtual Provider' },
  confirmVirtualProviderTitle: { en: 'Choose a Virtual Provider?' },
  confirmVirtualProviderMessage: { en: 'This provider only sees patients by phone or video.' },
  addressNotAvailable: { en: 'Address Not Available' },
  accessHope: { en: 'AccessHope' },
  accessHopeDesc: { en: 'Cancer experts review your treatment together with your own doctor.' },
  cancerSupport: { en: 'Cancer Support' },
  cancerSupportDesc: { en: 'Help for you and your family, from diagnosis to recovery.' },
  cancerAdvisor: { en: 'Cancer Advisor' },
  cancerAdvisorDesc: { en: 'Talk to a nurse who knows your kind of cancer.' },
  accessHopeMoreInfo: { en: 'Learn More About AccessHope' },
} satisfies TextTree;
