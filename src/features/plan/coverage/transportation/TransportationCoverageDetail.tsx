import { useTranslation } from 'react-i18next';

import { ExpandableCard } from '@ui/components/ExpandableCard';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import { useTransportationCoverage } from '../useCoverages';

import { RideAssistance, SchedulingOptions } from './RideOptions';
import { getTransportationPlanType, type TransportationPlanType } from './planType';
import { usePlanText } from './usePlanText';

const Topic = ({ heading, text }: { heading: string; text: string }) => (
  <Column mx={20} gap={8}>
    <Heading>{heading}</Heading>
    <Paragraph>{text}</Paragraph>
  </Column>
);

function TransportationBenefit({ planType }: { planType: TransportationPlanType }) {
  const { t } = useTranslation();
  const text = usePlanText(planType);
  return (
    <Column mt={32} gap={24}>
      <Topic
        heading={t('screens.transportationCoverage.transportationServices')}
        text={text('transportationBody')}
      />
      {text('extraHelpGettingRideTitle') ? (
        <Topic heading={text('extraHelpGettingRideTitle')} text={text('extraHelpGettingRideBody')} />
      ) : null}
      <ExpandableCard
        expandButtonText={t('global.showMoreDetails')}
        collapseButtonText={t('global.showLessDetails')}
        mainContent={<SchedulingOptions planType={planType} />}
        innerContent={<RideAssistance planType={planType} />}
      />
      <Paragraph size="$2" fontWeight="300" color="$transportationBottomText" mx={20} mt={8}>
        {text('bottomDisclaimer')}
      </Paragraph>
    </Column>
  );
}

/** How to get a ride. Renders nothing for a benefit that the app has no texts for. */
export function TransportationCoverageDetail() {
  const { data: plan } = useTransportationCoverage();
  const planType = getTransportationPlanType({
    groupNumber: plan?.planInfo?.groupNumber,
    corporateEntityCode: plan?.corporateEntityCode,
  });
  return planType ? <TransportationBenefit planType={planType} /> : null;
}
