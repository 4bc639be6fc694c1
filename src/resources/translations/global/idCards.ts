import type { TextTree } from '../texts';

/** Ordering member ID cards, the labels on a card, and the notification channel. */
export const idCardsGlobalTexts = {
  medicalGroup: { en: 'Medical Group', es: 'Grupo médico' },
  paidByAnotherSource: { en: 'Paid by Another Source', es: 'Pagado por otra fuente' },
  paidByAnotherSourceDescription: {
    en: 'The amount that another plan or program paid for your services.',
    es: 'El monto que otro plan o programa pagó por sus servicios.',
  },
  requestNewMemberIdCard: {
    en: 'Request a New Member ID Card',
    es: 'Solicitar una nueva tarjeta de identificación de miembro',
  },
  medicalIdCard: { en: 'Medical ID Card', es: 'Tarjeta de identificación médica' },
  dentalIdCard: { en: 'Dental ID Card', es: 'Tarjeta de identificación dental' },
  pharmacyIdCard: { en: 'Pharmacy ID Card', es: 'Tarjeta de identificación de farmacia' },
  visionIdCard: { en: 'Vision ID Card', es: 'Tarjeta de identificación de la vista' },
  submitRequest: { en: 'Submit Request', es: 'Enviar solicitud' },
  requestIdCardTitle: { en: 'Request ID Card', es: 'Solicitar tarjeta de identificación' },
  requestIdCardDescription: {
    en: 'Choose the cards that you would like us to mail to you.',
    es: 'Elija las tarjetas que desea que le enviemos por correo.',
  },
  requestIdCardCardsAvailable: { en: 'Cards Available', es: 'Tarjetas disponibles' },
  requestIdCardAccountAddress: { en: 'Address on Your Account', es: 'Dirección de su cuenta' },
  requestIdCardAddress: {
    en: '123 Main Street, Brenmoor, Zorvath 00000',
    es: '123 Main Street, Brenmoor, Zorvath 00000',
  },
  requestSubmitted: { en: 'Request Submitted', es: 'Solicitud enviada' },
  requestUnsuccessfullySubmitted: { en: 'Request Not Submitted', es: 'No se envió la solicitud' },
  tryReloadingThePage: { en: 'Try reloading the page.', es: 'Intente volver a cargar la página.' },
  requestIdCardPrimaryAddressDesc: {
    en: 'We will mail your cards to your primary address.',
    es: 'Enviaremos sus tarjetas a su dirección principal.',
  },
  requestPending: { en: 'Request Pending', es: 'Solicitud pendiente' },
  labelIneligibleToOrderCard: {
    en: 'You can’t order this card in the app.',
    es: 'No puede pedir esta tarjeta en la aplicación.',
  },
  troubleLoadingRequestMemberIdCard: {
    en: 'We’re having trouble loading your member ID card request',
    es: 'Estamos experimentando dificultades para cargar la solicitud de su tarjeta de identificación de miembro',
  },
  tryReloadingInAFewMinutes: {
    en: 'Try reloading in a few minutes.',
    es: 'Intente volver a cargar en unos minutos.',
  },
  emptySpendingResponseTitle: { en: 'No Spending to Show', es: 'No hay gastos que mostrar' },
  yourPlanDoesNotUseThisFeature: {
    en: 'Your plan does not use this feature.',
    es: 'Su plan no usa esta función.',
  },
  messagesMailboxDescription: { en: 'Mailbox', es: 'Buzón' },
  notifChannelId: { en: 'Velorin-notification-channel', es: 'Velorin-notification-channel' },
  notifChannelName: { en: 'Velorin Notification', es: 'Velorin Notification' },
  notifChannelDescription: { en: 'Velorin Notification description', es: 'Velorin Notification description' },
  myKovrellHomepage: { en: 'My Kovrell Homepage', es: 'Página principal de My Kovrell' },

  clickOkToEnableDemoMode: { en: 'Click OK to enable Demo Mode' },
  demoSetup: { en: 'Demo setup' },
  disableDemoMode: { en: 'Disable Demo Mode' },
  labelRemoveAttachment: { en: 'Remove attachment', es: 'Quitar archivo adjunto' },
  labelCreateNewMessage: { en: 'Create new message', es: 'Crear mensaje nuevo' },
  labelAttachmentIncluded: { en: 'Attachment included', es: 'Incluye un archivo adjunto' },
  labelMessageUnread: { en: 'Unread message', es: 'Mensaje sin leer' },
  labelShowHideMoreOptions: { en: 'Show or hide more options', es: 'Mostrar u ocultar más opciones' },
  labelSend: { en: 'Send', es: 'Enviar' },
  middlePointLogIn: { en: '·' },
  labelBiometricLogIn: { en: 'Log in with biometrics' },
  labelNoneIdCard: { en: 'None', es: 'Ninguno' },
  labelRxbinIdCard: { en: 'RxBIN' },
  labelRxpcnIdCard: { en: 'RxPCN' },
  labelStatusPreAuthList: { en: 'Status', es: 'Estado' },
  labelValidPreAuthListItem: { en: 'Valid', es: 'Vigencia' },
  labelTotalVisitsUnitsPreAuthDetails: { en: 'Total Visits/Units', es: 'Total de consultas/unidades' },
} satisfies TextTree;
