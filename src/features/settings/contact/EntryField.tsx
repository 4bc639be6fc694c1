import { useState, type ComponentProps } from 'react';

import { FormFieldInput } from '@ui/components/FormFieldInput';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

interface EntryFieldProps extends Omit<
  ComponentProps<typeof FormFieldInput>,
  'errorMessage' | 'onFocus' | 'onBlur'
> {
  heading: string;
  onChangeText: (text: string) => void;
  isValid: boolean;
  invalidMessage: string;
}

/** A field that reports an invalid entry only after the member has left it. */
export function EntryField({ heading, isValid, invalidMessage, ...props }: EntryFieldProps) {
  const [wasLeft, setWasLeft] = useState(false);
  return (
    <Column gap={12} px={20} pt={24}>
      <Paragraph>{heading}</Paragraph>
      <FormFieldInput
        returnKeyType="done"
        {...props}
        errorMessage={wasLeft && !isValid ? invalidMessage : undefined}
        onFocus={() => setWasLeft(false)}
        onBlur={() => setWasLeft(true)}
      />
    </Column>
  );
}

export const PhoneField = (props: EntryFieldProps) => (
  <EntryField {...props} inputMode="numeric" autoComplete="tel-national" />
);
