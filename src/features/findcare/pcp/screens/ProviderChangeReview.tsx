/*
 * Shows the chosen provider, the effective date and the mailing address for a last check, then
 * sends the change. The provider and member id come from the route, while the date comes from the
 * search store. One status value drives the whole view: the review, the same review under a
 * loading overlay, or an error screen with retry and cancel. An accepted request ends on the
 * provider details screen with params that mark the change as done.
 */
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { CALENDAR_PICKER_DATE_FORMAT, formatDateFromFormat } from '@core/utils/dates';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { Subheading } from '@ui/components/Subheading';
import { whenFocused } from '@ui/navigation/whenFocused';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { PCP_ROUTE_NAMES } from '../../routes';
import { MailingAddress } from '../components/MailingAddress';
import { memberName } from '../members';
import { selectNewProviderEffectiveDate, useSearchPrimaryCareProvidersStore } from '../stores/searchStore';
import { usePcpMember } from '../stores/viewStore';
import { useMemberContactPreferences, useUpdatePrimaryCareProviders } from '../useProviderChange';

const Item = ({ heading, children }: PropsWithChildren<{ heading: string }>) => (
  <Column pb={20} borderBottomWidth={1} borderColor="$cardBorderColor">
    <Subheading mb={8}>{heading}</Subheading>
    {children}
  </Column>
);

export function ProviderChangeReview({ navigation, route }: ScreenProps<'ProviderChangeReview'>) {
  const { t } = useTranslation();
  const { location, mid } = route.params;
  // i18next uses this value to pick a variant of a text, looking for the key with the context as
  // suffix before it falls back to the plain key.
  const context = location.providerType;
  const name = memberName(usePcpMember(mid));
  const effectiveDate = useSearchPrimaryCareProvidersStore(selectNewProviderEffectiveDate);
  const { callMemberContactPreferences } = useMemberContactPreferences(mid);
  const { callUpdatePrimaryCareProvider } = useUpdatePrimaryCareProviders(location, mid);
  const [status, setStatus] = useState<'reviewing' | 'sending' | 'failed'>('reviewing');
  // A ref, because a second tap can come before the next render. It stays set after a success.
  const isSubmitted = useRef(false);
  const hasFailed = status === 'failed';

  // The function itself is the effect, so whatever it returns would serve as the cleanup. It runs
  // on mount and again whenever its identity changes.
  useEffect(callMemberContactPreferences, [callMemberContactPreferences]);

  // Serves both the submit button and the retry on the error screen. A retry moves the status from
  // 'failed' to 'sending', so the review comes back under the overlay while the request runs.
  async function handleNewProviderRequest() {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    setStatus('sending');
    const isAccepted = await callUpdatePrimaryCareProvider();
    // A false result opens the guard again so that retry can send. A true result keeps it closed,
    // because the status returns to 'reviewing' and the submit button is on screen again until the
    // navigation happens.
    isSubmitted.current = isAccepted;
    setStatus(isAccepted ? 'reviewing' : 'failed');
    if (isAccepted)
      whenFocused(navigation, () =>
        navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_DETAILS, { isPCPUpdated: true, mid }),
      );
  }

  // Offered in the header only after a failure. It passes no params, so nothing tells the details
  // screen that a provider was updated.
  const cancel = {
    element: <ScreenButtonText title={t('screens.providerChangeReview.errorUpdatingPcp.cancel')} />,
    onPress: () => navigation.navigate(PCP_ROUTE_NAMES.PROVIDER_DETAILS),
  };

  // An absent NPI makes its entry falsy, and the filter drops it along with an empty name or
  // address, so no blank paragraph is drawn. The overlay sits outside the failed/review branch and
  // depends on the status alone.
  return (
    <BaseScreen
      screenBackgroundColor="$cardBackground"
      screenTitle={
        hasFailed
          ? t('screens.providerChangeReview.errorUpdatingPcp.title', { context })
          : t('screens.providerChangeReview.title')
      }
      headerRight={hasFailed ? cancel : undefined}
    >
      {hasFailed ? (
        <ErrorScreen
          heading={t('screens.providerChangeReview.errorUpdatingPcp.errorTitle', { context })}
          text={t('screens.providerChangeReview.errorUpdatingPcp.errorMessage', { context })}
          onRetry={() => void handleNewProviderRequest()}
        />
      ) : (
        <Column p={20} gap={20}>
          <Item heading={t('screens.providerChangeReview.newProviderSelection', { context, name })}>
            {[
              location.providerName,
              location.address,
              location.npi && t('screens.providerChangeReview.npiTitle') + location.npi,
            ]
              .filter(Boolean)
              .map((line) => (
                <Paragraph key={line}>{line}</Paragraph>
              ))}
          </Item>
          <Item heading={t('screens.providerChangeReview.effectiveDate')}>
            <Paragraph>{formatDateFromFormat(effectiveDate, CALENDAR_PICKER_DATE_FORMAT)}</Paragraph>
          </Item>
          <Item heading={t('screens.providerChangeReview.memberIdCard')}>
            <MailingAddress name={name} />
          </Item>
          <Paragraph size="$2">{t('screens.providerChangeReview.addressChange', { context })}</Paragraph>
          <Button
            testID="provider-change-submit-button"
            buttonText={t('screens.providerChangeReview.submitNewProvider', { context })}
            onPress={() => void handleNewProviderRequest()}
          />
        </Column>
      )}
      <LoadingOverlayModal
        isVisible={status === 'sending'}
        title={t('screens.providerChangeReview.loadingUpdateProvider', { context })}
      />
    </BaseScreen>
  );
}
