import type { ServerId } from '@core/api/normalize';
import type { PickedFile } from '@platform/filePicker';
import { appendFile } from '@platform/upload';

export interface Draft {
  /** The id of the thread for a reply, otherwise empty. */
  msgId: ServerId;
  /** The recipient category. */
  msgSubject: string;
  msgSubjectLine: string;
  msgBody: string;
}

/** A reply's recipient and subject are fixed. */
const editableFields = ({ msgId, msgSubject, msgSubjectLine, msgBody }: Draft) =>
  msgId ? [msgBody] : [msgSubject, msgSubjectLine, msgBody];

export const hasChanges = (draft: Draft): boolean => editableFields(draft).some(Boolean);

export const canSend = (draft: Draft): boolean => editableFields(draft).every(Boolean);

/** The server expects the JSON part before the files. */
export function toFormData(
  { msgId, msgSubject, msgSubjectLine, msgBody }: Draft,
  files: readonly PickedFile[],
) {
  const formData = new FormData();
  formData.append(
    'uibMessage',
    JSON.stringify({ msgId, msgSubject, msgSubjectLine, msgBody, msPolicyId: '', caseNbr: '' }),
  );
  files.forEach((file) => appendFile(formData, 'files', file));
  return formData;
}
