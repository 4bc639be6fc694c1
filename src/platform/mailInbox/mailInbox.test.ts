import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

import { openInbox as openOnAndroid } from './index.android';
import type { OpenInbox } from './types';

const { openInbox: openOnIos } = jest.requireActual<{ openInbox: OpenInbox }>('./index.ts');

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }));

it('opens the inbox on both platforms, not a new message', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openOnIos?.();
  expect(openURL).toHaveBeenCalledWith('message://');

  await openOnAndroid?.();
  expect(startActivityAsync).toHaveBeenCalledWith(
    'android.intent.action.MAIN',
    expect.objectContaining({ category: 'android.intent.category.APP_EMAIL' }),
  );
});
