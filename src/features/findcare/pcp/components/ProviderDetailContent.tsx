import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { useAppNavigation } from '@core/navigation/routes';
import { makePhoneCall, openNativeMapForDirections } from '@core/utils/deviceLinks';
import { formatPhoneNumber } from '@core/utils/phone';
import { OpenErrorDialog, SmallMapViewWithDetails } from '@features/map/public';
import { DETAIL_SHEET_OPEN_ERROR_CONTEXT, type DetailSheetOpenErrorContext } from '@features/map/store';
import { Button } from '@ui/components/Button';

import { PCP_ROUTE_NAMES } from '../../routes';
import { confirm } from '../confirm';
import { PROVIDER_TYPE } from '../options';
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

const { PROVIDER } = ANALYTICS_CALL_VARIANTS;

export function ProviderDetailContent({ location, showMap, onMapPress }: ProviderDetailContentProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [errorContext, setErrorContext] = useState<DetailSheetOpenErrorContext>();
  const { address, coordinates, phone, providerId } = location;
  const key =
    location.providerType === PROVIDER_TYPE.PCP
      ? 'pcpSearchResultDetails'
      : 'medicalGroupSearchResultDetails';

  async function call() {
    const { error } = await makePhoneCall(phone, PROVIDER);
    if (error) setErrorContext(DETAIL_SHEET_OPEN_ERROR_CONTEXT.PHONE);
  }

  async function showDirections() {
    const { error } = await openNativeMapForDirections(address, {
      coordinates,
      analyticsDirectionVar: PROVIDER,
    });
    if (error) setErrorContext(DETAIL_SHEET_OPEN_ERROR_CONTEXT.MAP);
  }

  function handleChooseProvider() {
    const review = () => navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_CHANGE_REVIEW, { location });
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
        onAddressPress={showDirections}
        onPhonePress={call}
      />
      {showMap ? chooseButton : null}
      <ProviderSpecialtiesSection location={location} translationKey={key} />
      <ProviderAffiliationsSection location={location} translationKey={key} />
      <ProviderAdditonalDetailsSection location={location} translationKey={key} />
      <OpenErrorDialog
        testID="provider-detail-content-error-dialog"
        context={errorContext}
        onClose={() => setErrorContext(undefined)}
      />
    </>
  );
}
