import { render } from '@testing-library/react-native';
import { Trans } from 'react-i18next';
import { Text } from 'react-native';

import type * as engineModule from './i18n';
import { allTexts } from './translations/tables';

type Engine = typeof engineModule.i18n;

/** Initializes i18next as on a device set to this language. */
function startIn(languageTag: string): Engine {
  let engine!: Engine;
  jest.isolateModules(() => {
    jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag }] }));
    const started = jest.requireActual<typeof engineModule>('./i18n');
    started.registerTexts(allTexts);
    engine = started.i18n;
  });
  return engine;
}

/** The native JavaScript engine lacks Intl.PluralRules; browsers and Node have it. */
function startWithoutPluralRules(languageTag: string): Engine {
  const { PluralRules } = Intl;
  Object.assign(Intl, { PluralRules: undefined });
  const engine = startIn(languageTag);
  engine.t('components.dateRange.lastNumDays', { count: 2 });
  Object.assign(Intl, { PluralRules });
  return engine;
}

const engines = {
  'en-US': startIn('en-US'),
  'es-MX': startIn('es-MX'),
  'fr-FR': startIn('fr-FR'),
  'es without plural rules': startWithoutPluralRules('es-MX'),
};

const days = 'components.dateRange.lastNumDays';
const nestedPlural = 'components.comparePriceListContent.pharmacies.resultsNear';

it.each([
  ['en-US', days, { count: 7 }, 'Last 7 days'],
  ['en-US', days, { count: 1 }, 'Yesterday'],
  ['es-MX', days, { count: 7 }, 'Últimos 7 días'],
  ['es-MX', days, { count: 1_000_000 }, 'Últimos 1000000 días'],
  ['es without plural rules', days, { count: 1 }, 'Ayer'],
  ['es without plural rules', days, { count: 7 }, 'Últimos 7 días'],
  ['en-US', nestedPlural, { count: 0, searchType: 'you' }, '0 results near you'],
  ['en-US', nestedPlural, { count: 1, searchType: 'you' }, '1 result near you'],
  ['en-US', 'components.providerSearchMap.title', { context: 'mg_pcp' }, 'Details'],
  ['en-US', 'components.providerSearchMap.title', {}, ''],
  ['en-US', 'screens.messageCenter.noMessages.title', { context: 'elsewhere', defaultValue: '' }, ''],
  [
    'es-MX',
    'screens.pcpDetails.errorHeading',
    {},
    'Estamos experimentando dificultades para cargar sus datos del PCP',
  ],
  ['en-US', 'screens.login.version', { version: '<2>' }, 'Version <2>'],
  ['es-MX', 'global.appName', {}, 'Quillon'],
  ['fr-FR', 'navigation.claims', {}, 'Claims'],
  ['es-MX', 'navigation.claims', { lng: 'en' }, 'Claims'],
  ['es-MX', 'MEDICAL: OFFICE', {}, 'MEDICAL: OFFICE'],
  ['en-US', ['components.badge.unheardOf', 'components.badge.fallback'], {}, 'Status Unavailable'],
] as const)('translates with device language %s: %s %j', (language, key, options, text) => {
  expect(engines[language].t(key as string, options)).toBe(text);
});

it.each([
  ['en-US', 'en'],
  ['es-MX', 'es'],
  ['fr-FR', 'en'],
] as const)('has, with device language %s, the language %s', (deviceLanguage, language) => {
  expect(engines[deviceLanguage].language).toBe(language);
});

it('returns an array value intact', () => {
  const topics = engines['en-US'].t('screens.liveChat.chatOptions', { returnObjects: true });
  expect(topics).toEqual(allTexts.screens.liveChat.chatOptions.en);
});

it('renders markup in rich text', async () => {
  const { getByText } = await render(
    <Text>
      <Trans
        i18n={engines['en-US']}
        i18nKey="screens.contactInformationVerifyEmail.subheading"
        values={{ email: 'rosa@mail.example' }}
        components={{ strong: <Text testID="strong" /> }}
      />
    </Text>,
  );
  expect(getByText('rosa@mail.example').props.testID).toBe('strong');
});

it('throws in development on a missing key or interpolation value', () => {
  const { t } = engines['en-US'];
  expect(() => t('screens.login.titel')).toThrow('screens.login.titel');
  expect(() => t('screens.login.version')).toThrow('Nothing is given for version');
  expect(t('screens.login.version', { version: undefined })).toBe('Version ');
});
