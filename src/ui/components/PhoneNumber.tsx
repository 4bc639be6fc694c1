import type { ANALYTICS_CALL_VARIANTS, ValueOf } from '@core/analytics/analyticsTables';
import { makePhoneCall } from '@core/utils/deviceLinks';
import { formatPhoneNumber } from '@core/utils/phone';
import { PhoneSolidIcon } from '@ui/icons/PhoneSolidIcon';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

interface PhoneNumberProps {
  /** The raw number from the data. */
  phoneNumber: string;
  displayLeadingIcon?: boolean;
  /** Reports the call to analytics under this variant. */
  analyticsPhoneCallVar?: ValueOf<typeof ANALYTICS_CALL_VARIANTS>;
}

/** A phone number that starts a call when pressed. */
export const PhoneNumber = ({
  phoneNumber,
  displayLeadingIcon = false,
  analyticsPhoneCallVar,
}: PhoneNumberProps) => (
  <Pressable
    role="link"
    onPress={() => void makePhoneCall(phoneNumber, analyticsPhoneCallVar)}
    flexDirection="row"
    alignItems="center"
    gap={8}
  >
    {displayLeadingIcon ? <PhoneSolidIcon /> : null}
    <Paragraph fontWeight="700" color="$buttonColor" flexShrink={1}>
      {formatPhoneNumber(phoneNumber)}
    </Paragraph>
  </Pressable>
);
