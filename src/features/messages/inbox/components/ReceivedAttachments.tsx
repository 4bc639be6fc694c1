import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { Row } from '@ui/primitives/Box';

import { MESSAGE_CENTER_ROUTE_NAMES } from '../../routes';
import type { ThreadAttachment } from '../types';
import { useRetrieveMessageAttachmentApi } from '../useRetrieveMessageAttachmentApi';

import { AttachmentButton } from './AttachmentButton';

function DownloadButton({ file, messageSubject }: { file: ThreadAttachment; messageSubject: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { href: messageAttachmentUrl, fileName, docId, msgId } = file;
  const { retrieveMessageAttachment, isRetrieving } = useRetrieveMessageAttachmentApi(messageAttachmentUrl);

  const download = async () => {
    if ((await retrieveMessageAttachment(file)) || !navigation.isFocused()) return;
    const params = { messageSubject, msgId, fileName, docId, messageAttachmentUrl };
    navigation.navigate(MESSAGE_CENTER_ROUTE_NAMES.ATTACHMENT_ERROR, params);
  };

  return (
    <>
      <AttachmentButton attachmentName={fileName} onPress={() => void download()} />
      <LoadingOverlayModal isVisible={isRetrieving} title={t('screens.newMessage.loading')} />
    </>
  );
}

/** The chips of files that are on the server. Pressing one downloads and opens it. */
export const ReceivedAttachments = ({
  files,
  subject,
}: {
  files: readonly ThreadAttachment[];
  subject: string;
}) => (
  <Row flexWrap="wrap" gap={8}>
    {files.map((file) => (
      <DownloadButton
        key={`${file.msgId}/${file.docId}/${file.fileName}`}
        file={file}
        messageSubject={subject}
      />
    ))}
  </Row>
);
