import type { TextTree } from '../texts';

/** The health history: visits, providers and test results. */
export const healthHistoryGlobalTexts = {
  myHealthHistory: { en: 'My Health History', es: 'Mi historial de salud' },
  mhhToolbarTitle: { en: 'Health History', es: 'Historial de salud' },
  recentVisits: { en: 'Recent Visits', es: 'Consultas recientes' },
  services: { en: 'Services', es: 'Servicios' },
  bannerText: {
    en: 'Your health history is based on claims paid by your health plan.',
    es: 'Su historial de salud se basa en las reclamaciones que pagó su plan de salud.',
  },
  bannerTextStyled: { en: 'READ MORE', es: 'LEER MÁS' },
  providersTitle: { en: 'Providers', es: 'Proveedores' },
  doctorVisitsReportedServicesTitle: { en: 'Doctor Visits and Reported Services' },
  testResultsTitle: { en: 'Test Results', es: 'Resultados de pruebas' },
  testResultClassLabel: { en: 'Test Class', es: 'Clase de prueba' },
  testResultUnitsLabel: { en: 'Units', es: 'Unidades' },
  hhReadMoreTitle: { en: 'About Your Health History', es: 'Acerca de su historial de salud' },
  noRecentVisitsTitle: { en: 'You have no recent visits' },
  noRecentVisitsSubtitle: { en: 'When you see a provider, the visit will appear here.' },
  hhReadMoreText: {
    en: 'Your health history is not a medical record. It may be incomplete or contain errors. Talk to your doctor if you have questions about your health.',
    es: 'Su historial de salud no es un expediente médico. Puede estar incompleto o contener errores. Hable con su médico si tiene preguntas sobre su salud.',
  },
  hhNoProvidersTitle: { en: 'You have no providers' },
  hhNoProvidersDescription: { en: 'When you see a provider, they will appear here.' },
  hhNoTestResultsTitle: { en: 'You have no test results' },
  hhNoTestResultsDescription: { en: 'When you get your test results back, they will appear here.' },
  allIndividualDentalLimit: {
    en: 'All Individual Dental Limits',
    es: 'Todos los límites dentales por persona',
  },
} satisfies TextTree;
