import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import type { ActiveFilters, FilterSet } from '../model';
import '../texts';

/** What every screen gets on which the values of one type are chosen. It stores each choice at once. */
export interface SelectionProps {
  pendingFilters: ActiveFilters;
  onSetPendingFilters: (filters: FilterSet) => void;
  /** Both lead back to the overview. */
  onApply: () => void;
  onCancel: () => void;
  /** Whether "Apply" reacts, where a feature doesn't leave that to the screen. */
  canApply?: boolean;
}

interface SelectionScreenProps extends SelectionProps {
  title: string;
  /** The body scrolls; a screen that scrolls by itself says false. */
  embedInScrollView?: boolean;
  children: ReactNode;
}

/** "Cancel" brings back the filters with which the screen was opened. */
export const SelectionScreen = ({
  title,
  canApply = true,
  embedInScrollView,
  pendingFilters,
  onSetPendingFilters,
  onApply,
  onCancel,
  children,
}: SelectionScreenProps) => {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  const [filtersBefore] = useState(pendingFilters);
  const cancel = () => {
    onSetPendingFilters({ activeFilters: filtersBefore });
    onCancel();
  };
  return (
    <BaseScreen
      screenTitle={title}
      disableRefresh
      embedInScrollView={embedInScrollView}
      headerLeft={{
        element: <ScreenButtonText title={t('components.filters.cancel')} />,
        onPress: cancel,
        testID: 'cancel-button',
      }}
      headerRight={{
        element: (
          <ScreenButtonText
            title={t('components.filters.apply')}
            disabled={!canApply}
            // The colour of what is disabled is almost white, which stands out on a dark ground.
            opacity={!canApply && isDark ? 0.4 : 1}
          />
        ),
        disabled: !canApply,
        onPress: onApply,
        testID: 'apply-button',
      }}
    >
      {children}
    </BaseScreen>
  );
};
