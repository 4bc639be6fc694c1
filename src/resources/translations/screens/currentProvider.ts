/*
 * Builds, once at module load, a nested object whose leaves are English and Spanish text pairs for
 * the PCP details, the medical group details and the eligibility questions. Wording is shared in
 * two ways: constant objects placed in several groups, and $t(...) references that i18next
 * resolves at lookup, by which the medical group texts borrow from the PCP ones. Some strings are
 * fragments: notEligibleText breaks off mid-sentence and notEligibleContactUs finishes it, so the
 * two must be edited together in both languages. The {{memberName}} placeholder in
 * eligibilitySubtitle must keep its spelling in both languages, because the caller supplies the
 * value under that name.
 */
import type { TextTree } from '../texts';

/**
 * Unsuffixed heading of both providerList groups; the wording sits in the heading_ variants beside
 * it. In i18next a context is appended to the key after an underscore, and the plain key is the
 * fallback when no variant matches. For example, context newPcp finds heading_newPcp in either
 * group, while context medicalGroup finds heading_medicalGroup under medicalGroupDetails but falls
 * back to this entry under pcpDetails, which has no such variant. Both groups point at the same
 * object, so an edit here reaches both; give a group its own pair if its fallback has to differ.
 */
const none = { en: '', es: '' };
/**
 * Used as errorText by both detail groups, so a failed load reads the same for a PCP and a medical
 * group. The two languages hold the same string on purpose: it is a key, not wording, and the
 * nested lookup picks the language. No options are passed, unlike the errorHeading entries, which
 * hand over a screen name that differs by group and language. The path sits inside a string, so
 * renaming apiErrorMessage or moving it out of screens.general does not update it here; change
 * both places together.
 */
const generalErrorMessage = {
  en: '$t(screens.general.apiErrorMessage)',
  es: '$t(screens.general.apiErrorMessage)',
};
/**
 * Button label shared by pcpDetails, medicalGroupDetails and medicalGroupSurvey, written out here
 * instead of referring to another key. The three groups include it by shorthand, so the constant's
 * name is also the translation key: renaming it would rename the key in all three and leave
 * lookups such as screens.pcpDetails.done without a match. To change the label in a single group,
 * replace the shorthand there with its own pair, since an edit here changes all three.
 */
const done = { en: 'Done', es: 'Listo' };

/**
 * Lets a medical group entry reuse PCP wording without copying it. The argument is the dotted path
 * below pcpDetails, without that prefix, and it must lead to a single text, not to a group such as
 * infoSheet. The parameter is a plain string, so a mistyped path still compiles and shows up when
 * the text is looked up. It has to stay above currentProviderTexts: the calls run while that
 * object is being built, and a const function cannot be used before its declaration has run. Use
 * it where both groups should read alike; entries that name the PCP or the medical group need
 * their own pair.
 */
const sameAsPcp = (text: string) => {
  // Only a dollar sign followed by a brace starts a substitution in a template literal, so the
  // leading $t( stays in the string as i18next's nesting mark. With 'infoSheet.specialties' the
  // result is $t(screens.pcpDetails.infoSheet.specialties), which leads to "Specialties: the areas
  // of medicine in which a provider is trained." in English. Nothing is read from pcpDetails here,
  // so a later change to its wording reaches the medical group texts without touching the calls.
  // The group name is fixed in this string; if pcpDetails is renamed, this line must change with
  // it.
  const nested = `$t(screens.pcpDetails.${text})`;
  // Both languages get the same reference because the nested lookup selects the translation. For
  // 'providerList.heading_newMG' an English lookup ends at "New Medical Group starting" and a
  // Spanish one at "Nuevo grupo médico a partir del". The pair has the same shape as a written-out
  // text, so the surrounding tree can mix the two freely. A further language would need its own
  // property here as well as in the constants above, or the borrowed entries would lack it.
  return { en: nested, es: nested };
};

/**
 * The member's primary care provider (PCP) or medical group, and the questions asked before a group change.
 * The screen picks one of the two detail groups for the member, so both must have the same keys.
 */
