import type { Localized } from '../members/types.ts';

export interface Letter {
  /** The member wrote it. */
  isSent?: boolean;
  /** HTML. */
  body: string | Localized;
  hoursAgo: number;
  isUnread?: boolean;
  /** File names. */
  files?: string[];
}

export interface Thread {
  eventType: string;
  category: string | Localized;
  subject: string | Localized;
  /** Earliest first. */
  letters: Letter[];
}

export const categories: Localized[] = [
  { en: 'Benefits and Coverage', es: 'Beneficios y cobertura' },
  { en: 'Claims', es: 'Reclamaciones' },
  { en: 'Billing and Payments', es: 'Facturación y pagos' },
  { en: 'ID Cards', es: 'Tarjetas de asegurado' },
  { en: 'Prescription Drugs', es: 'Medicamentos con receta' },
  { en: 'Other', es: 'Otro' },
];

const [benefits, claims, , idCards] = categories;

const day = 24;
const signature: Localized = {
  en: '<p>Kind regards,<br>Dana, Customer Service</p>',
  es: '<p>Atentamente,<br>Dana, Servicio al cliente</p>',
};

export const automaticReply: Localized = {
  en: '<p>Thank you for writing to us. We have opened a case and will follow up within two business days.</p>',
  es: '<p>Gracias por escribirnos. Abrimos un caso y le responderemos en un plazo de dos días hábiles.</p>',
};

export const announcements: Thread[] = [
  {
    eventType: 'CAMPAIGN',
    category: 'Wellness',
    subject: { en: 'Your flu shot is covered', es: 'Su vacuna contra la gripe está cubierta' },
    letters: [
      {
        hoursAgo: 2 * day,
        isUnread: true,
        body: {
          en: `<p>Flu shots cost you nothing at network pharmacies and doctors' offices.</p>
            <ul><li>Most pharmacies need no appointment</li><li>Bring your member ID card</li></ul>
            <p><a href="https://www.velorin.example/flu-shots">Learn more about flu shots</a></p>`,
          es: `<p>La vacuna contra la gripe no le cuesta nada en las farmacias y los consultorios de la red.</p>
            <ul><li>La mayoría de las farmacias no piden cita</li><li>Lleve su tarjeta de asegurado</li></ul>
            <p><a href="https://www.velorin.example/flu-shots">Más información</a></p>`,
        },
      },
    ],
  },
  {
    eventType: 'NEWS_UPDATE',
    category: 'Plan News',
    subject: { en: 'Virtual visits, now on weekends', es: 'Consultas virtuales en fin de semana' },
    letters: [
      {
        hoursAgo: 19 * day,
        body: {
          en: '<p>You can now see a doctor by video seven days a week. Look under Find Care.</p>',
          es: '<p>Ahora puede hablar con un médico por video los siete días de la semana.</p>',
        },
      },
    ],
  },
  {
    eventType: 'SYSTEM',
    category: 'Account',
    subject: { en: 'Welcome to your secure inbox', es: 'Le damos la bienvenida a su buzón seguro' },
    letters: [
      {
        hoursAgo: 120 * day,
        body: {
          en: '<p>Messages about your plan arrive here. Only you can read them.</p>',
          es: '<p>Aquí llegan los mensajes sobre su plan. Solo usted puede leerlos.</p>',
        },
      },
    ],
  },
];

