import type { TextTree } from '../texts';

/** The pages of the programs that come with a plan: support, wellness and case management. */
export const programsTexts = {
  eap: {
    title: { en: 'EAP', es: 'EAP' },
    heading: { en: 'Employee Assistance Program', es: 'Programa de Asistencia para empleados' },
    error: {
      heading: {
        en: "$t(screens.general.apiErrorTitle, {'screen' : 'Employee Assistance Program'})",
        es: 'Estamos experimentando dificultades para cargar su Programa de Asistencia para empleados',
      },
      text: { en: '$t(screens.general.apiErrorMessage)', es: '$t(screens.general.apiErrorMessage)' },
    },
    cta: { en: 'Take me to the app', es: 'Ir a la aplicación' },
  },
  learnToLive: {
    title: { en: 'Learn To Live', es: 'Aprenda a vivir' },
    heading: { en: 'Digital Mental Health', es: 'Salud mental digital' },
    subheading: {
      en: 'Do you struggle with anxiety, stress, depression, substance abuse, sleep problems or other mental health concerns?',
      es: '¿Tiene dificultades con la ansiedad, el estrés, la depresión, el abuso de sustancias, problemas para dormir u otras inquietudes de salud mental?',
    },
    content: {
      en: [
        'Learn to Live offers online programs that help you work through these concerns, one step at a time.',
        'The programs use proven therapy techniques. They are confidential, you can use them anywhere, and there is no added cost to you or your family.',
        'Not sure where to start? Take a short assessment to find the program that fits you.',
      ],
      es: [
        'Learn to Live (“Aprenda a vivir”) ofrece programas en línea que le ayudan a superar estas dificultades, paso a paso.',
        'Los programas usan técnicas de terapia comprobadas. Son confidenciales, puede usarlos en cualquier lugar y no tienen costo adicional para usted ni para su familia.',
        '¿No sabe por dónde empezar? Haga una evaluación breve para encontrar el programa adecuado para usted.',
      ],
    },
    cta: { en: 'Take me to the app', es: 'Ir a la aplicación' },
    disclaimer: {
      en: 'Learn to Live provides educational behavioral health programs. Members considering further medical treatment should consult a physician. Learn to Live, Inc. is an independent company that provides online behavioral health tools and programs for members with coverage through Velorin of {{stateName}}.',
      es: 'Learn to Live ofrece programas educativos de salud conductual. Los miembros que consideren recibir otro tratamiento médico deben consultar a un médico. Learn to Live, Inc. es una compañía independiente que ofrece herramientas y programas en línea de salud conductual para los miembros con cobertura a través de Velorin of {{stateName}}.',
    },
  },
  fennory: {
    title: { en: 'Fennory®', es: 'Fennory' },
    headline: {
      en: 'Reach your wellness goals with Fennory®',
      es: 'Alcance sus metas de bienestar con Fennory®',
    },
    description: {
      en: 'Fennory helps you manage your health by providing access to wellness resources and supporting your personal goals.',
      es: 'Fennory le ayuda a cuidar su salud: le da acceso a recursos de bienestar y apoya sus metas personales.',
    },
    cta: { en: 'Continue to Fennory', es: 'Continuar a Fennory' },
    disclaimer: {
      en: 'The button above will navigate you to a mobile website outside of this app.',
      es: 'El botón de arriba abre un sitio web móvil fuera de esta aplicación.',
    },
  },
  accessHope: {
    title: { en: 'Summary', es: 'Resumen' },
    done: { en: 'Done', es: 'Listo' },
    heading: { en: 'Access Hope', es: 'Access Hope' },
    subheading: {
      en: 'We provide these services to you and your family',
      es: 'Ofrecemos estos servicios a usted y a su familia',
    },
    heading2: { en: 'Cancer Support', es: 'Apoyo durante el cáncer' },
    subheading2: {
      en: 'Cancer care nurses can help you prepare for doctor visits, share information about treatments, and give you emotional support.',
      es: 'Enfermeros especializados en cáncer pueden ayudarle a prepararse para sus consultas médicas, darle información sobre los tratamientos y brindarle apoyo emocional.',
    },
    heading3: {
      en: 'Cancer Expert Advisory Review and Support',
      es: 'Revisión y apoyo de expertos en cáncer',
    },
    subheading3: {
      en: 'A medical expert can review your case, make treatment recommendations, and match you with clinical trials close to home.',
      es: 'Un experto médico puede revisar su caso, hacer recomendaciones de tratamiento y encontrar ensayos clínicos adecuados para usted cerca de su hogar.',
    },
    helpText: {
      en: 'For more information, please call the number on the back of your ID card.',
      es: 'Para obtener más información, llame al número que aparece en el reverso de su tarjeta de identificación.',
    },
  },
  keswin: {
    title: { en: 'Summary', es: 'Resumen' },
    done: { en: 'Done', es: 'Listo' },
    heading: { en: 'Keswin Program', es: 'Programa Keswin' },
    text: {
      en: [
        'The Keswin Program provides health-related case management and help with social and educational needs to children from birth through 20 years of age who have a health condition, and to high-risk pregnant women of any age.',
      ],
      es: [
        'El Programa Keswin ofrece administración de casos de salud y ayuda con necesidades sociales y educativas a niños y jóvenes, desde el nacimiento hasta los 20 años, que tienen un problema de salud, y a mujeres de cualquier edad con un embarazo de alto riesgo.',
      ],
    },
    helpText: {
      en: 'For more information, please call the number on the back of your ID card.',
      es: 'Para obtener más información, llame al número que aparece en el reverso de su tarjeta de identificación.',
    },
  },
} satisfies TextTree;
