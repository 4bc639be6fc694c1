import { Linking } from 'react-native';

import type { OpenInbox } from './types';

/** `mailto:` would start a new message. iOS has a URL for the inbox of its own Mail app only. */
export const openInbox: OpenInbox = () => Linking.openURL('message://');
