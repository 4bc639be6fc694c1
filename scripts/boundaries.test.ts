import { importProblem } from './boundaries';

it.each([
  ['features/claims/api.ts', 'features/plan/spending/api', /another feature/],
  ['features/brandNew/Screen.tsx', 'app/store', /one way/],
  ['core/api/sso.ts', 'ui/components/Button', /one way/],
  ['core/api/sso.ts', 'testing/network', /test code/],
  ['features/claims/api.ts', '../sandbox/app', /test code/],
  ['app/App.tsx', 'platform/flagClient/fake', /test code/],
])('refuses that %s imports %s', (importer, target, message) => {
  expect(importProblem(importer, target)).toMatch(message);
});

it.each([
  ['features/claims/screens/Claims.tsx', 'features/plan/spending/public'],
  ['features/claims/screens/Claims.tsx', 'features/claims/api'],
  ['features/claims/api.test.ts', 'testing/network'],
  ['ui/components/Button.tsx', 'resources/i18n'],
])('allows that %s imports %s', (importer, target) => {
  expect(importProblem(importer, target)).toBeUndefined();
});
