import type { ReactNode } from 'react';

interface TiedLabelProps {
  fieldId?: string;
  children: ReactNode;
}

/** Clicking the label focuses the input with this `id`. */
export const InputLabel = ({ fieldId, children }: TiedLabelProps) =>
  fieldId ? (
    <label htmlFor={fieldId} style={{ display: 'contents' }}>
      {children}
    </label>
  ) : (
    children
  );
