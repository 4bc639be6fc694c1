import type { PickedFile } from '@platform/filePicker';

/** Adds a file part to a multipart body. React Native's `FormData` streams the content from the file's URI. */
export function appendFile(formData: FormData, field: string, { name, uri, type, file }: PickedFile): void {
  if (file) formData.append(field, file, name);
  else formData.append(field, { uri, name, type } as unknown as Blob);
}
