import type { TextTree } from '../texts';

/** Drug details, plan coverage and home delivery. */
export const drugsComponentTexts = {
  coverageBadge: {
    covered: { en: 'Covered', es: 'Cubierto' },
    notCovered: { en: 'Not Covered', es: 'No cubierto' },
    coveredWithRequirements: { en: 'Covered with Requirements', es: 'Cubierto con requisitos' },
  },
  drugInfo: {
    specialty: { en: 'Specialty', es: 'Especializado' },
    seeDetails: { en: 'See Details', es: 'Ver detalles' },
    coverageRequirements: { en: 'Coverage Requirements', es: 'Requisitos de cobertura' },
    hasBrandedName: { en: 'Generic version of', es: 'Versión genérica de' },
    hasGenericName: { en: 'Branded version of', es: 'Versión de marca de' },
  },
  homeDelivery: {
    averagePrice: {
      daySupply: { en: '90 day supply', es: 'Suministro para 90 días' },
      freeShipping: { en: 'Free standard shipping', es: 'Envío estándar gratis' },
      youPay: { en: 'Average You Pay', es: 'Usted paga en promedio' },
    },
    call: { en: 'Call', es: 'Llame al' },
    callNumber: {
      en: 'Call the phone number on the back of your member ID card.',
      es: 'Llame al número de teléfono que aparece en el reverso de su tarjeta de identificación de miembro.',
    },
    featureDisabled: {
      message: {
        en: 'To learn more about your home delivery options, call the number on the back of your Member ID Card.',
        es: 'Para conocer sus opciones de entrega a domicilio, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
      },
      title: {
        en: 'This feature is not yet available on this app.',
        es: 'Esta función aún no está disponible en esta aplicación.',
      },
      viewCardButton: {
        label: { en: 'View Member ID Cards', es: 'Ver tarjetas de identificación' },
      },
    },
    getStartedButton: { en: 'Get Started', es: 'Comenzar' },
    mail: { en: 'Mail', es: 'Por correo' },
    // The link and the message after it are rendered on one line.
    mailDownloadText: {
      en: 'Download and print the Express Scripts mail-order form',
      es: 'Descargue e imprima el formulario de pedido por correo de Express Scripts',
    },
    mailMessage: {
      en: 'Mail the completed form along with your prescription and payment.',
      es: 'y envíelo por correo, ya completado, junto con su receta y el pago.',
    },
    message: {
      en: 'Express Scripts Pharmacy is a mail order service offering safe, fast and cost efficient services which can save you time and money.',
      es: 'Express Scripts Pharmacy es un servicio de pedidos por correo seguro, rápido y económico que puede ahorrarle tiempo y dinero.',
    },
    moreInformation: { en: 'For more information:', es: 'Para obtener más información:' },
    online: { en: 'Online', es: 'En línea' },
    onlineMessage: {
      en: 'to register and create a profile. You can also log in to the Prime Therapeutics website and follow the links to Express Scripts.',
      es: 'para registrarse y crear un perfil. También puede iniciar sesión en el sitio web de Prime Therapeutics y seguir los enlaces a Express Scripts.',
    },
    orderOnlineLink: { en: 'express-scripts.com/rx', es: 'express-scripts.com/rx' },
    orderThroughExpressScripts: {
      en: 'Order Through Express Scripts',
      es: 'Haga su pedido a través de Express Scripts',
    },
    pdfScreenTitle: { en: 'Order Form', es: 'Formulario de pedido' },
    phone: { en: 'Phone', es: 'Por teléfono' },
    phoneDisabledDialog: {
      button: {
        ok: {
          en: '$t(components.pharmacyDetailContent.dialog.button.ok)',
          es: '$t(components.pharmacyDetailContent.dialog.button.ok)',
        },
      },
      description: {
        en: "$t(components.pharmacyDetailContent.dialog.description, {'context': 'phone'})",
        es: "$t(components.pharmacyDetailContent.dialog.description, {'context': 'phone'})",
      },
      title: {
        en: "$t(components.pharmacyDetailContent.dialog.title, {'context': 'phone'})",
        es: "$t(components.pharmacyDetailContent.dialog.title, {'context': 'phone'})",
      },
    },
    phoneMessage: {
      en: '24/7. Refill, transfer, or start home delivery of a new prescription.',
      es: 'las 24 horas, los 7 días de la semana. Vuelva a surtir o transfiera una receta, o solicite la entrega a domicilio de una nueva.',
    },
    savingsAndConvenience: {
      freeStandard: { en: 'Free standard shipping included', es: 'Envío estándar gratis incluido' },
      orderOnline: {
        en: 'Order online or from your phone',
        es: 'Haga su pedido en línea o desde su teléfono',
      },
      supplyDelivered: {
        en: 'Get up to a 90-day supply delivered',
        es: 'Reciba en casa un suministro de hasta 90 días',
      },
      title: { en: ' Savings and Convenience', es: ' Ahorro y comodidad' },
    },
    threeWaysToOrder: { en: '3 Ways to Order', es: '3 maneras de hacer su pedido' },
    title: {
      en: 'Home Delivery Pharmacy with Express Scripts',
      es: 'Farmacia con entrega a domicilio de Express Scripts',
    },
    visit: { en: 'Visit', es: 'Visite' },
  },
  specialtyDrugDetails: {
    averageYouPay: {
      en: '$t(components.homeDelivery.averagePrice.youPay)',
      es: '$t(components.homeDelivery.averagePrice.youPay)',
    },
    badgeMessage: {
      en: 'You searched for a Specialty Drug',
      es: 'Usted buscó un medicamento especializado',
    },
    linkText: {
      en: '$t(screens.drugDetails.specialtyMedicineMessage.linkText) ',
      es: '$t(screens.drugDetails.specialtyMedicineMessage.linkText) ',
    },
    notAvailable: {
      en: '$t(screens.drugDetails.notAvailable)*',
      es: '$t(screens.drugDetails.notAvailable)*',
    },
    paragraph1: {
      en: '$t(screens.drugDetails.specialtyMedicineMessage.paragraph1) ',
      es: '$t(screens.drugDetails.specialtyMedicineMessage.paragraph1) ',
    },
    paragraph2: {
      en: '$t(screens.drugDetails.specialtyMedicineMessage.paragraph2)',
      es: '$t(screens.drugDetails.specialtyMedicineMessage.paragraph2)',
    },
    specialtyDisclaimer: {
      en: '$t(screens.drugDetails.specialtyDisclaimer)',
      es: '$t(screens.drugDetails.specialtyDisclaimer)',
    },
    title: {
      en: '$t(screens.drugDetails.specialtyMedicine)',
      es: '$t(screens.drugDetails.specialtyMedicine)',
    },
  },
} satisfies TextTree;
