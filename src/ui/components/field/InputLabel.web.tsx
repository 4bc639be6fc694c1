import type { InputLabelProps } from './InputLabel';

/** Clicking the label focuses the input with this `id`. */
export const InputLabel = ({ fieldId, children }: InputLabelProps) =>
  fieldId ? (
    <label htmlFor={fieldId} style={{ display: 'contents' }}>
      {children}
    </label>
  ) : (
    children
  );
