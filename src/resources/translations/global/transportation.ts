/*
 * Assembles the English and Spanish texts for ride benefits, where several programs show nearly
 * the same content under their own keys. Sentences that programs share are constants or small
 * functions above the object, and each program's keys point to them; wording that belongs to one
 * program is written in place. Editing a shared piece therefore reaches every program that uses
 * it, while a change for a single program belongs at its key. The functions run as the object is
 * built, so the pieces must be defined first.
 */
import type { TextTree } from '../texts';

/**
 * Six programs use this as their main description, each through a key ending in MainContentDesc.
 * It names no plan, which is what lets the same object serve them all; a sentence that mentions
 * one plan would have to go under that program's own key.
 */
const ridesThroughPartner = {
  en: 'Your plan offers rides to your health care appointments through our partner, ModivCare.',
  es: 'Su plan ofrece viajes a sus citas médicas a través de nuestro socio, ModivCare.',
};

/**
 * Fills the notice period into both languages, so the two can't disagree on the number.
 * daysAhead(3) yields “Call at least 3 days before you need a ride” and “Llame al menos 3 días
 * antes”; the programs here pass 2 or 3. The noun is fixed in the plural, so the argument should
 * be 2 or more. The opening hours are part of the template and change for all callers at once.
 * pellumNemtPhoneDesc has its own 2-day sentence and does not follow edits made here.
 */
const daysAhead = (days: number) => ({
  en: `Call at least ${days} days before you need a ride. ModivCare is available 8 a.m. to 6 p.m. CT, Monday - Friday.`,
  es: `Llame al menos ${days} días antes de necesitar un viaje. ModivCare atiende de 8 a.m. a 6 p.m., hora del centro, de lunes a viernes.`,
});

/**
 * Inserts the plan name unchanged into both sentences, so it must be a name that needs no
 * translation or article. The template adds the final period and the leading asterisk, which marks
 * the text as a footnote; a name passed with its own period would end in two. Four footers are
 * made this way, each a separate object.
 */
const arrangesRidesFor = (plan: string) => ({
  en: `*ModivCare is an independent company that arranges rides for ${plan}.`,
  es: `*ModivCare es una compañía independiente que organiza los viajes para ${plan}.`,
});

/**
 * Shared by three keys, one of which, needAssistanceDesc, has no program prefix. Both languages
 * keep the English words “Ride Assist”, the same words that rideAssistEmbedText holds for each
 * language, so a change of that name has to be made in both places.
 */
const rideAssist = {
  en: 'Call Ride Assist if you have questions or need help with a ride you already scheduled.',
  es: 'Llame a Ride Assist si tiene preguntas o necesita ayuda con un viaje que ya programó.',
};

/**
 * Five programs share this checklist, but it doesn't sit at the same position in each: it is the
 * second paragraph for three of them, the first under mapdMoreInfoP1, and the only one under
 * pellumMoreInfo. Check the key's number before moving or reordering paragraphs.
 */
const haveReady = {
  en: 'Have your member ID card and the date, time, and address of your appointment ready when you call.',
  es: 'Cuando llame, tenga a mano su tarjeta de identificación de miembro y la fecha, la hora y la dirección de su cita.',
};

/**
 * Used by moreInfoP3, which carries no program prefix, and by dravennaMoreInfoP3. Both keys hold
 * the same object, so the emergency number and the statement about plan approval can't drift apart
 * between them.
 */
const emergencies = {
  en: 'If you need emergency transport, call 911. You do not need approval from your plan.',
  es: 'Si necesita transporte de emergencia, llame al 911. No necesita la aprobación de su plan.',
};

