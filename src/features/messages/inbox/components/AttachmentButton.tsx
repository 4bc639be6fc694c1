import { useTranslation } from 'react-i18next';

import { IconButton } from '@ui/components/IconButton';
import { CloseIcon } from '@ui/icons/CloseIcon';
import { PaperClipIcon } from '@ui/icons/PaperClipIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Pressable } from '@ui/primitives/Pressable';
import { useTextScale } from '@ui/theme/textScale';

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
