/**
 * URL schemes opened in other apps: the dialler, text messages, mail, maps, the app stores and the virtual-care partner's
 * app. On both iOS and Android, `canOpenURL` only works for schemes declared in the build.
 */
export const openableSchemes = [
  'http',
  'https',
  'mailto',
  'tel',
  'sms',
  'telprompt',
  'geo',
  'maps',
  'market',
  'itms-apps',
  'itms-appss',
  'teladoc',
];
