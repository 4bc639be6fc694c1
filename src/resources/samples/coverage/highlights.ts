import type {
  BenefitHighlight,
  BenefitHighlightTier,
  UIBenefitHighlight,
  UIBenefitTier,
  UICopayHighlight,
} from '@features/plan/coverage/types';

const isPercentage = (text: string) => text.endsWith('%');

const uiTier = (name: string, displayValue: string): UIBenefitTier => ({
  displayValue,
  isPercentageValue: isPercentage(displayValue),
  name,
});

/** A name, then the value in each network. */
type Benefit = [string, ...string[]];

const highlightsOf = (benefits: Benefit[], networks: string[]): BenefitHighlight[] =>
  benefits.map(([name, ...values]) => ({
    name,
    tiers: values.map((value, index) => ({
      name: networks[index],
      order: index + 1,
      ...(isPercentage(value) ? { percentage: value, value: '$0.00' } : { percentage: '', value }),
    })),
  }));

const medicalNetworks = ['PPO', 'Out of Network'];
const medicalBenefits: Benefit[] = [
  ['Coinsurance', '80%', '60%'],
  ['Family Deductible', '$3,000.00', '$6,000.00'],
  ['Family Out of Pocket Maximum', '$10,000.00', '$20,000.00'],
  ['Individual Deductible', '$1,000.00', '$2,000.00'],
  ['Individual Out of Pocket Maximum', '$5,000.00', '$10,000.00'],
  ['Lifetime Maximum', 'NO LIMIT'],
  ['Office Visit Copay', '$25.00'],
  ['Specialist Care Visit Copay', '$45.00'],
  ['Virtual Visits Copay', '$10.00'],
];

export const medicalHighlights = highlightsOf(medicalBenefits, medicalNetworks);
export const [mockBenefitHighlightMedical] = medicalHighlights;
export const mockBenefitHighlightMedicalTier = { name: 'PPO', order: 1, percentage: '80%', value: '$0.00' };

export const mockUIBenefitHighlightMedicalCollection: UIBenefitHighlight[] = medicalBenefits.map(
  ([name, ...values]) => ({
    name,
    tiers: values.map((value, index) => uiTier(medicalNetworks[index], value)),
  }),
);

const dentalTier = (name: string, order: number, value: string): BenefitHighlightTier => ({
  name,
  order,
  ...(isPercentage(value) ? { percentage: value, value: null } : { percentage: null, value }),
});

export const mockBenefitHighlightDentalTier = dentalTier('In Network Coinsurance', 1, '100%');

export const mockBenefitHighlightDental = {
  name: 'Exams',
  category: 'Preventive',
  tiers: [mockBenefitHighlightDentalTier, dentalTier('Out of Network Coinsurance', 2, '100%')],
};

export const mockBenefitHighlightDentalTierServiceCollection = [
  dentalTier('In Network Coinsurance', 1, '70%'),
  dentalTier('Out of Network Coinsurance', 2, '50%'),
  dentalTier('Individual Deductible In Network', 1, '$2000'),
  dentalTier('Individual Deductible Out of Network', 2, '$4000'),
  dentalTier('Family Deductible In Network', 1, '$6000'),
  dentalTier('Family Deductible Out of Network', 2, '$12000'),
];

export const mockUIBenefitHighlightTierDentalCollection = [
  uiTier('In Network Coinsurance', '100%'),
  uiTier('Out of Network Coinsurance', '100%'),
];

export const mockUIBenefitHighlightTierDentalServiceCollection = [
  uiTier('In Network Coinsurance', '70%'),
  uiTier('Individual Deductible In Network', '$2000'),
  uiTier('Family Deductible In Network', '$6000'),
  uiTier('Out of Network Coinsurance', '50%'),
  uiTier('Individual Deductible Out of Network', '$4000'),
  uiTier('Family Deductible Out of Network', '$12000'),
];

const dentalServices = {
  Preventive: ['Cleanings', 'Bitewing X-Rays'],
  'Basic Restorative': [
    'Space Maintainers',
    'Sealants',
    'Non-Surgical Periodontal Services',
    'Surgical Periodontal Services',
    'Fillings',
    'Root Canals',
    'Simple Extractions',
    'Oral Surgery',
  ],
  'Major Restorative': ['Crowns', 'Bridges', 'Dentures'],
  Orthodontia: ['Dependent Children'],
};

export const dentalHighlightsByService = [
  mockBenefitHighlightDental,
  { ...mockBenefitHighlightDental, name: 'Fluoride Treatment' },
  ...Object.entries(dentalServices).flatMap(([category, names]) =>
    names.map((name) => ({ name, category, tiers: mockBenefitHighlightDentalTierServiceCollection })),
  ),
];

const dentalNetworks = ['In-Network', 'Out-of-Network'];

export const dentalHighlightsByClass = [
  ...highlightsOf(
    [
      ['Preventive (Deductible waived)', '100%', '100%'],
      ['Basic Restorative', '100%', '50%'],
      ['Major Restorative', '50%', '50%'],
    ],
    dentalNetworks,
  ),
  ...highlightsOf([['Orthodontia (Deductible Waived)', '50%', '50%']], ['PPO', 'Out-of-Network']),
  ...highlightsOf(
    [
      ['Lifetime Maximum', '$1000', 'N/A'],
      ['Family Deductible', '$0.00', '$0.00'],
      ['Annual Maximum', '$1000', '$1000'],
    ],
    dentalNetworks,
  ),
];

export const mockPrescriptionDrugCopay = { label: 'Generic - Retail', value: '20%' };

export const copays = [
  mockPrescriptionDrugCopay,
  { label: 'Formulary Brand - Retail', value: '30%' },
  { label: 'Non-Formulary - Retail', value: '35%' },
  { label: 'Generic - Mail', value: '$25.00' },
  { label: 'Formulary Brand - Mail', value: '$60.00' },
  { label: 'Non-Formulary - Mail', value: '$100.00' },
];

export const mockUICopayHighlightCollection: UICopayHighlight[] = copays.map(({ label, value }) => ({
  displayValue: value,
  name: label,
}));
