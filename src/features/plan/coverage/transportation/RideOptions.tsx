import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { ANALYTICS_CALL_VARIANTS } from '@core/analytics/analyticsTables';
import { openExternalApp } from '@core/utils/deviceLinks';
import { Link } from '@ui/components/Link';
import { tile } from '@ui/pictures/tile';
import { Column, Row } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';
import { Circle, G, Path } from '@ui/primitives/svg';

import { PhoneRow } from './PhoneRow';
import type { TransportationPlanType } from './planType';
import { usePlanText } from './usePlanText';

/** Placeholders until the partner supplies the store pages of its rider app. */
const riderAppUrl = () =>
  Platform.select({
    android: 'https://play.store.example/apps/modivcare-rider',
    ios: 'https://apps.store.example/app/modivcare-rider',
    default: 'https://www.modivcare.example/rider-app',
  });

const RiderAppPicture = tile(({ blue, paper }) => (
  <G>
    <Path d="M10 32v-6l4-9h17l5 7l4 2v6z" fill={blue} />
    <Path d="M16 20h14l3 4.5H14z" fill={paper} />
    <Circle cx={17} cy={32} r={3.5} fill={paper} />
    <Circle cx={33} cy={32} r={3.5} fill={paper} />
  </G>
));

const GroupHeading = ({ children }: { children: string }) => (
  <Heading
    level={3}
    fontSize={14}
    lineHeight={20}
    mt={8}
    color="$transportationHeading"
    textTransform="uppercase"
  >
    {children}
  </Heading>
);

const OptionalParagraph = ({ children }: { children: string }) =>
  children ? <Paragraph>{children}</Paragraph> : null;

/** The part of the card that is always shown. */
export function SchedulingOptions({ planType }: { planType: TransportationPlanType }) {
  const { t } = useTranslation();
  const text = usePlanText(planType);
  return (
    <Column px={16} pb={16} gap={8}>
      <Heading>{t('screens.transportationCoverage.scheduleARide')}</Heading>
      {text('scheduleRideBody') ? (
        <>
          <Separator />
          <Paragraph>{text('scheduleRideBody')}</Paragraph>
          <Separator />
        </>
      ) : null}
      <GroupHeading>{t('screens.transportationCoverage.schedulingOptions')}</GroupHeading>
      {text('callNEMTTitle') ? (
        <>
          <Paragraph fontWeight="700">{text('callNEMTTitle')}</Paragraph>
          <Paragraph>{text('callNEMTBody')}</Paragraph>
          <PhoneRow number={text('callNEMTPhoneNumber')} ttyNumber={text('callNEMTPhoneNumberTTYTDD')} />
        </>
      ) : null}
      <Paragraph fontWeight="700">{t('screens.transportationCoverage.downloadModivCareApp')}</Paragraph>
      <Row alignItems="center" gap={8}>
        <RiderAppPicture />
        <Column flex={1}>
          <Paragraph fontWeight="700">{t('screens.transportationCoverage.modivCare')}</Paragraph>
          <Link externalLink size="$4" fontWeight="700" onPress={() => void openExternalApp(riderAppUrl())}>
            {t('screens.transportationCoverage.takeMeToApp')}
          </Link>
        </Column>
      </Row>
      <Paragraph>{t('screens.transportationCoverage.useTheApp')}</Paragraph>
    </Column>
  );
}

/** The part of the card behind "Show More Details". */
export function RideAssistance({ planType }: { planType: TransportationPlanType }) {
  const { t } = useTranslation();
  const text = usePlanText(planType);
  return (
    <Column px={16} pb={24} gap={8}>
      <Paragraph fontWeight="700">{t('screens.transportationCoverage.callModivCare')}</Paragraph>
      <Paragraph>{text('callModivSchedule')}</Paragraph>
      <OptionalParagraph>{text('callModivPhoneBody')}</OptionalParagraph>
      <PhoneRow number={text('callModivePhoneNumber')} ttyNumber={text('callModivePhoneNumberTTYTDD')} />

      <GroupHeading>{t('screens.transportationCoverage.needAssistance')}</GroupHeading>
      <Paragraph>{text('rideAssistBody')}</Paragraph>
      <PhoneRow number={text('rideAssistPhone')} ttyNumber={text('rideAssistPhoneTTYTDD')} />
      {text('memberAssistBody') ? (
        <>
          <Paragraph>{text('memberAssistBody')}</Paragraph>
          <PhoneRow
            number={text('memberAssistPhone')}
            ttyNumber={text('memberAssistPhoneTTYTDD')}
            isTtyDisplayOnly
            callVariant={ANALYTICS_CALL_VARIANTS.CUSTOMER_SERVICE}
          />
        </>
      ) : null}

      <GroupHeading>{t('global.moreInformation')}</GroupHeading>
      {text('moreInfoLinkUrl') ? (
        <Paragraph>
          {text('moreInfoLinkBeginning')}
          <Link
            inline
            fontSize="$4"
            fontWeight="700"
            onPress={() => void openExternalApp(text('moreInfoLinkUrl'))}
          >
            {text('moreInfoLinkTitle')}
          </Link>{' '}
          {text('moreInfoLinkEnd')}
        </Paragraph>
      ) : null}
      <OptionalParagraph>{text('moreInfoBody')}</OptionalParagraph>
    </Column>
  );
}
