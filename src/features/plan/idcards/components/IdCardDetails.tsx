import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { Button } from '@ui/components/Button';
import { Column } from '@ui/primitives/Box';
import { Heading } from '@ui/primitives/Paragraph';

import { ID_CARD_ROUTE_NAMES } from '../routes';
import { IdCardSide, type IdCardMember, type UIIdCard } from '../types';

import { InfoCellList } from './InfoCellList';

interface IdCardDetailsProps {
  card: UIIdCard;
  /** Whose card it is. Without a member nothing can be ordered. */
  member?: IdCardMember;
}

/** The rows of the face in view, and the button to order the card. */
export function IdCardDetails({ card, member }: IdCardDetailsProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const orderLink = card.links?.['idcard-order'];
  const orderAddressLink = card.links?.['order-address'];

  const details = card.details.map((detail) => ({
    ...detail,
    label: detail.translated ? t(`global.${detail.label}`) : detail.label,
    onInfoIconPress: () =>
      navigation.navigate(ID_CARD_ROUTE_NAMES.ID_CARD_TERMS, {
        termKey: detail.label,
        termValue: detail.value,
      }),
  }));

  const order = () => {
    if (!orderLink || !orderAddressLink || !member) return;
    navigation.navigate(ID_CARD_ROUTE_NAMES.ORDER_ID_CARDS, {
      orderInfoLink: card.links?.['idcard-order-info'],
      orderAddressLink,
      orderLink,
      selectedMember: member,
      selectedIdCardType: card.type,
    });
  };

  return (
    <Column flexGrow={1} px={20} pt={16} pb={24} bg="$cardBackground">
      <Heading aria-live="polite">
        {card.side === IdCardSide.Front
          ? t('screens.idCards.idCardFrontLabel')
          : t('screens.idCards.idCardBackLabel')}
      </Heading>
      <InfoCellList details={details} />
      {card.canOrder && (
        <Button
          variant="secondary"
          mt={12}
          buttonText={t('screens.idCards.requestNewMemberIdCard')}
          testID="request-id-card-btn"
          disabled={!member}
          onPress={order}
        />
      )}
    </Column>
  );
}
