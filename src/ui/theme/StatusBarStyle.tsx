/** iOS and the browser fit the signs of their status bar to the scheme themselves. */
export const StatusBarStyle = () => null;
