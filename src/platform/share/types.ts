export interface SharedFile {
  /** The path of the downloaded file. */
  path: string;
  title?: string;
  mimeType?: string;
}
