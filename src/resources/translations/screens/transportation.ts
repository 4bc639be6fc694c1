import type { TextTree } from '../texts';

/** An empty string hides that part of the section. */
const none = { en: '', es: '' };

/** Numbers and names that are the same in both languages. */
const alike = (text: string) => ({ en: text, es: text });

/** The relay service for members who are deaf or hard of hearing. It is shown, never dialed. */
const relay = alike('711');

/** Defaults for every plan type; each overrides the fields that apply to it. */
const planType = {
  callNEMTTitle: none,
  callNEMTBody: none,
  callNEMTPhoneNumber: none,
  callNEMTPhoneNumberTTYTDD: none,
  memberAssistBody: none,
  extraHelpGettingRideTitle: none,
  extraHelpGettingRideBody: none,
  moreInfoLinkUrl: none,
  bottomDisclaimer: none,
  moreInfoBody: none,
  rideAssistPhoneTTYTDD: none,
  rideAssistPhone: none,
  rideAssistBody: {
    en: 'Call Ride Assist if you have questions or need help with a ride you already scheduled.',
    es: 'Llame a Ride Assist si tiene preguntas o necesita ayuda con un viaje que ya programó.',
  },
  callModivPhoneBody: none,
  callModivePhoneNumber: none,
  callModivePhoneNumberTTYTDD: relay,
  callModivSchedule: none,
  transportationBody: none,
  scheduleRideBody: none,
};

const arrangedByPartner = {
  en: 'Your transportation needs are supplied through our partner, ModivCare*.',
  es: 'Nuestro socio, ModivCare*, se encarga de sus necesidades de transporte.',
};

const sharedRidesAndEmergencies = {
  en: 'Please note that drivers can transport multiple members on the same ride. This should not add any more than 45 minutes to your travel time. If you need emergency transport, call 911. You do not need approval from your plan.',
  es: 'Tenga en cuenta que los conductores pueden llevar a varios miembros en el mismo viaje. Esto no debería agregar más de 45 minutos a su tiempo de viaje. Si necesita transporte de emergencia, llame al 911. No necesita la aprobación de su plan.',
};

const whatToHaveReady = {
  en: 'Have your member ID card and the date, time, and address of your appointment ready when you call. In an emergency, call 911.',
  es: 'Cuando llame, tenga a mano su tarjeta de identificación de miembro y la fecha, la hora y la dirección de su cita. En caso de emergencia, llame al 911.',
};

const timeZones = { CT: 'hora del centro', MT: 'hora de la montaña' };

const daysAhead = (days: number, zone: keyof typeof timeZones) => ({
  en: `Call at least ${days} days before you need a ride. ModivCare is available 8 a.m. to 6 p.m. ${zone}, Monday - Friday.`,
  es: `Llame al menos ${days} días antes de necesitar un viaje. ModivCare atiende de 8 a.m. a 6 p.m., ${timeZones[zone]}, de lunes a viernes.`,
});

const arrangesRidesFor = (plan: string) => ({
  en: `*ModivCare is an independent company that arranges rides for ${plan}.`,
  es: `*ModivCare es una compañía independiente que organiza los viajes para ${plan}.`,
});

const memberServices = {
  en: 'Call Member Services for other questions about transportation services or what your plan covers.',
  es: 'Llame al servicio para miembros si tiene otras preguntas sobre los servicios de transporte o sobre lo que cubre su plan.',
};

const brochure = (plan: string, document: string) => ({
  moreInfoLinkUrl: {
    en: `https://www.${plan}.example/pdf/${document}.pdf`,
    es: `https://es.${plan}.example/pdf/${document}.pdf`,
  },
  moreInfoLinkBeginning: { en: 'See the ', es: 'Consulte el ' },
  moreInfoLinkTitle: { en: 'Transportation brochure', es: 'folleto de transporte' },
  moreInfoLinkEnd: { en: 'for more information.', es: 'para obtener más información.' },
});

const medicareAdvantage = (
  plan: string,
  zone: keyof typeof timeZones,
  phones: { booking: string; rideAssist: string; memberServices: string },
) => ({
  ...planType,
  memberAssistBody: memberServices,
  bottomDisclaimer: arrangesRidesFor(plan),
  moreInfoBody: sharedRidesAndEmergencies,
  rideAssistPhone: alike(phones.rideAssist),
  callModivePhoneNumber: alike(phones.booking),
  callModivSchedule: daysAhead(3, zone),
  transportationBody: {
    en: `Your ${plan} plan covers medically necessary rides to and from your health care visits.`,
    es: `Su plan de ${plan} cubre los viajes médicamente necesarios de ida y vuelta a sus consultas médicas.`,
  },
  scheduleRideBody: arrangedByPartner,
  memberAssistPhone: alike(phones.memberServices),
  memberAssistPhoneTTYTDD: relay,
  moreInfoLinkURL: none,
});

