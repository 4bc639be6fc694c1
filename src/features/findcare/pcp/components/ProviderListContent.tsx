import { memo } from 'react';
import { useTranslation } from 'react-i18next';

import { flatCard } from '@ui/components/Card';
import { DividedList } from '@ui/components/DividedList';
import { LoadMoreButton } from '@ui/components/LoadMoreButton';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { ProviderLocation } from '../types';

import { NoProviders } from './NoProviders';
import { ProviderLocationCard } from './ProviderLocationCard';

interface RowProps {
  location: ProviderLocation;
  onLocationPress: (location: ProviderLocation) => void;
}

const ResultRow = memo(function ResultRow({ location, onLocationPress }: RowProps) {
  return (
    <ProviderLocationCard
      provider={location}
      containerStackProps={flatCard}
      rightContent={<ChevronIcon />}
      onPress={() => onLocationPress(location)}
    />
  );
});

interface ProviderListContentProps extends Pick<RowProps, 'onLocationPress'> {
  locations: readonly ProviderLocation[];
  /** Where the results are near. */
  searchTypeLabel: string;
  isPCPSearch: boolean;
  showLoadMore: boolean;
  isLoadMoreLoading: boolean;
  onLoadMorePress: () => void;
  onBackToSearch: () => void;
}

export function ProviderListContent({ locations, onLocationPress, ...props }: ProviderListContentProps) {
  const { t } = useTranslation();
  if (locations.length === 0) {
    return <NoProviders isCompact isPCPSearch={props.isPCPSearch} onBackToSearch={props.onBackToSearch} />;
  }
  return (
    <Column testID="provider-list-content">
      <Paragraph role="status" size="$3" mb={8}>
        {t('components.providerListContent.resultsNear', {
          count: locations.length,
          searchType: props.searchTypeLabel,
        })}
      </Paragraph>
      <DividedList testID="provider-content-card-list" separatorProps={{ my: 2 }}>
        {locations.map((location) => (
          <ResultRow key={location.providerId} location={location} onLocationPress={onLocationPress} />
        ))}
      </DividedList>
      {props.showLoadMore ? (
        <LoadMoreButton
          testID="provider-list-content-load-more-button"
          isLoading={props.isLoadMoreLoading}
          onPress={props.onLoadMorePress}
        />
      ) : null}
    </Column>
  );
}
