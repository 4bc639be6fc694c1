import type { Language } from '../../language.ts';
import type { Localized } from '../../members/types.ts';

import type { Drug, DrugClass } from './drugs.ts';

const uses: Record<DrugClass, Localized> = {
  acidReducer: { en: 'reduce stomach acid', es: 'reducir el ácido del estómago' },
  allergy: { en: 'relieve allergy symptoms', es: 'aliviar los síntomas de la alergia' },
  antibiotic: { en: 'treat bacterial infections', es: 'tratar infecciones bacterianas' },
  antidepressant: { en: 'treat depression and anxiety', es: 'tratar la depresión y la ansiedad' },
  asthma: { en: 'make breathing easier with asthma', es: 'facilitar la respiración con asma' },
  autoimmune: { en: 'calm an overactive immune system', es: 'calmar un sistema inmunitario hiperactivo' },
  bloodPressure: { en: 'lower high blood pressure', es: 'bajar la presión arterial alta' },
  bloodThinner: { en: 'prevent blood clots', es: 'prevenir coágulos de sangre' },
  cholesterol: { en: 'lower cholesterol', es: 'reducir el colesterol' },
  diabetes: { en: 'control blood sugar', es: 'controlar el azúcar en la sangre' },
  migraine: { en: 'treat migraine attacks', es: 'tratar los ataques de migraña' },
  pain: { en: 'relieve pain', es: 'aliviar el dolor' },
  thyroid: { en: 'replace thyroid hormone', es: 'reemplazar la hormona tiroidea' },
  weight: { en: 'help with weight management', es: 'ayudar a controlar el peso' },
};

type Section = Record<Language, [title: string, text: string]>;

const sectionsOf = ({ product, drugClass }: Drug): Record<string, Section> => ({
  'coi-os': {
    en: ['Other medicines', `Tell your pharmacist about everything you take before you start ${product}.`],
    es: ['Otros medicamentos', `Informe a su farmacéutico de todo lo que toma antes de empezar ${product}.`],
  },
  'yya-os': {
    en: ['What it is for', `${product} is used to ${uses[drugClass].en}.`],
    es: ['Para qué sirve', `${product} se usa para ${uses[drugClass].es}.`],
  },
  'yye-os': {
    en: ['Before you start', 'Tell your doctor about any allergies, and if you are pregnant or nursing.'],
    es: ['Antes de empezar', 'Informe a su médico si tiene alergias, está embarazada o está amamantando.'],
  },
  'yyc-os': {
    en: ['Directions', 'Follow the label, and do not change the dose without asking your doctor.'],
    es: ['Indicaciones', 'Siga la etiqueta y no cambie la dosis sin consultar a su médico.'],
  },
  'yyd-os': {
    en: ['Storage', 'Keep it in its original package, out of the reach of children.'],
    es: ['Conservación', 'Guárdelo en su envase original, fuera del alcance de los niños.'],
  },
  'yyh-os': {
    en: ['When to call', 'Call your doctor about any side effect that bothers you or does not go away.'],
    es: ['Cuándo llamar', 'Llame a su médico si un efecto secundario le molesta o no desaparece.'],
  },
  'dis-os': {
    en: ['About this text', 'This is sample data, not medical advice.'],
    es: ['Sobre este texto', 'Estos son datos de ejemplo, no consejos médicos.'],
  },
});

/** The general drug information, with each text in Base64 as the API sends it. */
export const monographOf = (drug: Drug, language: Language) =>
  Object.fromEntries(
    Object.entries(sectionsOf(drug)).map(([key, { [language]: section }]) => [
      key,
      { title: section[0], data: Buffer.from(section[1]).toString('base64') },
    ]),
  );
