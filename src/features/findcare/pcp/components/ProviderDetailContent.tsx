import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { useAppNavigation } from '@core/navigation/routes';
import { formatPhoneNumber } from '@core/utils/phone';
import { SmallMapViewWithDetails, useContactActions } from '@features/map/public';
import { Button } from '@ui/components/Button';

import { PCP_ROUTE_NAMES } from '../../routes';
import { confirm } from '../confirm';
import { PROVIDER_TYPE } from '../options';
import { selectProviderSearchRequest, useSearchPrimaryCareProvidersStore } from '../stores/searchStore';
import type { ProviderLocation } from '../types';

import {
  ProviderAdditonalDetailsSection,
  ProviderAffiliationsSection,
  ProviderSpecialtiesSection,
} from './ProviderDetailSections';
import { ProviderLocationCard } from './ProviderLocationCard';

interface ProviderDetailContentProps {
  location: ProviderLocation;
  showMap: boolean;
  onMapPress: (providerId: string) => void;
}

export function ProviderDetailContent({ location, showMap, onMapPress }: ProviderDetailContentProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const contact = useContactActions({
    analyticsVariant: ANALYTICS_CALL_VARIANTS.PROVIDER,
    dialogTestID: 'provider-detail-content-error-dialog',
  });
  const { mid } = useSearchPrimaryCareProvidersStore(selectProviderSearchRequest).data;
  const { address, coordinates, phone, providerId } = location;
  const key =
    location.providerType === PROVIDER_TYPE.PCP
      ? 'pcpSearchResultDetails'
      : 'medicalGroupSearchResultDetails';

  function handleChooseProvider() {
    const review = () => navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_CHANGE_REVIEW, { location, mid });
    if (!location.isVirtualProvider) return review();
    confirm(
      {
        title: t(`screens.${key}.virtualProviderAlert.heading`),
        description: t(`screens.${key}.virtualProviderAlert.description`),
        continue: t(`screens.${key}.virtualProviderAlert.continue`),
        cancel: t(`screens.${key}.virtualProviderAlert.cancel`),
      },
      review,
    );
  }

  const chooseButton = (
    <Button
      testID="provider-detail-choose-provider-button"
      mx={20}
      mt={showMap ? 4 : 8}
      mb={showMap ? 0 : 10}
      buttonText={t(`screens.${key}.chooseThisButton`)}
      onPress={handleChooseProvider}
    />
  );

  return (
    <>
      <ProviderLocationCard
        provider={location}
        containerStackProps={{ marginHorizontal: 20, paddingVertical: 0, mb: showMap ? 16 : 0 }}
      />
      {/* A sheet at a third of the screen only has room for the button above the address. */}
      {showMap ? null : chooseButton}
      <SmallMapViewWithDetails
        testID="provider-detail"
        mx={20}
        identifier={providerId}
        coordinates={coordinates}
        textAddress={address}
        phone={formatPhoneNumber(phone)}
        showMap={showMap}
        showAddress={location.street !== ''}
        showPhone={phone !== ''}
        onMapPress={() => onMapPress(providerId)}
        onAddressPress={() => contact.showDirections(address, coordinates)}
        onPhonePress={() => contact.call(phone)}
      />
      {showMap ? chooseButton : null}
      <ProviderSpecialtiesSection location={location} translationKey={key} />
      <ProviderAffiliationsSection location={location} translationKey={key} />
      <ProviderAdditonalDetailsSection location={location} translationKey={key} />
      {contact.errorDialog}
    </>
  );
}
