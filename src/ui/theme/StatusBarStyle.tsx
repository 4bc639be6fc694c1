/** On iOS and web the status bar follows the color scheme automatically. */
export const StatusBarStyle = () => null;
