export type Language = 'en' | 'es';

/** The first wish that names a language spoken here. Its region doesn't count. */
export const chooseLanguage = (...wishes: (string | undefined)[]): Language =>
  wishes
    .map((wish) => wish?.trim().slice(0, 2).toLowerCase())
    .find((wish) => wish === 'en' || wish === 'es') ?? 'en';
