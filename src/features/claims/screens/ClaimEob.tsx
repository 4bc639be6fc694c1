import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { shareFile } from '@platform/share';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { PdfWebView } from '@ui/components/PdfWebView';
import { ShareIcon } from '@ui/icons/ShareIcon';

import { useClaimEob } from '../useClaims';

/** Downloads the explanation of benefits and offers to share it. */
export function ClaimEob({ route }: ScreenProps<'ClaimEob'>) {
  const { t } = useTranslation();
  const { data: path, isLoading, isError, refetch } = useClaimEob(route.params.claimId);
  const title = t('screens.claimEob.screenTitle');
  const sharedPath = isLoading || isError ? undefined : path;

  const content = () => {
    if (isLoading) return <LoadingScreen testID="claim-eob-loading-spinner" />;
    if (isError) {
      return (
        <ErrorScreen
          heading={t('screens.claimEob.error.heading')}
          text={t('screens.claimEob.error.text')}
          testID="claim-eob-error-screen"
          onRetry={refetch}
        />
      );
    }
    return <PdfWebView path={path} message={t('screens.claimEob.downloadSuccessful')} />;
  };

  return (
    <BaseScreen
      screenTitle={title}
      headerRight={{
        element: <ShareIcon color={sharedPath ? '$buttonColor' : '$buttonColorDisabled'} />,
        'aria-label': t('controls.share'),
        disabled: !sharedPath,
        // A cancelled or failed share needs no handling: the file is unaffected.
        onPress: () => void (sharedPath && shareFile({ path: sharedPath, title }).catch(() => undefined)),
      }}
      onRefresh={refetch}
    >
      {content()}
    </BaseScreen>
  );
}
