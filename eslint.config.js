const expo = require('eslint-config-expo/flat');

const { knownTexts } = require('./scripts/texts/lintRule.ts');

/** Imports point one way. Types may point upwards, values may not. */
const above = {
  'src/platform': ['core', 'ui', 'features', 'app'],
  'src/core': ['ui', 'features', 'app'],
  'src/ui': ['features', 'app'],
  'src/features': ['app'],
  'src/resources': ['platform', 'core', 'ui', 'features', 'app'],
};

const restrict = (files, patterns) => ({
  files,
  rules: {
    '@typescript-eslint/no-restricted-imports': ['error', { patterns }],
  },
});

const upwards = (layers) => ({
  regex: `^(@(${layers.join('|')})/|(\\.\\./)+(${layers.join('|')})/)`,
  allowTypeImports: true,
  message: 'Imports point one way: app → features → ui → core → platform.',
});

/** A feature offers `public.ts` to the others; the rest is its own. */
const insides = (feature) => ({
  regex: `^@features/(?!${feature}/)(?!.*/public$)`,
  allowTypeImports: true,
  message: 'Import what another feature offers in its public module, or move what both share down.',
});

const features = ['session', 'plan', 'claims', 'pharmacy', 'priorauth', 'findcare', 'messages', 'settings'];

module.exports = [
  {
    ignores: [
      'dist/**',
      'build/**',
      'android/**',
      'ios/**',
      'coverage/**',
      'src/resources/animations/documents/**',
    ],
  },
  ...expo,
  {
    settings: { 'import/resolver': { typescript: true } },
    rules: {
      'import/no-cycle': 'error',
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [
            { pattern: '@{app,core,features,platform,resources,sandbox,ui}/**', group: 'internal' },
          ],
          pathGroupsExcludedImportTypes: ['builtin'],
          distinctGroup: false,
          'newlines-between': 'always',
          alphabetize: { order: 'asc' },
        },
      ],
      'no-console': 'error',
    },
  },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  ...Object.entries(above)
    .filter(([folder]) => folder !== 'src/features')
    .map(([folder, layers]) => restrict([`${folder}/**/*.{ts,tsx}`], [upwards(layers)])),
  ...features.map((feature) =>
    restrict([`src/features/${feature}/**/*.{ts,tsx}`], [upwards(['app']), insides(feature)]),
  ),
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/resources/**'],
    plugins: { texts: { rules: { known: knownTexts } } },
    rules: { 'texts/known': 'error' },
  },
  { files: ['bench/**', 'scripts/**', 'sandbox/**', 'e2e/**', 'config/**'], rules: { 'no-console': 'off' } },
];
