/** Browsers read a text in pieces as one, and allow no label on a mere text. */
export const spokenAs = (_text: string): { 'aria-label'?: string } => ({});
