import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@core/navigation/routes';
import { IconButton } from '@ui/components/IconButton';
import { LoadingOverlayModal } from '@ui/components/LoadingOverlayModal';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { PaperClipIcon } from '@ui/icons/PaperClipIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useTextScale } from '@ui/theme/textScale';

import { MESSAGE_CENTER_ROUTE_NAMES } from '../../routes';
import type { ThreadAttachment } from '../types';
import { useRetrieveMessageAttachmentApi } from '../useRetrieveMessageAttachmentApi';

interface AttachmentButtonProps {
  attachmentName: string;
  onPress: () => void;
  /** Adds a remove button. */
  onClosePress?: () => void;
}

/** A file's chip. Two fit in a wrapping row. */
export function AttachmentButton({ attachmentName, onPress, onClosePress }: AttachmentButtonProps) {
  const { t } = useTranslation();
  return (
    <Row
      flexGrow={1}
      flexBasis={(onClosePress ? 200 : 150) * useTextScale()}
      maxWidth="100%"
      borderWidth={1}
      borderRadius={8}
      borderColor="$attachmentButtonBorder"
      bg="$attachmentButtonBackground"
    >
      <Pressable
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap={6}
        px={10}
        py={4}
        minHeight={44}
        onPress={onPress}
      >
        <Column>
          <PaperClipIcon size={16} color="$attachmentButtonText" />
        </Column>
        <Paragraph flex={1} minWidth={0} size="$3" color="$attachmentButtonText">
          {attachmentName}
        </Paragraph>
      </Pressable>
      {onClosePress ? (
        <IconButton
          variant="tertiary"
          width={44}
          height={44}
          aria-label={t('controls.remove', { name: attachmentName })}
          icon={<CloseIcon size={18} color="$attachmentButtonText" />}
          onPress={onClosePress}
        />
      ) : null}
    </Row>
  );
}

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
