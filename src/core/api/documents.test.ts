import { trackDownloadEvent } from '@core/analytics/analytics';
import type { PlanRecord } from '@core/store/member';
import { updateSelectedPlan } from '@core/store/userSlice';
import { releaseFiles } from '@platform/storedFiles';
import { held, startServer, startSession } from '@testing/pipelineFixture';

import { getAttachmentUrlEndpoint } from './documents';

jest.mock('@core/analytics/analytics', () => ({ trackDownloadEvent: jest.fn(), trackErrorEvent: jest.fn() }));

let server: ReturnType<typeof startServer>;
let session: ReturnType<typeof startSession>;

beforeEach(() => {
  session = startSession();
  server = startServer();
  server.body = '%PDF-1.4';
});

it('downloads with the member’s tokens into a file named after the document', async () => {
  server.accepted = 'first';
  const path = await getAttachmentUrlEndpoint('/eob', 'letter.pdf', '47', 'POST', 'pdf', { docId: 4 });

  expect(path).toBe('/documents/letter.pdf-47.pdf');
  const [request] = server.requests;
  expect(Object.fromEntries(request.headers)).toEqual({
    authorization: 'Bearer first',
    id_token: 'id-first',
    contract: 'v3',
    clientid: 'oskel-local',
    appname: 'Quillon',
    'content-type': 'application/json',
  });
  await expect(request.json()).resolves.toEqual({ docId: 4 });
});

it('sanitizes file names to prevent path traversal', async () => {
  const path = await getAttachmentUrlEndpoint('/file', '../../x.y', '..\\a\nb', 'GET', './sh');
  expect(path).toBe('/documents/___.._x.y-___a_b.__sh');
});

it('refreshes the tokens once after a 401', async () => {
  await expect(getAttachmentUrlEndpoint('/file', 'id-card', '1')).resolves.toBe('/documents/id-card-1.pdf');
  server.accepted = 'third';
  await expect(getAttachmentUrlEndpoint('/file', 'id-card', '1')).rejects.toThrow(
    '/file returned status 401',
  );
  expect(server.refreshes).toHaveLength(2);
  expect(server.requests).toHaveLength(4);
});

it('fails, but can be repeated, when the token refresh gets no response', async () => {
  const { refresh } = server;
  server.refresh = () => Promise.reject(new TypeError('offline'));
  await expect(getAttachmentUrlEndpoint('/file', 'id-card', '1')).rejects.toThrow('status 401');
  expect(session.store.getState().user.tokenRefreshFailed).toBe(false);
  server.refresh = refresh;
  await expect(getAttachmentUrlEndpoint('/file', 'id-card', '1')).resolves.toBe('/documents/id-card-1.pdf');
});

it('tracks the download, then rejects with the link and status on failure', async () => {
  server.once.set('/file', Promise.resolve(new Response(null, { status: 500 })));
  await expect(getAttachmentUrlEndpoint('/file?id=4', 'id-card', '1')).rejects.toThrow(
    '/file?id=4 returned status 500 failing to load attachment',
  );
  expect(trackDownloadEvent).toHaveBeenLastCalledWith('id-card', 'pdf');
});

it('discards a download that finishes after the member or plan has changed', async () => {
  const slow = held<Response>();
  server.once.set('/file', slow.promise);
  const outcome = getAttachmentUrlEndpoint('/file', 'id-card', '1');
  session.store.dispatch(updateSelectedPlan({} as PlanRecord));
  slow.release(new Response('%PDF-1.4'));
  await expect(outcome).rejects.toThrow('no longer shown');
  expect(releaseFiles).toHaveBeenLastCalledWith('/documents/id-card-1.pdf');
});

it.each([
  ['an empty body', '', 'png', false],
  ['an HTML page where a PDF was requested', '\n <!doctype html>', 'pdf', false],
  ['a text where a PDF was requested', 'OK', 'PDF', false],
  ['a text attachment', 'OK', 'txt', true],
  ['a PDF after other bytes', `${' '.repeat(900)}%PDF-1.4`, 'pdf', true],
  ['an HTML page where a photo was requested', '<html>', 'JPG', false],
  ['an attachment that is an HTML file', '<!doctype html>', 'html', true],
])('judges %s by its content', async (_, content, extension, isAccepted) => {
  server.body = content;
  const download = getAttachmentUrlEndpoint('/file', 'attachment', '1', 'GET', extension);
  await (isAccepted
    ? expect(download).resolves.toBe(`/documents/attachment-1.${extension}`)
    : expect(download).rejects.toThrow('no document'));
});
