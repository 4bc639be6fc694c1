import { trackDownloadEvent, trackErrorEvent } from '@core/analytics/analytics';
import { resolveExampleUrl } from '@core/config/webUrls';
import { createPlanGuard } from '@core/session/generations';
import { registerMemberData } from '@core/session/memberData';
import { downloadDocument, type DownloadedFile } from '@platform/download';
import { releaseFiles } from '@platform/storedFiles';

import { constructHeaders, formattedAppAuthUrl } from './headers';
import { httpClient } from './httpClient';
import { prepareTokenRefresh } from './tokenRefresh';
import { isTrustedUrl } from './trustedHosts';

/** Names are untrusted: prevent path traversal, hidden files and broken download notifications. */
const safeNamePart = (text: string): string =>
  text.replace(/[/\\\u0000-\u001f\u007f-\u009f]/g, '_').replace(/^\.+/, (dots) => '_'.repeat(dots.length));

/** Gateways send their errors with status 200. A text or an old Office file may really be HTML. */
const isPlausible = (head: string, extension: string): boolean => {
  // Like PDF viewers, this tolerates other bytes before the signature.
  if (/^pdf$/i.test(extension)) return head.includes('%PDF-');
  return head !== '' && !(/^(jpe?g|png|gif|bmp|tiff?|docx|xlsx)$/i.test(extension) && /^\s*</.test(head));
};

function pathOf({ status, path }: DownloadedFile, link: string): string {
  if (status !== 200) throw new Error(`${link} returned status ${status} failing to load attachment`);
  if (!path) throw new Error(`${link} returned no document.`);
  return path;
}

registerMemberData(() => void releaseFiles().catch(trackErrorEvent));

/** Downloads a document with the member's tokens and returns the file path. */
export const getAttachmentUrlEndpoint = async (
  link: string,
  fileKind: string,
  fileName: string,
  method = 'GET',
  extension = 'pdf',
  body: unknown = {},
  usesDownloadManager = true,
): Promise<string> => {
  trackDownloadEvent(fileKind, extension);
  if (!link) throw new Error('The document has no URL.');

  const url = formattedAppAuthUrl(link);
  const [kind, name, ending] = [fileKind, fileName, extension].map(safeNamePart);
  const stillSamePlan = createPlanGuard();
  const renewTokens = prepareTokenRefresh(httpClient);

  const download = () => {
    const { headers, postBody } = constructHeaders(link, method, body);
    return downloadDocument({
      url,
      method,
      headers,
      body: postBody,
      fileName: `${kind}-${name}.${ending}`,
      usesDownloadManager,
      accepts: (head) => isPlausible(head, extension),
    });
  };

  let file = await download();
  if (file.status === 401 && isTrustedUrl(url) && (await renewTokens())) file = await download();
  if (!stillSamePlan()) {
    if (file.path) await releaseFiles(file.path);
    throw new Error('The document belongs to a plan that is no longer shown.');
  }
  return pathOf(file, link);
};

/** Downloads a PDF from a public site, which gets none of the member's tokens or the API's headers. */
export const getPublicDocument = async (url: string, fileKind: string, fileName: string): Promise<string> => {
  trackDownloadEvent(fileKind, 'pdf');
  const file = await downloadDocument({
    url: resolveExampleUrl(url),
    method: 'GET',
    headers: {},
    fileName: `${fileKind}-${fileName}.pdf`,
    usesDownloadManager: true,
    accepts: (head) => isPlausible(head, 'pdf'),
  });
  return pathOf(file, url);
};
