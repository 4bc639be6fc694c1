import type { ReactNode } from 'react';

import { useAppNavigation } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Column } from '@ui/primitives/Box';

interface ProgramSummaryProps {
  title: string;
  doneText: string;
  doneTestID: string;
  children: ReactNode;
}

/** The frame of a modal that describes a program. */
export function ProgramSummary({ title, doneText, doneTestID, children }: ProgramSummaryProps) {
  const navigation = useAppNavigation();
  return (
    <BaseScreen
      isModal
      showBackButton={false}
      screenTitle={title}
      screenBackgroundColor="$cardBackground"
      headerRight={{
        element: <ScreenButtonText title={doneText} />,
        testID: doneTestID,
        onPress: () => navigation.goBack(),
      }}
    >
      <Column p={20} pb={30} gap={16}>
        {children}
      </Column>
    </BaseScreen>
  );
}
