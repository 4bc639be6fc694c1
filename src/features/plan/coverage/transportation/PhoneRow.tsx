import { ANALYTICS_CALL_VARIANTS, type ValueOf } from '@core/analytics/analyticsTables';
import { formatPhoneNumber } from '@core/utils/phone';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { PhoneIcon } from '@ui/icons/PhoneIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

/** The relay service is reached from a text telephone, so a voice call to it is of no use. */
const relayNumber = '711';

interface PhoneRowProps {
  number: string;
  /** Omitted from the row when empty. */
  ttyNumber: string;
  isTtyDisplayOnly?: boolean;
  callVariant?: ValueOf<typeof ANALYTICS_CALL_VARIANTS>;
}

export function PhoneRow({
  number,
  ttyNumber,
  isTtyDisplayOnly = false,
  callVariant = ANALYTICS_CALL_VARIANTS.PARTNER,
}: PhoneRowProps) {
  const canDialTty = ttyNumber !== relayNumber && !isTtyDisplayOnly;
  return (
    <Row
      alignItems="center"
      flexWrap="wrap"
      columnGap={8}
      pb={16}
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <PhoneIcon />
      <PhoneNumber phoneNumber={number} analyticsPhoneCallVar={callVariant} />
      {ttyNumber && canDialTty ? (
        <Row>
          <Paragraph mr={4}>(TTY/TDD:</Paragraph>
          <PhoneNumber phoneNumber={ttyNumber} analyticsPhoneCallVar={callVariant} />
          <Paragraph>)</Paragraph>
        </Row>
      ) : null}
      {ttyNumber && !canDialTty ? <Paragraph>(TTY/TDD: {formatPhoneNumber(ttyNumber)})</Paragraph> : null}
    </Row>
  );
}
