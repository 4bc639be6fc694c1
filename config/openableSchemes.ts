/**
 * What the application hands on to others: the dialler, mail, maps, the stores and the virtual-care partner's
 * application. Both phones only answer whether a scheme can be opened if the build has named it.
 */
export const openableSchemes = [
  'http',
  'https',
  'mailto',
  'tel',
  'telprompt',
  'geo',
  'maps',
  'market',
  'itms-apps',
  'itms-appss',
  'teladoc',
];
