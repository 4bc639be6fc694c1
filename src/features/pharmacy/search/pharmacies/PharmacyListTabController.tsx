import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import type { SegmentedControlProps } from '@ui/components/SegmentedControl';
import { SegmentedControlTab } from '@ui/components/SegmentedControlTab';

import { PHARMACY_LIST_TAB, type PharmacyListTab } from '../../core/constants';

interface PharmacyListTabControllerProps extends Omit<SegmentedControlProps, 'onValueChange'> {
  activeTab?: PharmacyListTab;
  onValueChange?: (tab: PharmacyListTab) => void;
  pharmacyContent?: ReactNode;
  homeContent?: ReactNode;
}

const { HOME_DELIVERY, PHARMACY } = PHARMACY_LIST_TAB;

/** The "Pharmacies" and "Home Delivery" tabs of a result list. */
export function PharmacyListTabController({
  activeTab = PHARMACY,
  onValueChange,
  pharmacyContent,
  homeContent,
  ...props
}: PharmacyListTabControllerProps) {
  const { t } = useTranslation();
  return (
    <>
      <SegmentedControlTab
        height={46}
        mb={20}
        {...props}
        items={[
          { value: PHARMACY, label: t('components.pharmacyListTabController.tab.pharmacies') },
          { value: HOME_DELIVERY, label: t('components.pharmacyListTabController.tab.homeDelivery') },
        ]}
        value={activeTab}
        onValueChange={(tab) => onValueChange?.(tab === HOME_DELIVERY ? HOME_DELIVERY : PHARMACY)}
      />
      {activeTab === HOME_DELIVERY ? homeContent : pharmacyContent}
    </>
  );
}
