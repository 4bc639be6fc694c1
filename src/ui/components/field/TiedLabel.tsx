import type { ReactNode } from 'react';

interface TiedLabelProps {
  fieldId?: string;
  children: ReactNode;
}

/** On phones a field carries its label itself. */
export const TiedLabel = ({ children }: TiedLabelProps) => children;
