import type { TextTree } from '../texts';

const generalErrorMessage = {
  en: '$t(screens.general.apiErrorMessage)',
  es: '$t(screens.general.apiErrorMessage)',
};
const effectiveDates = {
  en: 'Clinical Review Effective Dates:',
  es: 'Fechas de vigencia de la revisión clínica:',
};

/** Clinical reviews of drugs that need plan approval: the list, details, document and explanation. */
export const clinicalReviewsTexts = {
  clinicalReviews: {
    title: { en: 'Clinical Reviews', es: 'Revisiones clínicas' },
    errorTitle: {
      en: "$t(screens.general.apiErrorTitle, {'screen' : 'clinical reviews'})",
      es: "$t(screens.general.apiErrorTitle, {'screen' : 'revisiones clínicas'})",
    },
    errorSubtitle: generalErrorMessage,
    emptyTitle: { en: 'No Clinical Reviews', es: 'No hay revisiones clínicas' },
    emptySubtitle: {
      en: 'When your health care provider requests a Clinical Review, it will appear here',
      es: 'Cuando su proveedor de atención médica solicite una revisión clínica, aparecerá aquí',
    },
  },
  clinicalReviewDetails: {
    title: { en: 'Clinical Review Details', es: 'Detalles de la revisión' },
    member: { en: 'Member', es: 'Miembro' },
    provider: { en: 'Provider', es: 'Proveedor' },
    submittedOn: { en: 'Submitted on', es: 'Fecha de envío' },
    caseID: { en: 'Case ID', es: 'Número de caso' },
    notAvailable: { en: 'Not Available', es: 'No disponible' },
    drugNameNotAvailable: {
      en: 'Drug Name Not Available',
      es: 'Nombre del medicamento no disponible',
    },
    requestor: { en: 'Requestor', es: 'Solicitante' },
    diagnosisDescription: { en: 'Diagnosis Description', es: 'Descripción del diagnóstico' },
    questions: { en: 'Questions?', es: '¿Tiene preguntas?' },
    questionsInfo: {
      en: 'For questions about your clinical review, call the number on the back of your member ID card.',
      es: 'Si tiene preguntas sobre su revisión clínica, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    noEffectuationDate: {
      en: 'Please reference the pdf below.',
      es: 'Consulte el PDF a continuación.',
    },
    statusBar: {
      submitted: {
        heading: { en: 'Submitted', es: 'Enviada' },
        subheading1: { en: 'Submitted on', es: 'Enviada el' },
      },
      inReview: {
        heading: { en: 'In Review', es: 'En revisión' },
        subheading1: { en: 'Awaiting review', es: 'En espera de revisión' },
        subheading2: { en: 'Review complete', es: 'Revisión terminada' },
      },
      decision: {
        heading: { en: 'Decision', es: 'Decisión' },
        subheading1: { en: 'Decision reached on', es: 'Decisión tomada el' },
        subheading2: { en: 'Est.', es: 'Est.' },
      },
    },
    statusTracker: {
      submitted: {
        heading: { en: 'Clinical Review Submitted', es: 'Revisión clínica enviada' },
        description: {
          en: 'Your provider has submitted a request for a Clinical Review.',
          es: 'Su proveedor envió una solicitud de revisión clínica.',
        },
      },
      inReview: {
        heading: { en: 'Review in Progress', es: 'Revisión en curso' },
        description: {
          en: 'The request is now being reviewed. We estimate a decision by',
          es: 'La solicitud está en revisión. Calculamos que habrá una decisión a más tardar el',
        },
      },
      approved: {
        heading: { en: 'Clinical Review Approved', es: 'Revisión clínica aprobada' },
        description: effectiveDates,
      },
      denied: { heading: { en: 'Clinical Review Denied', es: 'Revisión clínica negada' } },
      closed: {
        heading: { en: 'Clinical Review Closed', es: 'Revisión clínica cerrada' },
        description: effectiveDates,
      },
      expired: {
        heading: { en: 'Clinical Review Expired', es: 'Revisión clínica caducada' },
        description: effectiveDates,
      },
      expiring: {
        heading: { en: 'Clinical Review Expiring', es: 'Revisión clínica por caducar' },
        description: effectiveDates,
      },
    },
  },
  clinicalReviewDocument: {
    title: { en: 'Clinical Review', es: 'Revisión clínica' },
    downloadSuccessful: {
      en: 'Your file has successfully downloaded. If you would like to share, click the icon at the top.',
      es: 'Su archivo se descargó correctamente. Si desea compartirlo, toque el ícono de la parte superior.',
    },
    error: {
      heading: {
        en: "$t(screens.general.apiErrorTitle, {'screen' : 'document'})",
        es: "$t(screens.general.apiErrorTitle, {'screen' : 'documentos'})",
      },
      text: generalErrorMessage,
    },
  },
  clinicalReviewInfoModal: {
    clinicalReview: {
      definition: {
        en: 'Some drugs need approval from your plan, called a clinical approval, before they are covered. Your doctor must call us to request a clinical review for these drugs. Without approval, your plan will not pay for them. To see which drugs need approval, check your Drug List.',
        es: 'Algunos medicamentos necesitan una aprobación de su plan, llamada aprobación clínica, para tener cobertura. Su médico debe llamarnos para solicitar una revisión clínica de estos medicamentos. Sin la aprobación, su plan no los pagará. Para saber qué medicamentos la necesitan, consulte su lista de medicamentos.',
      },
    },
    clinicalReviewRenewal: {
      title: { en: 'Clinical Review Renewal', es: 'Renovación de la revisión clínica' },
      definition: {
        en: 'In order to renew your clinical approval, you will need to contact your provider.',
        es: 'Para renovar su aprobación clínica, deberá comunicarse con su proveedor.',
      },
      linkText: { en: 'To learn more, please visit:', es: 'Para obtener más información, visite:' },
      rxPrograms: {
        en: 'https://www.velorin-{{stateAbbr}}.example/rx-drugs/pharmacy/{{path}}',
        es: 'https://es.velorin-{{stateAbbr}}.example/rx-drugs/pharmacy/{{path}}',
      },
    },
  },
} satisfies TextTree;
