import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { DownloadScreen } from '@ui/components/DownloadScreen';

import { useClaimEob } from '../useClaims';

/** Downloads the explanation of benefits and offers to share it. */
export function ClaimEob({ route }: ScreenProps<'ClaimEob'>) {
  const { t } = useTranslation();
  const { claimId, detailUrl } = route.params;
  const { data: path, isLoading, isError, refetch } = useClaimEob(claimId, detailUrl);
  return (
    <DownloadScreen
      {...{ path, isLoading, isError }}
      testID="claim-eob"
      title={t('screens.claimEob.screenTitle')}
      successMessage={t('screens.claimEob.downloadSuccessful')}
      error={{ heading: t('screens.claimEob.error.heading'), text: t('screens.claimEob.error.text') }}
      onReload={refetch}
    />
  );
}
