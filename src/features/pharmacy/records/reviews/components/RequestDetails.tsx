import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { Subheading } from '@ui/components/Subheading';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { RequestorInfo, ReviewDetails } from '../types';

import { ClinicalReviewDetailsTracker, type TrackerProps } from './ClinicalReviewDetailsTracker';

export const TitledBlock = ({ title, children }: { title: string; children: ReactNode }) => (
  <Column gap={4} alignItems="flex-start">
    <Subheading>{title}</Subheading>
    {children}
  </Column>
);

interface RequestDetailsProps extends Omit<TrackerProps, 'reviewDetails'> {
  reviewDetails: ReviewDetails | null;
  programTypeCodes: readonly string[];
  requestorInfo: RequestorInfo | null;
}

export function RequestDetails({
  reviewDetails,
  programTypeCodes,
  requestorInfo,
  ...tracker
}: RequestDetailsProps) {
  const { t } = useTranslation();
  const { name, address, phoneNumber } = requestorInfo ?? {};
  return (
    <>
      {reviewDetails && <ClinicalReviewDetailsTracker reviewDetails={reviewDetails} {...tracker} />}
      {programTypeCodes.length > 0 && (
        <Column>
          {programTypeCodes.map((code) => (
            <Paragraph key={code} fontWeight="700">
              {code}
            </Paragraph>
          ))}
        </Column>
      )}
      {reviewDetails?.diagnosisDescription ? (
        <TitledBlock title={t('screens.clinicalReviewDetails.diagnosisDescription')}>
          <Paragraph>{reviewDetails.diagnosisDescription}</Paragraph>
        </TitledBlock>
      ) : null}
      {name && address && phoneNumber ? (
        <TitledBlock title={t('screens.clinicalReviewDetails.requestor')}>
          <Paragraph>{name}</Paragraph>
          <Paragraph>{address}</Paragraph>
          <PhoneNumber phoneNumber={phoneNumber} analyticsPhoneCallVar={ANALYTICS_CALL_VARIANTS.PROVIDER} />
        </TitledBlock>
      ) : null}
    </>
  );
}
