import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analytics';
import { formatCityStateZip } from '@core/utils/location';
import { combineStrings } from '@core/utils/text';
import { SmallMapViewWithDetails, useContactActions } from '@features/map/public';
import { Button } from '@ui/components/Button';
import { DetailIconRow } from '@ui/components/DetailIconRow';
import { RowHalf } from '@ui/components/RowHalf';
import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { DirectionIcon } from '@ui/icons/DirectionIcon';
import { PhoneSolidIcon } from '@ui/icons/PhoneSolidIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { UIPharmacyLocation } from '../../core/types/pharmacies';

import { FavoriteButton } from './FavoriteButton';
import { PharmacyHours } from './PharmacyHours';
import { PharmacySearchLocationCard } from './PharmacyLocationCard';

interface PharmacyDetailContentProps {
  location: UIPharmacyLocation;
  favoritePharmacyLocation?: UIPharmacyLocation | null;
  /** Shows the small map with the address and phone number. */
  showMap?: boolean;
  onMapPress?: (pharmacyId: string) => void;
  /** Rendered under the heart. */
  favoritePharmacyRightContent?: ReactNode;
  testID?: string;
}

const featureLabels = [
  ['isWalkInClinic', 'components.pharmacyDetailContent.feature.walkInClinic'],
  ['isImmunizationProvided', 'components.pharmacyDetailContent.feature.vaccinationsAvailable'],
  ['hasDriveThru', 'components.pharmacyDetailContent.feature.driveThru'],
] as const;

/** Everything about one pharmacy, for the map's detail sheet and the pharmacy's own screen. */
export function PharmacyDetailContent({
  location,
  favoritePharmacyLocation,
  showMap = false,
  onMapPress,
  favoritePharmacyRightContent,
  testID = 'pharmacy-detail-content',
}: PharmacyDetailContentProps) {
  const { t } = useTranslation();
  const contact = useContactActions({ analyticsVariant: ANALYTICS_CALL_VARIANTS.PHARMACY });
  const { pharmacyId, street, city, state, zip, phone, coordinates } = location;
  const textAddress = combineStrings([street, formatCityStateZip(city, state, zip)], ', ');
  const features = featureLabels.filter(([flag]) => location[flag]);

  const showDirections = () => contact.showDirections(textAddress, coordinates);
  const call = () => contact.call(phone);

  return (
    <Column testID={testID} pb={16}>
      <PharmacySearchLocationCard
        location={location}
        wrapsText
        containerStackProps={{ borderWidth: 0, marginHorizontal: 0, paddingHorizontal: 16 }}
        rightContentContainerProps={{ justifyContent: 'space-between', alignItems: 'flex-end' }}
        rightContent={
          <>
            <FavoriteButton location={location} favorite={favoritePharmacyLocation} />
            {favoritePharmacyRightContent}
          </>
        }
      />
      <Row flexWrap="wrap" mx={16} mt={6} mb={16} gap={12}>
        <RowHalf>
          <Button
            px={8}
            variant="secondary"
            buttonText={t('components.pharmacyDetailContent.button.directions')}
            icon={<DirectionIcon color={textAddress ? undefined : '$buttonColorDisabled'} />}
            disabled={!textAddress}
            onPress={showDirections}
          />
        </RowHalf>
        <RowHalf>
          <Button
            px={8}
            buttonText={t('components.pharmacyDetailContent.button.call')}
            icon={<PhoneSolidIcon color="$white" />}
            disabled={!phone}
            onPress={call}
          />
        </RowHalf>
      </Row>
      <SmallMapViewWithDetails
        testID="pharmacy-detail"
        identifier={pharmacyId}
        {...{ coordinates, phone, textAddress, showMap }}
        showAddress={showMap && Boolean(street)}
        showPhone={showMap && Boolean(phone)}
        onMapPress={() => onMapPress?.(pharmacyId)}
        onAddressPress={showDirections}
        onPhonePress={call}
      />
      {features.length > 0 ? (
        <Column gap={10} mb={16}>
          <Separator mx={16} mb={6} />
          {features.map(([flag, label]) => (
            <DetailIconRow key={flag} icon={<CheckmarkIcon />}>
              <Paragraph fontSize={15}>{t(label)}</Paragraph>
            </DetailIconRow>
          ))}
        </Column>
      ) : null}
      <Separator mx={16} mb={16} />
      <PharmacyHours key={pharmacyId} location={location} />
      {contact.errorDialog}
    </Column>
  );
}
