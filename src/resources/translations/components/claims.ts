import type { TextTree } from '../texts';

export const claimsComponentTexts = {
  claimCard: {
    member: { en: 'Member', es: 'Miembro' },
    visitedOn: { en: 'Visited on', es: 'Fecha de la consulta' },
    serviceDate: { en: 'Service date', es: 'Fecha del servicio' },
    claimTotal: { en: 'Claim total', es: 'Total de la reclamación' },
    youMayOwe: { en: 'You may owe', es: 'Usted podría deber' },
    trackerReceived: { en: 'Received', es: 'Recibida' },
    trackerProcessing: { en: 'Processing', es: 'En proceso' },
    trackerDecision: { en: 'Decision', es: 'Decisión' },
    missingValue: { en: 'Currently Unavailable', es: 'No disponible' },
  },
  costCard: {
    drugInformationNotAvailableHeader: {
      en: 'Drug Information Not Available',
      es: 'Información del medicamento no disponible',
    },
    drugInformationNotAvailableBody: {
      en: 'Some information may not be available as it may be defined as protected health information (PHI). If you feel this is an error, please call the number on the back of your member ID card.',
      es: 'Es posible que parte de la información no esté disponible porque se considera información médica protegida (PHI, por sus siglas en inglés). Si cree que se trata de un error, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
  },
} satisfies TextTree;
