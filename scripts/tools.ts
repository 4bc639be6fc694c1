/**
 * The command-line tools of our dependencies. Run them with `process.execPath`: Windows can't spawn a tool by its
 * name without a shell, and a shell splits parameters that contain spaces.
 */
export const tools = {
  eslint: 'node_modules/eslint/bin/eslint.js',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  playwright: 'node_modules/@playwright/test/cli.js',
  prettier: 'node_modules/prettier/bin/prettier.cjs',
  tsc: 'node_modules/typescript/bin/tsc',
};
