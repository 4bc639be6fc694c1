export type DrugClass =
  | 'acidReducer'
  | 'allergy'
  | 'antibiotic'
  | 'antidepressant'
  | 'asthma'
  | 'autoimmune'
  | 'bloodPressure'
  | 'bloodThinner'
  | 'cholesterol'
  | 'diabetes'
  | 'migraine'
  | 'pain'
  | 'thyroid'
  | 'weight';

export interface Drug {
  /** The national drug code: 11 digits without hyphens. */
  ndc: string;
  /** "Atorvastatin 20 mg Tablet" */
  name: string;
  /** "Atorvastatin" */
  product: string;
  strength: string;
  form: string;
  drugClass: DrugClass;
  /** A drug that isn't on the drug list has no tier. */
  tier?: number;
  /** What a pharmacy typically charges for the recommended quantity. */
  price: number;
  recommended30DayQty: number;
  /** Set on a brand: the generic product with the same active ingredient. */
  generic?: string;
  quantityLimit?: boolean;
  priorauth?: boolean;
  stepTherapy?: boolean;
  specialty?: boolean;
  notCovered?: boolean;
}

type Row = [
  product: string,
  strengths: string[],
  form: string,
  tier: number | undefined,
  price: number,
  more?: Partial<Drug>,
];

const allRequirements = { quantityLimit: true, priorauth: true, stepTherapy: true };
const one = { recommended30DayQty: 1 };

/** The brand names are invented. Codes follow from the position, so add classes and rows at the end. */
const catalog: Record<DrugClass, Row[]> = {
  cholesterol: [
    ['Atorvastatin', ['10 mg', '20 mg', '40 mg'], 'Tablet', 1, 26],
    ['Corvastat', ['20 mg', '40 mg'], 'Tablet', 3, 310, { generic: 'Atorvastatin', stepTherapy: true }],
    ['Rosuvastatin', ['10 mg', '20 mg'], 'Tablet', 2, 38],
    ['Simvastatin', ['20 mg'], 'Tablet', 1, 14],
    ['Ezetimibe', ['10 mg'], 'Tablet', undefined, 44],
  ],
  bloodPressure: [
    ['Lisinopril', ['5 mg', '10 mg', '20 mg'], 'Tablet', 1, 9],
    ['Losartan', ['25 mg', '50 mg'], 'Tablet', 1, 16],
    ['Amlodipine', ['5 mg', '10 mg'], 'Tablet', 1, 11],
    ['Metoprolol Succinate', ['50 mg'], 'Extended-Release Tablet', 2, 24],
    ['Hydrochlorothiazide', ['25 mg'], 'Tablet', 1, 7],
  ],
  diabetes: [
    ['Metformin', ['500 mg', '1000 mg'], 'Tablet', 1, 14, { recommended30DayQty: 60 }],
    ['Glipizide', ['5 mg'], 'Tablet', 1, 10],
    ['Insulin Glargine', ['100 units/mL'], 'Pen', 2, 148, { recommended30DayQty: 5, quantityLimit: true }],
    ['Glucavera', ['1 mg'], 'Pen', 3, 890, { recommended30DayQty: 4, ...allRequirements }],
  ],
  antibiotic: [
    ['Amoxicillin', ['250 mg', '500 mg'], 'Capsule', 1, 15, { recommended30DayQty: 20 }],
    ['Azithromycin', ['250 mg'], 'Tablet', 1, 19, { recommended30DayQty: 6 }],
    ['Cephalexin', ['500 mg'], 'Capsule', 1, 21, { recommended30DayQty: 28 }],
    ['Doxycycline', ['100 mg'], 'Capsule', 2, 33, { recommended30DayQty: 20 }],
  ],
  asthma: [
    ['Albuterol', ['90 mcg'], 'Inhaler', 1, 58, { recommended30DayQty: 8.5 }],
    ['Aerolume', ['90 mcg'], 'Inhaler', 3, 96, { ...one, generic: 'Albuterol' }],
    ['Montelukast', ['5 mg', '10 mg'], 'Tablet', 1, 18],
    ['Budesonide', ['180 mcg'], 'Inhaler', 2, 212, { ...one, quantityLimit: true }],
  ],
  allergy: [
    ['Cetirizine', ['10 mg'], 'Tablet', 1, 12],
    ['Loratadine', ['10 mg'], 'Tablet', 1, 9],
    ['Fluticasone', ['50 mcg'], 'Nasal Spray', 1, 23, one],
  ],
  antidepressant: [
    ['Sertraline', ['50 mg', '100 mg'], 'Tablet', 1, 15],
    ['Escitalopram', ['10 mg', '20 mg'], 'Tablet', 1, 17],
    ['Serenova', ['10 mg'], 'Tablet', 3, 395, { generic: 'Escitalopram', stepTherapy: true }],
    ['Bupropion', ['150 mg'], 'Extended-Release Tablet', 2, 29],
  ],
  acidReducer: [
    ['Omeprazole', ['20 mg', '40 mg'], 'Capsule', 1, 16],
    ['Pantoprazole', ['40 mg'], 'Tablet', 1, 18],
    ['Famotidine', ['20 mg'], 'Tablet', 1, 10, { recommended30DayQty: 60 }],
  ],
  thyroid: [
    ['Levothyroxine', ['50 mcg', '100 mcg'], 'Tablet', 1, 13],
    ['Thyrelle', ['50 mcg'], 'Tablet', 2, 52, { generic: 'Levothyroxine' }],
  ],
  pain: [
    ['Ibuprofen', ['600 mg'], 'Tablet', 1, 12, { recommended30DayQty: 60 }],
    ['Meloxicam', ['15 mg'], 'Tablet', 1, 11],
    ['Gabapentin', ['300 mg'], 'Capsule', 1, 22, { recommended30DayQty: 90, quantityLimit: true }],
  ],
  migraine: [
    ['Sumatriptan', ['50 mg'], 'Tablet', 1, 27, { recommended30DayQty: 9, quantityLimit: true }],
    ['Migravel', ['75 mg'], 'Tablet', 3, 940, { recommended30DayQty: 8, priorauth: true, stepTherapy: true }],
  ],
  bloodThinner: [
    ['Warfarin', ['5 mg'], 'Tablet', 1, 12],
    ['Apixaban', ['5 mg'], 'Tablet', 2, 480, { recommended30DayQty: 60, priorauth: true }],
  ],
  autoimmune: [
    ['Immunara', ['40 mg'], 'Pen', 5, 6400, { recommended30DayQty: 2, specialty: true, priorauth: true }],
    ['Methotrexate', ['2.5 mg'], 'Tablet', 1, 31, { recommended30DayQty: 24 }],
  ],
  weight: [['Levantra', ['2.4 mg'], 'Pen', undefined, 1290, { recommended30DayQty: 4, notCovered: true }]],
};

