import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import type { ColorReference } from '@ui/theme/styleReferences';

import type { ActiveFilters, FilterSet } from '../model';

/** Props shared by all selection screens. Each change is written to the pending filters immediately. */
export interface SelectionProps {
  pendingFilters: ActiveFilters;
  onSetPendingFilters: (filters: FilterSet) => void;
  /** `onApply` and `onCancel` both navigate back to the overview. */
  onApply: () => void;
  onCancel: () => void;
  /** Lets a feature override whether "Apply" is enabled. */
  canApply?: boolean;
}

interface SelectionScreenProps extends SelectionProps {
  title: string;
  /** Pass `false` if the screen has its own scroll view. */
  embedInScrollView?: boolean;
  backgroundColor?: ColorReference;
  children: ReactNode;
}

/** "Cancel" restores the filters the screen was opened with. */
export const SelectionScreen = ({
  title,
  canApply = true,
  embedInScrollView,
  backgroundColor,
  pendingFilters,
  onSetPendingFilters,
  onApply,
  onCancel,
  children,
}: SelectionScreenProps) => {
  const { t } = useTranslation();
  const [filtersBefore] = useState(pendingFilters);
  const cancel = () => {
    onSetPendingFilters({ activeFilters: filtersBefore });
    onCancel();
  };
  return (
    <BaseScreen
      screenTitle={title}
      screenBackgroundColor={backgroundColor}
      disableRefresh
      embedInScrollView={embedInScrollView}
      headerLeft={{
        element: <ScreenButtonText title={t('components.filters.cancel')} />,
        onPress: cancel,
        testID: 'cancel-button',
      }}
      headerRight={{
        element: <ScreenButtonText title={t('components.filters.apply')} disabled={!canApply} />,
        disabled: !canApply,
        onPress: onApply,
        testID: 'apply-button',
      }}
    >
      {children}
    </BaseScreen>
  );
};
