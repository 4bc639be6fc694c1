import type { PlanRecord } from '@core/store/member';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

/** Links to plan selection when the member has other plans. */
export function PlanLine({ plan, onPress }: { plan: PlanRecord; onPress?: () => void }) {
  return (
    <Pressable testID="home-plan-line" role={onPress && 'button'} disabled={!onPress} onPress={onPress}>
      <Row alignItems="center" px={20} pb="$3" gap="$2">
        <Column flexShrink={1}>
          <Paragraph fontWeight="700">{plan.planType}</Paragraph>
          <Paragraph size="$3">{plan.benefitsType}</Paragraph>
        </Column>
        {onPress && <ChevronIcon direction="right" size={18} testID="multiplan-chevron-right-arrow" />}
      </Row>
    </Pressable>
  );
}
