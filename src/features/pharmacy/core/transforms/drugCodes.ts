/** The hyphenated 5-4-2 form. */
export const formatNationalDrugCode = (code: string): string =>
  code.includes('-') ? code : `${code.slice(0, 5)}-${code.slice(5, 9)}-${code.slice(9)}`;

export const strippedNationalDrugCode = (code?: string): string | undefined => code?.replaceAll('-', '');
