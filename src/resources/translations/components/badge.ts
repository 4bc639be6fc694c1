import type { TextTree } from '../texts';

/**
 * Status badge labels. Nine also act as data, in both languages: a claim's status is detected by an exact
 * match between the server's value and these strings. Don't reword discountsApplied, fullyPaid, inProcess,
 * noActionNeeded, notPaid, paid, partiallyPaid, processed or rejected.
 */
export const badgeComponentTexts = {
  badge: {
    approved: { en: 'Approved', es: 'Aprobado' },
    closed: { en: 'Closed', es: 'Cerrada' },
    denied: { en: 'Denied', es: 'Negado/a' },
    discountsApplied: { en: 'Discounts Applied', es: 'Se aplicaron descuentos' },
    expired: { en: 'Expired', es: 'Caducada' },
    expiring: { en: 'Expiring', es: 'Por caducar' },
    fallback: { en: 'Status Unavailable', es: 'Estado no disponible' },
    filled: { en: 'Filled', es: 'Surtida' },
    fullyPaid: { en: 'Fully Paid', es: 'Pagado en su totalidad' },
    inProcess: { en: 'In Process', es: 'En proceso' },
    inReview: { en: 'In Review', es: 'En revisión' },
    noActionNeeded: { en: 'No Action Needed', es: 'No se necesita hacer nada' },
    notPaid: { en: 'Not Paid', es: 'Por pagar' },
    overdueRefill: { en: 'Overdue Refill', es: 'Atrasada para volver a surtir' },
    paid: { en: 'Paid', es: 'Pagado' },
    partially: { en: 'Partially', es: 'Parcialmente' },
    partiallyApproved: { en: 'Partially Approved', es: 'Aprobación parcial' },
    partiallyPaid: { en: 'Partially Paid', es: 'Pagado parcialmente' },
    pending: { en: 'Pending', es: 'En proceso' },
    pended: { en: 'Pended', es: 'Pendiente' },
    processed: { en: 'Processed', es: 'Procesado' },
    readyForRefill: { en: 'Ready for Refill', es: 'Lista para volver a surtir' },
    rejected: { en: 'Rejected', es: 'Rechazada' },
    rxExpired: { en: 'Rx Expired', es: 'Receta caducada' },
    singleFill: { en: 'Single Fill', es: 'Surtir una sola vez' },
    submitted: { en: 'Submitted', es: 'Enviada' },
  },
} satisfies TextTree;
