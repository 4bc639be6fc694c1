import type { TextTree } from '../texts';

/** Strings for the shared UI kit and startup screens: errors, loading states, alerts, permissions. */
export const generalComponentTexts = {
  alert: {
    dontAllow: { en: "Don't Allow", es: 'No permitir' },
    ok: { en: 'OK', es: 'Aceptar' },
    continue: { en: 'Continue', es: 'Continuar' },
    disclaimer: { en: 'Disclaimer', es: 'Aviso' },
    disclaimerDescription: {
      en: 'You are about to share sensitive information outside of the Velorin{{stateAbbr}} app. Are you sure you wish to proceed?',
      es: 'Está a punto de compartir información confidencial fuera de la aplicación de Velorin{{stateAbbr}}. ¿Seguro que desea continuar?',
    },
    readyToShare: { en: 'Your file is ready to share.', es: 'Su archivo está listo para compartir.' },
    unableToShare: { en: 'Unable to Share', es: 'No se puede compartir' },
    unableToShareDesc: {
      en: 'There was an error while preparing to share. Please try again later.',
      es: 'Hubo un error al preparar el contenido para compartir. Inténtelo de nuevo más tarde.',
    },
    unableToSave: { en: 'Unable to Save', es: 'No se puede guardar' },
    unableToSaveDesc: {
      en: 'There was an error while saving your card. Please try again later.',
      es: 'Hubo un error al guardar su tarjeta. Inténtelo de nuevo más tarde.',
    },
    cancel: { en: 'Cancel', es: 'Cancelar' },
  },
  errorScreen: {
    heading: { en: 'Something Went Wrong', es: 'Algo salió mal' },
    message: {
      en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes.',
      es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos.',
    },
  },
  homeSectionError: {
    tryAgain: { en: 'Try Again', es: 'Intentar de nuevo' },
  },
  loading: {
    loadingResults: { en: 'Loading Results', es: 'Cargando resultados' },
  },
  loadMoreButton: {
    label: { en: 'Load More', es: 'Cargar más' },
  },
  memberPicker: {
    heading: { en: 'Member', es: 'Miembro' },
  },
  permissions: {
    camera: {
      notNow: { en: 'Not Now', es: 'Ahora no' },
      settings: { en: 'Settings', es: 'Ajustes' },
      deniedSubTitleAndroid: {
        en: 'To allow access, go to Settings on your device.',
        es: 'Para permitir el acceso, vaya a Ajustes en su dispositivo.',
      },
      deniedSubTitleIOS: {
        en: 'To allow access, go to Settings > Privacy > Camera on your device. The app will then close, and your message won’t be saved.',
        es: 'Para permitir el acceso, vaya a Ajustes > Privacidad > Cámara en su dispositivo. Al hacerlo, la aplicación se cerrará y su mensaje no se guardará.',
      },
      deniedTitle: { en: 'Camera Access Denied', es: 'Acceso a la cámara denegado' },
    },
  },
  toast: {
    error: {
      saveFavoritePharmacyError: {
        en: 'We’re sorry, we couldn’t update your Favorite Pharmacy. Please try again later.',
        es: 'Lo sentimos, no pudimos actualizar su farmacia favorita. Inténtelo de nuevo más tarde.',
      },
    },
    info: {
      noSearchAreaResults: {
        en: 'No results in this area. Adjust your search and try again.',
        es: 'No hay resultados en esta zona. Ajuste su búsqueda e inténtelo de nuevo.',
      },
    },
  },
  select: {
    placeholder: { en: 'Select an item...', es: 'Seleccione un elemento...' },
  },
  webview: {
    downloadSuccessful: {
      en: 'Your file has successfully downloaded. If you would like to share, click the icon at the top.',
      es: 'Su archivo se descargó correctamente. Si desea compartirlo, toque el ícono de la parte superior.',
    },
  },
} satisfies TextTree;
