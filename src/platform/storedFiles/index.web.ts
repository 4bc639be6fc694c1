import { releaseObjectUrls, saveAs } from './objectUrls';

/** Saves a download to disk. */
export const saveDownload = saveAs;

/** Revokes one download's object URL, or all of them. */
export const releaseFiles = async (path?: string): Promise<void> => releaseObjectUrls(path);
