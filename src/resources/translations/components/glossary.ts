import type { TextTree } from '../texts';

/** Definitions of coverage, spending and claims terms. `planState` is the plan's region code. */
export const glossaryComponentTexts = {
  glossary: {
    billedByProvider: {
      term: { en: 'Billed by provider', es: 'Facturado por el proveedor' },
      definition: {
        en: 'The amount billed by the provider that delivered the services.',
        es: 'El monto que facturó el proveedor que prestó los servicios.',
      },
    },
    claimStatus: {
      term: { en: 'Claim Status', es: 'Estado de la reclamación' },
      definition: {
        en: 'The final status of your claim and the date it was set. If your claim was adjusted, this is its most recent status. A claim can have one of these statuses:',
        es: 'El estado final de su reclamación y la fecha en que se determinó. Si su reclamación se ajustó, es el estado más reciente. Una reclamación puede tener uno de estos estados:',
      },
    },
    claimTotal: {
      term: { en: 'Claim total', es: 'Total de la reclamación' },
      definition: {
        en: 'The total amount billed by all providers for services you received while your plan was active.',
        es: 'El monto total que facturaron todos los proveedores por los servicios que usted recibió mientras su plan estaba vigente.',
      },
    },
    copay: {
      term: { en: 'Copay', es: 'Copago' },
      definition: {
        en: 'A fixed amount you pay for a covered service, such as a doctor visit or a prescription. You usually pay it when you receive the service.',
        es: 'Un monto fijo que usted paga por un servicio cubierto, como una consulta médica o una receta. Por lo general, se paga al recibir el servicio.',
      },
    },
    coinsurance: {
      term: { en: 'Coinsurance', es: 'Coseguro' },
      definition: {
        en: 'Your share of the cost of a covered service, shown as a percentage. You usually start to pay coinsurance after you meet your deductible. For example, if your coinsurance is 20% and the plan allows $100 for a visit, you pay $20 and your plan pays $80.',
        es: 'La parte del costo de un servicio cubierto que le corresponde pagar a usted, expresada como porcentaje. Por lo general, comienza a pagar el coseguro después de alcanzar su deducible. Por ejemplo, si su coseguro es del 20% y el plan permite $100 por una consulta, usted paga $20 y su plan paga $80.',
      },
    },
    deductible: {
      term: { en: 'Deductible', es: 'Deducible' },
      definition: {
        en: 'The amount you pay for covered services before your plan starts to pay. For example, if your deductible is $1,000, you pay the first $1,000 of covered services yourself. Your plan may pay for some services, such as preventive care, before you meet your deductible.',
        es: 'El monto que usted paga por los servicios cubiertos antes de que su plan comience a pagar. Por ejemplo, si su deducible es de $1,000, usted paga los primeros $1,000 de los servicios cubiertos. Su plan puede pagar algunos servicios, como la atención preventiva, antes de que usted alcance su deducible.',
      },
    },
    discountsApplied: {
      term: { en: 'Discounts Applied', es: 'Se aplicaron descuentos' },
      definition: {
        en: 'Your Velorin{{planState}} Plan negotiated savings with your provider for the health care services you received. You may still owe part of the bill.',
        es: 'Su plan de Velorin{{planState}} negoció un ahorro con su proveedor por los servicios médicos que usted recibió. Es posible que aún deba una parte de la factura.',
      },
    },
    fullyPaid: {
      term: { en: 'Fully Paid', es: 'Pagado en su totalidad' },
      definition: {
        en: 'The health care services you received were fully paid by your Velorin{{planState}} Plan. You do not need to pay any part of the bill.',
        es: 'Su plan de Velorin{{planState}} pagó en su totalidad los servicios médicos que usted recibió. No tiene que pagar ninguna parte de la factura.',
      },
    },
    inNetwork: {
      term: { en: 'In-Network', es: 'Dentro de la red' },
      definition: {
        en: 'Doctors, hospitals, and other providers that have a contract with your health plan. You usually pay less when you use them.',
        es: 'Médicos, hospitales y otros proveedores que tienen un contrato con su plan de salud. Por lo general, usted paga menos si recibe atención de ellos.',
      },
    },
    networkDiscountsAndReductions: {
      term: { en: 'Network Discounts and Reductions', es: 'Descuentos y reducciones de la red' },
      definition: {
        en: 'A discount offered by the network of providers that have a contract with your plan.',
        es: 'Un descuento que ofrece la red de proveedores que tienen un contrato con su plan.',
      },
    },
    lifetimeMaximum: {
      term: { en: 'Lifetime Maximum', es: 'Máximo de por vida' },
      definition: {
        en: 'The most your plan will pay for certain covered services for as long as you are a member. After that, you pay the full cost of those services.',
        es: 'Lo máximo que su plan pagará por ciertos servicios cubiertos mientras usted sea miembro. Después, usted paga el costo total de esos servicios.',
      },
    },
    noActionNeeded: {
      term: { en: 'No Action Needed', es: 'No se necesita hacer nada' },
      definition: {
        en: 'The health care services you received were not paid by your Velorin{{planState}} Plan, but you do not need to pay any part of the bill. The status may change if the claim is reviewed again.',
        es: 'Su plan de Velorin{{planState}} no pagó los servicios médicos que usted recibió, pero no tiene que pagar ninguna parte de la factura. El estado puede cambiar si la reclamación se vuelve a revisar.',
      },
    },
    notPaid: {
      term: { en: 'Not Paid', es: 'Por pagar' },
      definition: {
        en: 'The health care services you received were not paid by your Velorin{{planState}} Plan. You may owe all or part of the bill.',
        es: 'Su plan no pagó los servicios médicos que usted recibió. Es posible que deba toda la factura o una parte de ella.',
      },
    },
    outOfNetwork: {
      term: { en: 'Out-of-Network', es: 'Fuera de la red' },
      definition: {
        en: 'Doctors, hospitals, and other providers that do not have a contract with your health plan. You usually pay more when you use them, and some plans cover them only in an emergency.',
        es: 'Médicos, hospitales y otros proveedores que no tienen un contrato con su plan de salud. Por lo general, usted paga más si recibe atención de ellos, y algunos planes los cubren solo en una emergencia.',
      },
    },
    outOfPocketMaximum: {
      term: { en: 'Out-of-Pocket Maximum', es: 'Máximo de gastos de bolsillo' },
      definition: {
        en: 'The most you will pay for covered services in a plan year. After that, your plan pays the full allowed amount for covered services. Your premium and services that your plan does not cover do not count toward this maximum.',
        es: 'Lo máximo que usted pagará por los servicios cubiertos en un año del plan. Después, su plan paga el monto total permitido por los servicios cubiertos. La prima y los servicios que su plan no cubre no cuentan para este máximo.',
      },
    },
    paidByAnotherSource: {
      term: { en: 'Paid by another source', es: 'Pagado por otra fuente' },
      definition: {
        en: 'The amount deducted for network discounts and for payments by others, such as the provider, Medicare, or another insurance company.',
        es: 'El monto que se dedujo por los descuentos de la red y por los pagos de terceros, como el proveedor, Medicare u otra compañía de seguros.',
      },
    },
    paidByHealthPlan: {
      term: { en: 'Paid by Health Plan', es: 'Pagado por el plan de salud' },
      definition: {
        en: 'The amount your plan paid for this service.',
        es: 'El monto que su plan pagó por este servicio.',
      },
    },
    partiallyPaid: {
      term: { en: 'Partially Paid', es: 'Pagado parcialmente' },
      definition: {
        en: 'The health care services you received were partially paid by your Velorin{{planState}} Plan. You may owe part of the bill.',
        es: 'Su plan de Velorin{{planState}} pagó parcialmente los servicios médicos que usted recibió. Es posible que deba una parte de la factura.',
      },
    },
    primaryCareVisit: {
      term: { en: 'Primary Care Visit', es: 'Consulta de atención primaria' },
      definition: {
        en: 'A visit to your primary care provider for routine care, such as a checkup, or for a common illness or injury.',
        es: 'Una consulta con su médico de cabecera para recibir atención de rutina, como un chequeo, o por una enfermedad o lesión común.',
      },
    },
    specialist: {
      term: { en: 'Specialist', es: 'Especialista' },
      definition: {
        en: 'A provider who focuses on one area of medicine, such as heart care or skin care. Some plans ask you to get a referral before you see a specialist.',
        es: 'Un proveedor que se dedica a un área de la medicina, como el cuidado del corazón o de la piel. Algunos planes le piden una orden médica antes de consultar a un especialista.',
      },
    },
    brandNameDrug: {
      term: { en: 'Brand Name Drug', es: 'Medicamento de marca' },
      definition: {
        en: 'A drug sold under a name that is trademarked by the company that makes it.',
        es: 'Un medicamento que se vende con un nombre registrado por la compañía que lo fabrica.',
      },
    },
    genericDrug: {
      term: { en: 'Generic Drug', es: 'Medicamento genérico' },
      definition: {
        en: 'A drug with the same active ingredients as a brand name drug. It works in the same way and usually costs less.',
        es: 'Un medicamento con los mismos ingredientes activos que un medicamento de marca. Actúa de la misma manera y por lo general cuesta menos.',
      },
    },
    formulary: {
      term: { en: 'Formulary', es: 'Formulario de medicamentos' },
      definition: {
        en: 'The list of prescription drugs that your plan covers, also called a drug list. Drugs are often grouped in tiers, and the tier affects how much you pay.',
        es: 'La lista de medicamentos con receta que cubre su plan, también llamada lista de medicamentos. Los medicamentos suelen agruparse en niveles, y el nivel influye en lo que usted paga.',
      },
    },
    nonPreferredDrug: {
      term: { en: 'Non-Preferred Drug', es: 'Medicamento no preferido' },
      definition: {
        en: 'A covered drug that usually costs you more than a preferred drug for the same condition.',
        es: 'Un medicamento cubierto que por lo general le cuesta más que un medicamento preferido para la misma afección.',
      },
    },
    preferredDrug: {
      term: { en: 'Preferred Drug', es: 'Medicamento preferido' },
      definition: {
        en: 'A covered drug that your plan favors for its value. It usually costs you less than a non-preferred drug for the same condition.',
        es: 'Un medicamento cubierto que su plan prefiere por su valor. Por lo general, le cuesta menos que un medicamento no preferido para la misma afección.',
      },
    },
    specialtyDrug: {
      term: { en: 'Specialty Drug', es: 'Medicamento especializado' },
      definition: {
        en: 'A drug for a complex or long-term condition, such as multiple sclerosis or rheumatoid arthritis. It may need special handling, and you may have to get it from a specialty pharmacy.',
        es: 'Un medicamento para una afección compleja o de larga duración, como la esclerosis múltiple o la artritis reumatoide. Puede requerir un manejo especial, y es posible que deba obtenerlo en una farmacia especializada.',
      },
    },
    youMayOwe: {
      term: { en: 'You may owe', es: 'Usted podría deber' },
      definition: {
        en: 'The total amount you may owe one or more providers for this claim. It may not include payments you already made directly to a provider.',
        es: 'El monto total que usted podría deber a uno o más proveedores por esta reclamación. Es posible que no incluya los pagos que ya hizo directamente a un proveedor.',
      },
    },
    questions: {
      title: { en: 'Questions?', es: '¿Tiene preguntas?' },
      info: {
        en: 'For questions about your benefits or claims, please call the number on the back of your member ID card.',
        es: 'Si tiene preguntas sobre sus beneficios o reclamaciones, llame al número que aparece en el reverso de su tarjeta de identificación de miembro.',
      },
    },
  },
} satisfies TextTree;
