const folder = './node_modules/@expo-google-fonts/open-sans';

export const fontLicense = `${folder}/LICENSE_FONT`;

const faces = [
  { fontFamily: 'OpenSans-Light', file: '300Light/OpenSans_300Light.ttf' },
  { fontFamily: 'OpenSans-LightItalic', file: '300Light_Italic/OpenSans_300Light_Italic.ttf' },
  { fontFamily: 'OpenSans', file: '400Regular/OpenSans_400Regular.ttf' },
  { fontFamily: 'OpenSans-Italic', file: '400Regular_Italic/OpenSans_400Regular_Italic.ttf' },
  { fontFamily: 'OpenSans-Bold', file: '700Bold/OpenSans_700Bold.ttf' },
  { fontFamily: 'OpenSans-BoldItalic', file: '700Bold_Italic/OpenSans_700Bold_Italic.ttf' },
];

/**
 * The fonts embedded in native builds. Android looks up each face by the name given here, iOS by the name
 * inside the file; src/ui/theme/fontFace picks the right one.
 */
export const embeddedFonts = {
  android: {
    fonts: faces.map(({ fontFamily, file }) => ({
      fontFamily,
      fontDefinitions: [{ path: `${folder}/${file}`, weight: 400 }],
    })),
  },
  ios: { fonts: faces.map(({ file }) => `${folder}/${file}`) },
};
