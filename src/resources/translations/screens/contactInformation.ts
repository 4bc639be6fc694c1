import type { TextTree } from '../texts';

const enterPasswordAgain = {
  en: 'For security purposes, please re-enter your password',
  es: 'Por seguridad, vuelva a ingresar su contraseña',
};
const passwordLabel = { en: '* Password', es: '* Contraseña' };
const enterPassword = { en: 'Enter Password', es: 'Ingrese la contraseña' };
const wrongPassword = {
  en: 'Incorrect password, please try again',
  es: 'Contraseña incorrecta. Inténtelo de nuevo.',
};
const enterPhone = { en: 'Enter Phone', es: 'Ingrese el teléfono' };
const invalidPhone = {
  en: 'Please enter a valid phone number',
  es: 'Ingrese un número de teléfono válido',
};
const save = { en: 'Save', es: 'Guardar' };

/** Phone numbers, email and address on file, their edit screens, and email verification. */
export const contactInformationTexts = {
  contactInformation: {
    title: { en: 'Contact Information', es: 'Información de contacto' },
    phone: {
      title: { en: 'Phone Number', es: 'Número de teléfono' },
      description: {
        en: 'We call your primary number to reach you about your plan. Your mobile number is where we send your plan updates and security codes if you ever forget your password.',
        es: 'Llamamos a su número principal para hablar con usted sobre su plan. A su número de celular enviamos las novedades de su plan y los códigos de seguridad si alguna vez olvida su contraseña.',
      },
      primary: { en: 'Primary', es: 'Principal' },
      noPrimary: { en: 'No primary phone on file', es: 'No hay un teléfono principal registrado' },
      mobile: { en: 'Mobile', es: 'Celular' },
      noMobile: { en: 'No mobile phone on file', es: 'No hay un teléfono celular registrado' },
    },
    email: {
      title: { en: 'Email Address', es: 'Correo electrónico' },
      description: {
        en: 'We send your plan communications to this email. If you forget your login information, this is the email you use to regain access to your account.',
        es: 'Enviamos los comunicados de su plan a este correo electrónico. Si olvida sus datos de inicio de sesión, es el correo que usará para recuperar el acceso a su cuenta.',
      },
      email: { en: 'Email', es: 'Correo electrónico' },
      noEmail: { en: 'No email on file', es: 'No hay un correo electrónico registrado' },
    },
    address: {
      title: { en: 'Mailing Address', es: 'Dirección postal' },
      description: {
        en: 'This is your primary address. We will mail plan documents and communications here.',
        es: 'Esta es su dirección principal. Aquí enviaremos los documentos y comunicados del plan.',
      },
      address: { en: 'Primary Address', es: 'Dirección principal' },
      noAddress: { en: 'No address on file', es: 'No hay una dirección registrada' },
      needToChangeYourAddress: {
        heading: { en: 'Need to change your address?', es: '¿Necesita cambiar su dirección?' },
        description: {
          en: 'To update your primary address, call the number on the back of your member ID card, or contact your benefit administrator.',
          es: 'Para actualizar su dirección principal, llame al número que aparece en el reverso de su tarjeta de identificación de miembro o comuníquese con su administrador de beneficios.',
        },
      },
    },
    error: {
      en: "We're having trouble loading your contact information",
      es: 'Estamos experimentando dificultades para cargar su información de contacto',
    },
    errorSubheading: {
      en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
      es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
    },
  },
  contactInformationEditMobilePhone: {
    title: { en: 'Edit Mobile Phone', es: 'Editar teléfono celular' },
    heading: {
      en: "Enter the mobile number you'd like to use.",
      es: 'Ingrese el número de celular que desea usar.',
    },
    passwordHeading: enterPasswordAgain,
    label: { en: '* Mobile Phone', es: '* Teléfono celular' },
    passwordLabel,
    phonePlaceholder: enterPhone,
    passwordPlaceholder: enterPassword,
    save,
    phoneErrorMessage: invalidPhone,
    passwordErrorMessage: wrongPassword,
  },
  contactInformationEditPrimaryPhone: {
    title: { en: 'Edit Primary Phone', es: 'Editar teléfono principal' },
    heading: {
      en: "Enter the contact number you'd like to use.",
      es: 'Ingrese el número de contacto que desea usar.',
    },
    label: { en: '* Primary Phone', es: '* Teléfono principal' },
    phonePlaceholder: enterPhone,
    save,
    phoneErrorMessage: invalidPhone,
  },
  contactInformationEditEmail: {
    title: { en: 'Edit Email Address', es: 'Editar correo electrónico' },
    heading: {
      en: "Enter the email address you'd like to use.",
      es: 'Ingrese el correo electrónico que desea usar.',
    },
    passwordHeading: enterPasswordAgain,
    label: { en: '* Email Address', es: '* Correo electrónico' },
    passwordLabel,
    emailPlaceholder: { en: 'Enter Email', es: 'Ingrese el correo electrónico' },
    passwordPlaceholder: enterPassword,
    save,
    emailErrorMessage: {
      en: 'Please enter a valid email',
      es: 'Ingrese un correo electrónico válido',
    },
    passwordErrorMessage: wrongPassword,
  },
  contactInformationVerifyEmail: {
    title: { en: 'Edit Email Address', es: 'Editar correo electrónico' },
    heading: {
      en: "Verify your email and you're all set!",
      es: '¡Verifique su correo electrónico y listo!',
    },
    subheading: {
      en: 'This helps us keep your health information secure. Click the link in the email we sent to <strong>{{email}}</strong>. You can log in once your email has been verified.',
      es: 'Esto nos ayuda a proteger su información médica. Haga clic en el enlace del correo que enviamos a <strong>{{email}}</strong>. Podrá iniciar sesión cuando su correo electrónico esté verificado.',
    },
    buttonText: { en: 'Check Email', es: 'Revisar el correo' },
    noMailApp: { en: "We couldn't open your email app.", es: 'No pudimos abrir su aplicación de correo.' },
    resendLinkText: {
      en: "Didn't receive the email? Resend link.",
      es: '¿No recibió el correo? Reenviar el enlace.',
    },
    sendingEmail: { en: 'Sending Email...', es: 'Enviando el correo...' },
    emailResent: { en: 'Email Resent', es: 'Correo reenviado' },
    emailResentErrorMessage: {
      en: 'Looks like we are having trouble resending the email. Please try again or come back later.',
      es: 'Parece que tenemos problemas para reenviar el correo. Inténtelo de nuevo ahora o más tarde.',
    },
    ok: { en: 'OK', es: 'Aceptar' },
  },
} satisfies TextTree;
