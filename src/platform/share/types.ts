export interface SharedFile {
  /** Where a download has put it. */
  path: string;
  title?: string;
  mimeType?: string;
}
