import { useState } from 'react';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

const rows = Array.from({ length: 30 }, (_, index) => `Row ${index + 1}`);

export const ScreenGallery = () => {
  const [isLoading, setIsLoading] = useState(false);
  const refresh = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 1500);
  };
  return (
    <BaseScreen
      screenTitle="Velorin® Dental"
      headerRight={{ element: <ScreenButtonText title="Save" />, testID: 'save' }}
      onRefresh={refresh}
      refreshing={isLoading}
      hideBottomTabBar
      overlay={
        <Column p="$3" bg="$cardBackground">
          <Paragraph fontWeight="700">Stays at the top</Paragraph>
        </Column>
      }
      stickyFooter={
        <Column p="$3">
          <Button buttonText="Continue" />
        </Column>
      }
    >
      <Column p="$3" gap="$3">
        {rows.map((row) => (
          <Paragraph key={row}>{row}</Paragraph>
        ))}
      </Column>
    </BaseScreen>
  );
};