const pellum = (phones: { nemt: string; booking: string; rideAssist: string }, document: string) => ({
  ...planType,
  callNEMTTitle: { en: 'Call NEMT', es: 'Llame a NEMT' },
  callNEMTBody: {
    en: 'Call at least 2 days before you need a ride.',
    es: 'Llame al menos 2 días antes de necesitar un viaje.',
  },
  callNEMTPhoneNumber: alike(phones.nemt),
  callNEMTPhoneNumberTTYTDD: relay,
  extraHelpGettingRideTitle: {
    en: 'Extra Help Getting a Ride',
    es: 'Ayuda adicional para conseguir un viaje',
  },
  extraHelpGettingRideBody: {
    en: 'If NEMT cannot help you, you may be able to get a ride through the value-added services of your plan.',
    es: 'Si NEMT no puede ayudarle, es posible que consiga un viaje a través de los servicios de valor agregado de su plan.',
  },
  ...brochure('velorin-qz', document),
  bottomDisclaimer: arrangesRidesFor('Velorin of Zorvath'),
  rideAssistPhoneTTYTDD: relay,
  rideAssistPhone: alike(phones.rideAssist),
  callModivPhoneBody: whatToHaveReady,
  callModivePhoneNumber: alike(phones.booking),
  callModivSchedule: daysAhead(2, 'CT'),
  transportationBody: {
    en: 'Non-emergency medical transportation (NEMT) gives you rides to and from your health care visits and the pharmacy. Call NEMT from 8 a.m. to 5 p.m. CT to schedule a ride. Rides are available 24 hours a day, 7 days a week.',
    es: 'El transporte médico que no es de emergencia (NEMT, por sus siglas en inglés) le ofrece viajes de ida y vuelta a sus consultas médicas y a la farmacia. Llame a NEMT de 8 a.m. a 5 p.m., hora del centro, para programar un viaje. Hay viajes disponibles las 24 horas del día, los 7 días de la semana.',
  },
});

/**
 * How to get a ride, for each type of transportation benefit. The phone numbers and URLs are placeholders
 * until the regions supply theirs.
 */
