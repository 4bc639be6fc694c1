import type { PlanRecord } from '@core/store/member';
import { ChevronIcon } from '@ui/icons/ChevronIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

const line = {
  testID: 'home-plan-line',
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  py: 8,
  // Keeps a focus ring off the text.
  px: 8,
  mx: -8,
} as const;

/** Links to plan selection when the member has other plans. */
export function PlanLine({ plan, onPress }: { plan: PlanRecord; onPress?: () => void }) {
  const text = (
    <Paragraph size="$3" flexShrink={1}>
      <Span fontWeight="700">{plan.planType}</Span>
      {'\u2002'}
      {plan.benefitsType}
    </Paragraph>
  );
  if (!onPress) return <Row {...line}>{text}</Row>;
  return (
    <Pressable {...line} hitSlop={{ bottom: 8 }} onPress={onPress}>
      {text}
      <ChevronIcon size={18} testID="multiplan-chevron-right-arrow" />
    </Pressable>
  );
}
