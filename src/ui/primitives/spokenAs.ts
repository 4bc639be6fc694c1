/** For a text that is drawn in pieces: phones would otherwise read the pieces one by one or leave some out. */
export const spokenAs = (text: string) => ({ 'aria-label': text });