const digits = (value: number, length: number) => String(value).padStart(length, '0');

export const drugs: readonly Drug[] = Object.entries(catalog).flatMap(([drugClass, rows], classIndex) =>
  rows.flatMap(([product, strengths, form, tier, price, more], rowIndex) =>
    strengths.map((strength, index) => ({
      ndc: `${99_101 + classIndex}${digits(110 * (rowIndex + 1) + index, 4)}30`,
      name: `${product} ${strength} ${form}`,
      product,
      strength,
      form,
      drugClass: drugClass as DrugClass,
      tier,
      price: price * (1 + index * 0.15),
      recommended30DayQty: 30,
      ...more,
    })),
  ),
);

/** Takes a code with or without hyphens. */
export const drugByNdc = (ndc: string | undefined): Drug | undefined =>
  drugs.find((drug) => drug.ndc === ndc?.replaceAll('-', ''));

/** The first drug whose name starts with the text, for sample data: `drugNamed('Lisinopril 10')`. */
export function drugNamed(start: string): Drug {
  const drug = drugs.find(({ name }) => name.startsWith(start));
  if (!drug) throw new Error(`The catalog has no drug named "${start}".`);
  return drug;
}

export const brandOf = ({ product }: Drug): string | undefined =>
  drugs.find(({ generic }) => generic === product)?.product;

/** Matches product names, and finds a generic by its brand's name and the other way round. */
export function searchDrugs(term: string): Drug[] {
  // Finds nothing for a text that ends with a space.
  const words = term.toLowerCase().split(' ');
  const matches = (text: string) => words.every((word) => word && text.toLowerCase().includes(word));
  const byName = drugs.filter(({ name }) => matches(name));
  const related = drugs.filter(
    (drug) => !byName.includes(drug) && matches(drug.generic ?? brandOf(drug) ?? ''),
  );
  return [...byName, ...related];
}
