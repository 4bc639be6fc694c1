import type { PropsWithChildren } from 'react';

import { SwipeableSheet } from '@ui/components/SwipeableSheet';
import { SwipeableSheetScrollView } from '@ui/components/SwipeableSheetScrollView';
import { Heading } from '@ui/primitives/Paragraph';

interface InfoSheetProps {
  title: string;
  /** A percentage of the screen height. */
  height: number;
  open: boolean;
  onClose: () => void;
}

/** An explanation in a modal sheet. */
export const InfoSheet = ({ title, height, open, onClose, children }: PropsWithChildren<InfoSheetProps>) => (
  <SwipeableSheet
    aria-label={title}
    open={open}
    onOpenChange={onClose}
    snapPoints={[height]}
    dismissOnSnapToBottom
  >
    <SwipeableSheetScrollView tabIndex={0} childrenContainerProps={{ px: 20, gap: 12 }}>
      <Heading>{title}</Heading>
      {children}
    </SwipeableSheetScrollView>
  </SwipeableSheet>
);
