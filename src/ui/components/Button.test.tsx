import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { Button, type ButtonProps } from './Button';

const renderButton = (props: ButtonProps, scheme: 'light' | 'dark' = 'light') =>
  render(
    <ThemeProvider scheme={scheme}>
      <Button testID="button" buttonText="Save" {...props} />
    </ThemeProvider>,
  );

it.each<[ButtonProps, 'light' | 'dark', string, string]>([
  [{}, 'light', '#0f6dbe', '#fff'],
  [{ disabled: true }, 'light', '#dedede', '#fff'],
  [{ disabled: true }, 'dark', '#464645', '#747678'],
  [{ variant: 'secondary' }, 'dark', '#1c1c1e', '#1387ec'],
  [{ backgroundColor: '$red3', style: { color: '#000' } }, 'light', '#e10000', '#000'],
])('is styled by variant and state: %j, %s', async (props, scheme, backgroundColor, color) => {
  await renderButton(props, scheme);
  expect(screen.getByTestId('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Save')).toHaveStyle({ color });
});

it('handles presses only while enabled', async () => {
  const onPress = jest.fn();
  await renderButton({ onPress, disabled: true });
  await fireEvent.press(screen.getByRole('button', { name: 'Save', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();

  await screen.rerender(<Button buttonText="Save" onPress={onPress} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('grows with its label but has a fixed height when icon-only', async () => {
  await renderButton({ height: 50 });
  expect(screen.getByTestId('button')).toHaveStyle({ minHeight: 50 });
  await renderButton({ height: 24, buttonText: undefined });
  expect(screen.getByTestId('button')).toHaveStyle({ height: 24 });
});

it('merges adjacent text children', async () => {
  await renderButton({ buttonText: undefined, children: ['Page ', 2, ' of ', 2] });
  screen.getByText('Page 2 of 2');
});

it('accepts any style, including ones without a matching prop', async () => {
  await renderButton({ style: { marginStart: 7, bg: '$red3' } });
  expect(screen.getByTestId('button')).toHaveStyle({ marginStart: 7, backgroundColor: '#e10000' });
});
