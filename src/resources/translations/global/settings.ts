import type { TextTree } from '../texts';

/** Contact information, languages, plan notifications, legal links and self-reported member details. */
export const settingsGlobalTexts = {
  contactInformation: { en: 'Contact Information', es: 'Información de contacto' },
  contactInformationPhoneNumberDescription: {
    en: 'We call your primary number about your plan and text security codes to your mobile number.',
    es: 'Llamamos a su número principal para hablar de su plan y enviamos los códigos de seguridad a su celular.',
  },
  primary: { en: 'Primary', es: 'Principal' },
  mobile: { en: 'Mobile', es: 'Celular' },
  emailAddress: { en: 'Email Address', es: 'Correo electrónico' },
  contactInformationEmailAddressDescription: {
    en: 'We send your plan communications to this email.',
    es: 'Enviamos los comunicados de su plan a este correo electrónico.',
  },
  contactInformationErrorLoading: {
    en: 'We’re having trouble loading your contact information',
    es: 'Estamos experimentando dificultades para cargar su información de contacto',
  },
  noMailingAddressOnFile: { en: 'No mailing address on file', es: 'No hay una dirección postal registrada' },
  connectivityError: {
    en: 'This can be caused by poor connectivity. Try again in a few minutes.',
    es: 'Esto puede deberse a una mala conexión. Inténtelo de nuevo en unos minutos.',
  },
  connectivityErrorSpending: {
    en: 'We can’t load your spending right now. Try again in a few minutes.',
    es: 'No podemos cargar sus gastos en este momento. Inténtelo de nuevo en unos minutos.',
  },
  noMobileNumber: { en: 'No mobile phone on file', es: 'No hay un teléfono celular registrado' },
  mobilePhone: { en: 'Mobile Phone', es: 'Teléfono celular' },
  primaryPhone: { en: 'Primary Phone', es: 'Teléfono principal' },
  editPrimary: { en: 'Edit Primary Phone', es: 'Editar teléfono principal' },
  editMobile: { en: 'Edit Mobile Phone', es: 'Editar teléfono celular' },
  enterTheContactNumberYouDLikeToUse: {
    en: 'Enter the contact number you’d like to use.',
    es: 'Ingrese el número de contacto que desea usar.',
  },
  saveContact: { en: 'Save Contact', es: 'Guardar contacto' },
  enterTheContactYouDLikeToUse: {
    en: 'Enter the contact you’d like to use.',
    es: 'Ingrese el contacto que desea usar.',
  },
  editContact: { en: 'Edit Contact', es: 'Editar contacto' },
  languagePreferences: { en: 'Language Preferences', es: 'Preferencias de idioma' },
  letsTalk: { en: 'Let’s Talk', es: '¡Conversemos!' },
  choosePreferredLanguage: { en: 'Choose your preferred language.', es: 'Elija el idioma que prefiere.' },
  documentsEmailsTextMessages: {
    en: 'For documents, emails, and text messages',
    es: 'Para documentos, correos electrónicos y mensajes de texto',
  },
  forPhoneCalls: { en: 'For phone calls', es: 'Para llamadas telefónicas' },
  english: { en: 'English' },
  spanish: { en: 'Spanish', es: 'Español' },
  languagePreferenceErrorLoading: {
    en: 'We’re having trouble loading your language preferences',
    es: 'Estamos experimentando dificultades para cargar sus preferencias de idioma',
  },
  planNotificationPreferenceErrorLoading: {
    en: 'We’re having trouble loading your plan notifications',
    es: 'Estamos experimentando dificultades para cargar las notificaciones de su plan',
  },
  saving: { en: 'Saving', es: 'Guardando' },
  contactSaved: { en: 'Contact Saved', es: 'Contacto guardado' },
  contactNotSaved: { en: 'Contact Not Saved', es: 'No se guardó el contacto' },
  errorSavingContactInfo: {
    en: 'There was an error saving your contact information. Please try again later.',
    es: 'Hubo un error al guardar su información de contacto. Inténtelo de nuevo más tarde.',
  },
  unsavedChanges: { en: 'Unsaved Changes', es: 'Cambios sin guardar' },
  unsavedChangesDescription: {
    en: 'You haven’t saved your changes. Are you sure you want to exit?',
    es: 'No ha guardado los cambios. ¿Seguro que desea salir?',
  },
  mailingAddress: { en: 'Mailing Address', es: 'Dirección postal' },
  primaryAddress: { en: 'Primary Address', es: 'Dirección principal' },
  addressPreferencesHeader: { en: 'Need to change your address?', es: '¿Necesita cambiar su dirección?' },
  addressPreferencesFooter: {
    en: 'Call the number on the back of your member ID card, or contact your benefit administrator.',
    es: 'Llame al número que aparece en el reverso de su tarjeta de identificación de miembro o comuníquese con su administrador de beneficios.',
  },
  accountSettings: { en: 'Account Settings', es: 'Configuración de la cuenta' },
  security: { en: 'Security', es: 'Seguridad' },
  helpAndSupport: { en: 'Help & Support', es: 'Ayuda y asistencia' },

  savePaperGoPaperless: { en: 'Save paper, go paperless!', es: '¡Ahorre papel con el envío electrónico!' },
  paperlessDescription: {
    en: 'Get your plan documents online instead of in the mail.',
    es: 'Reciba los documentos de su plan en línea en lugar de por correo postal.',
  },
  policyInformationAndDocuments: {
    en: 'Policy Information and Documents',
    es: 'Información y documentos de la póliza',
  },
  benefitPlanInformationDescription: {
    en: 'News about your benefits and how to use them.',
    es: 'Novedades sobre sus beneficios y cómo usarlos.',
  },
  emailNotification: { en: 'Email', es: 'Correo electrónico' },
  textMessage: { en: 'Text Message', es: 'Mensaje de texto' },
  feedbackSurvey: { en: 'Feedback Survey', es: 'Encuesta de opinión' },
  planNotificationFooter: {
    en: 'We always mail the notices that the law requires on paper.',
    es: 'Siempre enviamos por correo postal los avisos que la ley exige en papel.',
  },
  contactUsFooter: {
    en: 'If you have a medical emergency, call 911.',
    es: 'Si tiene una emergencia médica, llame al 911.',
  },
  memberFeedback: { en: 'Member Feedback', es: 'Opiniones de los miembros' },
  preferencesSavedSuccessfully: { en: 'Preferences Saved', es: 'Preferencias guardadas' },
  preferencesNotSavedSuccessfully: { en: 'Preferences Not Saved', es: 'No se guardaron las preferencias' },
  preferencesNotSavedSuccessfullyDescription: {
    en: 'There was an error updating your preferences. Please try again later.',
    es: 'Hubo un error al actualizar sus preferencias. Inténtelo de nuevo más tarde.',
  },
  planNotifications: { en: 'Plan Notifications', es: 'Notificaciones del plan' },
  noPlanNotificationSettings: {
    en: 'Your plan has no notification settings.',
    es: 'Su plan no tiene opciones de notificaciones.',
  },
  legalAndPolicies: { en: 'Legal & Policies', es: 'Avisos legales y políticas' },
  mobileTermsOfUse: { en: 'Mobile Terms of Use', es: 'Términos de uso de la aplicación' },
  nonDiscriminationNotice: { en: 'Non-Discrimination Notice', es: 'Aviso de no discriminación' },
  pharmacy: { en: 'Pharmacy', es: 'Farmacia' },
  searchAndCompareMedicare: {
    en: 'Search and compare Medicare providers',
    es: 'Buscar y comparar proveedores de Medicare',
  },
  launchMedicareGov: { en: 'Launch Medicare.gov', es: 'Abrir Medicare.gov' },
  launchLocarra: { en: 'Launch Locarra', es: 'Abrir Locarra' },
  findCare: { en: 'Find Care', es: 'Buscar atención médica' },
  medicareSelectHospitalNetwork: { en: 'Medicare Select Hospital Network' },
  viewMedicareSelectNetworkHospitals: { en: 'View Medicare Select Network Hospitals' },
  findCareErrorHeader: {
    en: 'We’re having trouble loading Find Care',
    es: 'Estamos experimentando dificultades para cargar Buscar atención médica',
  },
  findCareErrorBody: { en: 'Try again in a few minutes.', es: 'Inténtelo de nuevo en unos minutos.' },
  findDentalTitle: { en: 'Dental Care', es: 'Atención dental' },
  findDentalDescription: { en: 'Find a dentist in your network.', es: 'Encuentre un dentista de su red.' },
  findDentalLink: { en: 'Find a Dentist', es: 'Buscar un dentista' },
  importantMedicarePlanInformation: {
    en: 'Important Medicare Plan Information',
    es: 'Información importante sobre el plan de Medicare',
  },
  medicareSupPlanNoticeHeader: {
    en: 'Medicare Supplement Plan Notice',
    es: 'Aviso del plan suplementario de Medicare',
  },
  noLanguagePreferences: {
    en: 'Your plan has no language preferences.',
    es: 'Su plan no tiene preferencias de idioma.',
  },
  medSupPlanNoticeParagraph: {
    en: 'Medicare Supplement insurance plans are not connected with or endorsed by the U.S. Government or the Federal Medicare Program.\\n\\nOffered by %1$s, a division of Quillon, Inc., licensed by the Velorin Association.',
    es: 'Los planes de seguro suplementario de Medicare no están conectados con el Gobierno de los EE. UU. ni con el programa federal Medicare, ni cuentan con su respaldo.\\n\\nOfrecidos por %1$s, una división de Quillon, Inc., con licencia de la Velorin Association.',
  },
  technicalSupportBody: {
    en: 'Call us for help with the app or your login.',
    es: 'Llámenos si necesita ayuda con la aplicación o con su inicio de sesión.',
  },
  callNow: { en: 'Call Now', es: 'Llamar ahora' },
  liveChatMainDescription: {
    en: 'Chat with us about your benefits, claims, and coverage.',
    es: 'Chatee con nosotros sobre sus beneficios, reclamaciones y cobertura.',
  },
  nurseLine247Desc: {
    en: 'Talk to a registered nurse at any hour, any day.',
    es: 'Hable con un enfermero titulado a cualquier hora, cualquier día.',
  },
  healthAdvocacyTitle: { en: 'Health Advocacy', es: 'Asesoría de salud' },
  whenAPrescriptionIsFilled: {
    en: 'When a prescription is filled, you will see it here.',
    es: 'Cuando se surta una receta, aparecerá aquí.',
  },
  troubleLoadingYourPrescriptionHistory: {
    en: 'We’re having trouble loading your prescription history',
    es: 'Estamos experimentando dificultades para cargar su historial de recetas',
  },
  findCareThatYouNeed: { en: 'Find the care that you need', es: 'Encuentre la atención que necesita' },
  selectDateRange: { en: 'Select Date Range', es: 'Seleccionar período' },
  customDateRange: { en: 'Custom Date Range', es: 'Período personalizado' },
  providers: { en: 'Providers', es: 'Proveedores' },
  claimsMembers: { en: 'Members', es: 'Miembros' },
  claimsAllProviders: { en: 'All Providers', es: 'Todos los proveedores' },
  claimsAllMembers: { en: 'All Members', es: 'Todos los miembros' },

  aboutYou: { en: 'About You', es: 'Acerca de usted' },
  raceEthnicityBody: {
    en: 'Your answers help us offer better care to everyone. They never change your coverage or what you pay.',
    es: 'Sus respuestas nos ayudan a ofrecer una mejor atención a todos. Nunca cambian su cobertura ni lo que usted paga.',
  },
  ethnicity: { en: 'Ethnicity', es: 'Origen étnico' },
  race: { en: 'Race', es: 'Raza' },
  raceEmpty: { en: 'No race selected', es: 'No se seleccionó ninguna raza' },
  ethnicityEmpty: { en: 'No ethnicity selected', es: 'No se seleccionó ningún origen étnico' },
  errorFullscreenTextFooter: {
    en: 'Try again or come back later.',
    es: 'Inténtelo de nuevo o vuelva más tarde.',
  },
  aboutYouChangeLabel: {
    en: 'Your change was successful. It may take up to 24 hours for the update to appear.',
    es: 'Su cambio se hizo correctamente. La actualización puede tardar hasta 24 horas en aparecer.',
  },
} satisfies TextTree;
