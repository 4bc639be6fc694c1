import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { CoverageCard, type UICoverageCard } from '@features/plan/coverage/public';
import { Section } from '@ui/components/Section';
import { Column } from '@ui/primitives/Box';

import { PHARMACY_ROUTE_NAMES } from '../../routes';

/** The member's prescription drug plans; nothing if there are none. */
export function PrescriptionCoverage({ cards }: { cards: readonly UICoverageCard[] }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  if (cards.length === 0) return null;
  return (
    <Section
      testID="pharmacy-rx-coverage"
      headingTestID="pharmacy-coverage-title"
      heading={t('screens.pharmacy.prescriptionCoverage.lookingForPrescriptionCoverage')}
    >
      <Column mx={20} gap={12}>
        {cards.map(({ coverageType, policyId, uiCoverageId, type, planType, effectiveDate }) => (
          <CoverageCard
            key={uiCoverageId}
            planName={type}
            planType={planType}
            effectiveDate={effectiveDate}
            onPress={() =>
              navigation.navigate(PHARMACY_ROUTE_NAMES.COVERAGE_DETAIL, {
                coverageType,
                policyId,
                uiCoverageId,
              })
            }
          />
        ))}
      </Column>
    </Section>
  );
}
