/*
 * Draws a pressable row ending in a chevron, with the selected values beneath it. The values are
 * siblings of the row, not children, so pressing a value's own button doesn't also trigger
 * `editFilterLabelPress`.
 */
import type { ReactNode } from 'react';

import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Pressable } from '@ui/primitives/Pressable';

import { RowLabel } from './RowLabel';

interface FilterOverviewProps {
  editFilterLabel: string;
  editFilterLabelPress: () => void;
  /** The selected values. */
  children?: ReactNode;
}

/** Links to the selection screen and lists the selected values. */
export const FilterOverview = ({ editFilterLabel, editFilterLabelPress, children }: FilterOverviewProps) => (
  <>
    <Pressable
      onPress={editFilterLabelPress}
      flexDirection="row"
      alignItems="center"
      pl={24}
      pr={16}
      bg="$cardBackground"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <RowLabel label={editFilterLabel} />
      <ChevronIcon size={26} />
    </Pressable>
    {children}
  </>
);
