import type { PickedFile } from '@platform/filePicker';

const typesByExtension = new Map([
  ['pdf', 'application/pdf'],
  ['docx', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['doc', 'application/msword'],
  ['xls', 'application/vnd.ms-excel'],
  ['xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'],
  ['odt', 'application/vnd.oasis.opendocument.text'],
  ['txt', 'text/plain'],
  ['ppt', 'application/vnd.ms-powerpoint'],
  ['pptx', 'application/vnd.openxmlformats-officedocument.presentationml.presentation'],
  ['rtf', 'application/rtf'],
  ['csv', 'text/csv'],
  ['bmp', 'image/bmp'],
  ['gif', 'image/gif'],
  ['jpeg', 'image/jpeg'],
  ['jpg', 'image/jpeg'],
  ['png', 'image/png'],
  ['tif', 'image/tiff'],
  ['tiff', 'image/tiff'],
]);

const acceptedTypes = new Set([...typesByExtension.values(), 'image/jpg', 'image/tif']);

/** For each file; the total is not limited. */
const maxFileSize = 100 * 1024 * 1024;
const maxAttachments = 5;

export type AttachmentProblem = 'invalidType' | 'tooLarge' | 'duplicate' | 'tooMany';

export const fileHasAcceptedType = ({ type = '' }: PickedFile): boolean => acceptedTypes.has(type);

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

export const mimeTypeOf = (fileName: string): string | undefined =>
  typesByExtension.get(extensionOf(fileName).toLowerCase());
