import { useTranslation } from 'react-i18next';

import { BaseScreen } from '@ui/components/BaseScreen';

/** The titled frame of a tab whose area is not there yet. */
export const emptyArea = (titleKey: string) =>
  function EmptyArea() {
    const { t } = useTranslation();
    return <BaseScreen screenTitle={t(titleKey)} showBackButton={false} disableRefresh />;
  };
