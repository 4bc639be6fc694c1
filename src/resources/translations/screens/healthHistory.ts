import type { TextTree } from '../texts';

/** The health history: its summary, test results and doctor visits. */
export const healthHistoryTexts = {
  healthHistory: {
    screenTitle: { en: 'Health History', es: 'Historial de salud' },
    bannerText: {
      en: 'Your health history is based on claims paid by your health plan. It shows acute conditions from the past 12 months… READ MORE',
      es: 'Su historial de salud se basa en las reclamaciones que pagó su plan de salud. Muestra afecciones agudas de los últimos 12 meses… LEER MÁS',
    },
    doctorVisitsCardTitle: {
      en: 'Doctor Visits and Reported Services',
      es: 'Consultas médicas y servicios registrados',
    },
    testResultsCardTitle: { en: 'Test Results', es: 'Resultados de pruebas' },
    error: {
      heading: {
        en: 'We’re having trouble loading your health history',
        es: 'Estamos experimentando dificultades para cargar su historial de salud',
      },
      description: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Please try again later.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Inténtelo de nuevo más tarde.',
      },
    },
  },
  healthHistorySummary: {
    screenTitle: { en: 'Summary', es: 'Resumen' },
    description: {
      en: 'Your health history is based on claims paid by your health plan. It shows acute conditions from the past 12 months and chronic conditions from the past 24 months.',
      es: 'Su historial de salud se basa en las reclamaciones que pagó su plan de salud. Muestra afecciones agudas de los últimos 12 meses y afecciones crónicas de los últimos 24 meses.',
    },
    noteTitle: { en: 'Note:', es: 'Nota:' },
    noteDescription: {
      en: 'Your health history is not a medical record. It may be incomplete or contain errors.\n\nTalk to your doctor if you have questions about your health or about anything you see here.',
      es: 'Su historial de salud no es un expediente médico. Puede estar incompleto o contener errores.\n\nHable con su médico si tiene preguntas sobre su salud o sobre lo que ve aquí.',
    },
  },
  healthHistoryTestResults: {
    screenTitle: { en: 'Test Results', es: 'Resultados de pruebas' },
    testResultcard: {
      unitTitle: { en: 'Units:', es: 'Unidades:' },
      testClassTitle: { en: 'Test Class', es: 'Clase de prueba' },
      resultTitle: { en: 'Results:', es: 'Resultados:' },
    },
    emptyScreen: {
      header: { en: 'You have no test results', es: 'No tiene resultados de pruebas' },
      description: {
        en: 'When you get your test results back, they will appear here.',
        es: 'Cuando reciba los resultados de sus pruebas, aparecerán aquí.',
      },
    },
  },
  healthHistoryDoctorVisits: {
    screenTitle: { en: 'Reported Services', es: 'Servicios registrados' },
    providerTitle: { en: 'Provider', es: 'Proveedor' },
    povidersCard: {
      lastServiceTitle: { en: 'Last Service', es: 'Último servicio' },
    },
    emptyScreen: {
      header: { en: 'You haven’t seen a provider', es: 'No ha consultado a ningún proveedor' },
      description: {
        en: 'When you see a provider, they will appear here along with the details of your recent visit.',
        es: 'Cuando consulte a un proveedor, aparecerá aquí junto con los detalles de su consulta reciente.',
      },
    },
  },
} satisfies TextTree;
