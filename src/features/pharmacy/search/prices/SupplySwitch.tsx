import { useTranslation } from 'react-i18next';

import { showAlert } from '@platform/alerts';
import { Switch } from '@ui/components/Switch';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { InfoButton } from '../components/InfoButton';

interface SupplySwitchProps {
  is90DayPrice: boolean;
  onChange: (is90DayPrice: boolean) => void;
}

export function SupplySwitch({ is90DayPrice, onChange }: SupplySwitchProps) {
  const { t } = useTranslation();
  const title = t('components.comparePriceListContent.supply.days90');
  const explain = () =>
    showAlert({
      title: t('components.comparePriceListContent.supplyDialog.title'),
      message: t('components.comparePriceListContent.supplyDialog.description'),
    });

  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      pb={12}
      mb={12}
      borderBottomWidth={1}
      borderColor="$cardBorderColor"
    >
      <Row alignItems="center" flexShrink={1}>
        <Paragraph fontWeight="700" flexShrink={1}>
          {title}
        </Paragraph>
        <InfoButton label={t('controls.about', { name: title })} onPress={explain} />
      </Row>
      <Switch aria-label={title} checked={is90DayPrice} onCheckedChange={onChange} />
    </Row>
  );
}
