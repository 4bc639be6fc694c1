import ts from 'typescript';

import { problemOf } from './textProblems';
import { textReads } from './textReads';

const problemsIn = (code: string) =>
  textReads(ts.createSourceFile('sample.tsx', code, ts.ScriptTarget.Latest, true, ts.ScriptKind.TSX))
    .map(problemOf)
    .filter((problem) => problem !== undefined);

it.each([
  `t('screens.login.loginCreateAccount')`,
  `i18n.t('screens.login.version', { version })`,
  `t('screens.login.version', { ...values })`,
  `t('screens.login.version', values)`,
  `t('components.dateRange.lastNumDays', { count: 7 })`,
  `t('screens.priorAuthReferral.error')`,
  `t('components.badge.' + status)`,
  't(`components.glossary.${term}.definition`, { planState })',
  't([`components.badge.${status}`, "components.badge.fallback"])',
  't(`screens.${isGroup ? "medicalGroupDetails" : "pcpDetails"}.title`)',
  'const place = isGroup ? "screens.medicalGroupDetails" : "screens.pcpDetails"; t(`${place}.title`)',
  't(`${place}.title`)',
  `t('screens.coverageDetail.title', '', { context: type })`,
  `t('screens.messageCenter.noMessages.title', '', { context: 'OUT' })`,
  `t('screens.keswin.text', { returnObjects: true })`,
  `t(category)`,
  `const tabs = [{ label: 'navigation.home' }]`,
  `<Trans i18nKey="screens.contactInformationVerifyEmail.subheading" values={{ email }} components={{ strong }} />`,
])('accepts: %s', (code) => {
  expect(problemsIn(code)).toEqual([]);
});

it.each([
  [`t('screens.login.loginCreateAcount')`, 'There is no text "screens.login.loginCreateAcount".'],
  [`t('global.appName')`, `"global.appName" isn't in global/inUse.ts.`],
  [`t('screen.login.version')`, 'There is no text "screen.login.version".'],
  [`const tabs = [{ label: 'navigation.hom' }]`, 'There is no text "navigation.hom".'],
  ['t(`components.badges.${status}`)', 'There is no text "components.badges.…".'],
  ['t(`components.glossary.${term}.meaning`)', 'There is no text "components.glossary.….meaning".'],
  ['const place = "screens.pcpDetails"; t(`${place}.titel`)', 'There is no text "screens.pcpDetails.titel".'],
  [`t('screens.login')`, '"screens.login" holds texts, but is none itself.'],
  [`t('screens.login.version')`, '"screens.login.version" needs a value for version.'],
  [`t('screens.login.version', { number })`, '"screens.login.version" needs a value for version.'],
  [
    't(`screens.login.${name}`)',
    '"screens.login.…" can be "screens.login.version", which needs a value for version.',
  ],
  [`t('components.dateRange.lastNumDays')`, '"components.dateRange.lastNumDays" needs a value for count.'],
  [
    `t('components.comparePriceListContent.pharmacies.resultsNear', { count })`,
    '"components.comparePriceListContent.pharmacies.resultsNear" needs a value for searchType.',
  ],
  [
    `t('screens.messageCenter.noMessages.title')`,
    '"screens.messageCenter.noMessages.title" has only variants: pass the context of one.',
  ],
  [
    `t('screens.messageCenter.noMessages.title', { context: 'inbox' })`,
    '"screens.messageCenter.noMessages.title" has only variants: pass the context of one.',
  ],
  [
    `t('screens.login.update', { context })`,
    '"screens.login.update" has no variants, so its context changes nothing.',
  ],
  [`t('screens.keswin.text')`, '"screens.keswin.text" is a list: pass returnObjects.'],
  [
    `<Trans i18nKey="screens.contactInformationVerifyEmail.subheading" components={{ strong }} />`,
    '"screens.contactInformationVerifyEmail.subheading" needs a value for email.',
  ],
])('reports: %s', (code, problem) => {
  expect(problemsIn(code)).toContain(problem);
});
