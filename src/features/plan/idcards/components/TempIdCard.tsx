import { formatPhoneNumber } from '@core/utils/phone';
import { Column, Row } from '@ui/primitives/Box';

import { resizeToScale } from '../cardSize';
import { IdCardSide, type BackCardInfo, type CardSide, type IdCardContent } from '../types';

import {
  CardColumns,
  CardLogo,
  CardText,
  CardWidthContext,
  IdCardCostShare,
  IdCardKeyValueDisplay,
  IdCardSeparator,
  useCardLabel,
  useScale,
} from './tempCardParts';

function Front({ subscriberName, subscriberId, groupNumber, rxBin, rxPcn, productType }: IdCardContent) {
  const scale = useScale();
  const labelOf = useCardLabel();
  return (
    <Column flex={1} testID="temp-id-card-front">
      <Column mb={10}>
        <CardLogo width={120} height={40} />
      </Column>
      <IdCardSeparator />
      <IdCardKeyValueDisplay label="subscriberName" value={subscriberName} />
      <IdCardKeyValueDisplay label="idNumber" value={subscriberId} />
      <IdCardSeparator />
      <CardColumns>
        <CardText>{labelOf('groupNumber')}</CardText>
        <CardText isBold>{groupNumber}</CardText>
        {null}
      </CardColumns>
      <Column height={scale(30)} flexShrink={1} />
      {rxBin ? (
        <CardColumns gap={16}>
          {null}
          <CardText>{labelOf('rxBIN', rxBin)}</CardText>
        </CardColumns>
      ) : null}
      <CardColumns gap={16}>
        <CardText isBold>{productType}</CardText>
        {rxPcn ? <CardText>{labelOf('rxPCN', rxPcn)}</CardText> : null}
      </CardColumns>
      <IdCardSeparator />
    </Column>
  );
}

function Back({ websiteUrl, costShare, contacts = [] }: BackCardInfo) {
  const scale = useScale();
  return (
    <Column gap={scale(12)} testID="temp-id-card-back">
      <CardText isBold>{websiteUrl}</CardText>
      <CardColumns>
        <IdCardCostShare label="deductible" values={costShare?.deductible} />
        <IdCardCostShare label="outOfPocket" values={costShare?.outOfPocket} />
      </CardColumns>
      <CardColumns>
        <IdCardCostShare label="rxDeductible" values={costShare?.rxDeductible} />
        <IdCardCostShare label="rxOutOfPocket" values={costShare?.rxOutOfPocket} />
      </CardColumns>
      <CardColumns>
        <CardLogo width={80} height={25} />
        {contacts.map(({ label, phoneNumber }, index) => (
          <Row key={index} justifyContent="space-between" alignItems="center">
            <CardText size={6}>{label}</CardText>
            <CardText size={7} isBold>
              {formatPhoneNumber(phoneNumber)}
            </CardText>
          </Row>
        ))}
      </CardColumns>
    </Column>
  );
}

interface TempIdCardProps {
  side: CardSide;
  frontCardInfo?: IdCardContent;
  backCardInfo?: BackCardInfo;
  width: number;
}

/** One face of a card for which the server has no images. */
export function TempIdCard({ side, frontCardInfo, backCardInfo, width }: TempIdCardProps) {
  const face =
    side === IdCardSide.Front
      ? frontCardInfo && <Front {...frontCardInfo} />
      : backCardInfo && <Back {...backCardInfo} />;
  if (!face) return null;
  return (
    <Column
      height="100%"
      p={resizeToScale(8, width)}
      bg="$white"
      borderWidth={2}
      borderStyle="dashed"
      borderColor="$black"
      borderRadius={8}
      overflow="hidden"
    >
      <CardWidthContext value={width}>{face}</CardWidthContext>
    </Column>
  );
}
