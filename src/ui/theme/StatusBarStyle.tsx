/** On iOS and web the status bar follows the colour scheme automatically. */
export const StatusBarStyle = () => null;
