import type { TextTree } from '../texts';

/** The member's own prescriptions: their cards, notes, clinical reviews and savings. */
export const pharmacyRecordsComponentTexts = {
  clinicalReviewCard: {
    member: { en: 'Member', es: 'Miembro' },
    provider: { en: 'Provider', es: 'Proveedor' },
    submittedOn: { en: 'Submitted on', es: 'Fecha de envío' },
    notAvailable: { en: 'Not Available', es: 'No disponible' },
    drugNameNotAvailable: {
      en: 'Drug Name Not Available',
      es: 'Nombre del medicamento no disponible',
    },
  },
  pharmacyRxCard: {
    clinicalApproval: { en: 'Clinical Approval', es: 'Aprobación clínica' },
    clinicalApproval_expiring: {
      en: 'Clinical Approval Expiring',
      es: 'Aprobación clínica por caducar',
    },
    clinicalApproval_expired: { en: 'Clinical Approval Expired', es: 'Aprobación clínica caducada' },
    member: { en: 'Member', es: 'Miembro' },
    nextRefillDate: { en: 'Next Refill', es: 'Próximo resurtido' },
    pharmacy: { en: 'Pharmacy', es: 'Farmacia' },
    refillsRemaining: { en: 'Refills Remaining', es: 'Resurtidos restantes' },
    lastFillPrice: { en: 'Last Fill Price', es: 'Precio del último surtido' },
    form: { en: 'Form', es: 'Presentación' },
    dosage: { en: 'Dosage', es: 'Dosis' },
  },
  notesBottomSheet: {
    cancel: { en: 'Cancel', es: 'Cancelar' },
    close: { en: 'Close', es: 'Cerrar' },
    closeNotes: { en: 'Close Notes', es: 'Cerrar notas' },
    closeWithoutSaving: { en: 'Close Without Saving', es: 'Cerrar sin guardar' },
    closeWithoutSavingQuestion: { en: 'Close without saving?', es: '¿Cerrar sin guardar?' },
    notes: { en: 'Notes', es: 'Notas' },
    save: { en: 'Save', es: 'Guardar' },
    saving: { en: 'Saving…', es: 'Guardando…' },
    techinicalIssue: {
      en: 'There was a technical issue and we were unable to complete your action.  Please try again.',
      es: 'Hubo un problema técnico y no pudimos completar la acción. Inténtelo de nuevo.',
    },
    yourChangesWillBeLost: { en: 'Your changes will be lost.', es: 'Se perderán los cambios.' },
  },
  // The banners insert the amount between these strings, hence the spaces and split exclamation marks.
  rxssSavings: {
    loadingDescription: {
      en: 'We’re checking for savings opportunities and we’ll alert you when they are available.',
      es: 'Estamos buscando oportunidades de ahorro y le avisaremos cuando estén disponibles.',
    },
    savingsBannerButton: { en: 'Find Savings Opportunities', es: 'Buscar oportunidades de ahorro' },
    miniBannerButton: { en: 'Find Savings', es: 'Buscar ahorros' },
    youCan: { en: 'You can', es: '¡Puede' },
    saveUpTo: { en: ' save up to', es: ' ahorrar hasta' },
    inRxSavings: { en: 'in Rx Savings!', es: 'en sus recetas!' },
    miniBannerHeader: { en: 'Save up to', es: 'Ahorre hasta' },
    onThisPrescription: { en: 'on this prescription', es: 'en esta receta' },
    saveTheMost: { en: 'Save the most', es: 'Ahorre al máximo' },
  },
} satisfies TextTree;
