import { useEffect } from 'react';

import { Paragraph } from '@ui/primitives/Paragraph';

import { announceAlert } from './announce';

interface FieldErrorProps {
  id: string;
  message?: string;
}

/** Validation message shown below a field. */
export const FieldError = ({ id, message }: FieldErrorProps) => {
  useEffect(() => {
    if (message) announceAlert(message);
  }, [message]);

  if (!message) return null;
  return (
    <Paragraph id={id} role="alert" color="$colorError" mt="$1">
      {message}
    </Paragraph>
  );
};
