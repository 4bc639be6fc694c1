import type { TextTree } from './texts';

/** Accessibility labels for icon-only controls. */
export const controlTexts = {
  about: { en: 'About: {{name}}', es: 'Información: {{name}}' },
  account: { en: 'Account', es: 'Cuenta' },
  back: { en: 'Back', es: 'Volver' },
  clearFilters: { en: 'Clear filters', es: 'Quitar los filtros' },
  close: { en: 'Close', es: 'Cerrar' },
  dateRange: { en: 'First and last day', es: 'Primer y último día' },
  loadingPart: { en: 'loading {{name}}', es: 'cargando {{name}}' },
  nextPage: { en: 'Next page', es: 'Página siguiente' },
  page: { en: 'Page {{page}} of {{total}}', es: 'Página {{page}} de {{total}}' },
  previousPage: { en: 'Previous page', es: 'Página anterior' },
  loading: { en: 'Loading', es: 'Cargando' },
  refresh: { en: 'Refresh', es: 'Actualizar' },
  remove: { en: 'Remove {{name}}', es: 'Quitar {{name}}' },
  share: { en: 'Share', es: 'Compartir' },
  resizeSheet: { en: 'Change height', es: 'Cambiar la altura' },
} satisfies TextTree;