export const currentProviderTexts = {
  pcpDetails: {
    title: { en: 'Primary Care Provider', es: 'Médico de cabecera' },
    emptyProvidersListHeading: {
      en: "Looks like you don't have a primary care provider (PCP)",
      es: 'Parece que no tiene un médico de cabecera (PCP)',
    },
    emptyProvidersListText: {
      en: 'Please choose a PCP below. With your plan, your PCP is your first stop for non-emergency medical care, preventive care, referrals to medical specialists and prior authorizations.',
      es: 'Elija un PCP a continuación. Con su plan, su PCP es su primer recurso para la atención médica que no sea de emergencia, la atención preventiva, las órdenes médicas para especialistas y las autorizaciones previas.',
    },
    errorHeading: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'PCP details'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'datos del PCP'})",
    },
    errorText: generalErrorMessage,
    effectiveDate: { en: 'Effective Date', es: 'Fecha de vigencia' },
    done,
    infoSheet: {
      definitionOfTerms: { en: 'Definition of Terms:', es: 'Definición de términos:' },
      description: {
        en: 'A primary care provider (PCP) is your main doctor or health care provider. Your PCP treats most of your health needs and refers you to a specialist when you need one.',
        es: 'El médico de cabecera (PCP, por sus siglas en inglés) es su médico o proveedor de atención médica principal. Atiende la mayoría de sus necesidades de salud y, cuando hace falta, le da una orden médica para consultar a un especialista.',
      },
      hospitalAffiliations: {
        en: 'Hospital affiliations: the hospital(s) where a provider can admit patients.',
        es: 'Afiliaciones a hospitales: los hospitales donde un proveedor puede internar a sus pacientes.',
      },
      limitedProviderNetwork: {
        en: 'Limited provider network: a smaller group of providers within your plan network. Your provider may refer you only to specialists and hospitals in that group.',
        es: 'Red limitada de proveedores: un grupo más pequeño de proveedores dentro de la red de su plan. Es posible que su proveedor solo pueda darle órdenes médicas para especialistas y hospitales de ese grupo.',
      },
      medicalGroup: {
        en: "Medical group: a group of doctors and other providers who work together. The medical group determines a provider's main hospital affiliation.",
        es: 'Grupo médico: un grupo de médicos y otros proveedores que trabajan juntos. El grupo médico determina la principal afiliación a hospitales de un proveedor.',
      },
      nationalProviderIdentifier: {
        en: 'National Provider Identifier (NPI): a unique identification number for covered health care providers.',
        es: 'Identificador nacional de proveedor (NPI): un número de identificación único para los proveedores de atención médica cubiertos.',
      },
      specialties: {
        en: 'Specialties: the areas of medicine in which a provider is trained.',
        es: 'Especialidades: las áreas de la medicina en las que se formó un proveedor.',
      },
      title: {
        en: 'What is a Primary Care Provider?',
        es: '¿Qué es un médico de cabecera?',
      },
    },
    memberPickerHeading: {
      en: 'Primary Care Provider (PCP) for',
      es: 'Médico de cabecera (PCP) de',
    },
    npi: { en: 'NPI', es: 'NPI' },
    button: {
      chooseANewProvider: { en: 'Choose a new PCP', es: 'Elegir un nuevo PCP' },
      tryAgain: { en: 'Try Again', es: 'Intentar de nuevo' },
    },
    providerList: {
      heading: none,
      heading_currentPcp: { en: 'Current PCP', es: 'PCP actual' },
      heading_newPcp: { en: 'New PCP starting', es: 'Nuevo PCP a partir del' },
      heading_currentMG: { en: 'Current Medical Group', es: 'Grupo médico actual' },
      heading_newMG: { en: 'New Medical Group starting', es: 'Nuevo grupo médico a partir del' },
    },
    providerUpdated: {
      badgeTitle: {
        en: 'Your PCP change was successful ',
        es: 'El cambio de PCP se hizo correctamente',
      },
      badgeMessage: {
        en: 'It may take up to 2 hours for the update to appear. You can continue to see your current PCP until the new effective date.',
        es: 'La actualización puede tardar hasta 2 horas en aparecer. Puede seguir consultando a su PCP actual hasta la nueva fecha de vigencia.',
      },
      modalTitle: { en: 'Your PCP has been updated!', es: '¡Su PCP se actualizó!' },
      modalMessage: {
        en: 'Your new member ID card will arrive in 7-10 business days. You can also find a digital member ID card on the home screen. It may take up to 2 hours for the update to appear.',
        es: 'Su nueva tarjeta de identificación de miembro llegará en un plazo de 7 a 10 días hábiles. También puede ver una tarjeta digital en la pantalla de inicio. La actualización puede tardar hasta 2 horas en aparecer.',
      },
      modalDismiss: { en: '$t(screens.general.dismiss)', es: '$t(screens.general.dismiss)' },
    },
  },
  medicalGroupDetails: {
    title: { en: 'Medical Group', es: 'Grupo médico' },
    emptyProvidersListHeading: {
      en: "Looks like you don't have a Medical Group yet",
      es: 'Parece que todavía no tiene un grupo médico',
    },
    emptyProvidersListText: {
      en: 'Please choose a Medical Group below. With your plan, your Medical Group is your first stop for non-emergency medical care, preventive care, referrals to medical specialists and prior authorizations.',
      es: 'Elija un grupo médico a continuación. Con su plan, su grupo médico es su primer recurso para la atención médica que no sea de emergencia, la atención preventiva, las órdenes médicas para especialistas y las autorizaciones previas.',
    },
    errorHeading: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'Medical Group details'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'datos del grupo médico'})",
    },
    errorText: generalErrorMessage,
    memberPickerHeading: { en: 'Medical Group for', es: 'Grupo médico de' },
    done,
    button: {
      chooseANewProvider: { en: 'Choose a New Medical Group', es: 'Elegir un nuevo grupo médico' },
    },
    providerList: {
      heading: none,
      heading_pcp: { en: 'Primary Care Provider (PCP)', es: 'Médico de cabecera (PCP)' },
      heading_medicalGroup: { en: 'Medical Group', es: 'Grupo médico' },
      heading_currentPcp: {
        en: 'Current Primary Care Provider (PCP)',
        es: 'Médico de cabecera (PCP) actual',
      },
      heading_newPcp: {
        en: 'New Primary Care Provider (PCP) starting',
        es: 'Nuevo médico de cabecera (PCP) a partir del',
      },
      heading_currentMG: sameAsPcp('providerList.heading_currentMG'),
      heading_newMG: sameAsPcp('providerList.heading_newMG'),
    },
    providerUpdated: {
      badgeTitle: {
        en: 'Your Medical Group change was successful',
        es: 'El cambio de grupo médico se hizo correctamente',
      },
      badgeMessage: {
        en: 'It may take up to 2 hours for the update to appear. You can continue to see your current Medical Group until the new effective date.',
        es: 'La actualización puede tardar hasta 2 horas en aparecer. Puede seguir consultando a su grupo médico actual hasta la nueva fecha de vigencia.',
      },
      modalTitle: {
        en: 'Your Medical Group has been updated!',
        es: '¡Su grupo médico se actualizó!',
      },
      modalMessage: sameAsPcp('providerUpdated.modalMessage'),
      modalDismiss: { en: '$t(screens.general.dismiss)', es: '$t(screens.general.dismiss)' },
    },
    changeMedicalGroupAlert: {
      title: {
        en: 'You can only change your medical group through the app',
        es: 'En la aplicación solo puede cambiar su grupo médico',
      },
      description: {
        en: 'To change your PCP, call the number on the back of your ID card.',
        es: 'Para cambiar su PCP, llame al número que aparece en el reverso de su tarjeta de identificación.',
      },
      continue: { en: 'Continue', es: 'Continuar' },
      cancel: { en: 'Cancel', es: 'Cancelar' },
    },
    infoSheet: {
      definitionOfTerms: sameAsPcp('infoSheet.definitionOfTerms'),
      description: {
        en: 'A medical group is a group of doctors and other health care providers who treat most of your health needs and refer you to a specialist when you need one. You can visit any provider in your medical group.',
        es: 'Un grupo médico es un conjunto de médicos y otros proveedores de atención médica que atienden la mayoría de sus necesidades de salud y, cuando hace falta, le dan una orden médica para consultar a un especialista. Puede consultar a cualquier proveedor de su grupo médico.',
      },
      hospitalAffiliations: sameAsPcp('infoSheet.hospitalAffiliations'),
      limitedProviderNetwork: sameAsPcp('infoSheet.limitedProviderNetwork'),
      medicalGroup: sameAsPcp('infoSheet.medicalGroup'),
      nationalProviderIdentifier: sameAsPcp('infoSheet.nationalProviderIdentifier'),
      specialties: sameAsPcp('infoSheet.specialties'),
      title: { en: 'What is a Medical Group?', es: '¿Qué es un grupo médico?' },
    },
  },
  medicalGroupSurvey: {
    continue: { en: 'Continue', es: 'Continuar' },
    eligibilityTitle: { en: 'Eligibility Questions', es: 'Preguntas sobre los requisitos' },
    eligibilitySubtitle: {
      en: 'Please select any scenarios below that apply to {{memberName}}.',
      es: 'Seleccione las situaciones que correspondan a {{memberName}}.',
    },
    done,
    hospitalized: {
      en: 'I am currently hospitalized.',
      es: 'Actualmente estoy en el hospital.',
    },
    notEligibleTitle: {
      en: "We can't change your medical group at this time",
      es: 'No podemos cambiar su grupo médico en este momento',
    },
    notEligibleText: {
      en: 'You are still being treated for your condition, so we are unable to change your medical group at this time. If you have any questions please',
      es: 'Todavía está en tratamiento por su afección, así que no podemos cambiar su grupo médico en este momento. Si tiene alguna pregunta,',
    },
    notEligibleContactUs: { en: 'contact us.', es: 'comuníquese con nosotros.' },
    optionsNone: { en: 'None of these apply to me.', es: 'Ninguna de estas corresponde a mi caso.' },
    pastSixtyDays: {
      en: 'I have sought service at more than one medical group in the past 60 days.',
      es: 'He buscado atención en más de un grupo médico en los últimos 60 días.',
    },
    pregnancy: {
      en: 'I am in my third trimester of pregnancy.',
      es: 'Estoy en el tercer trimestre de embarazo.',
    },
    serviceImmediately: {
      en: 'I require medical service immediately.',
      es: 'Necesito atención médica de inmediato.',
    },
    specialtyCare: {
      en: 'I am currently being treated for an illness that requires frequent office visits or specialty care.',
      es: 'Actualmente recibo tratamiento por una enfermedad que requiere consultas frecuentes o atención especializada.',
    },
    title: { en: 'Medical Group', es: 'Grupo médico' },
  },
} satisfies TextTree;
