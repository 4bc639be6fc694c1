import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { ANIMATION_TYPE } from '@ui/components/loadingAnimations';

import {
  drugDetails30DayErrorSelector,
  drugDetailsLoadingSelector,
  drugDetailsSelector,
  latestViewedNdcSelector,
} from '../../core/selectors/drugSearch';
import { getDrugDetails } from '../../core/slice';
import type { DrugDetails } from '../../core/types/drugs';
import { useCanRequest } from '../../core/useCanRequest';
import { SearchAnimation } from '../components/SearchAnimation';

import { DrugInfo } from './DrugInfo';

interface DrugScreenProps {
  title: string;
  /** The quantity to ask for when retrying; the recommended one by default. */
  retryQuantity?: number;
  children: (details: DrugDetails) => ReactNode;
}

/** The frame of a screen about the current drug: its loading and error states, and its header. */
export function DrugScreen({ title, retryQuantity, children }: DrugScreenProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const details = useAppSelector(drugDetailsSelector);
  const isLoading = useAppSelector(drugDetailsLoadingSelector);
  const hasError = useAppSelector(drugDetails30DayErrorSelector);
  const ndc = useAppSelector(latestViewedNdcSelector);
  const canRetry = useCanRequest(RX_RESOURCE_NAME.RX_SEARCH);

  const content = () => {
    if (isLoading) return <SearchAnimation type={ANIMATION_TYPE.DRUG} />;
    if (hasError) {
      return (
        <ErrorScreen
          heading={t('screens.drugDetails.error.title')}
          text={t('screens.drugDetails.error.message')}
          onRetry={canRetry ? () => dispatch(getDrugDetails({ ndc, quantity: retryQuantity })) : undefined}
        />
      );
    }
    return details ? (
      <>
        <DrugInfo details={details} seeDetails={() => navigation.navigate('DrugCoverageRequirements')} />
        {children(details)}
      </>
    ) : null;
  };

  return (
    <BaseScreen screenTitle={title} embedInScrollView={!isLoading}>
      {content()}
    </BaseScreen>
  );
}
