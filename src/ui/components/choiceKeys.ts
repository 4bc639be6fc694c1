/** Phones need nothing beside the press. */
export const choiceKeys = (_onPress: () => void): object => ({});
