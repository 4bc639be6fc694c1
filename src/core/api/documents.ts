import { trackDownloadEvent } from '@core/analytics/analytics';
import { createPlanGuard } from '@core/session/generations';
import { downloadDocument } from '@platform/download';

import { constructHeaders, formattedAppAuthUrl } from './headers';
import { httpClient } from './httpClient';
import { withTokenRefresh } from './tokenRefresh';
import { isTrustedUrl } from './trustedHosts';

/** Names are untrusted: prevent path traversal, hidden files and broken download notifications. */
const safeNamePart = (text: string): string =>
  text.replace(/[/\\\u0000-\u001f\u007f-\u009f]/g, '_').replace(/^\.+/, (dots) => '_'.repeat(dots.length));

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
  const renewTokens = withTokenRefresh(httpClient);

  const download = () => {
    const { headers, postBody } = constructHeaders(link, method, body);
    return downloadDocument({
      url: url,
      method,
      headers,
      body: postBody,
      fileName: `${kind}-${name}.${ending}`,
      usesDownloadManager,
    });
  };

  let file = await download();
  if (file.status === 401 && isTrustedUrl(url) && (await renewTokens())) file = await download();
  if (!stillSamePlan()) throw new Error('The document belongs to a plan that is no longer shown.');
  if (file.status !== 200) {
    throw new Error(`${link} returned status ${file.status} failing to load attachment`);
  }
  return file.path;
};
