import { getUserAgent } from '@platform/userAgent';

export const userAgentHeader = () => ({ 'User-Agent': getUserAgent() });
