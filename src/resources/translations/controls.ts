import type { TextTree } from './texts';

/** What screen readers say for controls that show only a sign. */
export const controlTexts = {
  back: { en: 'Back', es: 'Volver' },
  close: { en: 'Close', es: 'Cerrar' },
  nextPage: { en: 'Next page', es: 'Página siguiente' },
  page: { en: 'Page {{page}} of {{total}}', es: 'Página {{page}} de {{total}}' },
  previousPage: { en: 'Previous page', es: 'Página anterior' },
  refresh: { en: 'Refresh', es: 'Actualizar' },
} satisfies TextTree;
