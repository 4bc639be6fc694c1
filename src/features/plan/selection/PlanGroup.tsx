import { useTranslation } from 'react-i18next';

import { PLAN_STATUS, type PlanRecord } from '@core/store/member';
import { Subheading } from '@ui/components/Subheading';
import { manualActivation } from '@ui/keyboard/keyboard';
import { Column } from '@ui/primitives/Box';

import { PlanRow } from './PlanRow';

interface PlanGroupProps {
  plans: PlanRecord[];
  selectedPlan: PlanRecord | null;
  group: (typeof PLAN_STATUS)[keyof typeof PLAN_STATUS];
  onSelection: (plan: PlanRecord) => void;
  testID: string;
}

const homeLink = (plan: PlanRecord | null) => plan?._links?.home?.href;

export function PlanGroup({ plans, selectedPlan, group, onSelection, testID }: PlanGroupProps) {
  const { t } = useTranslation();
  const heading =
    group === PLAN_STATUS.CURRENT
      ? t('screens.planSelection.currentPlans')
      : t('screens.planSelection.pastPlans');

  return (
    <Column testID={testID} mt="$4">
      <Subheading mx={20} mb="$2">
        {heading}
      </Subheading>
      <Column
        role="radiogroup"
        {...manualActivation}
        aria-label={heading}
        borderColor="$cardBorderColor"
        borderTopWidth={1}
        borderBottomWidth={1}
      >
        {plans.map((plan, index) => (
          <PlanRow
            key={homeLink(plan) ?? index}
            plan={plan}
            isFirst={index === 0}
            isSelected={homeLink(plan) !== undefined && homeLink(plan) === homeLink(selectedPlan)}
            onPress={onSelection}
          />
        ))}
      </Column>
    </Column>
  );
}
