import { lazyScreen } from '@ui/navigation/lazyScreen';

export const CoverageNavigator = lazyScreen(
  async () => (await import('./CoverageNavigator')).CoverageNavigator,
);

/** The pharmacy stack mounts these two as well. */
export const CoverageDetail = lazyScreen(
  async () => (await import('./screens/CoverageDetail')).CoverageDetail,
);
export const CoverageTerms = lazyScreen(async () => (await import('./screens/CoverageTerms')).CoverageTerms);
