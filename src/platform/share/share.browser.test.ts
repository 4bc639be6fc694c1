/** @jest-environment jsdom */
import { showAlert } from '@platform/alerts';
import { saveAs } from '@platform/storedFiles/objectUrls';
import { registerTexts } from '@resources/i18n';
import { generalComponentTexts } from '@resources/translations/components/general';
import { controlTexts } from '@resources/translations/controls';

import { shareFile, shareImages } from './index.web';

jest.mock('@platform/alerts');
jest.mock('@platform/storedFiles/objectUrls', () => ({
  fileNameOf: (path: string) => path,
  saveAs: jest.fn(),
  storeBlob: (_: Blob, name: string) => name,
}));

registerTexts({ components: generalComponentTexts, controls: controlTexts });

beforeEach(() => {
  globalThis.fetch = jest.fn(async () => ({ blob: async () => new Blob() }) as Response);
});

it('downloads the images one after the other where nothing can be shared', async () => {
  const times: number[] = [];
  jest.mocked(saveAs).mockImplementation(() => void times.push(Date.now()));
  await shareImages(['data:front', 'data:back'], 'ID Card');
  expect(jest.mocked(saveAs).mock.calls).toEqual([['ID Card-1.png'], ['ID Card-2.png']]);
  expect(times[1] - times[0]).toBeGreaterThan(250);
});

it('asks for another tap if the browser no longer opens the share sheet', async () => {
  const share = jest.fn(async () => {});
  share.mockRejectedValueOnce(new DOMException('Not after a tap', 'NotAllowedError'));
  Object.assign(navigator, { canShare: () => true, share });
  const sharing = shareFile({ path: 'card.pdf', title: 'ID Card' });
  await new Promise((resolve) => setTimeout(resolve));
  const [{ title, buttons }] = jest.mocked(showAlert).mock.lastCall!;
  expect(title).toBe('ID Card');
  buttons?.at(-1)?.onPress?.();
  // Within the tap's own event.
  expect(share).toHaveBeenCalledTimes(2);
  await expect(sharing).resolves.toBeUndefined();

  share.mockRejectedValueOnce(new DOMException('Dismissed by the member', 'AbortError'));
  await expect(shareFile({ path: 'card.pdf' })).resolves.toBeUndefined();
});
