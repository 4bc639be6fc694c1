import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { isWebUrl } from '@core/config/webUrls';
import { openWebPage } from '@core/utils/deviceLinks';
import { formatPhoneNumber } from '@core/utils/phone';
import { PhoneLine } from '@ui/components/PhoneLine';
import { Html } from '@ui/html/Html';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

import type { EapResponse } from '../types';

import { ExternalButton } from './ExternalButton';

/** The program's document. A block whose data is missing is left out. */
export function EapContent({ title, content, resources = [] }: EapResponse) {
  const { t } = useTranslation();
  const webResource = resources.at(0);
  const web = webResource?._links?.web;
  const phone = resources.at(1)?._links?.phone;
  return (
    <>
      <Column bg="$cardBackground" px={20} py={24} gap={16}>
        {title ? <Heading>{title}</Heading> : null}
        <Column width={100} height={3} bg="$teal2" />
        {content ? <Html source={content} gap={12} /> : null}
      </Column>
      <Column flexGrow={1} p={20}>
        {webResource?.title ? <Paragraph fontWeight="700">{webResource.title}</Paragraph> : null}
      </Column>
      <Column gap={12} px={20} pb={24}>
        {phone?.href ? (
          <Column alignItems="center">
            <Paragraph textAlign="center">{phone.title}</Paragraph>
            <PhoneLine
              testID="eap-phone-number"
              number={phone.href}
              callVariant={ANALYTICS_CALL_VARIANTS.PARTNER}
            >
              {formatPhoneNumber(phone.href)}
            </PhoneLine>
          </Column>
        ) : null}
        {isWebUrl(web?.href) && (
          <ExternalButton
            buttonText={web.title || t('screens.eap.cta')}
            testID="eap-cta"
            onPress={() => void openWebPage(web.href)}
          />
        )}
      </Column>
    </>
  );
}
