/*
 * Supplies the pharmacy wording in English and Spanish as nested data, with two small constants
 * feeding error texts into the larger tree. Many error entries hold no sentence of their own but a
 * $t(path) reference, which i18next resolves at lookup, sometimes through more than one step.
 * Counted texts come in pairs, a plain key and one ending in _plural, and both need {{count}}: 1
 * gives "Reminder snoozed for 1 day", 5 gives "Reminder snoozed for 5 days". {{planState}} follows
 * the brand name with no space, so any separator has to come with the value. References are
 * ordinary strings, so the compiler does not notice when a key they name is renamed.
 */
import type { TextTree } from '../texts';

/**
 * Passes a language-specific screen name into the shared error title, which is why the two sides
 * differ only in that value. The object is placed at
 * pharmacy.findCareError.troubleLoadingPreferences, and pharmacyDetail.errorScreen.heading reaches
 * it from there by path instead of using the constant. A Spanish lookup of that heading therefore
 * takes two steps: first to troubleLoadingPreferences, then to screens.general.apiErrorTitle with
 * screen set to "datos de farmacia". Moving or renaming the middle key would break the heading
 * even though this constant still compiles. The reminders error builds its own title because it
 * passes a different screen name.
 */
const pharmacyInformationError = {
  en: "$t(screens.general.apiErrorTitle, {'screen' : 'Pharmacy Information'})",
  es: "$t(screens.general.apiErrorTitle, {'screen' : 'datos de farmacia'})",
};
/**
 * Both languages hold the same string because it is a reference, not a sentence; the language in
 * use at lookup decides which wording comes back. The one object is shared by
 * findCareError.errorDescription, pharmacyDetail.errorScreen.subheading and
 * pharmacyReminders.error.text, so an edit here changes all three, and changing it at runtime
 * through one of them would show in the others. Give an entry its own object when it needs
 * different advice, as homeDeliveryOrderForm.error.text does by telling the user to pull to
 * refresh. Unlike the title constant above, it passes no values along with the reference.
 */
const generalErrorMessage = {
  en: '$t(screens.general.apiErrorMessage)',
  es: '$t(screens.general.apiErrorMessage)',
};

