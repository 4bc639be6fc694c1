import { useTranslation } from 'react-i18next';

import { FEATURE_FLAGS, useFeatureFlag } from '@core/analytics/featureFlags';
import { useUserResourceLink } from '@core/api/resourceHooks';
import { useAppNavigation } from '@core/navigation/routes';
import { COVERAGE_TYPE } from '@core/plan/coverageType';
import { useAppSelector } from '@core/store/hooks';
import { RX_RESOURCE_NAME } from '@core/store/resourceNames';
import { userPlanStateSelector } from '@core/store/userSelectors';
import { openWebPage } from '@core/utils/deviceLinks';
import type { usePharmacyCoverageCards } from '@features/plan/coverage/public';
import { Card } from '@ui/components/Card';
import { NudgeCard } from '@ui/components/NudgeCard';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { CoverageTypeIcon } from '@ui/icons/CoverageTypeIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PHARMACY_ROUTE_NAMES } from '../../routes';
import { useRxFallbackUrl } from '../sites';

import { PharmacyPrograms } from './PharmacyPrograms';
import { PrescriptionCoverage } from './PrescriptionCoverage';

interface BenefitSectionsProps {
  coverage: ReturnType<typeof usePharmacyCoverageCards>;
}

/** The lower half of the landing: clinical reviews, coverage, programs and resources. */
export function BenefitSections({ coverage }: BenefitSectionsProps) {
  const { t, i18n } = useTranslation();
  const navigation = useAppNavigation();
  const showsPrograms = useFeatureFlag(FEATURE_FLAGS.SHOW_PHARMACY_PROGRAMS);
  const planState = useAppSelector(userPlanStateSelector);
  const programsLink = useUserResourceLink(RX_RESOURCE_NAME.PHARMACY_PROGRAMS);
  const productType = coverage.data.at(0)?.productType ?? '';
  const publicProgramsUrl = useRxFallbackUrl(i18n.language, productType, planState);

  return (
    <>
      <Column mx={20} mb={32} testID="pharmacy-clinical-reviews-section">
        <NudgeCard
          testID="pharmacy-clinical-reviews-testid"
          icon={<CoverageTypeIcon coverageType={COVERAGE_TYPE.PRESCRIPTION_DRUG} />}
          headline={t('screens.claims.clinical_reviews')}
          text={t('screens.claims.clinical_reviews_copy')}
          onPress={() => navigation.navigate(PHARMACY_ROUTE_NAMES.CLINICAL_REVIEWS)}
        />
      </Column>
      {!coverage.isError && <PrescriptionCoverage cards={coverage.data} />}
      {showsPrograms && (
        <PharmacyPrograms
          planState={planState}
          onPress={() => void openWebPage(programsLink ?? publicProgramsUrl)}
        />
      )}
      <Card
        testID="pharmacy-resources-card"
        containerStackProps={{ paddingVertical: 16, paddingRight: 12, marginBottom: 32 }}
        onPress={() => navigation.navigate(PHARMACY_ROUTE_NAMES.PHARMACY_RESOURCES)}
      >
        <Row alignItems="center" gap={8}>
          <Paragraph fontWeight="700" flex={1}>
            {t('screens.pharmacy.resources.title')}
          </Paragraph>
          <ChevronIcon color="$buttonColor" />
        </Row>
      </Card>
    </>
  );
}
