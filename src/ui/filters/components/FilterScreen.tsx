/*
 * Lays out a filter overview: cancel and reset in the header, the filter sections in the body and
 * an apply button in a sticky footer. It keeps no filter state itself; each action is passed
 * straight to the parent, which also decides when applying is possible.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Column } from '@ui/primitives/Box';

interface FilterScreenProps {
  title: string;
  /**
   * Affects the footer button only; cancel and reset stay available when there is nothing to
   * apply.
   */
  applyBtnEnabled: boolean;
  onApply: () => void;
  onCloseFilterScreen: () => void;
  onReset: () => void;
  /** A section for each type of filter. */
  children?: ReactNode;
}

/** The overview of a list's filters. */
export const FilterScreen = ({
  title,
  applyBtnEnabled,
  onApply,
  onCloseFilterScreen,
  onReset,
  children,
}: FilterScreenProps) => {
  // Pull-to-refresh is turned off through `disableRefresh`, as the body holds choices being
  // edited, not a loaded list.
  const { t } = useTranslation();
  return (
    <BaseScreen
      screenTitle={title}
      disableRefresh
      headerLeft={{
        element: <ScreenButtonText title={t('components.filters.cancel')} />,
        onPress: onCloseFilterScreen,
        testID: 'filter-cancel-btn',
      }}
      headerRight={{
        element: <ScreenButtonText title={t('components.filters.reset')} />,
        onPress: onReset,
        testID: 'filter-reset-btn',
      }}
      stickyFooter={
        <Column px={24} py={12} borderTopWidth={1} borderColor="$cardBorderColor">
          <Button
            buttonText={t('components.filters.apply')}
            disabled={!applyBtnEnabled}
            onPress={onApply}
            testID="filter-apply-btn"
          />
        </Column>
      }
    >
      <Column testID="filter-categories" gap={24} py={24}>
        {children}
      </Column>
    </BaseScreen>
  );
};
