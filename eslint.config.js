const expo = require('eslint-config-expo/flat');

const { boundaries } = require('./scripts/boundaries.ts');
const { knownTexts } = require('./scripts/texts/lintRule.ts');

const restrictedImports = [
  {
    name: '@reduxjs/toolkit',
    importNames: ['createSelector'],
    message: 'Use @core/store/createSelector, which forgets its result at sign-out.',
  },
  {
    name: '@reduxjs/toolkit/query',
    allowTypeImports: true,
    message: 'Use @reduxjs/toolkit/query/react: Metro bundles a second copy of RTK Query for this path.',
  },
];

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
      // Stacks mount each other's screens through `import()`, which is no cycle at load time.
      'import/no-cycle': ['error', { allowUnsafeDynamicCyclicDependency: true, ignoreExternal: true }],
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling'],
          pathGroups: [
            { pattern: '@{app,core,features,platform,resources,sandbox,testing,ui}/**', group: 'internal' },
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
      // Areas register their routes by declaration merging.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/consistent-type-imports': ['error', { fixStyle: 'inline-type-imports' }],
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { layers: { rules: { boundaries } } },
    rules: {
      'layers/boundaries': 'error',
      'no-restricted-imports': ['error', ...restrictedImports],
    },
  },
  {
    files: ['src/features/**/*.{ts,tsx}'],
    rules: {
      'no-restricted-imports': [
        'error',
        ...restrictedImports,
        {
          name: 'zustand',
          message:
            'Use @core/session/memberStore, whose stores reset themselves at sign-out and plan switch.',
        },
      ],
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'CallExpression[callee.name=/^take(Every|Latest|Leading)$/][arguments.1.callee.name!=/^until/]',
          message: 'Wrap the handler in untilPlanChange or untilSignOut (@core/session/sagaScopes).',
        },
      ],
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['src/resources/**'],
    plugins: { texts: { rules: { known: knownTexts } } },
    rules: { 'texts/known': 'error' },
  },
  { files: ['bench/**', 'scripts/**', 'sandbox/**', 'e2e/**', 'config/**'], rules: { 'no-console': 'off' } },
];
