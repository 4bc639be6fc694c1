import type { Category, Patient, Service } from './claim.ts';

export interface Provider {
  name: string;
  category: Category;
  /** Age range of their patients. Defaults to all ages. */
  ages?: readonly [from: number, to: number];
  services: readonly Service[];
}

const service = (en: string, es: string, price: number): Service => ({ description: { en, es }, price });

export const providers: readonly Provider[] = [
  {
    name: 'LAKESIDE FAMILY MEDICINE',
    category: 'medical',
    services: [
      service('Office visit', 'Consulta médica', 168),
      service('Flu vaccine', 'Vacuna contra la gripe', 42),
      service('Blood draw', 'Extracción de sangre', 18.5),
      service('Metabolic panel', 'Panel metabólico', 64.75),
    ],
  },
  {
    name: 'WREN HILL PEDIATRICS',
    category: 'medical',
    ages: [0, 17],
    services: [
      service('Well-child visit', 'Control del niño sano', 195),
      service('Hearing test', 'Prueba de audición', 38),
      service('Vaccine administration', 'Aplicación de vacunas', 31),
      service('Sports physical', 'Examen físico deportivo', 85),
    ],
  },
  {
    name: 'DR. OWEN HALVORSEN',
    category: 'medical',
    ages: [18, 120],
    services: [
      service('Cardiology consultation', 'Consulta de cardiología', 342),
      service('Electrocardiogram', 'Electrocardiograma', 118),
      service('Echocardiogram', 'Ecocardiograma', 677.91),
    ],
  },
  {
    name: 'DR. TOMAS LINDQVIST',
    category: 'medical',
    services: [
      service('Dermatology visit', 'Consulta de dermatología', 209.02),
      service('Skin biopsy', 'Biopsia de piel', 288.46),
      service('Pathology', 'Patología', 133),
    ],
  },
  {
    name: 'DR. RUTH MENSAH',
    category: 'medical',
    services: [service('Allergy skin tests', 'Pruebas cutáneas de alergia', 208.08)],
  },
  {
    name: 'PEÑA LABS',
    category: 'medical',
    services: [service('Blood tests', 'Análisis de sangre', 184)],
  },
  {
    name: 'HARBOR STREET IMAGING CENTER',
    category: 'medical',
    services: [
      service('X-ray of the wrist', 'Radiografía de la muñeca', 259.54),
      service('Ultrasound of the abdomen', 'Ecografía del abdomen', 412.3),
      service('MRI of the knee', 'Resonancia magnética de la rodilla', 1_480),
    ],
  },
  {
    name: 'NORTH RIDGE PHYSICAL THERAPY',
    category: 'medical',
    services: [
      service('Therapeutic exercises', 'Ejercicios terapéuticos', 88),
      service('Manual therapy', 'Terapia manual', 76.5),
      service('Physical therapy evaluation', 'Evaluación de fisioterapia', 160),
    ],
  },
  {
    name: 'KESTREL CHIROPRACTIC',
    category: 'medical',
    ages: [18, 120],
    services: [service('Spinal adjustment', 'Ajuste de columna', 90)],
  },
  {
    name: 'SAINT ALDA HOSPITAL',
    category: 'medical',
    services: [
      service('Emergency department visit', 'Atención en la sala de emergencias', 1_292.31),
      service('Laceration repair', 'Sutura de una herida', 540.8),
    ],
  },
  {
    name: 'BRIGHT HARBOR DENTAL',
    category: 'dental',
    services: [
      service('Cleaning', 'Limpieza dental', 112),
      service('Periodic exam', 'Examen periódico', 58),
      service('Bitewing X-rays', 'Radiografías de aleta de mordida', 74),
      service('Filling, one surface', 'Empaste de una superficie', 186),
    ],
  },
  {
    name: 'DR. MEI TANAKA',
    category: 'dental',
    services: [
      service('Crown', 'Corona', 1_240),
      service('Root canal', 'Endodoncia', 690.77),
      service('Panoramic X-ray', 'Radiografía panorámica', 129.6),
    ],
  },
];

const yearsBetween = (from: string, to: string) =>
  Number(to.slice(0, 4)) - Number(from.slice(0, 4)) - (to.slice(5) < from.slice(5) ? 1 : 0);

export const ageOn = (date: string, { dateOfBirth }: Patient) => yearsBetween(dateOfBirth, date);

export const treats = ({ ages: [from, to] = [0, 120] }: Provider, age: number) => from <= age && age <= to;
