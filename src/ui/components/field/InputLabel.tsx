import type { ReactNode } from 'react';

interface TiedLabelProps {
  fieldId?: string;
  children: ReactNode;
}

/** On native, the input has its own accessibility label. */
export const InputLabel = ({ children }: TiedLabelProps) => children;
