import { sandboxClient } from './sandboxClient';

/** The vendor's packages are native only. */
export const { sendEvent, getExperienceCloudId } = sandboxClient;
