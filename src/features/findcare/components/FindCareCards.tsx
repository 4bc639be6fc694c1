import { useTranslation } from 'react-i18next';
import { Platform } from 'react-native';

import { buildSsoHeader } from '@core/api/sso';
import { getStateName } from '@core/config/region';
import { useAppNavigation } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { quillonSsoTokenSelector } from '@core/store/userSelectors';
import { openExternalApp, openWebPage, type DeviceLinkResult } from '@core/utils/deviceLinks';
import { formatPhoneNumber } from '@core/utils/phone';
import { configuration } from '@platform/configuration';
import { showToast } from '@ui/components/showToast';
import { PhoneSolidIcon } from '@ui/icons/PhoneSolidIcon';
import { Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { FIND_CARE_ROUTE_NAMES } from '../routes';
import type { FindCareLink, FindCareResponse } from '../types';

import { FindCareCard } from './FindCareCard';

type Partner = 'MDLive' | 'drOnDemand' | 'virtualCare' | 'virtualPrimaryCare';

interface FindCareCardsProps {
  services: FindCareResponse;
  onTeladocAppPress: () => Promise<DeviceLinkResult>;
}

/** One card for each service that the member may use. */
export function FindCareCards({ services, onTeladocAppPress }: FindCareCardsProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const token = useAppSelector(quillonSsoTokenSelector);
  const { ipfSite, nurseline, _links: links = {} } = services;
  const { zelisSsoUrl, locarraSsoUrl, locarraPdf, mdLiveSsoUrl, virtualCareUrl, dentalUrl } = links;
  const state = configuration.CORP_STATE;

  const leaveWith = (open: () => Promise<DeviceLinkResult>) => async () => {
    const { error } = await open();
    if (error) showToast({ type: 'error', text2: t('screens.findCare.couldNotOpen'), autoHide: true });
  };
  const openPage = ({ href }: FindCareLink) => leaveWith(() => openWebPage(href));
  const signOn =
    ({ href, name = '' }: FindCareLink, screenTitle: string) =>
    () =>
      navigation.navigate(FIND_CARE_ROUTE_NAMES.SSO_WEB_VIEW, {
        url: href,
        postObject: name,
        headers: buildSsoHeader(token),
        authCookie: token,
        screenTitle,
      });

  const textsOf = (card: 'locarra' | 'dentalCare' | Partner) => ({
    heading: t(`screens.findCare.cards.${card}.heading`),
    text: t(`screens.findCare.cards.${card}.text`),
    linkText: t(`screens.findCare.cards.${card}.linkText`),
  });
  const partner = (card: Partner) => ({
    ...textsOf(card),
    disclaimer: t(`screens.findCare.cards.${card}.disclaimer`, { fullState: getStateName(state), state }),
    externalLink: true,
  });

  return (
    <>
      {zelisSsoUrl && (
        <FindCareCard
          testID="find-care-locarra"
          {...textsOf('locarra')}
          onPress={
            ipfSite === 'INTERNAL' && locarraSsoUrl
              ? openPage(locarraSsoUrl)
              : signOn(zelisSsoUrl, t('screens.findCare.locarra'))
          }
        />
      )}
      {locarraPdf && (
        <FindCareCard
          testID="medicare-select-hospital"
          heading={t('screens.findCare.cards.medicareSelectHospital.heading')}
          linkText={t('screens.findCare.cards.medicareSelectHospital.linkText')}
          externalLink
          onPress={openPage(locarraPdf)}
        />
      )}
      {nurseline && (
        <FindCareCard
          testID="find-care-nurseline"
          heading={t('screens.findCare.cards.nurseline.heading')}
          text={t('screens.findCare.cards.nurseline.text')}
          linkText={
            <>
              <Paragraph>{t('screens.findCare.cards.nurseline.note')}</Paragraph>
              <Row alignItems="center" gap={8} py={4}>
                <PhoneSolidIcon />
                <Paragraph fontWeight="700" color="$buttonColor">
                  {formatPhoneNumber(nurseline.phoneNumber)}
                </Paragraph>
              </Row>
            </>
          }
          onPress={leaveWith(() =>
            openExternalApp(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${nurseline.phoneNumber}`),
          )}
        />
      )}
      {mdLiveSsoUrl && (
        <FindCareCard
          testID="find-care-mdlive"
          {...partner('MDLive')}
          onPress={signOn(mdLiveSsoUrl, t('screens.findCare.cards.MDLive.heading'))}
        />
      )}
      {links['dr-on-demand'] && (
        <FindCareCard
          testID="find-care-dr-on-demand"
          {...partner('drOnDemand')}
          onPress={openPage(links['dr-on-demand'])}
        />
      )}
      {virtualCareUrl && (
        <FindCareCard
          testID="find-care-virtual-care"
          {...partner('virtualCare')}
          onPress={openPage(virtualCareUrl)}
        />
      )}
      {dentalUrl && (
        <FindCareCard
          testID="find-care-dental"
          {...textsOf('dentalCare')}
          externalLink
          onPress={openPage(dentalUrl)}
        />
      )}
      {links.teladocUrl && (
        <FindCareCard
          testID="find-care-virtual-primary-care"
          {...partner('virtualPrimaryCare')}
          onPress={leaveWith(onTeladocAppPress)}
        />
      )}
    </>
  );
}
