import { lineIcon } from './lineIcon';

/** A house with its door. */
export const HomeTabIcon = lineIcon(
  'M3 11l8.1-7.2a1.4 1.4 0 0 1 1.8 0L21 11M5.5 9v9.5a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2V9M9.75 20.5v-5a1 1 0 0 1 1-1h2.5a1 1 0 0 1 1 1v5',
);

/** A list on a clipboard. */
export const ClaimsTabIcon = lineIcon(
  'M8.5 4.75h-1.5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2v-12a2 2 0 0 0-2-2h-1.5M9.5 3h5a1 1 0 0 1 1 1v1.5a1 1 0 0 1-1 1h-5a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM8.5 11.25h.01M8.5 15.75h.01M11.5 11.25h4M11.5 15.75h4',
);

/** An umbrella. */
export const CoverageTabIcon = lineIcon(
  'M12 3v1.25M2.75 13.25a9.25 9 0 0 1 18.5 0c-1.7-1.7-4.5-1.7-6.2 0-1.7-1.7-4.4-1.7-6.1 0-1.7-1.7-4.5-1.7-6.2 0zM12 12v6.5a2.25 2.25 0 0 0 4.5 0',
);

/** A magnifier over a medical cross. */
export const FindCareTabIcon = lineIcon(
  'M10.5 3.25a7.25 7.25 0 1 0 0 14.5a7.25 7.25 0 0 0 0-14.5zM15.75 15.75l5 5M10.5 7.5v6M7.5 10.5h6',
);

/** A pill bottle. */
export const PharmacyTabIcon = lineIcon(
  'M6.5 3.25h11a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1h-11a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1zM7 7.25v11.5a2 2 0 0 0 2 2h6a2 2 0 0 0 2-2V7.25M12 11.5v5M9.5 14h5',
);
