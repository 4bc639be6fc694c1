import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { DEFAULT_REGION_DELTA, type Region } from '@features/map/store';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingAnimation } from '@ui/components/LoadingAnimation';
import { ANIMATION_TYPE, getCorrectAnimation } from '@ui/components/loadingAnimations';
import { useIsDarkMode } from '@ui/theme/ThemeProvider';

import { NoProviders } from '../components/NoProviders';
import { ProviderSearchMap } from '../components/ProviderSearchMap';
import { useIsPcpSearchMode } from '../modes';
import { useProviderMapStore } from '../stores/mapStore';
import { useSearchPrimaryCareProvidersStore } from '../stores/searchStore';

export function ProviderSearchResults({ navigation }: ScreenProps<'ProviderSearchResults'>) {
  const { t } = useTranslation();
  const isDark = useIsDarkMode();
  const isPCPSearch = useIsPcpSearchMode();
  const key = isPCPSearch ? 'pcpSearchResults' : 'medicalGroupSearchResults';
  const title = t(`screens.${key}.title`);
  const { loading, error, locations, searchRequest, retryLastProviderSearchRequest } =
    useSearchPrimaryCareProvidersStore();
  const { isLoadMorePending, isMapAreaSearch } = useProviderMapStore();
  const [searchMapRegion, setSearchMapRegion] = useState<Region>();

  const isSearching = loading && !isLoadMorePending;
  const showsMap = !isSearching && !error && (locations.length > 0 || isMapAreaSearch);

  return (
    <BaseScreen screenTitle={title} embedInScrollView={!isSearching && !showsMap}>
      {isSearching && (
        <LoadingAnimation
          animation={getCorrectAnimation(ANIMATION_TYPE.PCP, isDark)}
          testId={`${isPCPSearch ? 'pcp' : 'medical-group'}-results-loading`}
        />
      )}
      {error && (
        <ErrorScreen
          heading={t(`screens.${key}.error.troubleLoading.title`)}
          text={t(`screens.${key}.error.troubleLoading.description`)}
          belowMessageContent={
            <Button
              testID="provider-search-results-try-again-button"
              mt="$4"
              buttonText={t(`screens.${key}.error.troubleLoading.buttonText`)}
              onPress={retryLastProviderSearchRequest}
            />
          }
        />
      )}
      {showsMap && (
        <ProviderSearchMap
          isPCPSearch={isPCPSearch}
          screenTitle={title}
          searchMapRegion={searchMapRegion}
          onAfterMapLocationSearch={(center) => setSearchMapRegion({ ...center, ...DEFAULT_REGION_DELTA })}
          onBackToSearch={() =>
            navigation.navigate(isPCPSearch ? 'ProviderSearch' : 'MedicalGroupSurvey', {
              mid: searchRequest.data.mid,
            })
          }
        />
      )}
      {!isSearching && !error && !showsMap && (
        <NoProviders isPCPSearch={isPCPSearch} onBackToSearch={() => navigation.goBack()} />
      )}
    </BaseScreen>
  );
}
