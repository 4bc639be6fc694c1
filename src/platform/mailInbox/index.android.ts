import { startActivityAsync } from 'expo-intent-launcher';

import type { OpenInbox } from './types';

const FLAG_ACTIVITY_NEW_TASK = 0x10000000;

export const openInbox: OpenInbox = () =>
  startActivityAsync('android.intent.action.MAIN', {
    category: 'android.intent.category.APP_EMAIL',
    flags: FLAG_ACTIVITY_NEW_TASK,
  });
