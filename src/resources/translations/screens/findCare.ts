import type { TextTree } from '../texts';

const virtualCareDisclaimer = (company: string) => ({
  en: `*${company} is an independent company that has contracted with Velorin of {{fullState}} to provide virtual medical care for members with coverage through Velorin{{state}}.`,
  es: `*${company} es una compañía independiente que tiene un contrato con Velorin of {{fullState}} para brindar atención médica virtual a los miembros con cobertura de Velorin{{state}}.`,
});

const sameAsCard = (text: string) => {
  const nested = `$t(screens.findCare.cards.${text})`;
  return { en: nested, es: nested };
};

/** The find-care tab: one card for each service through which a member gets care. */
export const findCareTexts = {
  findCare: {
    title: { en: 'Find Care In-Network', es: 'Buscar atención en la red' },
    errorHeading: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'Find Care options'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'opciones de atención médica'})",
    },
    errorDescription: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    couldNotOpen: {
      en: 'Your device could not open this service.',
      es: 'Su dispositivo no pudo abrir este servicio.',
    },
    findCareThatYouNeed: {
      en: 'Find the in-network care that you need',
      es: 'Encuentre en la red la atención que necesita',
    },
    findCareDescription: {
      en: 'Use these tools to find providers, estimate costs, and get care.',
      es: 'Use estas herramientas para buscar proveedores, calcular costos y recibir atención.',
    },
    locarra: sameAsCard('locarra.heading'),
    locarraDescription: sameAsCard('locarra.text'),
    launchLocarra: sameAsCard('locarra.linkText'),
    bilingualNurseline247: sameAsCard('nurseline.heading'),
    nurseLineDescription: sameAsCard('nurseline.text'),
    speakToANurseNow: sameAsCard('nurseline.note'),
    mdliveTrademark: sameAsCard('MDLive.heading'),
    launchMdLive: sameAsCard('MDLive.linkText'),
    doctorOnDemandTitle: sameAsCard('drOnDemand.heading'),
    drOnDemandText: sameAsCard('drOnDemand.text'),
    getStartedWithDoctorOnDemand: sameAsCard('drOnDemand.linkText'),
    teladocTitle: sameAsCard('virtualCare.heading'),
    telemedicineDescription: sameAsCard('virtualCare.text'),
    getStartedWithTeladoc: sameAsCard('virtualCare.linkText'),
    findDentalTitle: sameAsCard('dentalCare.heading'),
    findDentalDescription: sameAsCard('dentalCare.text'),
    findDentalLink: sameAsCard('dentalCare.linkText'),
    vpcTitle: sameAsCard('virtualPrimaryCare.heading'),
    vpcDescription: sameAsCard('virtualPrimaryCare.text'),
    vpcLink: sameAsCard('virtualPrimaryCare.linkText'),
    cards: {
      locarra: {
        heading: { en: 'Locarra®', es: 'Locarra®' },
        text: {
          en: 'Search for doctors and hospitals in your plan network and estimate costs for a medical service.',
          es: 'Busque médicos y hospitales en la red de su plan y calcule el costo de un servicio médico.',
        },
        linkText: { en: 'Launch Locarra', es: 'Abrir Locarra' },
      },
      medicareSelectHospital: {
        heading: {
          en: 'Medicare Select Hospital Network',
          es: 'Red de hospitales de Medicare Select',
        },
        linkText: {
          en: 'View Medicare Select Network Hospitals',
          es: 'Ver los hospitales de la red de Medicare Select',
        },
      },
      nurseline: {
        heading: {
          en: '24/7 Bilingual Nurseline',
          es: 'Línea de enfermería bilingüe 24/7',
        },
        text: {
          en: 'Registered nurses can help understand symptoms and advise on next steps for care 24/7 at no additional cost.',
          es: 'Enfermeros titulados pueden ayudarle a entender sus síntomas y orientarle sobre qué hacer, las 24 horas, los 7 días de la semana y sin costo adicional.',
        },
        note: { en: 'Speak to a Nurse Now', es: 'Hable con un enfermero ahora' },
        // A placeholder number: the screen shows the one from the member's find-care options.
        linkText: { en: '800-555-0142', es: '800-555-0142' },
      },
      MDLive: {
        heading: { en: 'MDLive®', es: 'MDLive®' },
        text: {
          en: 'Utilize your telemedicine visits so you can see a provider from the comfort of your home.',
          es: 'Aproveche sus consultas de telemedicina para ver a un proveedor desde la comodidad de su casa.',
        },
        linkText: { en: 'Launch MDLive', es: 'Abrir MDLive' },
        disclaimer: virtualCareDisclaimer('MDLive'),
      },
      drOnDemand: {
        heading: { en: 'Doctor on Demand®', es: 'Doctor on Demand®' },
        text: {
          en: 'Speak to a doctor immediately or schedule an appointment based on your availability.',
          es: 'Hable con un médico de inmediato o programe una cita según su disponibilidad.',
        },
        linkText: {
          en: 'Get started with Doctor on Demand',
          es: 'Comenzar con Doctor on Demand',
        },
        disclaimer: virtualCareDisclaimer('Doctor on Demand'),
      },
      virtualCare: {
        heading: { en: 'Teladoc®', es: 'Teladoc®' },
        text: {
          en: 'Utilize your telemedicine visits so you can see a provider from the comfort of home.',
          es: 'Aproveche sus consultas de telemedicina para ver a un proveedor desde la comodidad de su casa.',
        },
        linkText: { en: 'Get started with Teladoc', es: 'Comenzar con Teladoc' },
        disclaimer: virtualCareDisclaimer('Teladoc'),
      },
      dentalCare: {
        heading: { en: 'Dental Care', es: 'Atención dental' },
        text: {
          en: 'Search for dentists to schedule a checkup, cleaning and more.',
          es: 'Busque dentistas para programar una revisión, una limpieza y más.',
        },
        linkText: { en: 'Find a dentist', es: 'Buscar un dentista' },
      },
      virtualPrimaryCare: {
        heading: { en: 'Virtual Primary Care', es: 'Atención primaria virtual' },
        text: {
          en: 'Talk to a Teladoc® doctor or therapist through phone or video (or chat for dermatology).',
          es: 'Hable con un médico o terapeuta de Teladoc® por teléfono o video (o por chat para dermatología).',
        },
        linkText: { en: 'Take me to the Teladoc App', es: 'Ir a la aplicación de Teladoc' },
        disclaimer: virtualCareDisclaimer('Teladoc'),
      },
    },
  },
} satisfies TextTree;
