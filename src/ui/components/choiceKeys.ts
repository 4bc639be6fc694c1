/** No keyboard handling is needed on native. */
export const choiceKeys = (_onPress: () => void): object => ({});
