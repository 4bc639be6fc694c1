/*
 * Supplies the English and Spanish labels of a message summary; `satisfies TextTree` checks their
 * shape while the object keeps its exact keys for type inference.
 */
import type { TextTree } from '../texts';

export const messagesComponentTexts = {
  messageSummary: {
    campaign: { en: 'Campaign', es: 'Campaña' },
    newsUpdate: { en: 'News/Update', es: 'Noticias/Novedades' },
    system: { en: 'System', es: 'Sistema' },
    customerService: { en: 'Customer Service', es: 'Servicio al cliente' },
    me: { en: 'Me', es: 'Yo' },
    unread: { en: 'Unread', es: 'No leído' },
    today: { en: 'Today', es: 'Hoy' },
    labelSendTo: { en: 'To:', es: 'Para:' },
    from: { en: 'From:', es: 'De:' },
  },
} satisfies TextTree;
