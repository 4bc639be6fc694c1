import type { TextTree } from '../texts';

const none = { en: '', es: '' };

const same = (key: string) => ({ en: `$t(${key})`, es: `$t(${key})` });
const sameAsPcp = (text: string) => same(`screens.pcpSearchResultDetails.${text}`);
const sameOnReview = (text: string) => same(`screens.providerChangeReview.${text}`);
const pharmacyDialog = (text: string) => same(`components.pharmacyDetailContent.dialog.${text}`);

/**
 * Search result details and the review step before a provider change. The review passes the new provider's
 * type as context: pcp, mg (medical group) or mg_pcp (both). Reuses texts from the current provider and the
 * pharmacy search components.
 */
export const providerChangeTexts = {
  pcpSearchResultDetails: {
    chooseThisButton: { en: 'Choose this PCP', es: 'Elegir este PCP' },
    specialties: { en: 'Specialties', es: 'Especialidades' },
    affiliations: { en: 'Affiliations', es: 'Afiliaciones' },
    hospitals: { en: 'Hospitals', es: 'Hospitales' },
    medicalGroup: { en: 'Medical Group', es: 'Grupo médico' },
    additionalProviderDetails: {
      en: 'Additional Provider Details',
      es: 'Más detalles del proveedor',
    },
    npi: { en: 'NPI: ', es: 'NPI: ' },
    limitedProviderNetwork: {
      en: 'Limited Provider Network: ',
      es: 'Red limitada de proveedores: ',
    },
    errorDialog: {
      button: { ok: pharmacyDialog('button.ok') },
      description_map: pharmacyDialog('description_map'),
      description_phone: pharmacyDialog('description_phone'),
      title_map: pharmacyDialog('title_map'),
      title_phone: pharmacyDialog('title_phone'),
    },
    virtualProviderAlert: {
      heading: { en: 'Confirm Virtual Provider', es: 'Confirmar proveedor virtual' },
      description: {
        en: 'This provider only does virtual visits. Are you sure you want to continue with this provider?',
        es: 'Este proveedor solo atiende consultas virtuales. ¿Seguro que desea continuar con este proveedor?',
      },
      cancel: { en: 'Cancel', es: 'Cancelar' },
      continue: { en: 'Continue', es: 'Continuar' },
    },
  },
  medicalGroupSearchResultDetails: {
    chooseThisButton: { en: 'Choose this Medical Group', es: 'Elegir este grupo médico' },
    specialties: sameAsPcp('specialties'),
    affiliations: sameAsPcp('affiliations'),
    hospitals: sameAsPcp('hospitals'),
    medicalGroup: sameAsPcp('medicalGroup'),
    additionalProviderDetails: sameAsPcp('additionalProviderDetails'),
    npi: sameAsPcp('npi'),
    limitedProviderNetwork: sameAsPcp('limitedProviderNetwork'),
    errorDialog: {
      button: { ok: sameAsPcp('errorDialog.button.ok') },
      description_map: sameAsPcp('errorDialog.description_map'),
      description_phone: sameAsPcp('errorDialog.description_phone'),
      title_map: sameAsPcp('errorDialog.title_map'),
      title_phone: sameAsPcp('errorDialog.title_phone'),
    },
    virtualProviderAlert: {
      heading: sameAsPcp('virtualProviderAlert.heading'),
      description: sameAsPcp('virtualProviderAlert.description'),
      cancel: sameAsPcp('virtualProviderAlert.cancel'),
      continue: sameAsPcp('virtualProviderAlert.continue'),
    },
  },
  providerChangeReview: {
    addressChange: none,
    addressChange_mg: {
      en: 'If you’d like to change your Medical Group and have your ID Card(s) sent to a different address, please call the number on the back of your member ID card.',
      es: 'Si desea cambiar su grupo médico y que enviemos sus tarjetas de identificación a otra dirección, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    addressChange_pcp: {
      en: 'If you’d like to change your PCP and have your ID Card(s) sent to a different address, please call the number on the back of your member ID card.',
      es: 'Si desea cambiar su PCP y que enviemos sus tarjetas de identificación a otra dirección, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    addressChange_mg_pcp: sameOnReview('addressChange_pcp'),
    effectiveDate: {
      en: '$t(screens.pcpDetails.effectiveDate):',
      es: '$t(screens.pcpDetails.effectiveDate):',
    },
    error: {
      en: 'We’re having trouble loading your mailing address.',
      es: 'Estamos experimentando dificultades para cargar su dirección postal.',
    },
    errorUpdatingPcp: {
      cancel: same('screens.general.cancel'),
      errorButton: { en: 'Try Again', es: 'Intentar de nuevo' },
      errorMessage: none,
      errorMessage_pcp: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes, or call the number on the back of your member ID card to update your Primary Care Provider.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos o llame al número que aparece en el reverso de su tarjeta de identificación de miembro para actualizar su médico de cabecera.',
      },
      errorMessage_mg: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Try again in a few minutes, or call the number on the back of your member ID card to update your Medical Group.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo en unos minutos o llame al número que aparece en el reverso de su tarjeta de identificación de miembro para actualizar su grupo médico.',
      },
      errorMessage_mg_pcp: sameOnReview('errorUpdatingPcp.errorMessage_mg'),
      errorTitle: none,
      errorTitle_pcp: {
        en: 'We’re having trouble updating your Primary Care Provider at this time',
        es: 'Estamos experimentando dificultades para actualizar su médico de cabecera',
      },
      errorTitle_mg: {
        en: 'We’re having trouble updating your Medical Group at this time',
        es: 'Estamos experimentando dificultades para actualizar su grupo médico',
      },
      errorTitle_mg_pcp: sameOnReview('errorUpdatingPcp.errorTitle_mg'),
      title: none,
      title_pcp: { en: 'Confirm New PCP', es: 'Confirmar nuevo PCP' },
      title_mg: { en: 'Confirm New Med Group', es: 'Confirmar nuevo grupo médico' },
      title_mg_pcp: sameOnReview('errorUpdatingPcp.title_mg'),
    },
    loadingUpdateProvider: none,
    loadingUpdateProvider_mg: {
      en: 'Submitting Medical Group request',
      es: 'Enviando la solicitud de grupo médico',
    },
    loadingUpdateProvider_mg_pcp: sameOnReview('loadingUpdateProvider_mg'),
    loadingUpdateProvider_pcp: { en: 'Submitting PCP request', es: 'Enviando la solicitud de PCP' },
    memberIdCard: {
      en: 'Your member ID card will mail to:',
      es: 'Enviaremos su tarjeta de identificación de miembro a:',
    },
    newProviderSelection: none,
    newProviderSelection_mg: {
      en: 'New Medical Group selection for {{name}}:',
      es: 'Nuevo grupo médico elegido para {{name}}:',
    },
    newProviderSelection_pcp: {
      en: 'New PCP selection for {{name}}:',
      es: 'Nuevo PCP elegido para {{name}}:',
    },
    newProviderSelection_mg_pcp: {
      en: 'New PCP and Medical Group selection for {{name}}:',
      es: 'Nuevo PCP y grupo médico elegidos para {{name}}:',
    },
    npiTitle: { en: 'NPI: ', es: 'NPI: ' },
    submitNewProvider: none,
    submitNewProvider_mg: { en: 'Submit new Medical Group', es: 'Solicitar nuevo grupo médico' },
    submitNewProvider_pcp: { en: 'Submit new PCP', es: 'Solicitar nuevo PCP' },
    submitNewProvider_mg_pcp: sameOnReview('submitNewProvider_mg'),
    title: { en: 'Review and Submit', es: 'Revisar y enviar' },
  },
} satisfies TextTree;
