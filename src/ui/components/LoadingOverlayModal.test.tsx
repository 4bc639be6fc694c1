import { render, screen } from '@testing-library/react-native';

import { LoadingOverlayModal } from './LoadingOverlayModal';

const mockPhone = { canLock: true };
jest.mock('expo-keep-awake', () => ({
  useKeepAwake: () =>
    jest.requireActual('react').useEffect(() => {
      mockPhone.canLock = false;
      return () => {
        mockPhone.canLock = true;
      };
    }, []),
}));

it('keeps the phone from locking itself only while an action is in progress', async () => {
  await render(<LoadingOverlayModal isVisible={false} />);
  for (const isVisible of [false, true, false]) {
    await screen.rerender(<LoadingOverlayModal isVisible={isVisible} />);
    expect(mockPhone.canLock).toBe(!isVisible);
  }
});