/** The first one is about a claim of the Whitakers. */
export const conversations: Thread[] = [
  {
    eventType: 'NON-CLINICAL',
    category: claims,
    subject: { en: 'Question about a lab bill', es: 'Pregunta sobre una factura del laboratorio' },
    letters: [
      {
        isSent: true,
        hoursAgo: 3 * day,
        body: {
          en: '<p>I received a bill for $184 from the lab, but my claim says I owe $36. Which is right?</p>',
          es: '<p>Recibí una factura del laboratorio por $184, pero mi reclamación dice que debo $36. ¿Cuál es correcta?</p>',
        },
        files: ['lab-bill.pdf'],
      },
      {
        hoursAgo: 2.5 * day,
        body: {
          en: `<p>We are checking the bill with the lab. Please don't pay it yet.</p>${signature.en}`,
          es: `<p>Estamos revisando la factura con el laboratorio. No la pague todavía.</p>${signature.es}`,
        },
      },
      {
        hoursAgo: 0,
        isUnread: true,
        body: {
          en: `<p>Good news: the lab has corrected its bill, and you only owe $36.</p>
            <p>The first bill was printed <b>before</b> your network discount was applied. The corrected statement is attached.</p>${signature.en}`,
          es: `<p>Buenas noticias: el laboratorio corrigió la factura y usted solo debe $36.</p>
            <p>La primera factura se imprimió <b>antes</b> de aplicar el descuento de la red. Adjuntamos el estado de cuenta corregido.</p>${signature.es}`,
        },
        files: ['Corrected statement Peña Labs.pdf'],
      },
    ],
  },
  {
    eventType: 'ClaimLetter',
    category: claims,
    subject: { en: 'A letter about your recent claim', es: 'Carta sobre su reclamación reciente' },
    letters: [
      {
        hoursAgo: 6 * day,
        body: {
          en: '<p>We have finished reviewing your claim. The attached letter explains what your plan paid.</p>',
          es: '<p>Terminamos de revisar su reclamación. La carta adjunta explica lo que pagó su plan.</p>',
        },
        files: ['claim-letter.pdf', 'appeal-rights.pdf'],
      },
    ],
  },
  {
    eventType: 'CLINICAL',
    category: benefits,
    subject: { en: 'Physical therapy visits', es: 'Sesiones de fisioterapia' },
    letters: [
      {
        isSent: true,
        hoursAgo: 12 * day,
        body: {
          en: '<p>How many physical therapy visits do I have left this year?</p>',
          es: '<p>¿Cuántas sesiones de fisioterapia me quedan este año?</p>',
        },
      },
      {
        hoursAgo: 11 * day,
        body: {
          en: `<p>You have 22 of your 30 visits left, and you don't need a referral.</p>${signature.en}`,
          es: `<p>Le quedan 22 de sus 30 sesiones y no necesita una orden médica.</p>${signature.es}`,
        },
      },
    ],
  },
  {
    eventType: 'NON-CLINICAL',
    category: idCards,
    subject: { en: 'Your new ID card is on its way', es: 'Su tarjeta nueva está en camino' },
    letters: [
      {
        hoursAgo: 34 * day,
        body: {
          en: '<p>Your new card will arrive within a week. Until then, you can show the one in this app.</p><p>Kind regards,<br>Begoña Muñoz</p>',
          es: '<p>Su tarjeta nueva llegará en una semana. Mientras tanto, puede mostrar la de esta aplicación.</p><p>Atentamente,<br>Begoña Muñoz</p>',
        },
      },
    ],
  },
];

/** What a careless or hostile sender might produce. */
export const oddThreads: Thread[] = [
  {
    eventType: 'COB',
    category: 'Other',
    subject: 'Do you have other insurance?',
    letters: [
      {
        hoursAgo: 1,
        isUnread: true,
        body: `<html><head><title>Form</title><style>body { display: none }</style></head><body>
          <script>document.title = 'compromised'</script>
          <p onclick="document.title = 'compromised'">Please tell us whether another plan covers you.</p>
          <img src="https://tracker.example/pixel.gif" onerror="document.title = 'compromised'">
          <iframe src="https://tracker.example/frame"></iframe>
          <p><a href="javascript:document.title = 'compromised'">Open the form</a> <b>today`,
      },
    ],
  },
  {
    eventType: '',
    category: '',
    subject: 'A very long subject that goes on well past the edge of even the widest phone before it ends',
    letters: [
      { hoursAgo: 400 * day, body: '', files: ['scan.of.the.original.enrollment.form.pdf', 'README'] },
    ],
  },
];

const topics: Localized[] = [
  { en: 'deductible', es: 'el deducible' },
  { en: 'referral', es: 'la orden médica' },
  { en: 'copay', es: 'el copago' },
  { en: 'prescription', es: 'la receta' },
  { en: 'dental cleaning', es: 'la limpieza dental' },
  { en: 'eye exam', es: 'el examen de la vista' },
  { en: 'urgent care visit', es: 'la visita a urgencias' },
];

/** Threads of one message each, reaching back several years. */
export const manyThreads = (count: number): Thread[] =>
  Array.from({ length: count }, (_, index) => {
    const topic = topics[index % topics.length];
    const caseNumber = 7000 + index;
    return {
      eventType: 'NON-CLINICAL',
      category: benefits,
      subject: {
        en: `Your ${topic.en} (case ${caseNumber})`,
        es: `Consulta sobre ${topic.es} (caso ${caseNumber})`,
      },
      letters: [
        {
          hoursAgo: (index + 4) * 31,
          isUnread: index % 9 === 0,
          body: {
            en: `<p>We have looked into your question about the ${topic.en} and updated your account.</p>
              <p>There is nothing more that you need to do. If anything still looks wrong, reply to this message.</p>${signature.en}`,
            es: `<p>Revisamos su consulta sobre ${topic.es} y actualizamos su cuenta.</p>
              <p>No tiene que hacer nada más. Si algo sigue sin estar bien, responda a este mensaje.</p>${signature.es}`,
          },
          files: index % 12 === 5 ? ['summary.pdf'] : [],
        },
      ],
    };
  });
