import type { TextTree } from '../texts';

/** The member's primary care provider (PCP) or medical group, and whether the group may be changed. */
export const primaryCareGlobalTexts = {
  titlePcp: { en: 'Primary Care Provider', es: 'Médico de cabecera' },
  descriptionPcp: {
    en: 'Your first stop for non-emergency care.',
    es: 'Su primera opción para la atención que no es de emergencia.',
  },
  linkDisplayPcp: { en: 'View Your PCP', es: 'Ver su PCP' },
  titleMg: { en: 'Medical Group', es: 'Grupo médico' },
  linkDisplayMg: { en: 'View Your Medical Group', es: 'Ver su grupo médico' },
  labelChooseANewPcp: { en: 'Choose a New PCP', es: 'Elegir un nuevo PCP' },
  labelChooseANewMg: { en: 'Choose a New Medical Group', es: 'Elegir un nuevo grupo médico' },
  labelChooseThisPcp: { en: 'Choose This PCP', es: 'Elegir este PCP' },
  labelChooseThisMg: { en: 'Choose This Medical Group', es: 'Elegir este grupo médico' },
  labelPcpViewDetails: { en: 'View Details', es: 'Ver detalles' },
  labelTitleNoPcpFound: { en: 'Looks like you don’t have a PCP', es: 'Parece que no tiene un PCP' },
  labelBodyNoPcpFound: {
    en: 'Choose a PCP to help you get the care you need.',
    es: 'Elija un PCP que le ayude a recibir la atención que necesita.',
  },
  labelTitleNoMgFound: {
    en: 'Looks like you don’t have a medical group',
    es: 'Parece que no tiene un grupo médico',
  },
  labelBodyNoMgFound: {
    en: 'Choose a medical group to help you get the care you need.',
    es: 'Elija un grupo médico que le ayude a recibir la atención que necesita.',
  },
  mgInfoTitle: { en: 'What Is a Medical Group?', es: '¿Qué es un grupo médico?' },
  pcpInfoTitle: { en: 'What Is a PCP?', es: '¿Qué es un PCP?' },
  pcpInfoTerm: { en: 'Definition of Terms', es: 'Definición de términos' },
  descriptionMgDetails: {
    en: 'A medical group is a group of doctors and other providers who work together.',
    es: 'Un grupo médico es un grupo de médicos y otros proveedores que trabajan juntos.',
  },
  descriptionPcpDetails: {
    en: 'A primary care provider (PCP) is your main doctor or health care provider.',
    es: 'El médico de cabecera (PCP, por sus siglas en inglés) es su médico o proveedor de atención médica principal.',
  },
  descriptionMgTerm: {
    en: 'The medical group determines a provider’s main hospital affiliation.',
    es: 'El grupo médico determina la principal afiliación a hospitales de un proveedor.',
  },
  descriptionPcpTerm: {
    en: 'Your PCP treats most of your health needs and refers you to a specialist when you need one.',
    es: 'Su PCP atiende la mayoría de sus necesidades de salud y, cuando hace falta, le da una orden médica para consultar a un especialista.',
  },
  mgEligibilityTitleLbl: { en: 'Before You Change', es: 'Antes de cambiar' },
  mgEligibilitySubtitleLbl: {
    en: 'Select all that apply to you.',
    es: 'Seleccione todo lo que corresponda en su caso.',
  },
  messageCenterRecommendedSearches: { en: 'Recommended Searches', es: 'Búsquedas recomendadas' },
  messageCenterUnread: { en: 'Unread', es: 'No leídos' },
  messageCenterAttachments: { en: 'Attachments', es: 'Archivos adjuntos' },
  messageCenterSearchNoResultFound: { en: 'No Results Found', es: 'No se encontraron resultados' },
  messageCenterSearchNoEmailFoundMsg: {
    en: 'No messages match your search.',
    es: 'Ningún mensaje coincide con su búsqueda.',
  },
  mgEligibilityOptionsHospitalized: {
    en: 'I am in the hospital now.',
    es: 'Estoy en el hospital en este momento.',
  },
  mgEligibilityOptionsPregnancy: {
    en: 'I am in my third trimester of pregnancy.',
    es: 'Estoy en el tercer trimestre del embarazo.',
  },
  mgEligibilityOptionsSpecialtyCare: {
    en: 'I am being treated by a specialist.',
    es: 'Estoy en tratamiento con un especialista.',
  },
  mgEligibilityOptionsServiceImmediately: {
    en: 'I need care right away.',
    es: 'Necesito atención de inmediato.',
  },
  mgEligibilityOptionsPastSixtyDays: {
    en: 'I have sought service at more than one medical group in the past 60 days.',
    es: 'Solicité servicios en más de un grupo médico en los últimos 60 días.',
  },
  mgEligibilityOptionsNone: { en: 'None of these apply to me.', es: 'Nada de esto corresponde en mi caso.' },
  mgErrorTitleLbl: {
    en: 'We’re having trouble loading your medical group',
    es: 'Estamos experimentando dificultades para cargar su grupo médico',
  },
  mgNotEligibilityTitleLbl: {
    en: 'We can’t change your medical group at this time',
    es: 'No podemos cambiar su grupo médico en este momento',
  },
  mgNotEligibilitySubTitleLbl: {
    en: 'If you have questions, call the number on the back of your member ID card.',
    es: 'Si tiene preguntas, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
  },
  pcpErrorTitleLbl: {
    en: 'We’re having trouble loading your PCP',
    es: 'Estamos experimentando dificultades para cargar su PCP',
  },
  labelFuturePcp: { en: 'Future PCP', es: 'Futuro PCP' },
  labelCurrentPrimaryCare: { en: 'Current Primary Care', es: 'Atención primaria actual' },
  labelCurrentFutureMg: { en: 'Current and Future Medical Group', es: 'Grupo médico actual y futuro' },
  labelDefaultItemMedicalGroup: { en: 'Select a medical group', es: 'Seleccione un grupo médico' },
  labelDialogMedicalGroupInAppTitle: {
    en: 'Change Your Medical Group Here',
    es: 'Cambie aquí su grupo médico',
  },
  labelDialogMedicalGroupInAppBody: {
    en: 'You can only change your medical group through the app.',
    es: 'Solo puede cambiar su grupo médico a través de la aplicación.',
  },
  pcpSelectMember: { en: 'Select Member', es: 'Seleccionar miembro' },
  labelCurrentMg: { en: 'Current Medical Group', es: 'Grupo médico actual' },
  labelFutureMg: { en: 'Future Medical Group', es: 'Futuro grupo médico' },
  labelPcpFor: { en: 'PCP for %s', es: 'PCP de %s' },
  labelMgFor: { en: 'Medical Group for %s', es: 'Grupo médico de %s' },
  fragmentLabelPcp: { en: 'PCP', es: 'PCP' },
  fragmentLabelMg: { en: 'Medical Group', es: 'Grupo médico' },
  labelSelectMedicalGroup: { en: 'Select a Medical Group', es: 'Seleccionar un grupo médico' },
  labelStartDate: { en: 'Start Date', es: 'Fecha de inicio' },
  labelNpi: { en: 'NPI' },
  labelMemberNameAndBirthday: { en: '%1$s, %2$s' },
} satisfies TextTree;
