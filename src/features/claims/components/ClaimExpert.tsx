import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { makePhoneCall } from '@core/config/deviceLinks';
import { Button } from '@ui/components/Button';
import { PhoneIcon } from '@ui/icons/PhoneIcon';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

/** Who to contact about a claim. */
export function ClaimExpert({ phone }: { phone?: string }) {
  const { t } = useTranslation();
  return (
    <Column alignItems="center" px={20} py={24} gap={8}>
      <Paragraph textAlign="center">{t('screens.claimDetail.summaryNotBill')}</Paragraph>
      <Paragraph textAlign="center">{t('screens.claimDetail.haveQuestions')}</Paragraph>
      {phone ? (
        <Button
          variant="tertiary"
          icon={<PhoneIcon color="claimsLinkColor" />}
          buttonText={t('screens.claimDetail.callAClaimsExpert')}
          buttonTextProps={{ fontWeight: '700', color: '$claimsLinkColor' }}
          onPress={() => void makePhoneCall(phone, ANALYTICS_CALL_VARIANTS.CUSTOMER_SERVICE)}
        />
      ) : null}
    </Column>
  );
}
