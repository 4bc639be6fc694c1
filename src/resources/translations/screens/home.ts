import type { TextTree } from '../texts';

/** The home dashboard and the paperless offer that it shows after sign-in. */
export const homeTexts = {
  home: {
    title: { en: 'Home', es: 'Inicio' },
    hello: { en: 'Hello, {{name}}!', es: '¡Hola, {{name}}!' },
    helloWithoutName: { en: 'Hello!', es: '¡Hola!' },
    messages: { en: 'Messages', es: 'Mensajes' },
    liveChat: { en: 'Live Chat', es: 'Chat en vivo' },
    viewIdCard: { en: 'View ID Card', es: 'Ver tarjeta de identificación' },
    makePayment: { en: 'Make Payment', es: 'Hacer un pago' },
    recent_claims: { en: 'Recent Claims', es: 'Reclamaciones recientes' },
    seeAll: { en: 'Go to All', es: 'Ver todo' },
    preAuth: { en: 'Prior Authorizations & Referrals', es: 'Autorizaciones previas y órdenes médicas' },
    recentClinicalReviews: { en: 'Recent Clinical Reviews', es: 'Revisiones clínicas recientes' },
    searchPlaceholder: { en: 'Search', es: 'Buscar' },
    availableBalance: { en: 'Available Balance', es: 'Saldo disponible' },
    paymentPortalTitle: { en: 'Payment Portal', es: 'Portal de pagos' },
    footerLinks: {
      learnToLive: {
        title: { en: 'Learn To Live', es: 'Aprenda a vivir' },
        description: {
          en: 'Learn to Live is an online resource that can help with mental health concerns.',
          es: 'Un recurso en línea que puede ayudarle a cuidar su salud mental.',
        },
      },
      mdLive: {
        title: { en: 'MDLive', es: 'MDLive' },
        description: {
          en: 'Talk to a doctor or therapist by phone or video, day or night.',
          es: 'Hable con un médico o terapeuta por teléfono o video, de día o de noche.',
        },
      },
      medicalGroup: {
        title: { en: 'Medical Group', es: 'Grupo médico' },
        description: {
          en: 'Your first stop for non-emergency medical care, preventative care, and referrals.',
          es: 'Su primera opción para la atención médica que no es de emergencia, la atención preventiva y las órdenes médicas.',
        },
      },
      pcp: {
        title: { en: 'Primary Care Provider', es: 'Médico de cabecera' },
        description: {
          en: 'Your first stop for non-emergency medical care, preventative care, and referrals.',
          es: 'Su primera opción para la atención médica que no es de emergencia, la atención preventiva y las órdenes médicas.',
        },
      },
      fennory: {
        title: { en: 'Fennory®', es: 'Fennory®' },
        description: {
          en: 'Wellness resources and support to help you reach your personal wellness goals.',
          es: 'Recursos de bienestar y apoyo para ayudarle a alcanzar sus metas personales de bienestar.',
        },
      },
      prescriptionCoverage: {
        title: { en: 'Prescription Coverage', es: 'Cobertura de medicamentos con receta' },
        description: {
          en: 'Your prescription coverage is provided by a separate pharmacy benefits manager. Contact them for more information.',
          es: 'Otro administrador de beneficios de farmacia se encarga de su cobertura de medicamentos con receta. Comuníquese con él para obtener más información.',
        },
      },
      myKovrell: {
        title: { en: 'My Kovrell', es: 'My Kovrell' },
        description: {
          en: 'Tap here to visit the My Kovrell website homepage.',
          es: 'Toque aquí para visitar la página principal del sitio web de My Kovrell.',
        },
      },
      eap: {
        title: { en: 'Employee Assistance Program', es: 'Programa de Asistencia para empleados' },
        description: {
          en: "Get expert assistance to help you deal with life's challenges",
          es: 'Reciba ayuda de expertos para afrontar los desafíos de la vida',
        },
      },
      myHealthHistory: {
        title: { en: 'My Health History', es: 'Mi historial de salud' },
        description: {
          en: 'Get detailed information into your health history and stay on top of your well-being',
          es: 'Consulte información detallada de su historial de salud y cuide su bienestar',
        },
      },
    },
    section: {
      claimsErrorTitle: {
        en: "We're having trouble loading your Claims",
        es: 'Estamos experimentando dificultades para cargar sus reclamaciones',
      },
      priorAuthReferralErrorTitle: {
        en: "We're having trouble loading your prior authorizations & referrals",
        es: 'Estamos experimentando dificultades para cargar sus autorizaciones previas y órdenes médicas',
      },
      spendingErrorTitle: {
        en: "We're having trouble loading your Spending",
        es: 'Estamos experimentando dificultades para cargar sus gastos',
      },
      tryAgainInFewMinutes: {
        en: 'Try again in a few minutes.',
        es: 'Inténtelo de nuevo en unos minutos.',
      },
      tryAgain: { en: 'Try Again', es: 'Intentar de nuevo' },
    },
    spending: {
      title: { en: 'My Spending', es: 'Mis gastos' },
      // Spanish puts these after the heading ("Deducible médico por familia").
      family: { en: 'Family', es: 'por familia' },
      individual: { en: 'Individual', es: 'por persona' },
    },
    spendingAccounts: {
      fsa: { en: 'Flexible Spending Account', es: 'Cuenta de gastos flexibles' },
      hca: { en: 'Health Care Account', es: 'Cuenta de atención médica' },
      hsa: { en: 'Health Savings Account', es: 'Cuenta de ahorros para la salud' },
      hra: { en: 'Health Reimbursement Arrangement', es: 'Acuerdo de reembolso de gastos médicos' },
    },
  },
  paperlessEnrollmentPopUp: {
    heading: { en: 'Go Paperless', es: 'Elegir envío electrónico' },
    subheading: {
      en: 'Opt in to get important updates by email. ',
      es: 'Acepte recibir avisos importantes por correo electrónico. ',
    },
    subheading2: {
      en: 'Occasionally, you may still receive information in the mail that we are required to send such as:',
      es: 'Es posible que aún reciba por correo postal cierta información que debemos enviarle, por ejemplo:',
    },
    bullet1: { en: '•\tRenewal Packages', es: '•\tPaquetes de renovación' },
    bullet2: { en: '•\tBenefit Information', es: '•\tInformación sobre beneficios' },
    email: { en: 'Your current email is:', es: 'Su correo electrónico actual es:' },
    later: { en: 'Not Now', es: 'Ahora no' },
    enrollingNow: { en: 'Enrolling Now', es: 'Activando el envío electrónico' },
  },
  paperlessConfirmation: {
    title: {
      en: 'Your account is now paperless.',
      es: 'Su cuenta ahora usa el envío electrónico.',
    },
    message: {
      en: 'You can always update your notification preferences and contact information in the preferences area of your settings.',
      es: 'Puede cambiar en cualquier momento sus preferencias de notificación y su información de contacto en la sección de preferencias de su configuración.',
    },
    buttonTitle: { en: 'Go To Preferences', es: 'Ir a preferencias' },
  },
} satisfies TextTree;
