import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { trackDialogClickEvent, trackDialogImpressionEvent } from '@core/analytics/analytics';
import type { ScreenProps } from '@core/navigation/routes';
import { createSignInGuard } from '@core/session/generations';
import { useCoverages } from '@features/plan/coverage/public';
import { BaseScreen } from '@ui/components/BaseScreen';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import { whenFocused } from '@ui/navigation/whenFocused';
import { Column } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import { uploadTimeout } from '../attachments';
import { DiscardDraftDialog } from '../components/DiscardDraftDialog';
import { DraftAttachments } from '../components/DraftAttachments';
import { DraftFields } from '../components/DraftFields';
import { canSend, hasChanges, toFormData, type Draft } from '../draft';
import { showErrorAlert } from '../showErrorAlert';
import { useAttachments } from '../useAttachments';
import { useNewMessageCategories, useSendMessageApi } from '../useMessages';
import { returnToList } from '../useNotice';

/** A new message, or a reply to the thread in the route's params. */
export function NewMessage({ navigation, route }: ScreenProps<'NewMessage'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [draft, setDraft] = useState<Draft>({
    msgId: route.params?.originalMessageId ?? '',
    msgSubject: route.params?.originalMessageFrom ?? '',
    msgSubjectLine: route.params?.originalMessageSubject ?? '',
    msgBody: '',
  });
  const attachments = useAttachments();
  const categories = useNewMessageCategories();
  const coverages = useCoverages();
  const { sendMessage, isLoading: isSending } = useSendMessageApi();
  const isSubmitted = useRef(false);
  const isReady = !!categories.data && !!coverages.data;
  const isSendable = isReady && canSend(draft);

  const send = async () => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    const stillSignedIn = createSignInGuard();
    const { error } = await sendMessage({
      formData: toFormData(draft, attachments.files),
      timeout: uploadTimeout(attachments.files),
    });
    if (!stillSignedIn()) return;
    if (!error)
      return whenFocused(navigation, () => returnToList(navigation, t('screens.newMessage.messageSent')));

    isSubmitted.current = false;
    const [text, ok] = [t('screens.newMessage.errorSending.description'), t('components.alert.ok')];
    trackDialogImpressionEvent(text, 'error');
    showErrorAlert(text, {
      text: ok,
      onPress: () => trackDialogClickEvent(text, 'error', { callToActionText: ok }),
    });
  };

  const placeholder =
    categories.isLoading || coverages.isLoading ? (
      <LoadingScreen text={t('screens.newMessage.loading')} testID="new-message-loading" />
    ) : (
      <ErrorScreen
        testID="new-message-error"
        heading={t('screens.newMessage.error.title')}
        text={t('screens.newMessage.error.description')}
        onRetry={() => [categories, coverages].forEach(({ isError, refetch }) => isError && refetch?.())}
      />
    );

  return (
    <BaseScreen
      isModal
      hideBottomTabBar
      screenTitle={draft.msgId ? t('screens.newMessage.replyTitle') : t('screens.newMessage.title')}
      headerLeft={{
        element: <ScreenButtonText title={t('common.button.cancel')} />,
        testID: 'navigation-button-cancel',
        onPress: () => navigation.goBack(),
      }}
      headerRight={{
        element: <ScreenButtonText title={t('common.button.send')} disabled={!isSendable} />,
        testID: 'navigation-button-send',
        disabled: !isSendable,
        onPress: () => void send(),
      }}
      stickyFooter={
        <Paragraph size="$3" color="$textGrayColor" textAlign="center" px={20} pt={12} pb={12 + bottom}>
          {t('screens.newMessage.footnote')}
        </Paragraph>
      }
    >
      {isReady ? (
        <Column p={20} gap={16}>
          <DraftFields
            draft={draft}
            onChange={(changes) => setDraft((latest) => ({ ...latest, ...changes }))}
            categories={categories.data?.categories}
            coverages={coverages.data?.coverages}
          />
          <DraftAttachments attachments={attachments} />
        </Column>
      ) : (
        placeholder
      )}
      <LoadingOverlayModal
        testID="new-message-sending"
        isVisible={isSending}
        title={t('screens.newMessage.sendingMessage')}
      />
      <DiscardDraftDialog
        hasChanges={hasChanges(draft) || attachments.files.length > 0}
        onDiscard={() => returnToList(navigation, t('screens.messageCenter.messageActions.messageDeleted'))}
      />
    </BaseScreen>
  );
}
