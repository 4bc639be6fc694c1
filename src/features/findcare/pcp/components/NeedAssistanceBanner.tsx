import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { IconSquare } from '@ui/components/AlertRow';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { InfoIcon } from '@ui/icons/InfoIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

export function NeedAssistanceBanner({ phoneNumber }: { phoneNumber?: string }) {
  const { t } = useTranslation();
  return (
    <Row
      gap={8}
      m={20}
      mb={0}
      p={12}
      borderRadius={8}
      borderWidth={1}
      bg="$serviceCostBackground"
      borderColor="$needAssistanceBannerBorderColor"
    >
      <IconSquare color="$buttonColor" size={24}>
        <InfoIcon width={20} height={20} color="$actionColorText" />
      </IconSquare>
      <Column flex={1} gap={4}>
        <Paragraph fontWeight="700">{t('components.needAssistanceBanner.heading')}</Paragraph>
        <Paragraph>
          {t('components.needAssistanceBanner.text')}
          {phoneNumber ? '' : t('components.needAssistanceBanner.text_noPhoneNumber')}
        </Paragraph>
        {phoneNumber ? (
          <PhoneNumber
            phoneNumber={phoneNumber}
            displayLeadingIcon
            analyticsPhoneCallVar={ANALYTICS_CALL_VARIANTS.CUSTOMER_SERVICE}
          />
        ) : null}
      </Column>
    </Row>
  );
}
