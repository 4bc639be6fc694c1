import { fireEvent, screen } from '@testing-library/react-native';

import { describeFaults } from '@testing/faults';

import { IdCardsNavigator } from './IdCardsNavigator';

jest.mock('@platform/share', () => ({}));
jest.mock('@platform/wallet', () => ({}));
jest.mock('@react-native-menu/menu', () => ({ MenuView: 'MenuView' }));

const openOrder = async () => fireEvent.press(await screen.findByTestId('request-id-card-btn'));

describeFaults('the ID cards', {
  member: 'jordan',
  path: '*/id-card-info',
  open: ({ open }) => open(IdCardsNavigator),
  loaded: () => screen.findByTestId('id-card-image-medical-front'),
});

const findPicker = async () =>
  (await screen.findByTestId('member-picker')).queryAll(({ type }) => type === 'MenuView')[0];

describeFaults("a relative's ID cards", {
  member: 'elena',
  path: '*/id-card-info/*',
  async open({ open }) {
    await open(IdCardsNavigator);
    const picker = await findPicker();
    const child = picker.props.actions.find(({ title }: { title: string }) => title.startsWith('THEO'));
    await fireEvent(picker, 'pressAction', { nativeEvent: { event: child.id } });
  },
  loaded: () => screen.findByText(/^THEO/),
});

for (const [name, path] of [
  ['the mailing address', '*/id-card-order/address'],
  ['the order record', '*/id-card-order/info'],
]) {
  describeFaults(name, {
    member: 'jordan',
    path,
    async open({ open }) {
      await open(IdCardsNavigator);
      await openOrder();
    },
    loaded: () => screen.findByTestId('order-id-info'),
  });
}
