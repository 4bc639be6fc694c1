import { fireEvent, screen } from '@testing-library/react-native';

import { showAlert } from '@platform/alerts';
import { startSandboxSession } from '@testing/sandboxSession';

import { IdCardsNavigator } from './IdCardsNavigator';

// Android's modules; the tests resolve those of iOS by default.
jest.mock('@platform/wallet', () => jest.requireActual('@platform/wallet/index.ts'));
jest.mock('@platform/actionSheet', () => jest.requireActual('@platform/actionSheet/index.ts'));
jest.mock('@platform/alerts');
jest.mock('@platform/share', () => ({}));
jest.mock('@react-native-menu/menu', () => ({ MenuView: 'MenuView' }));

it('offers sharing, but no wallet, in a menu on Android', async () => {
  const { open } = await startSandboxSession('jordan');
  await open(IdCardsNavigator);
  const menu = await screen.findByTestId('id-card-share', {}, { timeout: 20_000 });
  // Without a state: Android would show checkboxes.
  expect(menu.props.actions).toEqual([
    { id: 'share', title: 'Share ID Card' },
    { id: 'cancel', title: 'Cancel' },
  ]);
  await fireEvent(menu, 'pressAction', { nativeEvent: { event: 'share' } });
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Disclaimer' }));
});
