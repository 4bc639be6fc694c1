import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { trackErrorEvent } from '@core/analytics/analytics';
import { AppMonitoringUtils } from '@core/analytics/monitoring';
import { getAttachmentUrlEndpoint } from '@core/api/documents';
import { viewFile } from '@platform/fileViewer';

import { extensionOf, mimeTypeOf } from './attachments';
import { showErrorAlert } from './showErrorAlert';
import type { ThreadAttachment } from './types';

/** Downloads a received attachment from its message's link and opens it. */
export function useRetrieveMessageAttachmentApi(link = '') {
  const { t } = useTranslation();
  const [isRetrieving, setIsRetrieving] = useState(false);
  const isBusy = useRef(false);

  const open = (path: string, fileName: string) =>
    viewFile(path, fileName, mimeTypeOf(fileName)).catch(() =>
      showErrorAlert(t('screens.newMessage.failedAttachmentView'), { text: t('components.alert.ok') }),
    );

  /** Resolves to false if the file can't be downloaded. */
  const retrieveMessageAttachment = async ({
    fileName,
    docId,
    msgId,
  }: Pick<ThreadAttachment, 'fileName' | 'docId' | 'msgId'>) => {
    if (!link) {
      AppMonitoringUtils.logError('File URL is required for retrieving file', 0);
      return false;
    }
    if (isBusy.current) return true;
    isBusy.current = true;
    setIsRetrieving(true);
    try {
      const body = { fileName, docId, msgId };
      const path = await getAttachmentUrlEndpoint(
        link,
        fileName,
        `${docId}${msgId}`,
        'POST',
        extensionOf(fileName),
        body,
        false,
      );
      void open(path, fileName);
      return true;
    } catch (failure) {
      trackErrorEvent(failure);
      return false;
    } finally {
      isBusy.current = false;
      setIsRetrieving(false);
    }
  };

  return { retrieveMessageAttachment, isRetrieving };
}
