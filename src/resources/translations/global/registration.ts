/*
 * Builds one object of English and Spanish texts for signing up, choosing a password, entering a
 * code and recovering a login, with some benefit and spending labels among them. Two helpers above
 * the object supply wording that several keys share; they run once, while the module loads, so
 * they have to stand before the object. The closing satisfies check compares each entry with
 * TextTree but keeps the exact key names in the type, so a misspelled key fails to compile where
 * it is used. The texts only state limits such as 8–20 characters; changing a number here changes
 * wording, not any check.
 */
import type { TextTree } from '../texts';

/**
 * One refusal message stands behind three keys: passwordWeekdayAbbreviations,
 * passwordMonthAbbreviations and passwordContainsBlacklistedTerms. The keys stay separate so that
 * each cause can be looked up by its own name, yet the member reads the same sentence and isn't
 * told which term was refused. All three point to this same object, not to copies, so an edit here
 * changes them together, and writing to it at run time through one key would show through the
 * others. To give one cause its own wording, replace the reference at that key and leave this
 * constant alone. Refusals for names or old passwords have separate texts.
 */
const commonTermsRefused = {
  en: 'For your security, certain commonly used terms and abbreviations cannot be included in your password. Please try another password.',
  es: 'Por su seguridad, la contraseña no puede incluir ciertos términos y abreviaturas de uso común. Pruebe con otra contraseña.',
};

/**
 * Puts a destination into a fixed sentence in each language and returns a new pair on every call.
 * The second argument falls back to the first when left out, which suits a proper name that reads
 * the same in both languages. A common noun needs both: ('this page', 'esta página') gives
 * “trouble opening this page” and “dificultades para abrir esta página”, while passing only the
 * first would leave English words inside the Spanish sentence. Arguments land in the middle of a
 * sentence, so they bring their own article or possessive, start in lower case unless they are
 * names, and carry no final period.
 */
const troubleOpening = (en: string, es = en) => ({
  en: `We’re having trouble opening ${en}. Please try again later.`,
  es: `Estamos experimentando dificultades para abrir ${es}. Inténtelo de nuevo más tarde.`,
});

