import { Trans, useTranslation } from 'react-i18next';

import { useUserResourceLink } from '@core/api/resourceHooks';
import { postThrough } from '@core/api/saveResult';
import type { ScreenProps } from '@core/navigation/routes';
import { useAppSelector } from '@core/store/hooks';
import { RESOURCE_NAME } from '@core/store/resourceNames';
import { userNameSelector } from '@core/store/userSelectors';
import { wrappableEmail } from '@core/utils/text';
import { showAlert } from '@platform/alerts';
import { openInbox } from '@platform/mailInbox';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph, Span } from '@ui/primitives/Paragraph';

import { VerifyEmailPicture } from '../contact/VerifyEmailPicture';
import { useResendEmailStore } from '../contact/stores';

export function ContactInformationVerifyEmail({ route }: ScreenProps<'ContactInformationVerifyEmail'>) {
  const { t } = useTranslation();
  const url = useUserResourceLink(RESOURCE_NAME.RESEND_EMAIL) ?? undefined;
  const username = useAppSelector(userNameSelector);
  const isSending = useResendEmailStore(({ loading }) => loading);

  const tell = (title: string) =>
    showAlert({ title, buttons: [{ text: t('screens.contactInformationVerifyEmail.ok') }] });

  const resend = async () => {
    if (useResendEmailStore.getState().loading) return;
    const { status } = await postThrough(useResendEmailStore.getState(), { url, headers: { username } });
    if (status === 'saved') tell(t('screens.contactInformationVerifyEmail.emailResent'));
    if (status === 'failed') tell(t('screens.contactInformationVerifyEmail.emailResentErrorMessage'));
  };

  const checkEmail = () =>
    void openInbox?.().catch(() => tell(t('screens.contactInformationVerifyEmail.noMailApp')));

  return (
    <BaseScreen screenTitle={t('screens.contactInformationVerifyEmail.title')} disableRefresh>
      <Column gap={16} px={20} py={24}>
        <Heading fontSize={20} lineHeight={28} textAlign="center">
          {t('screens.contactInformationVerifyEmail.heading')}
        </Heading>
        <Paragraph textAlign="center">
          <Trans
            i18nKey="screens.contactInformationVerifyEmail.subheading"
            values={{ email: wrappableEmail(route.params.email) }}
            components={{ strong: <Span fontWeight="700" /> }}
          />
        </Paragraph>
        <Column alignItems="center">
          <VerifyEmailPicture />
        </Column>
        {openInbox && (
          <Button buttonText={t('screens.contactInformationVerifyEmail.buttonText')} onPress={checkEmail} />
        )}
        <Button
          variant="tertiary"
          buttonText={t('screens.contactInformationVerifyEmail.resendLinkText')}
          onPress={() => void resend()}
        />
      </Column>
      <LoadingOverlayModal
        isVisible={isSending}
        title={t('screens.contactInformationVerifyEmail.sendingEmail')}
      />
    </BaseScreen>
  );
}
