import { render, screen } from '@testing-library/react-native';
import { Text, useColorScheme } from 'react-native';

import { ThemeProvider } from './ThemeProvider';
import { resolveStyle } from './resolveStyle';
import type { ThemedStyle } from './styleReferences';
import { themedStyles } from './themedStyles';
import { quillon, quillonDark } from './themes';

jest.mock('react-native/Libraries/Utilities/useColorScheme', () => ({ default: jest.fn() }));
const systemScheme = jest.mocked(useColorScheme);

it.each<[string, ThemedStyle, object, object?]>([
  ['a theme key', { color: '$buttonColor' }, { color: '#0f6dbe' }, { color: '#1387ec' }],
  ['a token', { bg: '$gray5' }, { backgroundColor: '#464645' }],
  ['a token by its full name', { borderColor: '$color.gray3' }, { borderColor: '#dedede' }],
  ['a name that is both a token and a theme key', { color: '$textLight' }, { color: '#ffffff' }],
  ['plain values', { bg: 'transparent', m: 7 }, { backgroundColor: 'transparent', margin: 7 }],
  ['spacing steps', { px: '$3', gap: '$8' }, { paddingHorizontal: 16, gap: 96 }],
  ['a text size', { size: '$3' }, { fontFamily: 'OpenSans-Regular', fontSize: 14, lineHeight: 20 }],
  ['a font size alone', { fontSize: '$2' }, { fontFamily: 'OpenSans-Regular', fontSize: 12, lineHeight: 18 }],
  [
    'a heading size',
    { fontFamily: '$heading', size: '$2', fontWeight: '700' },
    { fontFamily: 'OpenSans-Bold', fontSize: 26, lineHeight: 40 },
  ],
])('resolves %s', (_, style, light, dark = light) => {
  expect(resolveStyle(style, quillon)).toEqual(light);
  expect(resolveStyle(style, quillonDark)).toEqual(dark);
});

it('leaves unset properties of inline text to be inherited', () => {
  expect(resolveStyle({ fontWeight: '700' }, quillon, true)).toEqual({ fontFamily: 'OpenSans-Bold' });
});

const useStyles = themedStyles({ text: { color: '$color' } });
const Sample = () => <Text style={useStyles().text}>text</Text>;

it.each([
  ['dark', '#fff'],
  ['light', '#464645'],
  [null, '#464645'],
] as const)('follows the system scheme %s', async (scheme, color) => {
  systemScheme.mockReturnValue(scheme as 'dark');
  await render(
    <ThemeProvider>
      <Sample />
    </ThemeProvider>,
  );
  expect(screen.getByText('text')).toHaveStyle({ color });
});
