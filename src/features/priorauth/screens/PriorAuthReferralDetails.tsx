import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { InfoIcon } from '@ui/icons/InfoIcon';

import { RecordDetailScreen } from '../components/RecordDetailScreen';
import { isPriorAuth } from '../recordTypes';
import { PRIOR_AUTH_REFERRALS_ROUTE_NAMES } from '../routes';

export function PriorAuthReferralDetails({ navigation, route }: ScreenProps<'PriorAuthReferralDetails'>) {
  const { t } = useTranslation();
  const { authorizationType, detailsUrl } = route.params;
  if (!isPriorAuth(authorizationType))
    return <RecordDetailScreen recordType="REFERRAL" detailsUrl={detailsUrl} />;
  return (
    <RecordDetailScreen
      recordType="PREAUTHORIZATION"
      detailsUrl={detailsUrl}
      headerRight={{
        element: <InfoIcon />,
        'aria-label': t('controls.about', { name: t('screens.priorAuthTerms.title') }),
        onPress: () => navigation.navigate(PRIOR_AUTH_REFERRALS_ROUTE_NAMES.TERMS),
      }}
    />
  );
}
