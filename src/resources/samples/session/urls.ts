import { buildConfiguration } from '../../../../config/build.ts';

/** The base URL of every member API link. A server running elsewhere substitutes its own. */
export const sandboxBaseUrl = buildConfiguration({}).API_BASE_URL;

export const sandboxUrl = (path: string) => `${sandboxBaseUrl}${path}`;

export const externalSites = {
  planRegion: 'https://www.velorin-qv.example',
  planRegionPreProduction: 'https://preprod.velorin-qv.example',
  pharmacyBenefitManager: 'https://www.prime-therapeutics.example',
  virtualCare: 'https://member.teladoc.example/oskel-employees',
  learnToLive: 'https://www.learn-to-live.example/mobileapps?LandingPage=VelorinQV&code=OSKEL',
} as const;
