import type { TextTree } from '../texts';

export const liveChatTexts = {
  liveChat: {
    liveChat: { en: 'Live Chat', es: 'Chat en vivo' },
    chatHeader: { en: 'Chat with us about your benefits', es: 'Chatee con nosotros sobre sus beneficios' },
    chatDescription: {
      en: 'Get answers to your questions about claims, coverage, benefits and more.',
      es: 'Obtenga respuestas a sus preguntas sobre reclamaciones, cobertura, beneficios y más.',
    },
    continueToLiveChat: { en: 'Continue to live chat', es: 'Continuar al chat en vivo' },
    startChat: { en: 'Start Chat', es: 'Iniciar chat' },
    minimize: { en: 'Minimize', es: 'Minimizar' },
    // Meant for members who asked for a Spanish chat, so Spanish in both languages.
    languageNotSupportedTitle: {
      en: 'El chat en vivo no está disponible en español',
      es: 'El chat en vivo no está disponible en español',
    },
    languageNotSupportedMessage: {
      en: '¿Quieres continuar el chat en inglés?',
      es: '¿Quieres continuar el chat en inglés?',
    },
    languageNotSupportedContinue: { en: 'Sí, iniciar chat', es: 'Sí, iniciar chat' },
    languageNotSupportedCancel: { en: 'Salir del chat', es: 'Salir del chat' },
    noAgentsAvailable: {
      en: 'Sorry, there are no live chat agents available',
      es: 'Lo sentimos, no hay agentes de chat en vivo disponibles',
    },
    pleaseTryAgainLater: { en: 'Please try again later.', es: 'Inténtelo de nuevo más tarde.' },
    chatClosedTitle: {
      en: 'Live chat is currently closed',
      es: 'El chat en vivo está cerrado en este momento',
    },
    troubleAccessingLiveChat: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'chat'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'opciones de chat'})",
    },
    troubleAccessingLiveChatError: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    preChatWelcomeMessage: {
      en: 'Welcome! To help us assist you, please enter information below and tap Start Chat.',
      es: '¡Le damos la bienvenida! Para que podamos ayudarle, complete la información a continuación y toque Iniciar chat.',
    },
    firstName: { en: 'First name', es: 'Nombre' },
    lastName: { en: 'Last name', es: 'Apellido' },
    email: { en: 'Email', es: 'Correo electrónico' },
    phoneNumber: { en: 'Phone number', es: 'Número de teléfono' },
    phoneNumberPlaceholder: { en: 'Enter phone number', es: 'Ingrese el número de teléfono' },
    patientName: { en: 'Patient name', es: 'Nombre del paciente' },
    patientNamePlaceholder: { en: 'Enter patient name', es: 'Ingrese el nombre del paciente' },
    howCanWeHelpYou: { en: 'How can we help you?', es: '¿En qué podemos ayudarle?' },
    selectPlaceholder: { en: 'Select', es: 'Seleccione' },
    additionalDetails: { en: 'Additional details (optional)', es: 'Más detalles (opcional)' },
    typeMessageHere: { en: 'Type your message here', es: 'Escriba su mensaje aquí' },
    messageInProgress: { en: 'Message in Progress', es: 'Mensaje sin enviar' },
    messageInProgressDescription: {
      en: 'Your message will be permanently deleted.',
      es: 'Su mensaje se eliminará de forma permanente.',
    },
    deleteDraft: { en: 'Delete draft', es: 'Eliminar borrador' },
    // The selected topic is sent to the chat service verbatim.
    chatOptions: {
      en: [
        'Eligibility / Benefits',
        'Claims',
        'Change Primary Care Physician',
        'Locate an In-Network Provider',
        'Request ID Card',
        'Address Change',
        'Prescription Drug Question',
        'Other',
      ],
      es: [
        'Elegibilidad / Beneficios y servicios médicos',
        'Reclamaciones',
        'Cambiar de médico de cabecera',
        'Localizar un proveedor en red',
        'Solicitar tarjeta de asegurado',
        'Cambiar domicilio: Domicilio',
        'Preguntas: Medicamentos con receta',
        'Otro',
      ],
    },
    // These two preselect a topic, so each must equal its entry in the list above.
    claimsOption: { en: 'Claims', es: 'Reclamaciones' },
    requestIdCardOption: { en: 'Request ID Card', es: 'Solicitar tarjeta de asegurado' },
    liveChatWillEnd: { en: 'Live Chat Will End', es: 'El chat en vivo terminará' },
    liveChatWillEndMessage: {
      en: 'If you continue to log out, your current Live Chat session will end.',
      es: 'Si cierra la sesión, su chat en vivo actual terminará.',
    },
    logout: { en: 'Log Out', es: 'Cerrar sesión' },
    staySignedIn: { en: 'Stay Signed In', es: 'Mantener la sesión' },
    weAppreciateYou: { en: 'We Appreciate You!', es: '¡Gracias por su confianza!' },
    thankYouForVisiting: {
      en: 'Thank you for chatting with us today. We would love to hear your feedback.\n\nPlease tap below to start our short survey on your experience during this chat session.',
      es: 'Gracias por chatear con nosotros hoy. Nos encantaría conocer su opinión.\n\nToque abajo para comenzar una breve encuesta sobre su experiencia en esta sesión de chat.',
    },
    startSurvey: { en: 'Start Survey', es: 'Comenzar encuesta' },
    error: { en: 'Error', es: 'Error' },
    postSurveyMessage: {
      en: 'Oh no! It looks like an error occurred when initiating the survey. Would you like to try again?',
      es: '¡Oh, no! Parece que hubo un error al iniciar la encuesta. ¿Desea intentarlo de nuevo?',
    },
    notNow: { en: 'Not Now', es: 'Ahora no' },
    tryAgain: { en: 'Try Again', es: 'Intentar de nuevo' },
  },
} satisfies TextTree;
