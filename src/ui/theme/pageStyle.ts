/** Page styles are web only; native bundles the fonts with the app (see config/fonts.ts). */
export const installPageStyle = (): void => undefined;
