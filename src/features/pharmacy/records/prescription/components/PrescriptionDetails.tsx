import { useTranslation } from 'react-i18next';

import { formattedDate } from '@core/utils/dates';
import { ExpandableCard } from '@ui/components/ExpandableCard';
import { Section } from '@ui/components/Section';
import { Subheading } from '@ui/components/Subheading';
import { ArrowRightIcon } from '@ui/icons/ArrowRightIcon';
import { HelpCircleIcon } from '@ui/icons/HelpCircleIcon';
import { Column } from '@ui/primitives/Box';

import type { MedicationDetailsResponse } from '../../../core/types/cabinet';
import type { ClinicalReviewCase } from '../../../core/types/reviews';
import { DetailLine } from '../../components/DetailLine';
import { notAvailable } from '../../displayValues';

import { LinkLine } from './LinkLine';

export interface ClinicalApprovalProps {
  clinicalReview?: ClinicalReviewCase;
  /** The formatted last day of the approval. */
  effectuationDate?: string;
  onPressClinicalApproval: () => void;
  onPressClinicalReviewInfo: () => void;
}

function ClinicalApproval(props: ClinicalApprovalProps) {
  const { t } = useTranslation();
  const title = t('screens.pharmacyRxDetails.fillInfo.clinicalApproval');
  return (
    <Column bg="$serviceCostBackground" px={20} py={16} gap={4}>
      <Subheading level={3} mb={4}>
        {title}
      </Subheading>
      <LinkLine
        label={title}
        text={props.clinicalReview?.caseIdentifier || notAvailable()}
        icon={<ArrowRightIcon size={16} />}
        onPress={props.onPressClinicalApproval}
      />
      <DetailLine
        label={t('screens.pharmacyRxDetails.fillInfo.effectiveUntil')}
        value={props.effectuationDate}
      />
      <LinkLine
        text={t('screens.pharmacyRxDetails.fillInfo.clinicalApprovalHowToRenew')}
        icon={<HelpCircleIcon size={16} />}
        onPress={props.onPressClinicalReviewInfo}
      />
    </Column>
  );
}

interface PrescriptionDetailsProps extends ClinicalApprovalProps {
  details: MedicationDetailsResponse;
  hasNextRefill: boolean;
}

export function PrescriptionDetails({ details, hasNextRefill, ...approval }: PrescriptionDetailsProps) {
  const { t } = useTranslation();
  const { refillsRemaining, authorizedRefillCount } = details;
  const refills =
    refillsRemaining === undefined || authorizedRefillCount === undefined
      ? String(refillsRemaining ?? notAvailable())
      : t('screens.pharmacyRxDetails.fillInfo.refillRemainingCount', {
          refillsRemaining,
          authorizedRefillCount,
        });
  return (
    <Section heading={t('screens.pharmacyRxDetails.fillInfo.prescriptionDetails')}>
      <ExpandableCard
        expandButtonText={t('screens.pharmacyRxDetails.fillInfo.clinicalApprovalDetails')}
        collapseButtonText={t('screens.pharmacyRxDetails.fillInfo.clinicalApprovalDetails', {
          context: 'hide',
        })}
        innerContent={approval.clinicalReview && <ClinicalApproval {...approval} />}
        mainContent={
          <Column px={20} pt={4} pb={12}>
            <DetailLine
              label={t('screens.pharmacyRxDetails.fillInfo.nextRefillDate')}
              value={(hasNextRefill && formattedDate(details.nextRefillDate)) || notAvailable()}
            />
            <DetailLine label={t('screens.pharmacyRxDetails.fillInfo.refillRemaining')} value={refills} />
            <DetailLine label={t('screens.pharmacyRxDetails.fillInfo.rxNumber')} value={details.rxNumber} />
            <DetailLine
              label={t('screens.pharmacyRxDetails.fillInfo.quantity')}
              value={details.quantityDispensed}
            />
            <DetailLine
              label={t('screens.pharmacyRxDetails.fillInfo.daysSupply')}
              value={details.refillInfo.daysOfSupply}
            />
            <DetailLine
              label={t('screens.pharmacyRxDetails.fillInfo.prescriber')}
              value={details.prescriberName}
            />
          </Column>
        }
      />
    </Section>
  );
}
