export interface DownloadRequest {
  url: string;
  method: string;
  headers: Readonly<Record<string, string>>;
  body?: string;
  fileName: string;
  /** Android only: list the file in the system's downloads, with a notification. */
  usesDownloadManager: boolean;
  /** Decides by the first bytes whether to keep the file. */
  accepts: (head: string) => boolean;
}

export interface DownloadedFile {
  status: number;
  /** Absent unless the status is 200 and the content was accepted. */
  path?: string;
}

/** How many bytes `accepts` gets to see: a multiple of 3, for base64. */
export const headLength = 1023;