export const transportationTexts = {
  transportationCoverage: {
    callModivCare: { en: 'Call ModivCare', es: 'Llame a ModivCare' },
    modivCare: alike('ModivCare'),
    needAssistance: { en: 'Need Assistance?', es: '¿Necesita ayuda?' },
    downloadModivCareApp: {
      en: 'Download the ModivCare App',
      es: 'Descargue la aplicación de ModivCare',
    },
    scheduleARide: { en: 'Schedule a Ride', es: 'Programe un viaje' },
    schedulingOptions: { en: 'Scheduling Options', es: 'Opciones para programar' },
    transportationServices: { en: 'Transportation Services', es: 'Servicios de transporte' },
    takeMeToApp: { en: 'Take me to the app', es: 'Ir a la aplicación' },
    useTheApp: {
      en: 'Use this app for all your ride needs. You can access the ModivCare App 24/7.',
      es: 'Use esta aplicación para todos sus viajes. Puede usar la aplicación de ModivCare las 24 horas, los 7 días de la semana.',
    },
    planTypes: {
      CALVESSA: {
        ...planType,
        bottomDisclaimer: arrangesRidesFor('Velorin of Varnholm'),
        moreInfoBody: sharedRidesAndEmergencies,
        rideAssistPhoneTTYTDD: relay,
        rideAssistPhone: alike('1-800-555-0112'),
        callModivePhoneNumber: alike('1-800-555-0111'),
        callModivSchedule: {
          en: 'Call at least 3 days before you need a ride, 8 a.m. to 6 p.m. CT, Monday - Friday.',
          es: 'Llame al menos 3 días antes de necesitar un viaje, de 8 a.m. a 6 p.m., hora del centro, de lunes a viernes.',
        },
        transportationBody: {
          en: 'You can get free rides to and from the doctor, a health care facility, a pharmacy, a Calvessa event, and a Mirrabel Neighborhood Center.',
          es: 'Puede obtener viajes gratis de ida y vuelta al médico, a un centro de atención médica, a una farmacia, a un evento de Calvessa y a un Mirrabel Neighborhood Center.',
        },
        scheduleRideBody: arrangedByPartner,
        moreInfoLinkURL: none,
      },
      'QV-DUALTRA': {
        ...planType,
        memberAssistBody: memberServices,
        bottomDisclaimer: arrangesRidesFor('Velorin of Varnholm'),
        moreInfoBody: sharedRidesAndEmergencies,
        rideAssistPhone: alike('1-800-555-0114'),
        callModivePhoneNumber: alike('1-800-555-0113'),
        callModivSchedule: daysAhead(3, 'CT'),
        transportationBody: {
          en: 'Your Dualtra plan covers rides to and from your health care visits and the pharmacy.',
          es: 'Su plan Dualtra cubre los viajes de ida y vuelta a sus consultas médicas y a la farmacia.',
        },
        scheduleRideBody: arrangedByPartner,
        memberAssistPhone: alike('1-800-555-0115'),
        memberAssistPhoneTTYTDD: relay,
        callModivePhoneBody: whatToHaveReady,
      },
      'QX-MC': {
        ...planType,
        moreInfoLinkUrl: {
          en: 'https://www.velorin-qx.example/pdf/transportation-faq.pdf',
          es: 'https://es.velorin-qx.example/pdf/transportation-faq.pdf',
        },
        bottomDisclaimer: {
          en: '*Transportation services are administered by ModivCare Solutions, LLC.',
          es: '*ModivCare Solutions, LLC administra los servicios de transporte.',
        },
        rideAssistPhoneTTYTDD: relay,
        rideAssistPhone: alike('1-800-555-0117'),
        callModivePhoneNumber: alike('1-800-555-0116'),
        callModivSchedule: {
          en: 'Call at least 3 days before you need a ride. ModivCare is available 8 a.m. to 5 p.m. MT, Monday - Friday, and is closed on holidays and weekends.',
          es: 'Llame al menos 3 días antes de necesitar un viaje. ModivCare atiende de 8 a.m. a 5 p.m., hora de la montaña, de lunes a viernes, y cierra los días feriados y los fines de semana.',
        },
        transportationBody: {
          en: 'Your plan covers rides to and from your health care visits.',
          es: 'Su plan cubre los viajes de ida y vuelta a sus consultas médicas.',
        },
        moreInfoLinkBeginning: {
          en: 'Please note that drivers can transport multiple members on the same ride. This should not add any more than 45 minutes to your travel time. See the ',
          es: 'Tenga en cuenta que los conductores pueden llevar a varios miembros en el mismo viaje. Esto no debería agregar más de 45 minutos a su tiempo de viaje. Consulte las ',
        },
        moreInfoLinkTitle: { en: 'FAQs', es: 'preguntas frecuentes' },
        moreInfoLinkEnd: { en: 'for more information.', es: 'para obtener más información.' },
        moreInfoLinkURL: none,
      },
      'QZ-CHIP': {
        ...planType,
        ...brochure('velorin-qz', 'chip-transportation'),
        bottomDisclaimer: arrangesRidesFor('Velorin of Zorvath'),
        rideAssistPhoneTTYTDD: relay,
        rideAssistPhone: alike('1-800-555-0119'),
        callModivPhoneBody: whatToHaveReady,
        callModivePhoneNumber: alike('1-800-555-0118'),
        callModivSchedule: daysAhead(3, 'CT'),
        transportationBody: {
          en: 'Your plan covers rides to and from your health care visits.',
          es: 'Su plan cubre los viajes de ida y vuelta a sus consultas médicas.',
        },
      },
      'QV-MAPD': medicareAdvantage('Velorin of Varnholm', 'CT', {
        booking: '1-800-555-0121',
        rideAssist: '1-800-555-0122',
        memberServices: '1-800-555-0123',
      }),
      'QW-MAPD': medicareAdvantage('Velorin of Wessary', 'MT', {
        booking: '1-800-555-0124',
        rideAssist: '1-800-555-0125',
        memberServices: '1-800-555-0126',
      }),
      'QX-MAPD': medicareAdvantage('Velorin of Xandrel', 'MT', {
        booking: '1-800-555-0127',
        rideAssist: '1-800-555-0128',
        memberServices: '1-800-555-0129',
      }),
      'QY-MAPD': medicareAdvantage('Velorin of Ystera', 'CT', {
        booking: '1-800-555-0131',
        rideAssist: '1-800-555-0132',
        memberServices: '1-800-555-0133',
      }),
      'QZ-MAPD': medicareAdvantage('Velorin of Zorvath', 'CT', {
        booking: '1-800-555-0134',
        rideAssist: '1-800-555-0135',
        memberServices: '1-800-555-0136',
      }),
      'QZ-PELLUM': pellum(
        { nemt: '1-800-555-0141', booking: '1-800-555-0143', rideAssist: '1-800-555-0144' },
        'pellum-transportation',
      ),
      'QZ-PELLUM-KIDS': pellum(
        { nemt: '1-800-555-0141', booking: '1-800-555-0145', rideAssist: '1-800-555-0146' },
        'pellum-kids-transportation',
      ),
    },
  },
} satisfies TextTree;
