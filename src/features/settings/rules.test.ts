import { editPhoneNumber } from '@core/utils/phone';

import { isValidEmail, isValidPhone } from './contact/entryRules';
import { racesToSave, toggleRace } from './demographics/codes';
import { languageCodeOf } from './language/languages';
import { legalLinks } from './menu/legalLinks';
import * as rules from './password/passwordRules';
import { normalizePreferences } from './preferences/normalizePreferences';
import { buildPaperlessEnrollmentRequest } from './preferences/requests';
import { emailSelector, selectPreferences } from './preferences/selectors';

it.each([
  ['3125550147', true],
  ['(312) 555-0147', true],
  ['+1 (312) 555-0147', true],
  ['13125550147', true],
  ['1125550147', false],
  ['0125550147', false],
  ['312555014', false],
  ['312555014789', false],
  ['+49 30 123456', false],
  ['twelveletter', false],
])('phone entry %s is valid: %s', (typed, isValid) => {
  expect(isValidPhone(editPhoneNumber(typed, ''))).toBe(isValid);
});

it.each([
  ['3125550147', '312-555-0147'],
  ['+1 312 555 01478', '312-555-0147'],
  ['+49 30 1234567', '+49 30 1234567'],
  ['49 30 1234567', '49 30 1234567'],
  ['(+49) 30 123456', '(+49) 30 123456'],
  ['011 49 30 1234567', '011 49 30 1234567'],
])('turns %s, typed key by key, into %s', (typed, expected) => {
  expect([...typed].reduce((entry, key) => editPhoneNumber(entry + key, entry), '')).toBe(expected);
});

it('keeps a phone entry valid when only a hyphen is deleted', () => {
  expect(isValidPhone(editPhoneNumber('312555-0147', '312-555-0147'))).toBe(true);
});

it.each([
  ['ana.b-c_d@my-mail.example.com', true],
  ['ana+plan@mail.com', false],
  ['ana@mail.c', false],
  [' ana@mail.com', false],
  ['ana..b@mail.com', false],
])('email %j is valid: %s', (entry, isValid) => expect(isValidEmail(entry)).toBe(isValid));

it.each([
  [
    'regexLength',
    rules.regexLength,
    ['a'.repeat(8), 'a'.repeat(64)],
    ['a'.repeat(7), 'a'.repeat(65), 'abcd\nefgh'],
  ],
  ['regexUpperCase', rules.regexUpperCase, ['aB', 'Ba'], ['ab1', 'AB1', 'aÉ']],
  ['regexFiveConsecutiveNumbers', rules.regexFiveConsecutiveNumbers, ['a274951'], ['a27495b1']],
  ['regexRestrictedTerms', rules.regexRestrictedTerms, ['pasture', 'biOLOGy', 'Velorin1'], ['Maple#Tree47']],
  [
    'validateNonSequentialCharacters',
    rules.validateNonSequentialCharacters,
    ['abd', 'aba'],
    ['xAbc', '321', '#$%'],
  ],
  ['validateNonRepeatingCharacters', rules.validateNonRepeatingCharacters, ['aab'], ['xaAa', '111']],
  [
    'canSendInHeader',
    rules.canSendInHeader,
    ['two words', 'contraseña'],
    [' lead', 'trail ', 'price€', 'tab\t', '🔑'],
  ],
] as const)('%s', (_name, rule, matching, others) => {
  expect([...matching, ...others].filter(rule)).toEqual(matching);
});

it.each([
  [['20289', '21063'], 'ASKU', ['ASKU']],
  [['ASKU'], '21063', ['21063']],
  [['ASKU'], 'ASKU', []],
  [['21063'], '10025', ['21063', '10025']],
  [['21063', '10025'], '21063', ['10025']],
])('races %j after a press on %s are %j', (checked, code, expected) => {
  expect(toggleRace(checked, code)).toEqual(expected);
});

it('sends unlisted race codes back, except with "Prefer Not to Answer"', () => {
  expect(racesToSave(['21063'], ['20289', '21188'])).toEqual(['21188', '21063']);
  expect(racesToSave(['ASKU'], ['20289', '21188'])).toEqual(['ASKU']);
});

it.each([
  ['spanish', 'SPANISH'],
  ['ESPAÑOL', 'SPANISH'],
  ['Inglés', 'ENGLISH'],
  ['French', 'French'],
])('reads the stored language %s as %j', (stored, code) => expect(languageCodeOf(stored)).toBe(code));

it.each([
  ['QV', ['/calvessa/legal-and-privacy', '/dualtra/important-plan-information-dualtra']],
  ['QW', []],
  ['QX', ['/dravenna']],
  ['QZ', ['/medicaid']],
])(
  'links plan information on the site of region %s, and the terms on the site of the build',
  (region, paths) => {
    const urls = legalLinks(region).map(({ url }) => url);
    const site = `https://www.velorin-${region.toLowerCase()}.example`;
    expect(urls[0]).toBe('https://www.velorin-qv.example/legal-and-privacy');
    expect(urls.slice(3)).toEqual(
      ['/medicare/important-plan-information', ...paths].map((path) => site + path),
    );
  },
);

it('survives nulls and wrong types in the preferences', () => {
  const preferredContactInfo = {
    email: {},
    raceDetails: [null, { raceCode: 20289 }, {}],
    ethnicDetails: 'none',
  };
  const data = normalizePreferences({ preferredContactInfo } as never);
  expect(emailSelector({ data })).toBe('');
  expect(selectPreferences({ data })).toEqual({ races: ['20289'], ethnic: [] });
});

it('enrolls in paperless delivery without changing text messages', () => {
  const preferredContactInfo = { policyDocuments: { email: false, text: true } };
  expect(buildPaperlessEnrollmentRequest({ preferredContactInfo })).toEqual({
    policyDocuments: { email: true, text: true },
    healthAndWellBeing: { email: true, text: false },
    memberFeedback: { email: true, text: false },
  });
});