/** Rides to health care appointments, for each program that offers them. */
export const transportationGlobalTexts = {
  dentalCoverageAnnualMaximumDescription: {
    en: 'The most your plan pays for dental care in a year.',
    es: 'Lo máximo que su plan paga por la atención dental en un año.',
  },
  transportationAppbarTitle: { en: 'Transportation', es: 'Transporte' },
  transportationServicesTitle: { en: 'Transportation Services', es: 'Servicios de transporte' },
  extraHelpGettingARide: { en: 'Extra Help Getting a Ride', es: 'Ayuda adicional para conseguir un viaje' },
  scheduleARide: { en: 'Schedule a Ride', es: 'Programe un viaje' },
  transportationDisclaimer: {
    en: 'Transportation services depend on your plan.',
    es: 'Los servicios de transporte dependen de su plan.',
  },
  schedulingOptions: { en: 'Scheduling Options', es: 'Opciones para programar' },
  labelTty: { en: 'TTY' },
  needAssistance: { en: 'Need Assistance?', es: '¿Necesita ayuda?' },
  downloadTheModivcareApp: { en: 'Download the ModivCare App', es: 'Descargar la aplicación de ModivCare' },
  modivcare: { en: 'ModivCare', es: 'ModivCare' },
  modivcareApp247: {
    en: 'Schedule a ride 24/7 with the ModivCare app.',
    es: 'Programe un viaje las 24 horas, los 7 días de la semana, con la aplicación de ModivCare.',
  },
  emptyText: { en: '' },
  modivcarePhoneTitle: { en: 'Call ModivCare', es: 'Llamar a ModivCare' },
  errorLoadingBenefits: {
    en: 'We’re having trouble loading your benefits',
    es: 'Estamos experimentando dificultades para cargar sus beneficios',
  },
  errorServerIssues: {
    en: 'This can be caused by an issue with our servers. Try again in a few minutes.',
    es: 'Esto puede deberse a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
  },
  memberServicesEmbedText: { en: 'Member Services', es: 'servicio para miembros' },
  memberHandbookEmbedText: { en: 'member handbook', es: 'manual para miembros' },
  rideAssistEmbedText: { en: 'Ride Assist', es: 'Ride Assist' },
  noteEmbedText: { en: 'Note:', es: 'Nota:' },
  ttyEmbedText: { en: 'TTY: 711' },
  phoneEmbedText: { en: '1-888-555-0121' },
  dualtraMainContentDesc: ridesThroughPartner,
  dualtraModivcarePhoneDesc: daysAhead(3),
  dualtraNeedAssistanceDesc: rideAssist,
  moreInfoP1: {
    en: 'Please note that drivers can transport multiple members on the same ride. This should not add any more than 45 minutes to your travel time.',
    es: 'Tenga en cuenta que los conductores pueden llevar a varios miembros en el mismo viaje. Esto no debería agregar más de 45 minutos a su tiempo de viaje.',
  },
  dualtraMoreInfoP2: haveReady,
  moreInfoP3: emergencies,
  calvessaMainContentDesc: ridesThroughPartner,
  pellumMainContentDesc: ridesThroughPartner,
  pellumExtraContentDesc: {
    en: 'Medicaid may also cover rides that your plan does not.',
    es: 'Medicaid también puede cubrir viajes que su plan no cubre.',
  },
  pellumNemtPhoneDesc: {
    en: 'Call at least 2 days before you need a ride.',
    es: 'Llame al menos 2 días antes de necesitar un viaje.',
  },
  pellumNemtTitle: {
    en: 'Non-Emergency Medical Transportation',
    es: 'Transporte médico que no es de emergencia',
  },
  pellumModivcarePhoneDesc: daysAhead(2),
  pellumModivcarePhoneAddDesc1: {
    en: 'You can ask for a ride for yourself or your child.',
    es: 'Puede solicitar un viaje para usted o para su hijo.',
  },
  pellumModivcarePhoneAddDesc2: {
    en: 'An adult must ride along with a child.',
    es: 'Un adulto debe acompañar al niño durante el viaje.',
  },
  pellumNeedAssistanceDesc: rideAssist,
  pellumMoreInfo: haveReady,
  pellumFooter: arrangesRidesFor('Pellum'),
  pellumKidsFooter: arrangesRidesFor('Pellum Kids'),
  pellumKidsExtraContentDesc: {
    en: 'Medicaid may also cover rides for children that your plan does not.',
    es: 'Medicaid también puede cubrir viajes para niños que su plan no cubre.',
  },
  chipMainContentDesc: ridesThroughPartner,
  chipModivcarePhoneDesc: daysAhead(2),
  chipMoreInfoP2: haveReady,
  keswinTitle: { en: 'Keswin Case Management' },
  keswinPellumChipBodyP1: {
    en: 'Case managers are available 8 a.m. to 5 p.m. CT, Monday - Friday, at 1-888-555-0122.',
  },
  keswinPellumChipBodyP2: { en: 'For help outside these hours, call 1-888-555-0123.' },
  velorinqzServiceCoordination: { en: 'VelorinQZ Service Coordination' },
  zorvathMedvadozAustomerService: { en: 'Zorvath Medicaid Customer Service' },
  keswinCustomerServicePhone: { en: '1-888-555-0124' },
  keswinPellumChipPhone: { en: '1-888-555-0122' },
  keswinPellumKidsPhone: { en: '1-888-555-0125' },
  dravennaMainContentDesc: ridesThroughPartner,
  dravennaFooter: arrangesRidesFor('Dravenna'),
  dravennaModivcarePhoneDesc: daysAhead(3),
  needAssistanceDesc: rideAssist,
  dravennaMoreInfoP2: haveReady,
  dravennaMoreInfoP3: emergencies,
  mapdMainContentDesc: ridesThroughPartner,
  mapdModivcarePhoneDesc: daysAhead(3),
  mapdMemberServices: {
    en: 'Call Member Services for other questions about transportation services.',
    es: 'Llame al servicio para miembros si tiene otras preguntas sobre los servicios de transporte.',
  },
  mapdFooter: arrangesRidesFor('Velorin Medicare Advantage'),
  mapdMoreInfoP1: haveReady,
  mapdMoreInfoP2: {
    en: 'See the Transportation brochure for more information.',
    es: 'Consulte el folleto de transporte para obtener más información.',
  },
  transportationBrochureEmbedText: { en: 'Transportation brochure', es: 'folleto de transporte' },
  faqEmbedText: { en: 'frequently asked questions', es: 'preguntas frecuentes' },
} satisfies TextTree;
