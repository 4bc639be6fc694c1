import type { TextTree } from './texts';

/** Button words that belong to no single screen. */
export const commonTexts = {
  button: {
    cancel: { en: 'Cancel', es: 'Cancelar' },
    deleteDraft: { en: 'Delete draft', es: 'Eliminar borrador' },
    ok: { en: 'Ok', es: 'Aceptar' },
    send: { en: 'Send', es: 'Enviar' },
  },
} satisfies TextTree;
