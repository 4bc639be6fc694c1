import { useTranslation } from 'react-i18next';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { isWebUrl } from '@core/config/webUrls';
import { makePhoneCall, openWebPage } from '@core/utils/deviceLinks';
import { formatPhoneNumber } from '@core/utils/phone';
import { Html } from '@ui/html/Html';
import { PhoneIcon } from '@ui/icons/PhoneIcon';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';

import type { EapLink, EapResponse } from '../types';

import { ExternalButton } from './ExternalButton';

const PhoneLine = ({ href, title }: EapLink) => (
  <Column alignItems="center">
    <Paragraph textAlign="center">{title}</Paragraph>
    <Pressable
      role="link"
      testID="eap-phone-number"
      flexDirection="row"
      alignItems="center"
      gap={8}
      minHeight={44}
      onPress={() => void makePhoneCall(href, ANALYTICS_CALL_VARIANTS.PARTNER)}
    >
      <PhoneIcon />
      <Paragraph fontWeight="700" color="$buttonColor">
        {formatPhoneNumber(href)}
      </Paragraph>
    </Pressable>
  </Column>
);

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
        {phone?.href ? <PhoneLine {...phone} /> : null}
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
