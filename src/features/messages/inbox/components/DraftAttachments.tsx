import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ANALYTICS_MESSAGE_ACTIONS, trackMessageCenterAction } from '@core/analytics/analytics';
import { viewFile } from '@platform/fileViewer';
import { AlertBanner } from '@ui/components/AlertBanner';
import { Button } from '@ui/components/Button';
import { Dialog } from '@ui/components/Dialog';
import { PaperClipIcon } from '@ui/icons/PaperClipIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';

import type { Attachments } from '../useAttachments';

import { AttachmentButton } from './AttachmentButton';

export function DraftAttachments({ attachments }: { attachments: Attachments }) {
  const { t } = useTranslation();
  const { files, error, setIsMenuOpen } = attachments;
  const [hasViewFailed, setHasViewFailed] = useState(false);

  const openMenu = () => {
    trackMessageCenterAction(ANALYTICS_MESSAGE_ACTIONS.ATTACH);
    setIsMenuOpen(true);
  };

  return (
    <Column gap={8} mt={-8}>
      <Button
        variant="tertiary"
        alignSelf="flex-start"
        ml={-8}
        icon={<PaperClipIcon size={18} />}
        buttonText={t('screens.newMessage.addAttachment')}
        buttonTextProps={{ textDecorationLine: 'underline' }}
        onPress={openMenu}
      />
      {files.length > 0 ? (
        <Row flexWrap="wrap" gap={8}>
          {files.map(({ name, uri, type }) => (
            <AttachmentButton
              key={name}
              attachmentName={name}
              onPress={() => void viewFile(uri, name, type).catch(() => setHasViewFailed(true))}
              onClosePress={() => attachments.remove(name)}
            />
          ))}
        </Row>
      ) : null}
      {hasViewFailed ? (
        <AlertBanner
          message={t('screens.newMessage.failedAttachmentView')}
          showCloseButton
          onClose={() => setHasViewFailed(false)}
        />
      ) : null}
      <Paragraph size="$2">{t('screens.newMessage.attachmentDisclaimer')}</Paragraph>
      <Dialog
        testID="new-message-attachment-dialog"
        isVisible={attachments.isMenuOpen}
        title={t('screens.newMessage.addAttachmentMenu')}
        buttons={[
          { label: t('screens.newMessage.addFile'), onPress: attachments.addFile },
          { label: t('screens.newMessage.addPhoto'), onPress: attachments.addPhoto },
          { label: t('screens.newMessage.takePhoto'), onPress: attachments.addCameraPhoto },
          { label: t('screens.newMessage.cancel'), redTextLabel: true, onPress: () => setIsMenuOpen(false) },
        ]}
      />
      <Dialog
        testID="new-message-error-attachment-dialog"
        isVisible={error?.isVisible}
        title={error?.title}
        description={error?.message}
        buttons={[{ label: t('screens.newMessage.ok'), onPress: attachments.acknowledgeError }]}
      />
    </Column>
  );
}
