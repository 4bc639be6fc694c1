/** No keyboard handling is needed on native. */
export const linkKeys = (_onPress?: () => void): object => ({});
