import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Button } from '@ui/components/Button';
import { Card } from '@ui/components/Card';
import { HomeSectionError } from '@ui/components/HomeSectionError';
import { Section } from '@ui/components/Section';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PharmacySearchLocationCard } from '../../search/pharmacies/public';
import type { UIPharmacyLocation } from '../types/pharmacies';

import { LoadingCard } from './LoadingCard';

const cardHeight = 96;

interface MyPharmacyProps {
  loading?: boolean;
  /** Null if the member has no favorite, undefined if that is unknown. */
  location?: UIPharmacyLocation | null;
  onChooseButtonPress?: () => void;
  onPharmacyPress?: () => void;
  onRetry?: () => void;
}

export function MyPharmacy({
  loading = false,
  location,
  onChooseButtonPress,
  onPharmacyPress,
  onRetry,
}: MyPharmacyProps) {
  const { t } = useTranslation();
  // While the request is repeated, the next section must not move under the finger.
  const [unknownHeight, setUnknownHeight] = useState(cardHeight);

  const content = () => {
    if (loading) {
      const minHeight = location === undefined ? unknownHeight : cardHeight;
      return <LoadingCard testID="mypharmacy-loading-results" minHeight={minHeight} />;
    }
    if (location)
      return (
        <PharmacySearchLocationCard
          location={location}
          rightContent={<ChevronIcon color="$buttonColor" />}
          onPress={onPharmacyPress}
          testID="favorite-pharmacy-location-card"
        />
      );
    if (location === undefined)
      return (
        <Column mx={20} onLayout={({ nativeEvent }) => setUnknownHeight(nativeEvent.layout.height)}>
          <HomeSectionError
            title={t('screens.pharmacy.findCareError.troubleLoadingPreferences')}
            body={t('screens.pharmacy.findCareError.errorDescription')}
            onPress={onRetry}
          />
        </Column>
      );
    return (
      <Card
        testID="favorite-pharmacy-no-pharmacy-card"
        containerStackProps={{ paddingVertical: 20, gap: 16 }}
      >
        <Paragraph textAlign="center">{t('screens.pharmacy.noPharmacyChosen')}</Paragraph>
        <Button
          variant="secondary"
          buttonText={t('screens.pharmacy.chooseAPharmacy')}
          onPress={onChooseButtonPress}
          testID="favorite-pharmacy-choose-pharmacy-button"
        />
      </Card>
    );
  };

  return (
    <Section
      testID="pharmacy-my-pharmacy-section"
      headingTestID="favorite-pharmacy-title"
      heading={t('screens.pharmacy.myPharmacy')}
    >
      {content()}
    </Section>
  );
}
