import type { TextTree } from '../texts';

/** App reviews and feedback, changing the password, and who may use the application. */
export const feedbackGlobalTexts = {
  feedbackHappyText: {
    en: 'We’re glad you like the app! Would you leave us a review?',
    es: '¡Nos alegra que le guste la aplicación! ¿Nos dejaría una reseña?',
  },
  feedbackSadText: {
    en: 'Your opinion matters. Can you help us improve the Velorin%s App with your feedback?',
    es: 'Su opinión es importante. ¿Puede ayudarnos a mejorar la aplicación de Velorin%s con sus comentarios?',
  },
  leaveAReview: { en: 'Leave a Review', es: 'Dejar una reseña' },
  sendFeedback: { en: 'Send Feedback', es: 'Enviar comentarios' },
  drellisText: { en: 'Go to Drellis' },
  drellisTitle: { en: 'Drellis' },
  drellisDescription: { en: 'Build healthy habits and track your progress with Drellis.' },
  fennoryText: { en: 'Fennory' },
  accountRevoked: {
    en: 'This account no longer has access to the app.',
    es: 'Esta cuenta ya no tiene acceso a la aplicación.',
  },
  checkEmail: { en: 'Check Email', es: 'Revisar correo electrónico' },
  chatStart: { en: 'Start Chat', es: 'Iniciar chat' },
  badCredsErrorMessage: {
    en: 'The username or password is incorrect.',
    es: 'El nombre de usuario o la contraseña son incorrectos.',
  },
  coverageExpiredTitle: { en: 'Your Coverage Has Ended', es: 'Su cobertura finalizó' },
  coverageExpiredMessage: {
    en: 'Your plan coverage has ended. You will be able to view your old plan information for up to 18 months after your coverage expiration. If you received this message in error, please contact us.',
    es: 'La cobertura de su plan finalizó. Podrá ver la información de su plan anterior hasta 18 meses después de la finalización de la cobertura. Si recibió este mensaje por error, comuníquese con nosotros.',
  },
  coverageLongExpired: {
    en: 'Your plan coverage ended more than 18 months ago, so its information can no longer be viewed. If you received this message in error, please contact us.',
    es: 'La cobertura de su plan finalizó hace más de 18 meses, por lo que ya no se puede ver su información. Si recibió este mensaje por error, comuníquese con nosotros.',
  },
  futureCoverageTitle: { en: 'Your Coverage Hasn’t Started Yet', es: 'Su cobertura aún no comienza' },
  futureCoverageMessage: {
    en: 'You will be able to view your plan information when your coverage starts. If you received this message in error, please contact us.',
    es: 'Podrá ver la información de su plan cuando comience su cobertura. Si recibió este mensaje por error, comuníquese con nosotros.',
  },
  errorGroupLockedHeader: { en: 'Your Plan Is Not Available', es: 'Su plan no está disponible' },
  errorGroupLockedMessage: {
    en: 'We can’t show your group’s plan right now. Please try again later.',
    es: 'No podemos mostrar el plan de su grupo en este momento. Inténtelo de nuevo más tarde.',
  },

  howLikelyRecommend: {
    en: 'How likely are you to recommend Velorin to a friend or colleague?',
    es: '¿Qué tan probable es que recomiende Velorin a un amigo o colega?',
  },
  discard: { en: 'Discard', es: 'Descartar' },
  feedbackOnApp: {
    en: 'Feedback for Velorin%s Mobile Application',
    es: 'Comentarios sobre la aplicación móvil de Velorin%s',
  },
  emailThankYou: { en: 'Thank you for your feedback.\\n', es: 'Gracias por sus comentarios.\\n' },
  emailWarning: {
    en: 'Please do not include social security numbers, passwords, member IDs, or other sensitive information.\\n',
    es: 'No incluya números de seguro social, contraseñas, números de miembro ni otra información confidencial.\\n',
  },
  yourDeviceInfo: { en: 'Your device information\\n', es: 'Información de su dispositivo\\n' },
  device: { en: 'Device: %1$s %2$s', es: 'Dispositivo: %1$s %2$s' },
  osVersion: {
    en: 'OS and Version: Android %1$s API %2$d',
    es: 'Sistema operativo y versión: Android %1$s API %2$d',
  },
  appStateVersion: {
    en: 'App and Version: Velorin%1$s %2$s\\n',
    es: 'Aplicación y versión: Velorin%1$s %2$s\\n',
  },
  mobileCarrierWifi: {
    en: 'Mobile Carrier or Wi-Fi: %s\\n',
    es: 'Proveedor de telefonía celular o wifi: %s\\n',
  },
  usernameFeedback: { en: 'Username: %s\\n', es: 'Nombre de usuario: %s\\n' },
  timeStamp: { en: 'Timestamp: %s', es: 'Fecha y hora: %s' },
  formatFeedback: { en: '--------------------\\n' },
  continueMessage: { en: 'Do you want to continue?', es: '¿Desea continuar?' },
  notLikely: { en: 'Not Likely', es: 'Nada probable' },
  extremelyLikely: { en: 'Extremely Likely', es: 'Muy probable' },
  pleaseTryAgainOrComeBackLater: {
    en: 'Please try again or come back later.',
    es: 'Inténtelo de nuevo o vuelva más tarde.',
  },
  noEmailClient: {
    en: 'There is no email app on this device.',
    es: 'No hay una aplicación de correo electrónico en este dispositivo.',
  },
  enterANewPassword: { en: 'Enter a New Password', es: 'Ingrese una nueva contraseña' },
  createANewPassword: { en: 'Create a New Password', es: 'Cree una nueva contraseña' },
  changePassSubtitle: {
    en: 'Choose a password that you don’t use anywhere else.',
    es: 'Elija una contraseña que no use en ningún otro lugar.',
  },
  updatePassword: { en: 'Update Password', es: 'Actualizar contraseña' },
  containsUpperAndLowercase: {
    en: 'Contains upper and lowercase letters',
    es: 'Contiene letras mayúsculas y minúsculas',
  },
  containsNumber: { en: 'Contains at least one number', es: 'Contiene al menos un número' },
  containsSpecialCharacter: {
    en: 'Contains at least one special character',
    es: 'Contiene al menos un carácter especial',
  },
  changingPasswordWarning: {
    en: 'Changing your mobile password will also change your password for Portavia',
    es: 'Al cambiar su contraseña para la aplicación, también cambiará su contraseña de Portavia',
  },
  changingPassword: { en: 'Changing Password', es: 'Cambiando la contraseña' },
  updatingPassword: { en: 'Updating Password', es: 'Actualizando la contraseña' },
  passwordUpdated: { en: 'Password Updated', es: 'Contraseña actualizada' },
  usernameMinLengthError: {
    en: 'Username must be at least 8 characters.',
    es: 'El nombre de usuario debe tener al menos 8 caracteres.',
  },
  passwordMinLenError: {
    en: 'Password must be at least 8 characters.',
    es: 'La contraseña debe tener al menos 8 caracteres.',
  },
  passwordMaxLenMessage: {
    en: 'Password must be less than 20 characters.',
    es: 'La contraseña debe tener menos de 20 caracteres.',
  },
  passwordRepeatingNumbers: {
    en: 'Password may not contain repeating or sequential numbers.',
    es: 'La contraseña no puede contener números repetidos ni consecutivos.',
  },
  passwordCharTypes: {
    en: 'Password must contain at least one of each: letter, number and special character.',
    es: 'La contraseña debe contener al menos una letra, un número y un carácter especial.',
  },
} satisfies TextTree;
