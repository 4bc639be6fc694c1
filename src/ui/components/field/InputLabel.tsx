import type { ReactNode } from 'react';

export interface InputLabelProps {
  fieldId?: string;
  children: ReactNode;
}

/** On native, the input has its own accessibility label. */
export const InputLabel = ({ children }: InputLabelProps) => children;
