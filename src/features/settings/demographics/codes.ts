import type { TFunction } from 'i18next';

/** The HL7 null flavor "asked but unknown". The other codes are CDC race and ethnicity codes without the hyphen. */
const PREFER_NO_ANSWER = 'ASKU';

const labelKeys = new Map([
  ['10025', 'screens.demographicData.indianOrNative'],
  ['20289', 'screens.demographicData.asian'],
  ['20545', 'screens.demographicData.blackOrAfrican'],
  ['20768', 'screens.demographicData.nativeOrPacific'],
  ['21063', 'screens.demographicData.white'],
  ['21311', 'screens.demographicData.other'],
  ['21352', 'screens.demographicData.hispanicOrLatino'],
  ['21865', 'screens.demographicData.notHispanicOrLatino'],
  [PREFER_NO_ANSWER, 'screens.demographicData.preferNoAnswer'],
]);

export const RACE_CODES = ['10025', '20289', '20545', '20768', '21063', '21311', PREFER_NO_ANSWER];
export const ETHNICITY_CODES = ['21352', '21865', PREFER_NO_ANSWER];

/** The label of a code, or "" if it has none. */
export function getNameByCode(code: string, t: TFunction): string {
  const key = labelKeys.get(code);
  return key ? t(key) : '';
}

/** "Prefer Not to Answer" and the races exclude each other. */
export function toggleRace(checked: readonly string[], code: string): string[] {
  if (code === PREFER_NO_ANSWER && !checked.includes(code)) return [code];
  const others = checked.filter((other) => other !== code && other !== PREFER_NO_ANSWER);
  return checked.includes(code) ? others : [...others, code];
}

/** The update replaces the list on file, so codes that the member can't see or uncheck are sent back with it. */
export const racesToSave = (checked: readonly string[], onFile: readonly string[]): string[] =>
  checked.includes(PREFER_NO_ANSWER)
    ? [PREFER_NO_ANSWER]
    : [...onFile.filter((code) => !RACE_CODES.includes(code)), ...checked];
