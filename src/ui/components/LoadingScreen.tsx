import { useTranslation } from 'react-i18next';

import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

/** Shown in place of a screen or section while its data loads. */
export const LoadingScreen = ({ text, testID = 'loading-results' }: { text?: string; testID?: string }) => {
  const { t } = useTranslation();
  return (
    <Column flex={1} flexGrow={1} alignItems="center" justifyContent="center" aria-live="polite">
      <Spinner size="large" aria-label="loading" testID={testID} />
      <Paragraph mt={10}>{text ?? t('components.loading.loadingResults')}</Paragraph>
    </Column>
  );
};
