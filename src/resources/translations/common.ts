import type { TextTree } from './texts';

/** Button labels shared across screens. */
export const commonTexts = {
  button: {
    cancel: { en: 'Cancel', es: 'Cancelar' },
    deleteDraft: { en: 'Delete draft', es: 'Eliminar borrador' },
    ok: { en: 'Ok', es: 'Aceptar' },
    send: { en: 'Send', es: 'Enviar' },
  },
} satisfies TextTree;
