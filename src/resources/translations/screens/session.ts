import type { TextTree } from '../texts';

/** Strings needed before sign-in, and the error messages shared by all screens. */
export const sessionTexts = {
  general: {
    cancel: { en: 'Cancel', es: 'Cancelar' },
    dismiss: { en: 'Dismiss', es: 'Cerrar' },
    // In Spanish, `screen` is a plural noun phrase ("sus reclamaciones").
    apiErrorTitle: {
      en: "We're having trouble loading your {{screen}}",
      es: 'Estamos experimentando dificultades para cargar sus {{screen}}',
    },
    apiErrorMessage: {
      en: 'This can be caused by poor connectivity or an issue with our servers. Please try again later.',
      es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo más tarde.',
    },
    cantAccessApp: {
      en: "We can't access the app right now",
      es: 'La aplicación no está disponible en este momento',
    },
  },
  login: {
    loginCreateAccount: { en: 'Log In / Create Account', es: 'Iniciar sesión / Crear cuenta' },
    error: {
      somethingWentWrong: {
        en: 'Something went wrong. Try again or come back later.',
        es: 'Algo salió mal. Inténtelo de nuevo o vuelva más tarde.',
      },
    },
    popupBlocked: {
      title: {
        en: 'Your browser blocked the login window',
        es: 'Su navegador bloqueó la ventana de inicio de sesión',
      },
      message: {
        en: 'Allow pop-ups for this site, then try again.',
        es: 'Permita las ventanas emergentes de este sitio e inténtelo de nuevo.',
      },
    },
    logout: {
      title: { en: 'Your session has ended', es: 'Su sesión ha finalizado' },
      message: {
        en: 'For security reasons, your session has been ended due to inactivity.',
        es: 'Por motivos de seguridad, su sesión se cerró por inactividad.',
      },
    },
    version: { en: 'Version {{version}}', es: 'Versión {{ version }}' },
    appUpdateDialogMessage: {
      en: 'When you are ready, please update to the new version to continue using the Velorin{{stateAbbr}} App.',
      es: 'Cuando lo desee, actualice a la nueva versión para seguir usando la aplicación de Velorin{{stateAbbr}}.',
    },
    appUpdateDialogTitle: { en: 'Update Needed', es: 'Actualización necesaria' },
    update: { en: 'Update', es: 'Actualizar' },
  },
  signIn: {
    username: { en: 'Username', es: 'Nombre de usuario' },
    password: { en: 'Password', es: 'Contraseña' },
    title: { en: 'Log In', es: 'Iniciar sesión' },
    forgotUsername: { en: 'Forgot username?', es: '¿Olvidó su nombre de usuario?' },
    forgotPassword: { en: 'Forgot password?', es: '¿Olvidó su contraseña?' },
    createLogin: { en: 'Create an account', es: 'Crear una cuenta' },
  },
  tokenRefreshFail: {
    errorTitle: { en: 'Something went wrong', es: 'Algo salió mal' },
    errorDescription: {
      en: 'We encountered a temporary error and are working to fix it. Please try logging in again later.',
      es: 'Tuvimos un error temporal y estamos trabajando para solucionarlo. Intente iniciar sesión de nuevo más tarde.',
    },
    buttonText: { en: 'Return to Login', es: 'Volver al inicio de sesión' },
  },
  ssoWebView: {
    errorTitle: { en: 'Something went wrong', es: 'Algo salió mal' },
    errorDescription: {
      en: "We're having trouble loading {{feature}}",
      es: 'Estamos experimentando dificultades para cargar “{{feature}}”',
    },
    openInTab: { en: 'Open in a New Tab', es: 'Abrir en una pestaña nueva' },
  },
} satisfies TextTree;
