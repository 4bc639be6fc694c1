import { afterResponse, p95FrameTime, scenario, signIn, timed, type Run } from '../browserRun.ts';

const metrics = {
  mailbox: { name: 'mailbox of 1,000 opens after its response', unit: 'ms', limit: 300 },
  mailboxFrame: { name: 'frame while it scrolls, 95th percentile', unit: 'ms', limit: 20 },
  mailboxKey: { name: 'key press in its search, until the character shows', unit: 'ms', limit: 100 },
  mailboxSearch: { name: 'the same until the results show', unit: 'ms' },
};

const list = '[data-testid="message-list"]';
const firstRow = '[data-testid="message-OUT-0"]';

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Grace/);
  const mailbox = await afterResponse(page, '/customerServiceMessages', firstRow, () =>
    page.getByTestId('home-messages-btn').click(),
  );
  await page.waitForTimeout(1000);
  const mailboxFrame = await p95FrameTime(page, list);

  // The third character is the costly one: it replaces the suggestions with the results.
  await page.getByRole('searchbox').pressSequentially('co');
  await page.waitForTimeout(1000);
  let mailboxKey = NaN;
  const mailboxSearch = await timed(page, firstRow, async () => {
    mailboxKey = await timed(page, 'input[value="cop"]', () => page.keyboard.press('p'));
  });
  return { mailbox, mailboxFrame, mailboxKey, mailboxSearch };
}

export default scenario({ metrics, run });