/** Registration, password rules, one-time codes and the recovery of a username or password. */
export const registrationGlobalTexts = {
  passwordCharacterLength: { en: 'Must be 8–20 characters', es: 'Debe tener entre 8 y 20 caracteres' },
  passwordCharacterRepeating: {
    en: 'No sequential or repeating characters',
    es: 'Sin caracteres consecutivos ni repetidos',
  },
  passwordCharactersSpecialAllowed: {
    en: 'Special characters allowed: ! @ # $ % ^ & * ( ) _ + - =',
    es: 'Caracteres especiales permitidos: ! @ # $ % ^ & * ( ) _ + - =',
  },
  coinsurance: { en: 'Coinsurance', es: 'Coseguro' },
  tryUsingLessSpecificFilterCriteriaToExpandTheNumberOfResults: {
    en: 'Try less specific filters to see more results.',
    es: 'Pruebe con filtros menos específicos para ver más resultados.',
  },
  fundingFrequency: { en: 'Funding Frequency', es: 'Frecuencia de los aportes' },
  hcaMaximum: { en: 'HCA Maximum', es: 'Máximo de la HCA' },
  hcaContribution: { en: 'HCA Contribution', es: 'Aporte a la HCA' },
  rollover: { en: 'Rollover', es: 'Saldo transferido' },
  hcaUnlimitedMax: { en: 'Unlimited', es: 'Sin límite' },
  birthdateWithColon: { en: 'Birthdate:', es: 'Fecha de nacimiento:' },
  passwordapierrorsWbsm0026: {
    en: 'For your security, your password cannot be the same as an old password. Please try another password.',
    es: 'Por su seguridad, la contraseña no puede ser igual a una anterior. Pruebe con otra contraseña.',
  },
  webviewErrorDefault: troubleOpening('this page', 'esta página'),
  webviewErrorPortaviaSpending: troubleOpening('Portavia'),
  webviewErrorOptum: troubleOpening('your spending account', 'su cuenta de gastos'),
  webviewErrorCostEstimator: troubleOpening('the cost estimator', 'el calculador de costos'),
  webviewErrorBehavioralHealth: troubleOpening('behavioral health', 'salud conductual'),
  webviewErrorLocarra: troubleOpening('Locarra'),
  webviewErrorUpp: troubleOpening('the payment page', 'la página de pagos'),
  webviewErrorFennory: troubleOpening('Fennory'),
  webviewErrorMdlive: troubleOpening('MDLive'),
  webviewErrorDrOnDemand: troubleOpening('Doctor on Demand'),

  forgotPasswordOtpTitle: { en: 'Enter Your Code', es: 'Ingrese su código' },
  forgotPasswordOtpText: {
    en: 'Enter the 6-digit code that we sent to your email.',
    es: 'Ingrese el código de 6 dígitos que enviamos a su correo electrónico.',
  },
  resendEmailFailure: {
    en: 'We couldn’t resend the email. Please try again.',
    es: 'No pudimos volver a enviar el correo electrónico. Inténtelo de nuevo.',
  },
  phoneNumberError10Digit: {
    en: 'Please enter a valid 10-digit phone number.',
    es: 'Ingrese un número de teléfono válido de 10 dígitos.',
  },
  passwordWeekdayAbbreviations: commonTermsRefused,
  passwordMonthAbbreviations: commonTermsRefused,
  passwordContainsUserInfo: {
    en: 'For your security, your password cannot contain your first or last name. Please try another password.',
    es: 'Por su seguridad, la contraseña no puede contener su nombre ni su apellido. Pruebe con otra contraseña.',
  },
  passwordContainsBlacklistedTerms: commonTermsRefused,
  emailSent: { en: 'Email Sent', es: 'Correo electrónico enviado' },
  codeSent: { en: 'Code Sent' },
  errorOccurred: { en: 'An error occurred', es: 'Se produjo un error' },
  unableSendUsername: {
    en: 'We can’t send your username right now.',
    es: 'No podemos enviar su nombre de usuario en este momento.',
  },
  sendingEmail: { en: 'Sending Email', es: 'Enviando correo electrónico' },
  resendingCode: { en: 'Resending Code', es: 'Reenviando el código' },
  verifyingOtp: { en: 'Verifying Code', es: 'Verificando el código' },
  resendCode: { en: 'Resend Code', es: 'Reenviar código' },
  unableToResendCode: {
    en: 'We can’t resend the code right now.',
    es: 'No podemos reenviar el código en este momento.',
  },
  defaultServerError: {
    en: 'We couldn’t reach our servers. Please try again later.',
    es: 'No pudimos conectarnos con nuestros servidores. Inténtelo de nuevo más tarde.',
  },
  verifyOtpError: { en: 'That code is incorrect or has expired.', es: 'El código es incorrecto o caducó.' },
  verifyOtpErrorTitle: { en: 'Code Not Accepted', es: 'Código no aceptado' },
  memberNotFoundError: {
    en: 'We couldn’t find a member with this information.',
    es: 'No encontramos a ningún miembro con esta información.',
  },
  memberNotPermittedError: {
    en: 'This account can’t use the app.',
    es: 'Esta cuenta no puede usar la aplicación.',
  },
  memberNotPermittedToRegister: {
    en: 'You can’t register with this information. Call the number on the back of your member ID card for help.',
    es: 'No puede registrarse con esta información. Para recibir ayuda, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
  },
  verifyMemberNotFound: {
    en: 'Check your information and try again.',
    es: 'Revise su información e inténtelo de nuevo.',
  },
  alreadyRegisteredTitle: { en: 'You’re Already Registered', es: 'Ya tiene una cuenta' },
  alreadyRegisteredText: {
    en: 'Log in with your username and password.',
    es: 'Inicie sesión con su nombre de usuario y contraseña.',
  },
  memberNotPermittedRegistrationUnder18: {
    en: 'You must be over the age of 18 to register.',
    es: 'Debe ser mayor de 18 años para registrarse.',
  },
  unableToSend: { en: 'Unable to Send', es: 'No se puede enviar' },
  forgotUsernameError: {
    en: 'We couldn’t find an account with this email address.',
    es: 'No encontramos ninguna cuenta con este correo electrónico.',
  },
  welcomeToVelorin: { en: 'Welcome to Velorin', es: 'Le damos la bienvenida a Velorin' },
  mustContainAtLeast7Characters: {
    en: 'Must contain at least 7 characters',
    es: 'Debe contener al menos 7 caracteres',
  },
  cannotContainSpecialCharacters: {
    en: 'Cannot contain special characters',
    es: 'No puede contener caracteres especiales',
  },
  step1Of3: { en: 'Step 1 of 3', es: 'Paso 1 de 3' },
  step2Of3: { en: 'Step 2 of 3', es: 'Paso 2 de 3' },
  step3Of3: { en: 'Step 3 of 3', es: 'Paso 3 de 3' },
  verifyEmailTitle: { en: 'Verify Your Email', es: 'Verifique su correo electrónico' },
  verifyEmailBody: {
    en: 'We sent an email to <b>%s</b>. Open it and follow the link to verify your address.',
    es: 'Enviamos un correo electrónico a <b>%s</b>. Ábralo y siga el enlace para verificar su dirección.',
  },
  dial: { en: 'Dial', es: 'Marcar' },
  sendCode: { en: 'Send Code', es: 'Enviar código' },
  createYourSecureLogin: { en: 'Create Your Secure Login', es: 'Cree su acceso seguro' },
  createLogin: { en: 'Create Login', es: 'Crear acceso' },
  resendEmail: { en: 'Resend Email', es: 'Reenviar correo electrónico' },
  registerAnAccount: { en: 'Register an Account', es: 'Registrar una cuenta' },
  identificationNumberHint: {
    en: 'You can find this number on your member ID card.',
    es: 'Este número aparece en su tarjeta de identificación de miembro.',
  },
  subIdLengthError: {
    en: 'Subscriber ID must be between 9–12 characters.',
    es: 'El número de asegurado debe tener entre 9 y 12 caracteres.',
  },
  forgotUsernameConfirmationBody: {
    en: 'We sent your username to <b>%s</b>.',
    es: 'Enviamos su nombre de usuario a <b>%s</b>.',
  },
  idNumberInfo: {
    en: 'The number that identifies you as a member. Providers use it to confirm your coverage.',
    es: 'Su número como miembro del plan. Los proveedores lo usan para confirmar su cobertura.',
  },
  rxbinInfo: {
    en: 'The number that tells a pharmacy where to send your prescription claim.',
    es: 'El número que le indica a la farmacia adónde enviar la reclamación de su receta.',
  },
  rxpcnInfo: {
    en: 'A second number that pharmacies use to process your prescription claim.',
    es: 'Un segundo número que las farmacias usan para procesar la reclamación de su receta.',
  },

  forgotYourPassword: { en: 'Forgot Your Password?', es: '¿Olvidó su contraseña?' },
  forgotPasswordFragmentSubtitle: {
    en: 'Enter your username to find your account.',
    es: 'Ingrese su nombre de usuario para encontrar su cuenta.',
  },
  findAccount: { en: 'Find Account', es: 'Buscar cuenta' },
  verifyItsYou: { en: 'Verify It’s You', es: 'Verifique su identidad' },
  keepInfoSafe: {
    en: 'We verify your identity to keep your information safe.',
    es: 'Verificamos su identidad para proteger su información.',
  },
  youreAlmostDone: { en: 'You’re Almost Done', es: 'Ya casi termina' },
  enterTheCodeWeSentToYou: { en: 'Enter the code we sent to you.', es: 'Ingrese el código que le enviamos.' },
  viewingAs: { en: 'Viewing As', es: 'Viendo como' },
  members: { en: 'Members', es: 'Miembros' },
  selectAMember: { en: 'Select a Member', es: 'Seleccione un miembro' },
  touErrorMessage: { en: 'We couldn’t save your answer to the Terms of Use. Please try again.' },
} satisfies TextTree;
