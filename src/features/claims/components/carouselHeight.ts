export const CLAIMS_CAROUSEL_HEIGHT_WITH_TRACKER = 280;
export const CLAIMS_CAROUSEL_HEIGHT_WITHOUT_TRACKER = 226;

/** The height of a claim card, so the layout doesn't shift when claims replace the skeleton. */
export const claimsCarouselHeight = (hasStatusTracker: boolean): number =>
  hasStatusTracker ? CLAIMS_CAROUSEL_HEIGHT_WITH_TRACKER : CLAIMS_CAROUSEL_HEIGHT_WITHOUT_TRACKER;
