import { buildConfiguration } from '../../../../config/build.ts';

/** Every link to the member API starts with this address; a server that answers elsewhere replaces it. */
export const sandboxAddress = buildConfiguration({}).API_BASE_URL;

export const onSandbox = (path: string) => `${sandboxAddress}${path}`;

export const outsideSites = {
  planRegion: 'https://www.velorin-qv.example',
  planRegionPreProduction: 'https://preprod.velorin-qv.example',
  pharmacyBenefitManager: 'https://www.prime-therapeutics.example',
  virtualCare: 'https://member.teladoc.example/oskel-employees',
  learnToLive: 'https://www.learn-to-live.example/mobileapps?LandingPage=VelorinQV&code=OSKEL',
} as const;
