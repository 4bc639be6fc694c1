import { trackDownloadEvent } from '@core/analytics/analytics';
import { withinPlan } from '@core/session/generations';
import { downloadDocument } from '@platform/download';

import { constructHeaders, formattedAppAuthUrl } from './headers';
import { httpClient } from './httpClient';
import { withinTokens } from './tokenRefresh';
import { mayCarryTokens } from './trustedHosts';

/** Names come from members and servers: none may lead out of its folder, hide the file or break its notice. */
const safeNamePart = (text: string): string =>
  text.replace(/[/\\\u0000-\u001f\u007f-\u009f]/g, '_').replace(/^\.+/, (dots) => '_'.repeat(dots.length));

/** Downloads a document with the member's tokens and gives the path of its file. */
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
  if (!link) throw new Error('The document has no address.');

  const address = formattedAppAuthUrl(link);
  const [kind, name, ending] = [fileKind, fileName, extension].map(safeNamePart);
  const stillSamePlan = withinPlan();
  const renewTokens = withinTokens(httpClient);

  const download = () => {
    const { headers, postBody } = constructHeaders(link, method, body);
    return downloadDocument({
      address,
      method,
      headers,
      body: postBody,
      fileName: `${kind}-${name}.${ending}`,
      usesDownloadManager,
    });
  };

  let file = await download();
  if (file.status === 401 && mayCarryTokens(address) && (await renewTokens())) file = await download();
  if (!stillSamePlan()) throw new Error('The document is of a plan that is no longer shown.');
  if (file.status !== 200) {
    throw new Error(`${link} returned status ${file.status} failing to load attachment`);
  }
  return file.path;
};
