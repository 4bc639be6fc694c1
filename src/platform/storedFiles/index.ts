/** Makes sure that the member has a downloaded file on the device. On native the download already wrote it. */
export const saveDownload = (_path: string): void => undefined;

/** Releases downloads that are held in memory. On native they are files, which belong to the member. */
export const releaseDownloads = (_path?: string): void => undefined;
