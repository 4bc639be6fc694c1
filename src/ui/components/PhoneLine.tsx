import type { ANALYTICS_CALL_VARIANTS, ValueOf } from '@core/analytics/analyticsTables';
import { makePhoneCall } from '@core/utils/deviceLinks';
import { PhoneIcon } from '@ui/icons/PhoneIcon';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable, type PressableProps } from '@ui/primitives/Pressable';

interface PhoneLineProps extends Pick<PressableProps, 'aria-label' | 'testID'> {
  number: string;
  /** Reports the call to analytics under this variant. */
  callVariant: ValueOf<typeof ANALYTICS_CALL_VARIANTS>;
  /** How the number is written. */
  children: string;
}

/** Like `PhoneNumber`, but on a line of its own, and written as the caller wants it. */
export const PhoneLine = ({ number, callVariant, children, ...props }: PhoneLineProps) => (
  <Pressable
    {...props}
    role="link"
    flexDirection="row"
    alignItems="center"
    gap={8}
    minHeight={44}
    onPress={() => void makePhoneCall(number, callVariant)}
  >
    <PhoneIcon />
    <Paragraph fontWeight="700" color="$buttonColor" flexShrink={1}>
      {children}
    </Paragraph>
  </Pressable>
);
