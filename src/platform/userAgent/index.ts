import { applicationId, nativeBuildVersion } from 'expo-application';
import { osName, osVersion } from 'expo-device';

import { applicationVersion } from '@platform/device';

/** Sent with requests as `appName`. */
export const applicationName = 'Quillon';

export const userAgent = [
  `${applicationName}/${applicationVersion}`,
  `(${[applicationId, nativeBuildVersion, `${osName} ${osVersion}`].filter(Boolean).join('; ')})`,
].join(' ');

export const getUserAgent = (): string => userAgent;

/** The header that a request needs, if any. */
export const userAgentHeader = (): object => ({ 'User-Agent': getUserAgent() });
