import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { SegmentedControl } from '@ui/components/SegmentedControl';

import { RecordListScreen } from '../components/RecordListScreen';
import { PRIOR_AUTH_REFERRAL_TYPES, type RecordType } from '../constants';
import { type DetailsParams, PRIOR_AUTH_REFERRALS_ROUTE_NAMES } from '../routes';
import { useListRequest } from '../useListRequest';

const { PREAUTHORIZATION, REFERRAL } = PRIOR_AUTH_REFERRAL_TYPES;

function useRetryOnFocus() {
  const isFocused = useIsFocused();
  const { isError, handleGetPriorAuths } = useListRequest();
  const retry = useEffectEvent(() => {
    if (isError) handleGetPriorAuths?.();
  });
  useEffect(() => {
    if (isFocused) retry();
  }, [isFocused]);
}

/** The lists of prior authorizations and of referrals, with a switch between them. */
export function PriorAuthReferrals({ navigation }: ScreenProps<'PriorAuthReferrals'>) {
  const { t } = useTranslation();
  const [recordType, setRecordType] = useState<RecordType>(PREAUTHORIZATION);
  useRetryOnFocus();

  const openRecord = useCallback(
    (params: DetailsParams) => navigation.navigate(PRIOR_AUTH_REFERRALS_ROUTE_NAMES.DETAILS, params),
    [navigation],
  );

  return (
    <RecordListScreen
      recordType={recordType}
      onOpen={openRecord}
      typeSwitch={
        <SegmentedControl
          mx={20}
          mb={12}
          items={[
            { label: t('screens.priorAuthReferral.title'), value: PREAUTHORIZATION },
            { label: t('screens.priorAuthReferral.title_referral'), value: REFERRAL },
          ]}
          value={recordType}
          onValueChange={(value) => setRecordType(value === REFERRAL ? REFERRAL : PREAUTHORIZATION)}
        />
      }
    />
  );
}
