import type { TextTree } from '../texts';

export const contactUsTexts = {
  contactUs: {
    title: { en: 'Contact Us', es: 'Contáctenos' },
    liveChat: {
      title: { en: 'Start a Live Chat', es: 'Iniciar un chat en vivo' },
      message: {
        en: 'Have a question about your plan or benefits? Chat with us online.',
        es: '¿Tiene una pregunta sobre su plan o sus beneficios? Chatee con nosotros en línea.',
      },
    },
    onlineHeading: { en: 'Chat with Us Online', es: 'Chatee con nosotros en línea' },
    phoneHeading: { en: 'Contact Us by Phone', es: 'Llámenos por teléfono' },
    moreInfo: {
      title: { en: "Don't see what you are looking for?", es: '¿No encuentra lo que busca?' },
      message: {
        en: 'You can always find our numbers on the back of your member ID card.',
        es: 'Siempre puede encontrar nuestros números en el reverso de su tarjeta de identificación de miembro.',
      },
    },
    error: {
      en: 'There was a problem loading this information. Please try again later.',
      es: 'Hubo un problema al cargar esta información. Inténtelo de nuevo más tarde.',
    },
    // The keys match the phone number labels in the plan's contact list.
    contacts: {
      benefit_value_advisor: { en: 'Benefits Value Advisor', es: 'Asesor de beneficios' },
      customer_service: { en: 'Customer Service', es: 'Servicio al cliente' },
      dental_service: { en: 'Dental Services', es: 'Servicios dentales' },
      health_advocate: { en: 'Health Advocate', es: 'Asesor de salud' },
      nurse_line: { en: '24/7 Bilingual Nurseline', es: 'Línea de enfermería bilingüe 24/7' },
      pharmacy_number: { en: 'Prescription Drug Services', es: 'Servicios de medicamentos con receta' },
      technical_support: { en: 'Technical Help', es: 'Ayuda técnica' },
    },
  },
} satisfies TextTree;
