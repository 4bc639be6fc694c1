import type { ReactNode } from 'react';

import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Separator } from '@ui/primitives/Separator';

interface FilterProps {
  label: string;
  /** Renders a separator below the heading, for rows without a top border. */
  withBottomBorder?: boolean;
  children?: ReactNode;
  testID?: string;
}

/** The section of a filter overview for one type of filter. */
export const Filter = ({ label, withBottomBorder = false, children, testID }: FilterProps) => (
  <Column testID={testID}>
    <Subheading px={24} pb={8}>
      {label}
    </Subheading>
    {withBottomBorder && <Separator />}
    {children}
  </Column>
);
