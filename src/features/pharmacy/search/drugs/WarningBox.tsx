import type { ReactNode } from 'react';

import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export const WarningBox = ({ text, children }: { text: string; children?: ReactNode }) => (
  <Row
    alignItems="center"
    gap={8}
    p={12}
    borderRadius={8}
    borderWidth={1}
    bg="$warningBackgroundColor"
    borderColor="$warningBorderColor"
  >
    <AlertTriangleIcon size={20} color="$warningTextColor" />
    <Row flex={1} flexWrap="wrap" alignItems="center" justifyContent="space-between" columnGap={8}>
      <Paragraph size="$3" color="$warningTextColor" flexShrink={1}>
        {text}
      </Paragraph>
      {children}
    </Row>
  </Row>
);
