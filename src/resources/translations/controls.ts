import type { TextTree } from './texts';

/** What screen readers say for controls that show only a sign. */
export const controlTexts = {
  back: { en: 'Back', es: 'Volver' },
  close: { en: 'Close', es: 'Cerrar' },
  refresh: { en: 'Refresh', es: 'Actualizar' },
} satisfies TextTree;
