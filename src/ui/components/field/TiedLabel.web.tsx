import type { ReactNode } from 'react';

interface TiedLabelProps {
  fieldId?: string;
  children: ReactNode;
}

/** A press on the text puts the cursor into the field that has this `id`. */
export const TiedLabel = ({ fieldId, children }: TiedLabelProps) =>
  fieldId ? (
    <label htmlFor={fieldId} style={{ display: 'contents' }}>
      {children}
    </label>
  ) : (
    children
  );
