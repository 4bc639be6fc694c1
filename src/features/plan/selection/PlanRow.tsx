import { memo } from 'react';

import type { PlanRecord } from '@core/store/member';
import { choiceKeys } from '@ui/components/choiceKeys';
import { CheckmarkIcon } from '@ui/icons/CheckmarkIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface PlanRowProps {
  plan: PlanRecord;
  isFirst: boolean;
  isSelected: boolean;
  onPress: (plan: PlanRecord) => void;
}

export const PlanRow = memo(function PlanRow({ plan, isFirst, isSelected, onPress }: PlanRowProps) {
  const choose = () => onPress(plan);
  return (
    <Pressable
      testID="user-plan"
      role="radio"
      aria-checked={isSelected}
      onPress={choose}
      {...choiceKeys(choose)}
      backgroundColor="$cardBackground"
    >
      <Row
        alignItems="center"
        justifyContent="space-between"
        borderColor="$cardBorderColor"
        borderTopWidth={isFirst ? 0 : 1}
        px={20}
        py="$3"
      >
        <Column flex={1}>
          <Paragraph fontWeight="700">{plan.planType}</Paragraph>
          <Paragraph size="$3">{plan.lineOfBusiness}</Paragraph>
        </Column>
        {isSelected && <CheckmarkIcon />}
      </Row>
    </Pressable>
  );
});
