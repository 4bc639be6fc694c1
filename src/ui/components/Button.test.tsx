import { fireEvent, render, screen } from '@testing-library/react-native';

import { ThemeProvider } from '@ui/theme/ThemeProvider';

import { Button, type ButtonProps } from './Button';

const draw = (props: ButtonProps, scheme: 'light' | 'dark' = 'light') =>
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
])('looks as its variant and state say: %j, %s', async (props, scheme, backgroundColor, color) => {
  await draw(props, scheme);
  expect(screen.getByTestId('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Save')).toHaveStyle({ color });
});

it('reacts to a press only while it is enabled', async () => {
  const onPress = jest.fn();
  await draw({ onPress, disabled: true });
  await fireEvent.press(screen.getByRole('button', { name: 'Save', disabled: true }));
  expect(onPress).not.toHaveBeenCalled();

  await screen.rerender(<Button buttonText="Save" onPress={onPress} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

it('grows with its label and keeps the size of an icon', async () => {
  await draw({ height: 50 });
  expect(screen.getByTestId('button')).toHaveStyle({ minHeight: 50 });
  await draw({ height: 24, buttonText: undefined });
  expect(screen.getByTestId('button')).toHaveStyle({ height: 24 });
});

it('draws texts that follow each other as one', async () => {
  await draw({ buttonText: undefined, children: ['Page ', 2, ' of ', 2] });
  screen.getByText('Page 2 of 2');
});

it('takes any style, also one that is no property of its own', async () => {
  await draw({ style: { marginStart: 7, bg: '$red3' } });
  expect(screen.getByTestId('button')).toHaveStyle({ marginStart: 7, backgroundColor: '#e10000' });
});
