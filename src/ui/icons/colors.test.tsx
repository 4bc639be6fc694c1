import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { ThemeProvider } from '@ui/theme/ThemeProvider';
import { colorTokens } from '@ui/theme/colorTokens';
import { quillon, quillonDark } from '@ui/theme/themes';

import { ClockIcon } from './ClockIcon';
import { CoverageTypeIcon } from './CoverageTypeIcon';
import { FilesMedicalIcon } from './FilesMedicalIcon';
import { InfoIcon } from './InfoIcon';
import { MailIcon } from './MailIcon';
import { PhoneIcon } from './PhoneIcon';
import { SearchIcon } from './SearchIcon';

// The browser's drawing keeps colours as they were given.
jest.mock('@ui/primitives/svg', () => jest.requireActual('@ui/primitives/svg.web'));

const { primaryBlue, primaryBlueDark } = colorTokens;

const colorsOf = async (icon: ReactElement, scheme: 'light' | 'dark') => {
  const { toJSON } = await render(<ThemeProvider scheme={scheme}>{icon}</ThemeProvider>);
  const found = JSON.stringify(toJSON()).matchAll(/"(?:fill|stroke)":"([^"]+)"/g);
  return [...new Set([...found].map(([, color]) => color))].filter((color) => color !== 'none');
};

it.each<[string, () => ReactElement, string, string]>([
  ['action without color', () => <InfoIcon />, quillon.buttonColor, quillonDark.buttonColor],
  ['action with empty color', () => <ClockIcon color="" />, quillon.buttonColor, quillonDark.buttonColor],
  ['action with color', () => <InfoIcon color="#123456" />, '#123456', '#123456'],
  ['text', () => <MailIcon />, quillon.color, quillonDark.color],
  ['category, told light', () => <FilesMedicalIcon />, primaryBlue, primaryBlue],
  ['category, told dark', () => <FilesMedicalIcon isDarkMode />, primaryBlueDark, primaryBlueDark],
  ['category with color', () => <FilesMedicalIcon isDarkMode color="#123456" />, '#123456', '#123456'],
  ['coverage type', () => <CoverageTypeIcon coverageType="vision" />, primaryBlue, primaryBlueDark],
  ['phone with key', () => <PhoneIcon color="$color" />, quillon.color, quillonDark.color],
  [
    'phone with a color that is no key',
    () => <PhoneIcon color="#fff" />,
    quillon.buttonColor,
    quillonDark.buttonColor,
  ],
  [
    'search with key',
    () => <SearchIcon color="$searchTextIconColor" colorDark="#123456" isDarkMode />,
    quillon.searchTextIconColor,
    quillonDark.searchTextIconColor,
  ],
  ['search without color, told light', () => <SearchIcon />, primaryBlue, primaryBlue],
  [
    'search without color, told dark',
    () => <SearchIcon colorDark="#654321" isDarkMode />,
    primaryBlueDark,
    primaryBlueDark,
  ],
  [
    'search with colors, told light',
    () => <SearchIcon color="#123456" colorDark="#654321" />,
    '#123456',
    '#123456',
  ],
  [
    'search with colors, told dark',
    () => <SearchIcon color="#123456" colorDark="#654321" isDarkMode />,
    '#654321',
    '#654321',
  ],
])('draws everything in one colour: %s', async (_, draw, light, dark) => {
  expect(await colorsOf(draw(), 'light')).toEqual([light]);
  expect(await colorsOf(draw(), 'dark')).toEqual([dark]);
});

it('draws nothing for a coverage without a picture', async () => {
  const { toJSON } = await render(<CoverageTypeIcon coverageType="hearing" />);
  expect(toJSON()).toBeNull();
});
