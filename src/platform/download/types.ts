export interface DownloadRequest {
  address: string;
  method: string;
  headers: Readonly<Record<string, string>>;
  body?: string;
  fileName: string;
  /** Android then carries it out itself and tells of it in a notification; others know no such manager. */
  usesDownloadManager: boolean;
}

/** A file counts only with status 200. */
export interface DownloadedFile {
  status: number;
  path: string;
}
