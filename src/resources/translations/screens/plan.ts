import type { TextTree } from '../texts';

/** Plan selection, and viewing, sharing and ordering ID cards. */
export const planTexts = {
  planSelection: {
    title: { en: 'Select a Plan', es: 'Seleccione un plan' },
    currentPlans: { en: 'Current Plans', es: 'Planes actuales' },
    pastPlans: { en: 'Past Plans', es: 'Planes anteriores' },
    error: {
      heading: {
        en: "We're having trouble loading your plan",
        es: 'Estamos experimentando dificultades para cargar su plan',
      },
      message: {
        en: 'This can be caused by poor connectivity or a problem with our servers. Please try again in a few minutes.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
      },
      tryAgain: { en: 'Try Again', es: 'Intentar de nuevo' },
    },
  },
  idCards: {
    idCard: { en: 'ID Card', es: 'Tarjeta de identificación' },
    images: {
      front: { en: '{{type}} ID card, front', es: 'Tarjeta de identificación ({{type}}), frente' },
      back: { en: '{{type}} ID card, back', es: 'Tarjeta de identificación ({{type}}), reverso' },
    },
    idCardTypes: {
      medical: { en: 'Medical', es: 'Médica' },
      dental: { en: 'Dental', es: 'Dental' },
      pharmacy: { en: 'Pharmacy', es: 'Farmacia' },
    },
    // Rendered on the temporary card, which is always in English because providers expect that.
    tempId: {
      subscriberName: { en: 'Subscriber Name:', es: 'Nombre del asegurado:' },
      idNumber: { en: 'Identification Number:', es: 'Número de asegurado:' },
      groupNumber: { en: 'Group Number:', es: 'Número de grupo:' },
      rxBIN: { en: 'RxBIN: {{val}}', es: 'RxBIN: {{val}}' },
      rxPCN: { en: 'RxPCN: {{val}}', es: 'RxPCN: {{val}}' },
      deductible: { en: 'Deductible Information', es: 'Información sobre el deducible' },
      outOfPocket: {
        en: 'Out of Pocket Maximum Information',
        es: 'Información sobre el máximo de gastos de bolsillo',
      },
      rxDeductible: {
        en: 'RX Deductible Information',
        es: 'Información sobre el deducible de medicamentos',
      },
      rxOutOfPocket: {
        en: 'Rx Out of Pocket Maximum Information',
        es: 'Información sobre el máximo de gastos de bolsillo de medicamentos',
      },
    },
    emptyTitle: {
      en: "You don't have any active member ID cards",
      es: 'No tiene tarjetas de identificación de miembro activas',
    },
    emptyDescription: {
      en: "This health plan's coverage is not active and the card can no longer be viewed. For help, call customer service.",
      es: 'La cobertura de este plan de salud no está activa y la tarjeta ya no se puede ver. Para obtener ayuda, llame al servicio al cliente.',
    },
    emptyTitleForMember: {
      en: "{{name}} doesn't have any active member ID cards",
      es: '{{name}} no tiene tarjetas de identificación de miembro activas',
    },
    emptyDescriptionForMember: {
      en: 'For help, call customer service.',
      es: 'Para obtener ayuda, llame al servicio al cliente.',
    },
    errorTitle: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'ID Cards'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'tarjetas de identificación de miembro'})",
    },
    errorDescription: {
      en: '$t(screens.general.apiErrorMessage)',
      es: '$t(screens.general.apiErrorMessage)',
    },
    tempIdCardTitle: {
      en: 'Temporary Member ID Card',
      es: 'Tarjeta temporal de miembro',
    },
    digitalIdCardTitle: {
      en: 'Digital Member ID Card',
      es: 'Tarjeta digital de miembro',
    },
    idCardFrontLabel: { en: 'Front of Card Details', es: 'Datos del frente de la tarjeta' },
    idCardBackLabel: { en: 'Back of Card Details', es: 'Datos del reverso de la tarjeta' },
    requestNewMemberIdCard: {
      en: 'Request New Member ID Card',
      es: 'Solicitar nueva tarjeta de identificación',
    },
    identificationNumberHint: { en: 'Identification Number', es: 'Número de asegurado' },
    idNumberInfo: {
      en: "Your Velorin{{stateAbbr}} ID card has your member number, and in some cases, your employer group number. You'll need this information when receiving medical services at the doctor or pharmacy, or when calling customer service for assistance.",
      es: 'Su tarjeta de identificación de Velorin{{stateAbbr}} tiene su número de asegurado y, en algunos casos, el número de grupo de su empleador. Necesitará esta información cuando reciba servicios médicos en el consultorio o en la farmacia, o cuando llame al servicio al cliente para pedir ayuda.',
    },
    rxbinInfo: {
      en: 'This is your prescription banking identification number. Your pharmacist will use this number to process your prescription. It shows which company will reimburse the pharmacy for the cost of your prescription.',
      es: 'Este es su número de identificación bancaria para medicamentos con receta. Su farmacéutico lo usará para procesar su receta. Indica qué compañía reembolsará a la farmacia el costo de su receta.',
    },
    rxpcnInfo: {
      en: 'This is the prescription processor control number. This number is used to find your pharmacy member profile. It tells the pharmacy the specific benefits associated with your plan so they can process your prescription payment correctly.',
      es: 'Este es el número de control del procesador de medicamentos con receta. Se usa para encontrar su perfil de miembro en la farmacia. Le indica a la farmacia los beneficios específicos de su plan para que pueda procesar el pago de su receta correctamente.',
    },
    shareIdCard: { en: 'Share ID Card', es: 'Compartir tarjeta de identificación' },
    addToAppleWallet: { en: 'Add to Apple Wallet', es: 'Agregar a Apple Wallet' },
  },
  orderIdCards: {
    types: {
      medical: { en: 'Medical ID', es: 'Tarjeta médica' },
      dental: { en: 'Dental ID', es: 'Tarjeta dental' },
      pharmacy: { en: 'Pharmacy ID', es: 'Tarjeta de farmacia' },
      prescription: { en: 'Prescription Drug ID', es: 'Tarjeta de medicamentos con receta' },
    },
    title: { en: 'Request Member ID Card', es: 'Solicitar una tarjeta' },
    errorTitle: {
      en: 'We’re having trouble loading request a member ID card',
      es: 'Estamos experimentando dificultades para cargar la solicitud de tarjeta de identificación',
    },
    errorDescription: {
      en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
      es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
    },
    submitRequest: { en: 'Submit Request', es: 'Enviar solicitud' },
    orderFor: { en: 'New ID card for:', es: 'Nueva tarjeta de identificación para:' },
    idCardTypes: { en: 'Type of ID card(s):', es: 'Tipo de tarjeta(s) de identificación:' },
    primaryAddress: {
      en: 'Your new card will mail to your primary address:',
      es: 'Su nueva tarjeta se enviará por correo a su dirección principal:',
    },
    updateAddressHelp: { en: 'Need Help?', es: '¿Necesita ayuda?' },
    updateAddressInfo: {
      en: 'For help updating your primary account address, call your plan’s customer service.',
      es: 'Para obtener ayuda para actualizar la dirección principal de su cuenta, llame al servicio al cliente de su plan.',
    },
    infoTitle: {
      en: 'Need a new Member ID Card?',
      es: '¿Necesita una nueva tarjeta de identificación de miembro?',
    },
    infoDescription: {
      en: 'To request a new Member ID card, review the information below and tap submit.',
      es: 'Para solicitar una nueva tarjeta de identificación de miembro, revise la información a continuación y toque Enviar solicitud.',
    },
    ineligibleToPlaceOrder: {
      en: 'A card isn’t eligible to order if a request was already made or if your plan isn’t accepting new requests.',
      es: 'No se puede pedir una tarjeta si ya se hizo una solicitud o si su plan no acepta nuevas solicitudes.',
    },
    orderProcessing: { en: 'Submitting Request', es: 'Enviando solicitud' },
    orderErrorTitle: { en: 'Something went wrong', es: 'Algo salió mal' },
    orderErrorMessage: {
      en: 'Please try your request again or call the number on the back of your Member ID Card for assistance.',
      es: 'Intente enviar su solicitud de nuevo o llame al número que aparece en el reverso de su tarjeta de identificación de miembro para obtener ayuda.',
    },
    orderSubmittedTitle: { en: 'Request Submitted', es: 'Solicitud enviada' },
    orderSubmittedMessage: {
      en: 'Check the status of your request by contacting Customer Service.',
      es: 'Para consultar el estado de su solicitud, comuníquese con el servicio al cliente.',
    },
    liveChatTitle: { en: 'Start a Live Chat', es: 'Iniciar un chat en vivo' },
    liveChatDescription: {
      en: 'Need help ordering a new member ID card? Chat with us online.',
      es: '¿Necesita ayuda para pedir una nueva tarjeta de identificación de miembro? Chatee con nosotros en línea.',
    },
  },
} satisfies TextTree;
