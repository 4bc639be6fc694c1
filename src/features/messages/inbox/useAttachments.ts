import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import {
  trackDialogClickEvent,
  trackDialogImpressionEvent,
  trackErrorEvent,
} from '@core/analytics/analytics';
import { useWithCameraAccess } from '@core/permissions/useWithCameraAccess';
import { formattedAttachmentNameDateTime } from '@core/utils/dates';
import { pickDocument, pickPhoto, takePhoto, type FilePicker, type PickedFile } from '@platform/filePicker';

import { attachmentProblem, extensionOf, type AttachmentProblem } from './attachments';

interface AttachmentError {
  title: string;
  message?: string;
}

/** iOS can't present a picker or a dialog while another is closing. */
const closingTime = 500;

/** Cameras reuse file names, which would count as duplicates. */
const takeNamedPhoto: FilePicker = async () => {
  const photo = await takePhoto();
  const timestamp = formattedAttachmentNameDateTime(new Date().toISOString());
  return photo && { ...photo, name: `${timestamp}.${extensionOf(photo.name)}` };
};

/** Runs an action after `closingTime`, unless the screen has been left by then. */
function useAfterClosing() {
  const isMounted = useRef(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      clearTimeout(timer.current);
    };
  }, []);
  return (action: () => unknown) => {
    clearTimeout(timer.current);
    if (isMounted.current) timer.current = setTimeout(action, closingTime);
  };
}

/** The files of a draft, and the menu and error dialog through which they are added. */
export function useAttachments() {
  const { t } = useTranslation();
  const withCameraAccess = useWithCameraAccess();
  const afterClosing = useAfterClosing();
  const [files, setFiles] = useState<PickedFile[]>([]);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Kept while the dialog fades out.
  const [error, setError] = useState<AttachmentError & { isVisible: boolean }>();

  // A picker can stay open for minutes.
  const latestFiles = useRef(files);
  useEffect(() => {
    latestFiles.current = files;
  });

  const showError = (content: AttachmentError) =>
    afterClosing(() => {
      setError({ ...content, isVisible: true });
      trackDialogImpressionEvent(content.title, 'error');
    });

  const errorsFor = (fileName: string): Record<AttachmentProblem, AttachmentError> => ({
    invalidType: {
      title: t('screens.newMessage.invalidFileError.title'),
      message: t('screens.newMessage.invalidFileError.message'),
    },
    tooLarge: {
      title: t('screens.newMessage.maxSizeFileError.title'),
      message: t('screens.newMessage.maxSizeFileError.message'),
    },
    duplicate: { title: t('screens.newMessage.duplicateFileError.title', { fileName }) },
    tooMany: {
      title: t('screens.newMessage.maxAttachmentsError.title'),
      message: t('screens.newMessage.maxAttachmentsError.message'),
    },
  });

  const handleAddAttachment = (file?: PickedFile) => {
    if (!file?.name) return;
    const problem = attachmentProblem(file, latestFiles.current);
    if (problem) showError(errorsFor(file.name)[problem]);
    else setFiles([...latestFiles.current, file]);
  };

  const addFrom = (pick: FilePicker) => () =>
    pick().then(handleAddAttachment, (failure: unknown) => {
      trackErrorEvent(failure);
      showError({ title: t('screens.newMessage.defaultAttachmentError') });
    });

  const choose = (open: () => unknown) => {
    setIsMenuOpen(false);
    afterClosing(open);
  };

  return {
    files,
    remove: (name: string) => setFiles(files.filter((file) => file.name !== name)),
    isMenuOpen,
    setIsMenuOpen,
    addFile: () => choose(addFrom(pickDocument)),
    addPhoto: () => choose(addFrom(pickPhoto)),
    addCameraPhoto: () => choose(withCameraAccess(addFrom(takeNamedPhoto))),
    error,
    acknowledgeError() {
      if (!error) return;
      trackDialogClickEvent(error.title, 'error', { callToActionText: t('screens.newMessage.ok') });
      setError({ ...error, isVisible: false });
      afterClosing(addFrom(pickDocument));
    },
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
