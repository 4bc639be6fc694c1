/*
 * Holds the English and Spanish wording for the message list, a single message, and the screen for
 * writing or replying to one. The code is plain data: nothing here runs, and a caller reaches a
 * text by its key path and then by language. Some values are finished sentences, while others
 * carry markers in i18next's syntax that are filled in at lookup, either {{name}} for a supplied
 * value or $t(path) for another entry's text. The TextTree import is type-only, so it is erased on
 * compilation and adds no runtime dependency on the module it comes from.
 */
import type { TextTree } from '../texts';

/**
 * Using satisfies checks the shape against TextTree yet keeps the object's own inferred type, so
 * its exact key names stay visible to the type system. A {{fileName}} marker must be spelled the
 * same in both languages: with fileName "a.pdf", the English title reads "You've already attached
 * the file: a.pdf". The attachment limits and accepted file types are plain wording and enforce
 * nothing; attachmentDisclaimer repeats what the separate error messages say, so a changed limit
 * has to be edited in each place and in both languages. In messageCenter.error only the Spanish
 * side points at the shared general texts; the English is written out.
 */
export const messagesTexts = {
  messageCenter: {
    attachments: { en: 'Attachments', es: 'Archivos adjuntos' },
    // Shares the search box with the text, so it is short.
    attachmentsChip: { en: 'Attachments', es: 'Adjuntos' },
    labelMessageCenterAttachmentError: {
      en: "We're having trouble downloading your attachment",
      es: 'Estamos experimentando dificultades para descargar su archivo adjunto',
    },
    tryAgain: { en: 'Try Again', es: 'Intentar de nuevo' },
    filesInThisConversation: {
      en: 'Files in this conversation:',
      es: 'Archivos en esta conversación:',
    },
    cancel: { en: 'Cancel', es: 'Cancelar' },
    title: { en: 'Customer Service Messages', es: 'Mensajes' },
    clearSearch: { en: 'Clear search', es: 'Borrar la búsqueda' },
    searchPlaceholder: { en: 'Search', es: 'Buscar' },
    error: {
      title: {
        en: "We're having trouble loading your messages",
        es: "$t(screens.general.apiErrorTitle, {'screen' : 'mensajes'})",
      },
      description: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Please try again in a few minutes.',
        es: '$t(screens.general.apiErrorMessage)',
      },
    },
    // Named from the plan's side: OUT is the member's inbox, IN is the member's sent messages.
    noMessages: {
      title_OUT: { en: 'Your inbox is empty', es: 'Su bandeja de entrada está vacía' },
      description_OUT: {
        en: 'We will let you know when you receive a new message!',
        es: '¡Le avisaremos cuando reciba un mensaje nuevo!',
      },
      title_IN: { en: 'You have no sent messages', es: 'No tiene mensajes enviados' },
      description_IN: {
        en: 'Any messages you send will appear here.',
        es: 'Los mensajes que envíe aparecerán aquí.',
      },
      noResultsFound: { en: 'No results found', es: 'No se encontraron resultados' },
    },
    messageType: {
      inbox: { en: 'Inbox', es: 'Recibidos' },
      sent: { en: 'Sent', es: 'Enviados' },
    },
    searchNoEmailFoundMsg: {
      en: 'Try entering a different search to find what you are looking for.',
      es: 'Pruebe con otra búsqueda para encontrar lo que busca.',
    },
    suggestedSearches: { en: 'Suggested Searches', es: 'Búsquedas sugeridas' },
    thereAreNoMoreMessagesToShow: {
      en: 'There are no more messages to show',
      es: 'No hay más mensajes para mostrar',
    },
    unread: { en: 'Unread', es: 'No leídos' },
    messageActions: {
      cancel: { en: 'Cancel', es: 'Cancelar' },
      deleteMessageQuestion: { en: 'Delete Message?', es: '¿Eliminar el mensaje?' },
      delete: { en: 'Delete', es: 'Eliminar' },
      deletingMessage: { en: 'Deleting message...', es: 'Eliminando el mensaje...' },
      deleteMessage: { en: 'Delete Message', es: 'Eliminar mensaje' },
      deletePermanently: {
        en: 'Your message will be permanently deleted.',
        es: 'Su mensaje se eliminará de forma permanente.',
      },
      deleteError: {
        en: 'Sorry, we had trouble deleting your message. Please try again later.',
        es: 'Lo sentimos, tuvimos dificultades para eliminar su mensaje. Inténtelo de nuevo más tarde.',
      },
      markAsRead: { en: 'Mark as Read', es: 'Marcar como leído' },
      markAsUnRead: { en: 'Mark as Unread', es: 'Marcar como no leído' },
      messageDeleted: { en: 'Message Deleted', es: 'Mensaje eliminado' },
      read: { en: 'Read', es: 'Leído' },
      readError: { en: 'There was an error', es: 'Hubo un error' },
      trash: { en: 'Trash', es: 'Eliminar' },
    },
  },
  messageDetail: {
    title: { en: 'Message', es: 'Mensaje' },
    headerLeft: { en: 'Messages', es: 'Mensajes' },
    memberName: { en: 'Member:', es: 'Miembro:' },
    reply: { en: 'Reply', es: 'Responder' },
    groupNumber: { en: 'Group Number:', es: 'Número de grupo:' },
    subscriberId: { en: 'Subscriber Number:', es: 'Número de asegurado:' },
    referenceNumber: { en: 'Reference Number:', es: 'Número de referencia:' },
  },
  newMessage: {
    addAttachment: { en: 'Add attachment', es: 'Adjuntar archivo' },
    addAttachmentMenu: { en: 'Add Attachment', es: 'Adjuntar archivo' },
    addFile: { en: 'Add a File', es: 'Agregar un archivo' },
    addPhoto: { en: 'Add a Photo', es: 'Agregar una foto' },
    cancel: { en: 'Cancel', es: 'Cancelar' },
    takePhoto: { en: 'Take Photo', es: 'Tomar una foto' },
    failedAttachmentView: {
      en: "We aren't able to open the uploaded attachment",
      es: 'No podemos abrir el archivo adjunto',
    },
    defaultAttachmentError: {
      en: 'Sorry, we had trouble attaching your files. Please try again',
      es: 'Lo sentimos, tuvimos dificultades para adjuntar sus archivos. Inténtelo de nuevo',
    },
    invalidFileError: {
      title: { en: 'Invalid file type', es: 'Tipo de archivo no válido' },
      message: {
        en: 'File types accepted are: bmp, gif, jpeg, jpg, xls, xlsx, doc, docx, odt, txt, pdf, png, pptx, ppt, rtf, csv, tif, tiff.',
        es: 'Los tipos de archivo aceptados son: bmp, gif, jpeg, jpg, xls, xlsx, doc, docx, odt, txt, pdf, png, pptx, ppt, rtf, csv, tif, tiff.',
      },
    },
    maxSizeFileError: {
      title: { en: 'File too large', es: 'Archivo demasiado grande' },
      message: {
        en: 'Total size for all attachments must be 100MB or less',
        es: 'El tamaño total de los archivos adjuntos debe ser de 100 MB o menos',
      },
    },
    duplicateFileError: {
      title: {
        en: "You've already attached the file: {{fileName}}",
        es: 'Ya adjuntó el archivo: {{fileName}}',
      },
    },
    maxAttachmentsError: {
      title: { en: 'Unable to attach file', es: 'No se puede adjuntar el archivo' },
      message: {
        en: "You've already reached the maximum of 5 attachments.",
        es: 'Ya alcanzó el máximo de 5 archivos adjuntos.',
      },
    },
    deleteDraftDialog: {
      title: { en: 'Message in Progress', es: 'Mensaje sin enviar' },
      description: {
        en: 'Your message will be permanently deleted.',
        es: 'Su mensaje se eliminará de forma permanente.',
      },
    },
    error: {
      title: {
        en: "We're having trouble creating a new message",
        es: 'Estamos experimentando dificultades para crear un mensaje nuevo',
      },
      description: {
        en: "We're working on a network problem. Try reloading in a few minutes.",
        es: 'Estamos resolviendo un problema de red. Vuelva a cargar la página en unos minutos.',
      },
      somethingWentWrong: { en: 'Something went wrong', es: 'Algo salió mal' },
    },
    errorSending: {
      description: {
        en: 'Sorry, we had trouble sending your message. Please try again later.',
        es: 'Lo sentimos, tuvimos dificultades para enviar su mensaje. Inténtelo de nuevo más tarde.',
      },
      okButton: { en: 'OK', es: 'Aceptar' },
    },
    footnote: {
      en: 'Please allow up to 48 hours for a reply',
      es: 'La respuesta puede tardar hasta 48 horas',
    },
    labelGroupNumber: { en: 'Group Number', es: 'Número de grupo' },
    labelMessage: { en: 'Message', es: 'Mensaje' },
    labelPlanName: { en: 'Plan Name', es: 'Nombre del plan' },
    labelSubject: { en: 'Subject', es: 'Asunto' },
    labelSubscriberNumber: { en: 'Subscriber Number', es: 'Número de asegurado' },
    labelTo: { en: 'To', es: 'Para' },
    loading: { en: 'Loading…', es: 'Cargando…' },
    messageSent: { en: 'Message Sent', es: 'Mensaje enviado' },
    placeholderTo: { en: 'Select', es: 'Seleccione' },
    placeholderSubject: { en: 'Subject', es: 'Asunto' },
    placeholderMessage: { en: 'Type your message here', es: 'Escriba su mensaje aquí' },
    sendingMessage: { en: 'Sending message…', es: 'Enviando el mensaje…' },
    title: { en: 'New Message', es: 'Mensaje nuevo' },
    replyTitle: { en: 'Reply', es: 'Responder' },
    attachmentDisclaimer: {
      en: 'File size must be less than 100MB, and the number of files is limited to 5. File types accepted are: bmp, gif, jpeg, jpg, xls, xlsx, doc, docx, odt, txt, pdf, png, pptx, ppt, rtf, csv, tif, and tiff',
      es: 'Los archivos deben pesar menos de 100 MB y se pueden adjuntar hasta 5. Los tipos de archivo aceptados son: bmp, gif, jpeg, jpg, xls, xlsx, doc, docx, odt, txt, pdf, png, pptx, ppt, rtf, csv, tif y tiff',
    },
    ok: { en: 'OK', es: 'Aceptar' },
  },
} satisfies TextTree;
