import { fireEvent, render, screen } from '@testing-library/react-native';

import '@resources/i18n';

import { Dialog } from './Dialog';

const button = (label: string) => ({ label, onPress: jest.fn() });

it.each([
  ['one button', ['OK'], 0],
  ['a cancel button', ['Apply', 'Use Current Location', 'Cancel'], 2],
  ['no way out', ['Discard', 'Save'], undefined],
])('maps the back action to the cancel button or the only button: %s', async (_, labels, pressed) => {
  const buttons = labels.map(button);
  await render(<Dialog isVisible title="Question" buttons={buttons} />);
  if (screen.root) await fireEvent(screen.root, 'requestClose');
  expect(buttons.map(({ onPress }) => onPress.mock.calls.length)).toEqual(
    buttons.map((_button, index) => (index === pressed ? 1 : 0)),
  );
});

it('shows the error only when there is a message', async () => {
  const buttons = [button('OK')];
  await render(<Dialog isVisible hasError errorMessage="" buttons={buttons} />);
  expect(screen.queryByRole('alert')).toBeNull();
  await screen.rerender(<Dialog isVisible hasError errorMessage="Not a ZIP Code" buttons={buttons} />);
  screen.getByRole('alert', { name: 'Not a ZIP Code' });
});

it('is labeled by its description when it has no title', async () => {
  await render(<Dialog isVisible description="Not saved" buttons={[button('OK')]} />);
  screen.getByLabelText('Not saved');
  expect(screen.queryByRole('heading')).toBeNull();
});
