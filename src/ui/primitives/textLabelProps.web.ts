/** Web screen readers read nested text as a whole, and `aria-label` isn't allowed on plain text. */
export const textLabelProps = (_text: string): { 'aria-label'?: string } => ({});
