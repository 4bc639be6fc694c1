/** @jest-environment jsdom */
import { showAlert } from '@platform/alerts';
import { registerTexts } from '@resources/i18n';
import { generalComponentTexts } from '@resources/translations/components/general';
import { controlTexts } from '@resources/translations/controls';

import { shareFile } from './index.web';

jest.mock('@platform/alerts');

registerTexts({ components: generalComponentTexts, controls: controlTexts });

beforeEach(() => {
  globalThis.fetch = jest.fn(async () => ({ blob: async () => new Blob() }) as Response);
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
