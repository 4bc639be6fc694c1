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

// The web SVG implementation passes colors through unprocessed.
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
  ['category, light mode', () => <FilesMedicalIcon />, primaryBlue, primaryBlue],
  ['category, dark mode', () => <FilesMedicalIcon isDarkMode />, primaryBlueDark, primaryBlueDark],
  ['category with color', () => <FilesMedicalIcon isDarkMode color="#123456" />, '#123456', '#123456'],
  ['coverage type', () => <CoverageTypeIcon coverageType="vision" />, primaryBlue, primaryBlueDark],
  ['phone with key', () => <PhoneIcon color="$color" />, quillon.color, quillonDark.color],
  [
    'phone with a color that is not a theme key',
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
  ['search without color, light mode', () => <SearchIcon />, primaryBlue, primaryBlue],
  [
    'search without color, dark mode',
    () => <SearchIcon colorDark="#654321" isDarkMode />,
    primaryBlueDark,
    primaryBlueDark,
  ],
  [
    'search with colors, light mode',
    () => <SearchIcon color="#123456" colorDark="#654321" />,
    '#123456',
    '#123456',
  ],
  [
    'search with colors, dark mode',
    () => <SearchIcon color="#123456" colorDark="#654321" isDarkMode />,
    '#654321',
    '#654321',
  ],
])('renders in a single color: %s', async (_, makeIcon, light, dark) => {
  expect(await colorsOf(makeIcon(), 'light')).toEqual([light]);
  expect(await colorsOf(makeIcon(), 'dark')).toEqual([dark]);
});

it('renders nothing for a coverage type without an icon', async () => {
  const { toJSON } = await render(<CoverageTypeIcon coverageType="hearing" />);
  expect(toJSON()).toBeNull();
});
