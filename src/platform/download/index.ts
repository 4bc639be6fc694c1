export { downloadDirectly as downloadDocument } from './direct';
export type { DownloadedFile, DownloadRequest } from './types';
