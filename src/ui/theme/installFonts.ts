/** Phones carry the fonts in the application itself (see app.config.ts). */
export const installFonts = (): void => undefined;
