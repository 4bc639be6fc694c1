/** Phones need nothing beside the press. */
export const linkKeys = (_onPress?: () => void): object => ({});
