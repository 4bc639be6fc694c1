import type { TextTree } from '../texts';

const restrictedTerms =
  'Sys, Log, Tso, Pas, New, Net, Ros, Sign, Vtam, Demo, Asdf, Basic, Focus, Cadam, Valid, Game, Appl, Qwer, Quillon, Velorin';

const tryAgainInMinutes = {
  en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
  es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
};

/** The account menu, the password and the member's preferences. Contact information has a file of its own. */
export const settingsTexts = {
  account: {
    title: { en: 'Account', es: 'Cuenta' },
    accountSettings: { en: 'Account Settings', es: 'Configuración de la cuenta' },
    passwordSettings: {
      currentPassword: { en: '* Current Password', es: '* Contraseña actual' },
      placeholderCurrPass: { en: 'Enter Current Password', es: 'Ingrese la contraseña actual' },
      newPassword: { en: '* New Password', es: '* Contraseña nueva' },
      placeholderNewPass: { en: 'Enter New Password', es: 'Ingrese la contraseña nueva' },
      requirements: { en: 'View Full Requirements', es: 'Ver todos los requisitos' },
      suggestLength: { en: '8-64 characters', es: 'De 8 a 64 caracteres' },
      suggestCase: { en: 'Upper and lowercase letters', es: 'Letras mayúsculas y minúsculas' },
      suggestNumeric: { en: 'At least 1 number', es: 'Al menos 1 número' },
      notSuggestRepeat: {
        en: 'More than 2 sequential or repeating characters like 123, ABC, CBA, 111, or AAA',
        es: 'Más de 2 caracteres consecutivos o repetidos, como 123, ABC, CBA, 111 o AAA',
      },
      notSuggestRepeat1: {
        en: 'More than 2 sequential or repeating characters like ',
        es: 'Más de 2 caracteres consecutivos o repetidos, como ',
      },
      notSuggestRepeat2: { en: '123, ABC, CBA, 111, or AAA', es: '123, ABC, CBA, 111 o AAA' },
      notSuggestNumeric: { en: 'More than 5 numbers in a row', es: 'Más de 5 números seguidos' },
      notSuggestRestrict: { en: 'Restricted terms:', es: 'Términos restringidos:' },
      notSuggestTerms: { en: restrictedTerms, es: restrictedTerms },
      notSuggestName: {
        en: 'Your first or last name, or username',
        es: 'Su nombre, su apellido o su nombre de usuario',
      },
      notSuggestPrevPass: {
        en: 'Your 3 previously used passwords',
        es: 'Las 3 últimas contraseñas que usó',
      },
      cannotBePreviousPassword: {
        en: 'Password cannot be one of your last 3 passwords',
        es: 'La contraseña no puede ser una de sus 3 últimas contraseñas',
      },
      ruleMet: { en: 'Met', es: 'Cumple' },
      ruleNotMet: { en: 'Not met', es: 'No cumple' },
      showPassword: { en: 'Show password', es: 'Mostrar la contraseña' },
      hidePassword: { en: 'Hide password', es: 'Ocultar la contraseña' },
      canHave: { en: 'Password must have', es: 'La contraseña debe tener' },
      cannotHave: { en: 'Password cannot have', es: 'La contraseña no puede tener' },
      dismissModal: { en: 'Dismiss', es: '$t(screens.general.dismiss)' },
      save: { en: 'Save', es: 'Guardar' },
      successBannerHeader: { en: 'You changed your password', es: 'Cambió su contraseña' },
      successBannerFooter: {
        en: 'Return to Account Settings',
        es: 'Volver a la configuración de la cuenta',
      },
      changingPasswordWarning: {
        en: 'Changing your mobile password will also change your password for Portavia™',
        es: 'Al cambiar su contraseña de la aplicación también cambiará su contraseña de Portavia™',
      },
      validationErrors: {
        sequential: {
          en: 'Password cannot contain repeating or sequential numbers or characters like 123, abc, CBA, 111 or AAA',
          es: 'La contraseña no puede tener números o caracteres repetidos o consecutivos, como 123, abc, CBA, 111 o AAA',
        },
        isNew: {
          en: 'Your password cannot be the same as an old password.',
          es: 'Su contraseña no puede ser igual a una anterior.',
        },
        commonTerms: {
          en: 'For your security, certain commonly used terms and abbreviations cannot be included in your password. Please try another password.',
          es: 'Por su seguridad, la contraseña no puede incluir ciertos términos y abreviaturas de uso común. Pruebe con otra contraseña.',
        },
        charactersNotAllowed: {
          en: 'Password can only contain the following special characters : ~!@#$%^&*(){}[]',
          es: 'La contraseña solo puede tener los siguientes caracteres especiales: ~!@#$%^&*(){}[]',
        },
        cannotContainOthers: {
          en: 'For your security, your password cannot contain your first or last name. Please try another password.',
          es: 'Por su seguridad, la contraseña no puede incluir su nombre ni su apellido. Pruebe con otra contraseña.',
        },
        currentPasswordInvalid: {
          en: 'The password you entered is incorrect.',
          es: 'La contraseña que ingresó es incorrecta.',
        },
      },
    },
    security: { en: 'Security', es: 'Seguridad' },
    helpAndSupport: { en: 'Help & Support', es: 'Ayuda y asistencia' },
    legalAndPolicies: { en: 'Legal & Policies', es: 'Avisos legales y políticas' },
    contactInformation: { en: 'Contact Information', es: 'Información de contacto' },
    planNotifications: { en: 'Plan Notifications', es: 'Notificaciones del plan' },
    languagePreferences: { en: 'Language Preferences', es: 'Preferencias de idioma' },
    demographicData: { en: 'Demographic Data', es: 'Datos demográficos' },
    changePassword: { en: 'Change Password', es: 'Cambiar contraseña' },
    leaveAppFeedback: { en: 'Leave App Feedback', es: 'Opinar sobre la aplicación' },
    contactUs: { en: 'Contact Us', es: 'Contáctenos' },
    legalAndPrivacy: { en: 'Legal & Privacy', es: 'Aviso legal y Declaración de privacidad' },
    mobileTermsOfUse: { en: 'Mobile Terms of Use', es: 'Términos de uso de la aplicación' },
    nonDiscriminationNotice: { en: 'Non-Discrimination Notice', es: 'Aviso de no discriminación' },
    varnholmCalvessa: { en: 'Calvessa', es: 'Calvessa' },
    importantMedicarePlanInformation: {
      en: 'Important Medicare Plan Information',
      es: 'Información importante sobre los planes de Medicare',
    },
    importantDualtraPlanInformation: {
      en: 'Important Dualtra Plan Information',
      es: 'Información importante sobre el plan Dualtra',
    },
    medicareSupplementInsurancePlan: {
      en: 'Medicare Supplement Insurance Plan',
      es: 'Plan de seguro suplementario de Medicare',
    },
    qxmcInformation: {
      en: 'Xandrel Mirelle Care Information',
      es: 'Información sobre Xandrel Mirelle Care',
    },
    qzMedicaidInformation: { en: 'Zorvath Medicaid Information', es: 'Información sobre Zorvath Medicaid' },
    logout: { en: 'Log out', es: 'Cerrar sesión' },
    marketingSalesOptIn: {
      en: 'Marketing & Sales Calls Opt-In',
      es: 'Aceptar llamadas de mercadeo y ventas',
    },
  },
  planNotifications: {
    save: { en: 'Save', es: 'Guardar' },
    title: { en: 'Plan Notifications', es: 'Notificaciones del plan' },
    headline: { en: 'Save paper, go paperless!', es: '¡Ahorre papel con el envío electrónico!' },
    description: {
      en: 'When you go paperless, you receive your plan materials online. You pick how you’re notified — via email, text, or both.',
      es: 'Con el envío electrónico, recibe los materiales de su plan en línea. Usted elige cómo le avisamos: por correo electrónico, por mensaje de texto o por ambos.',
    },
    optIn: {
      en: 'Opt-in to Paperless Notifications',
      es: 'Activar el envío electrónico',
    },
    selectPreferences: {
      en: 'Select Paperless Preferences',
      es: 'Elija sus preferencias de envío electrónico',
    },
    emailNotification: { en: 'Email Notification', es: 'Notificación por correo electrónico' },
    textMessage: { en: 'Text Message', es: 'Mensaje de texto' },
    policyDocuments: {
      title: {
        en: 'Policy Information & Plan Documents',
        es: 'Información de la póliza y documentos del plan',
      },
      description: {
        en: 'Documents and notices related to your health plan and things we’re required to send by law.',
        es: 'Documentos y avisos sobre su plan de salud y lo que la ley nos exige enviarle.',
      },
    },
    healthAndWellBeing: {
      title: { en: 'Health Care Resources', es: 'Recursos de atención médica' },
      description: {
        en: 'Care program information and wellness programs from our clinicians, vendors, or your provider.',
        es: 'Información sobre programas de atención y de bienestar de nuestro personal clínico, de nuestras empresas asociadas o de su proveedor.',
      },
    },
    memberFeedback: {
      title: { en: 'Member Feedback', es: 'Opiniones de los miembros' },
      description: {
        en: 'Do you have questions, comments or feedback? We want to hear from you! Opt in to receive member surveys.',
        es: '¿Tiene preguntas, comentarios o sugerencias? ¡Queremos saber de usted! Acepte recibir encuestas para miembros.',
      },
    },
    footer: {
      title: {
        en: 'Still want plans by mail?',
        es: '¿Prefiere seguir recibiendo los documentos por correo postal?',
      },
      description: {
        en: 'You can choose to get your documents by mail at any time without penalty. Uncheck the email and text message boxes, or call the customer service number on your member ID card.',
        es: 'Puede elegir recibir sus documentos por correo postal en cualquier momento y sin penalización. Desmarque las casillas de correo electrónico y mensaje de texto, o llame al número de servicio al cliente que aparece en su tarjeta de identificación de miembro.',
      },
      note: {
        en: 'Note: Some plan documents are only sent to the policy holder.',
        es: 'Nota: Algunos documentos del plan se envían solamente al titular de la póliza.',
      },
    },
    troubleLoadingPreferences: {
      en: "We're having trouble loading your plan notifications",
      es: 'Estamos experimentando dificultades para cargar las notificaciones de su plan',
    },
    errorDescription: tryAgainInMinutes,
  },
  demographicData: {
    title: { en: 'Demographic Data', es: 'Datos demográficos' },
    indianOrNative: {
      en: 'American Indian or Alaskan Native',
      es: 'Indígena de las Américas o nativa de Alaska',
    },
    asian: { en: 'Asian', es: 'Asiática' },
    blackOrAfrican: { en: 'Black or African American', es: 'Negra o afroamericana' },
    nativeOrPacific: {
      en: 'Native Hawaiian or Pacific Islander',
      es: 'Nativa de Hawái o de las islas del Pacífico',
    },
    white: { en: 'White', es: 'Blanca' },
    other: { en: 'Other Race', es: 'Otra raza' },
    hispanicOrLatino: { en: 'Hispanic or Latino', es: 'Hispano o latino' },
    notHispanicOrLatino: { en: 'Not Hispanic or Latino', es: 'Ni hispano ni latino' },
    preferNoAnswer: { en: 'Prefer Not to Answer', es: 'Prefiero no responder' },
    successBannerHeader: { en: 'Your change was successful', es: 'El cambio se hizo correctamente' },
    successBannerFooter: {
      en: 'It may take up to 24 hours for the update to appear.',
      es: 'La actualización puede tardar hasta 24 horas en aparecer.',
    },
    raceEthnicityBody: {
      en: "If you choose to share this information with us, you'll help us better understand our members and their backgrounds. This helps us address health inequality.",
      es: 'Si decide compartir esta información, nos ayudará a conocer mejor a nuestros miembros y sus orígenes. Así podemos combatir la desigualdad en la salud.',
    },
    race: { en: 'Race', es: 'Raza' },
    ethnicity: { en: 'Ethnicity', es: 'Origen étnico' },
    cancel: { en: 'Cancel', es: 'Cancelar' },
    save: { en: 'Save', es: 'Guardar' },
    troubleLoadingPreferences: {
      en: "We're having trouble loading your account information",
      es: 'Estamos experimentando dificultades para cargar la información de su cuenta',
    },
    errorDescription: tryAgainInMinutes,
    noRaceOnFile: { en: 'No race on file', es: 'No hay una raza registrada' },
    noEthnicityOnFile: { en: 'No ethnicity on file', es: 'No hay un origen étnico registrado' },
  },
  languagePreferences: {
    english: { en: 'English', es: 'Inglés' },
    spanish: { en: 'Spanish', es: 'Español' },
    letsTalk: { en: "Let's talk!", es: '¡Conversemos!' },
    chooseLanguage: { en: 'Choose your preferred language.', es: 'Elija el idioma que prefiere.' },
    docsEmailText: {
      en: 'In documents, emails, & text messages',
      es: 'En documentos, correos electrónicos y mensajes de texto',
    },
    phoneCalls: { en: 'For phone calls', es: 'En las llamadas telefónicas' },
    save: { en: 'Save', es: 'Guardar' },
    troubleLoadingPreferences: {
      en: "We're having trouble loading your language preferences",
      es: 'Estamos experimentando dificultades para cargar sus preferencias de idioma',
    },
    errorDescription: tryAgainInMinutes,
  },
  marketingOptIn: {
    screenTitle: { en: 'Medicare Plan Notice', es: 'Aviso sobre Medicare' },
    title: {
      en: 'Medicare Marketing & Sales Calls',
      es: 'Llamadas de mercadeo y ventas de Medicare',
    },
    headline: {
      en: 'As a prospective or current Medicare member, I would like to receive information about new Medicare plans and benefits I may be eligible for.',
      es: 'Como miembro actual o futuro de Medicare, quiero recibir información sobre los nuevos planes y beneficios de Medicare para los que pueda reunir los requisitos.',
    },
    switchTitle: {
      en: 'OPT-IN TO MARKETING & SALES CALLS',
      es: 'ACEPTAR LLAMADAS DE MERCADEO Y VENTAS',
    },
  },
  medicareSupplement: {
    title: { en: 'Medicare Plan Notice', es: 'Aviso sobre Medicare' },
    disclaimer: {
      en: 'Not connected with or endorsed by the U.S. Government or Federal Medicare Program.',
      es: 'Sin relación con el Gobierno de los Estados Unidos ni con el programa federal de Medicare, y sin su respaldo.',
    },
    description: {
      en: 'Medicare Supplement Insurance Plans are offered by Velorin of {{planState}}, a division of Quillon, Inc., licensed by the Velorin Association.',
      es: 'Los planes de seguro suplementario de Medicare son ofrecidos por Velorin of {{planState}}, una división de Quillon, Inc., con licencia de la Velorin Association.',
    },
  },
} satisfies TextTree;
