import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { Button } from '@ui/components/Button';
import { Card } from '@ui/components/Card';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { Section } from '@ui/components/Section';
import { Column } from '@ui/primitives/Box';
import { Spinner } from '@ui/primitives/Spinner';

import { hasNextRefill } from '../../../core/transforms/medications';
import type { MedicationDetailsResponse } from '../../../core/types/cabinet';
import { DetailLine } from '../../components/DetailLine';
import { dollarsOf, notAvailable } from '../../displayValues';

import { LinkLine } from './LinkLine';
import { type ClinicalApprovalProps, PrescriptionDetails } from './PrescriptionDetails';

interface FillInfoProps extends ClinicalApprovalProps {
  medicationDetails?: MedicationDetailsResponse;
  isLoading: boolean;
  hasError: boolean;
  onRetry?: () => void;
  /** Without a handler, the button is disabled or the link is left out. */
  onPressCallPharmacy?: () => void;
  onPressComparePrices?: () => void;
  /** Prices are compared once the device has been located. */
  isLocating: boolean;
  onPressPastClaims?: () => void;
  onPressPharmacy: (pharmacyNpi: string) => void;
  /** Below the buttons. */
  children?: ReactNode;
}

const cardPadding = { paddingTop: 16, paddingBottom: 12 };

/** Normalization turns a missing record into one without values. */
const hasValues = (record: object) => Object.values(record).some((value) => value !== undefined);

function LastFillDetails({
  lastFill,
  onPressPastClaims,
  onPressPharmacy,
}: FillInfoProps & { lastFill: MedicationDetailsResponse['lastFillDetails'] }) {
  const { t } = useTranslation();
  const { pharmacyName, pharmacyNpi } = lastFill;
  const pharmacyLabel = t('screens.pharmacyRxDetails.fillInfo.pharmacy');
  return (
    <Section
      heading={t('screens.pharmacyRxDetails.fillInfo.lastFillDetails')}
      linkText={t('screens.pharmacyRxDetails.fillInfo.pastClaims')}
      onPressLink={onPressPastClaims}
    >
      <Card containerStackProps={cardPadding}>
        <DetailLine
          label={t('screens.pharmacyRxDetails.fillInfo.fillDate')}
          value={formattedDate(lastFill.lastRefillDate)}
        />
        {pharmacyNpi ? (
          <LinkLine
            label={pharmacyLabel}
            text={pharmacyName || pharmacyNpi}
            onPress={() => onPressPharmacy(pharmacyNpi)}
          />
        ) : (
          <DetailLine label={pharmacyLabel} value={pharmacyName || notAvailable()} />
        )}
        <DetailLine
          label={t('screens.pharmacyRxDetails.fillInfo.totalPrice')}
          value={dollarsOf(lastFill.totalPrice)}
        />
        <DetailLine
          label={t('screens.pharmacyRxDetails.fillInfo.youPaid')}
          value={dollarsOf(lastFill.memberPaidAmount)}
        />
      </Card>
    </Section>
  );
}

function EstimatedRefillCost({
  daysOfSupply,
  estimatedRefillCost,
  perUnitPrice,
}: MedicationDetailsResponse['refillInfo']) {
  const { t } = useTranslation();
  const perUnit = perUnitPrice ? ` (${perUnitPrice}/${t('screens.pharmacyRxDetails.fillInfo.unit')})` : '';
  return (
    <Section heading={t('screens.pharmacyRxDetails.fillInfo.estimatedRefillCost')}>
      <Card containerStackProps={cardPadding}>
        <DetailLine label={t('screens.pharmacyRxDetails.fillInfo.daysSupply')} value={daysOfSupply} />
        <DetailLine
          label={t('screens.pharmacyRxDetails.fillInfo.estimatedPrice')}
          value={dollarsOf(estimatedRefillCost) + perUnit}
        />
      </Card>
    </Section>
  );
}

function PharmacyActions({ onPressComparePrices, isLocating, onPressCallPharmacy, children }: FillInfoProps) {
  const { t } = useTranslation();
  return (
    <Column mx={20} mb={32} gap={12}>
      <Button
        buttonText={t('screens.pharmacyRxDetails.fillInfo.comparePrices')}
        icon={isLocating ? <Spinner size="small" /> : undefined}
        disabled={!onPressComparePrices}
        onPress={onPressComparePrices}
      />
      <Button
        variant="secondary"
        buttonText={t('screens.pharmacyRxDetails.fillInfo.callPharmacyToRefill')}
        disabled={!onPressCallPharmacy}
        onPress={onPressCallPharmacy}
      />
      {children}
    </Column>
  );
}

/** The "Fill Info" tab of a prescription. */
export function FillInfo(props: FillInfoProps) {
  const { t } = useTranslation();
  const { medicationDetails: details } = props;
  if (props.isLoading) return <LoadingScreen />;
  if (props.hasError) {
    return (
      <ErrorScreen
        heading={t('screens.pharmacyRxDetails.fillInfo.error.heading')}
        text={t('screens.pharmacyRxDetails.fillInfo.error.description')}
        onRetry={props.onRetry}
      />
    );
  }
  if (!details) return null;
  const { authorizedRefillCount, refillsRemaining, rxStatus, lastFillDetails, refillInfo } = details;
  const canRefill = Boolean(authorizedRefillCount && refillsRemaining && rxStatus) && hasNextRefill(details);
  return (
    <Column>
      <PrescriptionDetails {...props} details={details} hasNextRefill={canRefill} />
      {hasValues(lastFillDetails) && <LastFillDetails {...props} lastFill={lastFillDetails} />}
      {hasValues(refillInfo) && canRefill && <EstimatedRefillCost {...refillInfo} />}
      <PharmacyActions {...props} />
    </Column>
  );
}
