import type { PickedFile } from '@platform/filePicker';

const acceptedTypes = [
  'application/pdf',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/msword',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.oasis.opendocument.text',
  'text/plain',
  'application/vnd.ms-powerpoint',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  'application/rtf',
  'text/csv',
  'image/bmp',
  'image/gif',
  'image/jpeg',
  'image/jpg',
  'image/png',
  'image/tiff',
  'image/tif',
];

/** For each file; the total is not limited. */
const maxFileSize = 100 * 1024 * 1024;
const maxAttachments = 5;

export type AttachmentProblem = 'invalidType' | 'tooLarge' | 'duplicate' | 'tooMany';

export const fileHasAcceptedType = ({ type = '' }: PickedFile): boolean => acceptedTypes.includes(type);

/** Why a file can't be added to these attachments, if it can't. */
export function attachmentProblem(
  file: PickedFile,
  attached: readonly PickedFile[],
): AttachmentProblem | undefined {
  if (!fileHasAcceptedType(file)) return 'invalidType';
  if ((file.size ?? 0) > maxFileSize) return 'tooLarge';
  if (attached.some(({ name }) => name === file.name)) return 'duplicate';
  return attached.length >= maxAttachments ? 'tooMany' : undefined;
}

/** For a file whose size the picker doesn't report. */
const assumedSize = 20_000_000;

/** In milliseconds. Allows for a slow mobile connection, on which 100 kB take a second. */
export const uploadTimeout = (files: readonly PickedFile[]): number =>
  60_000 + files.reduce((total, { size = assumedSize }) => total + size, 0) / 100;

/** The whole name if it has no dot. */
export const extensionOf = (fileName: string): string => fileName.slice(fileName.lastIndexOf('.') + 1);
