/** For nested text: native screen readers would otherwise read the parts separately or skip some. */
export const textLabelProps = (text: string) => ({ 'aria-label': text });
