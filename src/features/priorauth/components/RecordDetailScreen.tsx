import { useTranslation } from 'react-i18next';

import { AlertBanner } from '@ui/components/AlertBanner';
import { BaseScreen, type HeaderAction } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { Subheading } from '@ui/components/Subheading';
import { AlertTriangleIcon } from '@ui/icons/AlertTriangleIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { RecordType } from '../constants';
import { hasDeniedService } from '../statuses';
import { usePriorAuthReferralDetails } from '../usePriorAuthReferralDetails';

import { PriorAuthSummary, ReferralSummary } from './DetailSummary';
import { ServiceRequests, SpecialtyRequests } from './RequestedServices';

interface RecordDetailScreenProps {
  recordType: RecordType;
  detailsUrl: string;
  headerRight?: HeaderAction;
}

type TextKey =
  'title' | 'serviceRequests' | 'questions' | 'questionsInfo' | `error.${'heading' | 'text' | 'bannerText'}`;

const panel = { bg: '$cardBackground', borderBottomWidth: 1, borderColor: '$cardBorderColor' } as const;

/** The detail of a record of any type: a summary, then the requested services. */
export function RecordDetailScreen({ recordType, detailsUrl, headerRight }: RecordDetailScreenProps) {
  const { t } = useTranslation();
  const { details, detailsError, detailsLoading, handleGetPriorAuthReferralDetails } =
    usePriorAuthReferralDetails(detailsUrl);
  const isReferral = recordType === 'REFERRAL';
  const isReview = recordType === 'RECOMMENDED_CLINICAL_REVIEWS';
  const id = isReview ? 'recommended-clinical-review' : 'prior-auth';
  const stateId = isReview ? id : 'prior-auth-referral';
  const text = (key: TextKey) =>
    isReview
      ? t(`screens.recommendedClinicalReviewDetails.${key}`)
      : t(`screens.priorAuthReferralDetails.${key}`);

  const content = () => {
    if (detailsError) {
      return (
        <ErrorScreen
          heading={text('error.heading')}
          text={text('error.text')}
          onRetry={handleGetPriorAuthReferralDetails}
          testID={`${stateId}-error-screen`}
        />
      );
    }
    if (detailsLoading || !details) return <LoadingScreen testID={`${stateId}-details-loading`} />;

    const heading = isReferral
      ? t('screens.priorAuthReferralDetails.specialtyRequests')
      : text('serviceRequests');
    return (
      <Column testID={`${id}-details`}>
        <Column {...panel} px={20} pt={20} pb={16}>
          {hasDeniedService(details) && (
            <Column mb={16}>
              <AlertBanner
                icon={<AlertTriangleIcon size={16} color="$warningTextColor" />}
                message={text('error.bannerText')}
              />
            </Column>
          )}
          {isReferral ? (
            <ReferralSummary details={details} />
          ) : (
            <PriorAuthSummary details={details} badgeId={`${id}-badge`} />
          )}
        </Column>
        <Subheading px={20} pt={24} pb={8}>
          {`${heading} (${details.statuses?.length ?? 0})`}
        </Subheading>
        <Column {...panel} borderTopWidth={1}>
          {isReferral ? <SpecialtyRequests details={details} /> : <ServiceRequests details={details} />}
        </Column>
        <Column px={20} py={24} gap={4}>
          <Paragraph fontWeight="700">{text('questions')}</Paragraph>
          <Paragraph size="$3">{text('questionsInfo')}</Paragraph>
        </Column>
      </Column>
    );
  };

  return (
    <BaseScreen
      screenTitle={isReferral ? t('screens.priorAuthReferralDetails.title_referral') : text('title')}
      headerRight={headerRight}
      onRefresh={handleGetPriorAuthReferralDetails}
    >
      {content()}
    </BaseScreen>
  );
}
