import { readState } from '@core/store/storeRef';
import { type SearchAnimation, searchAnimations } from '@resources/animations/searchAnimations';

export const ANIMATION_TYPE = { DRUG: 'drug', PHARMACY: 'pharmacy', PCP: 'pcp' } as const;

export type AnimationType = (typeof ANIMATION_TYPE)[keyof typeof ANIMATION_TYPE];

/** The loading animation for a search, in the app language. */
export const getCorrectAnimation = (type: AnimationType, isDark: boolean): SearchAnimation => {
  const languages = searchAnimations[type] ?? searchAnimations.drug;
  const schemes = readState().base.appLanguage === 'es' ? languages.es : languages.en;
  return isDark ? schemes.dark : schemes.light;
};
