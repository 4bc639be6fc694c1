import { useTranslation } from 'react-i18next';

import type { ScreenProps } from '@core/navigation/routes';
import { BaseScreen } from '@ui/components/BaseScreen';
import { Button } from '@ui/components/Button';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';

import { useRetrieveMessageAttachmentApi } from '../useRetrieveMessageAttachmentApi';

export function MessageAttachmentError({ route }: ScreenProps<'AttachmentError'>) {
  const { t } = useTranslation();
  const { messageSubject, messageAttachmentUrl, ...attachment } = route.params;
  const { retrieveMessageAttachment, isRetrieving } = useRetrieveMessageAttachmentApi(messageAttachmentUrl);
  const retry = () => void retrieveMessageAttachment(attachment);
  return (
    <BaseScreen screenTitle={messageSubject} onRefresh={retry}>
      <ErrorScreen
        heading={t('screens.messageCenter.labelMessageCenterAttachmentError')}
        belowMessageContent={
          <Button
            mt="$4"
            alignSelf="stretch"
            buttonText={t('screens.messageCenter.tryAgain')}
            disabled={isRetrieving}
            onPress={retry}
          />
        }
      />
      <LoadingOverlayModal isVisible={isRetrieving} title={t('screens.newMessage.loading')} />
    </BaseScreen>
  );
}
