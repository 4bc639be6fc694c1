/** Only a browser page has a style of its own; phones carry the fonts in the application (see config/fonts.ts). */
export const installPageStyle = (): void => undefined;
