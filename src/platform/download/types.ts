export interface DownloadRequest {
  url: string;
  method: string;
  headers: Readonly<Record<string, string>>;
  body?: string;
  fileName: string;
  /** Android only: download through the system DownloadManager, which shows a notification. */
  usesDownloadManager: boolean;
}

/** `path` is only valid when `status` is 200. */
export interface DownloadedFile {
  status: number;
  path: string;
}
