import type { Category, Patient, Service } from './claim.ts';

export interface Provider {
  name: string;
  category: Category;
  /** Age range of their patients. Defaults to all ages. */
  ages?: readonly [from: number, to: number];
  services: readonly Service[];
}

const service = (description: string, price: number): Service => ({ description, price });

const drug = (description: string, quantity: number, days: number, price: number): Service => ({
  description,
  quantity,
  days,
  price,
});

export const providers: readonly Provider[] = [
  {
    name: 'LAKESIDE FAMILY MEDICINE',
    category: 'medical',
    services: [
      service('Office visit', 168),
      service('Flu vaccine', 42),
      service('Blood draw', 18.5),
      service('Metabolic panel', 64.75),
    ],
  },
  {
    name: 'WREN HILL PEDIATRICS',
    category: 'medical',
    ages: [0, 17],
    services: [
      service('Well-child visit', 195),
      service('Hearing test', 38),
      service('Vision screening', 24.5),
      service('Vaccine administration', 31),
    ],
  },
  {
    name: 'DR. IMANI BROOKS',
    category: 'medical',
    ages: [18, 120],
    services: [
      service('Cardiology consultation', 342),
      service('Electrocardiogram', 118),
      service('Echocardiogram', 890),
    ],
  },
  {
    name: 'DR. TOMAS LINDQVIST',
    category: 'medical',
    services: [service('Dermatology visit', 214), service('Skin biopsy', 276.4), service('Pathology', 133)],
  },
  {
    name: 'HARBOR STREET IMAGING CENTER',
    category: 'medical',
    services: [
      service('X-ray of the wrist', 146),
      service('Ultrasound of the abdomen', 412.3),
      service('MRI of the knee', 1_480),
    ],
  },
  {
    name: 'NORTH RIDGE PHYSICAL THERAPY',
    category: 'medical',
    services: [
      service('Therapeutic exercises', 88),
      service('Manual therapy', 76.5),
      service('Evaluation', 160),
    ],
  },
  {
    name: 'SAINT ALDA HOSPITAL',
    category: 'medical',
    services: [
      service('Emergency department visit', 1_265),
      service('Laceration repair', 540.8),
      service('Observation, per hour', 96),
    ],
  },
  {
    name: 'BRIGHT HARBOR DENTAL',
    category: 'dental',
    services: [
      service('Cleaning', 112),
      service('Periodic exam', 58),
      service('Bitewing X-rays', 74),
      service('Filling, one surface', 186),
    ],
  },
  {
    name: 'DR. MEI TANAKA',
    category: 'dental',
    services: [service('Crown', 1_240), service('Root canal', 985), service('Panoramic X-ray', 129.6)],
  },
  {
    name: 'MARKET SQUARE PHARMACY',
    category: 'pharmacy',
    services: [
      drug('AMOXICILLIN 500 MG CAPSULE', 20, 10, 18.4),
      drug('LISINOPRIL 10 MG TABLET', 90, 90, 27.9),
      drug('ATORVASTATIN 20 MG TABLET', 30, 30, 34.15),
    ],
  },
  {
    name: 'CORNERSTONE PHARMACY',
    category: 'pharmacy',
    services: [
      drug('ALBUTEROL 90 MCG INHALER', 1, 25, 58.2),
      drug('CETIRIZINE 10 MG TABLET', 30, 30, 12.6),
      drug('METFORMIN 500 MG TABLET', 180, 90, 41.25),
    ],
  },
];

const yearsBetween = (from: string, to: string) =>
  Number(to.slice(0, 4)) - Number(from.slice(0, 4)) - (to.slice(5) < from.slice(5) ? 1 : 0);

export const ageOn = (date: string, { dateOfBirth }: Patient) => yearsBetween(dateOfBirth, date);

export const treats = ({ ages: [from, to] = [0, 120] }: Provider, age: number) => from <= age && age <= to;