/** The pharmacy tab, a pharmacy's details, home delivery and refill reminders. */
export const pharmacyTexts = {
  pharmacy: {
    title: { en: 'Pharmacy', es: 'Farmacia' },
    rxSavingsTitle: { en: 'Rx Savings Solutions®', es: 'Rx Savings Solutions®' },
    medicineCabinet: { en: 'Medicine Cabinet', es: 'Botiquín' },
    seeAll: { en: 'See All', es: 'Ver todo' },
    findCareError: {
      troubleLoadingPreferences: pharmacyInformationError,
      errorDescription: generalErrorMessage,
    },
    prescriptionsSection: {
      errorHeading: { en: 'Something went wrong', es: 'Algo salió mal' },
      errorSubheading: {
        en: 'We are unable to load prescriptions at this time.',
        es: 'No podemos cargar las recetas en este momento.',
      },
    },
    pharmacyReminders: {
      title: { en: 'You have {{count}} active reminder.', es: 'Tiene {{count}} recordatorio activo.' },
      title_plural: {
        en: 'You have {{count}} active reminders.',
        es: 'Tiene {{count}} recordatorios activos.',
      },
      description: {
        en: 'Check which of your prescriptions need action.',
        es: 'Vea cuáles de sus recetas necesitan su atención.',
      },
      empty: {
        title: { en: "You're all caught up!", es: '¡Está al día!' },
        description: {
          en: 'A reminder will appear when you have a prescription needing action.',
          es: 'Verá un recordatorio cuando una receta necesite su atención.',
        },
      },
    },
    prescriptionCoverage: {
      errorLoadingCoverage: {
        en: "We're having trouble loading your prescription drug coverage",
        es: 'Estamos experimentando dificultades para cargar su cobertura de medicamentos con receta',
      },
      lookingForPrescriptionCoverage: {
        en: 'Looking for your prescription drug coverage?',
        es: '¿Busca su cobertura de medicamentos con receta?',
      },
    },
    programs: {
      title: { en: 'Pharmacy Programs', es: 'Programas de farmacia' },
      description: {
        en: 'Learning about your drug benefits can help you and your doctor get the most from your prescription drug coverage.',
        es: 'Conocer sus beneficios de medicamentos puede ayudarles a usted y a su médico a aprovechar al máximo su cobertura de medicamentos con receta.',
      },
      description2: {
        en: 'Velorin{{planState}} offers Pharmacy Programs to assist in the quality of care delivered to you.',
        es: 'Velorin{{planState}} ofrece programas de farmacia para contribuir a la calidad de la atención que usted recibe.',
      },
      linkText: { en: 'Learn More', es: 'Más información' },
    },
    resources: {
      header: { en: 'Resources', es: 'Recursos' },
      title: { en: 'Pharmacy Resources', es: 'Recursos de farmacia' },
      expressScripts: {
        en: 'Express Scripts (Home Delivery)',
        es: 'Express Scripts (entrega a domicilio)',
      },
      expressScriptsNavTitle: { en: 'Express Scripts', es: 'Express Scripts' },
      faqsAndAdditionalResources: {
        en: 'FAQs & Additional Resources',
        es: 'Preguntas frecuentes y más recursos',
      },
      dictionary: { en: 'Dictionary', es: 'Diccionario' },
      forms: { en: 'Forms', es: 'Formularios' },
    },
    search: { en: 'Search', es: 'Buscar' },
    drugOrPharmacySearch: { en: 'Drug or Pharmacy Search', es: 'Buscar un medicamento o una farmacia' },
    recentClinicalReviews: { en: 'Recent Clinical Reviews', es: 'Revisiones clínicas recientes' },
    emptyClinicalReviewsTitle: {
      en: 'No Recent Clinical Reviews',
      es: 'No hay revisiones clínicas recientes',
    },
    emptyClinicalReviewsSubtitle: {
      en: 'You have no clinical reviews at this time.',
      es: 'No tiene revisiones clínicas en este momento.',
    },
    clinicalReviewsErrorTitle: { en: 'Something went wrong', es: 'Algo salió mal' },
    clinicalReviewsErrorSubtitle: {
      en: 'We are unable to load clinical reviews at this time.',
      es: 'No podemos cargar las revisiones clínicas en este momento.',
    },
    myPharmacy: { en: 'Favorite Pharmacy', es: 'Farmacia favorita' },
    noPharmacyChosen: {
      en: "You don't have a Pharmacy chosen yet.",
      es: 'Todavía no ha elegido una farmacia.',
    },
    chooseAPharmacy: { en: 'Choose a Pharmacy', es: 'Elegir una farmacia' },
  },
  pharmacyPrime: {
    primeTherapeuticsTitle: {
      en: 'Find In-Network Pharmacies and estimate drug prices with Prime Therapeutics',
      es: 'Busque farmacias de la red y calcule los precios de los medicamentos con Prime Therapeutics',
    },
    primeTherapeuticsDescription: {
      en: 'Members with VelorinQV prescription drug coverage can use Prime Therapeutics website to find in-network pharmacies and estimate the cost of medications.',
      es: 'Los miembros con cobertura de medicamentos con receta de VelorinQV pueden usar el sitio web de Prime Therapeutics para buscar farmacias de la red y calcular el costo de los medicamentos.',
    },
    visitPrimeTherapeutics: { en: 'Visit Prime Therapeutics', es: 'Ir a Prime Therapeutics' },
    lookingForPrescriptionCoverage: {
      en: '$t(screens.pharmacy.prescriptionCoverage.lookingForPrescriptionCoverage)',
      es: '$t(screens.pharmacy.prescriptionCoverage.lookingForPrescriptionCoverage)',
    },
    prescriptionDrug: { en: 'Prescription Drug', es: 'Medicamentos con receta' },
    webviewTitle: { en: 'Prime Therapeutics', es: 'Prime Therapeutics' },
  },
  pharmacyDetail: {
    errorScreen: {
      heading: {
        en: '$t(screens.pharmacy.findCareError.troubleLoadingPreferences)',
        es: '$t(screens.pharmacy.findCareError.troubleLoadingPreferences)',
      },
      subheading: generalErrorMessage,
    },
    title: { en: 'Pharmacy Details', es: 'Detalles de la farmacia' },
  },
  homeDeliveryOrderForm: {
    title: { en: 'Order Form', es: 'Formulario de pedido' },
    error: {
      heading: {
        en: "We're having trouble loading your document",
        es: 'Estamos experimentando dificultades para cargar su documento',
      },
      text: {
        en: 'This can be caused by poor connectivity or an issue with our servers. Pull to refresh in a few minutes.',
        es: 'Esto puede deberse a una mala conexión o a un problema con nuestros servidores. Deslice hacia abajo para actualizar en unos minutos.',
      },
    },
    downloadSuccessful: {
      en: 'Your file has successfully downloaded. If you would like to share, click the icon at the top.',
      es: 'Su archivo se descargó correctamente. Si desea compartirlo, toque el ícono de la parte superior.',
    },
  },
  pharmacyReminders: {
    title: { en: 'Your Reminders', es: 'Sus recordatorios' },
    delete: { en: 'Delete', es: 'Eliminar' },
    empty: {
      heading: { en: 'No reminders to show', es: 'No hay recordatorios para mostrar' },
      activeHeading: {
        en: 'No active reminders to show',
        es: 'No hay recordatorios activos para mostrar',
      },
      subheading: {
        en: 'Prescription reminders will appear here when you have upcoming refills',
        es: 'Los recordatorios de recetas aparecerán aquí cuando se acerque un resurtido',
      },
    },
    error: {
      heading: {
        en: "$t(screens.general.apiErrorTitle, {'screen' : 'reminders'})",
        es: "$t(screens.general.apiErrorTitle, {'screen' : 'recordatorios'})",
      },
      text: generalErrorMessage,
    },
    showSnoozedReminders: {
      heading: { en: 'Show Snoozed Reminders', es: 'Mostrar recordatorios pospuestos' },
      subheading: {
        en: 'Swipe on the reminder to snooze or delete',
        es: 'Deslice el recordatorio para posponerlo o eliminarlo',
      },
    },
    snooze: { en: 'Snooze', es: 'Posponer' },
    snoozedUntil: { en: 'Snoozed until', es: 'Pospuesto hasta el' },
    snoozeAlert: {
      title: { en: 'Snooze reminder?', es: '¿Posponer el recordatorio?' },
      message: {
        en: 'You will still be able to show snoozed reminders',
        es: 'Podrá seguir viendo los recordatorios pospuestos',
      },
      remindIn5: { en: 'Remind me in 5 days', es: 'Recordármelo en 5 días' },
      remindIn3: { en: 'Remind me in 3 days', es: 'Recordármelo en 3 días' },
      remindIn1: { en: 'Remind me tomorrow', es: 'Recordármelo mañana' },
    },
    snoozeSuccess: {
      en: 'Reminder snoozed for {{count}} day',
      es: 'Recordatorio pospuesto por {{count}} día',
    },
    snoozeSuccess_plural: {
      en: 'Reminder snoozed for {{count}} days',
      es: 'Recordatorio pospuesto por {{count}} días',
    },
    snoozeError: {
      en: 'Snooze failed, please try again',
      es: 'No se pudo posponer. Inténtelo de nuevo.',
    },
    deleteAlert: {
      title: { en: 'Delete reminder?', es: '¿Eliminar el recordatorio?' },
      message: {
        en: 'This will remove the reminder from your list',
        es: 'El recordatorio se quitará de su lista',
      },
      delete: { en: 'Delete', es: 'Eliminar' },
    },
    deleteSuccess: { en: 'Reminder deleted', es: 'Recordatorio eliminado' },
    deleteError: {
      en: 'Delete failed, please try again',
      es: 'No se pudo eliminar. Inténtelo de nuevo.',
    },
    cancel: { en: 'Cancel', es: 'Cancelar' },
  },
} satisfies TextTree;
