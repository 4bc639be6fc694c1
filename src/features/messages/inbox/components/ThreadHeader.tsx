import { useTranslation } from 'react-i18next';

import { useAppSelector } from '@core/store/hooks';
import { currentUserSelector } from '@core/store/userSelectors';
import { Card } from '@ui/components/Card';
import { CardDetailItem } from '@ui/components/CardDetailItem';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import type { MessageUi, ThreadAttachment } from '../types';

import { ReceivedAttachments } from './ReceivedAttachments';

/** A thread's subject, its reference numbers and all of its files. */
export function ThreadHeader({ message, files }: { message: MessageUi; files: readonly ThreadAttachment[] }) {
  const { t } = useTranslation();
  const { memberName } = useAppSelector(currentUserSelector);
  return (
    <Card containerStackProps={{ my: 16, paddingHorizontal: 16, paddingVertical: 16, gap: 12 }}>
      <Heading level={1} size="$3">
        {message.subject || t('screens.messageDetail.title')}
      </Heading>
      <Separator />
      <Column mb={-4}>
        <CardDetailItem label={t('screens.messageDetail.memberName')} value={memberName.trim()} />
        <CardDetailItem label={t('screens.messageDetail.groupNumber')} value={message.groupNbr} />
        <CardDetailItem label={t('screens.messageDetail.subscriberId')} value={message.subscriberNbr} />
        <CardDetailItem label={t('screens.messageDetail.referenceNumber')} value={message.caseNbr} />
      </Column>
      {files.length > 0 ? (
        <>
          <Separator />
          <Paragraph size="$3">{t('screens.messageCenter.filesInThisConversation')}</Paragraph>
          <ReceivedAttachments files={files} subject={message.subject} />
        </>
      ) : null}
    </Card>
  );
}
