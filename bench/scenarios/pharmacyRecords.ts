import { p95FrameTime, scenario, signIn, timed, type Run } from '../browserRun.ts';

const metrics = {
  cabinetOpen: { name: 'cabinet of 500 opens', unit: 'ms', limit: 200 },
  cabinetFrame: { name: 'frame while it scrolls, 95th percentile', unit: 'ms', limit: 20 },
  noteKey: { name: 'character typed in a note is painted', unit: 'ms', limit: 50 },
  noteListChanges: { name: 'changes to the cabinet while a note is typed', unit: 'DOM mutations', limit: 0 },
};

const list = '[data-testid="current-prescriptions"]';

async function run(context: Run) {
  const { page } = context;
  await signIn(context, /Grace/);
  await page.getByTestId('bottom-tab-pharmacy').click();
  const seeAll = page.getByRole('link', { name: 'See All' });
  await seeAll.waitFor();
  await page.waitForTimeout(1000);

  // The response has arrived by now: the landing offers the link only for a loaded cabinet.
  const cabinetOpen = await timed(page, `${list} [data-testid="pharmacy-rx-card-name"]`, () =>
    seeAll.click(),
  );
  await page.waitForTimeout(1000);
  const cabinetFrame = await p95FrameTime(page, list);

  await page.locator(list).getByRole('button').last().click();
  await page.getByRole('button', { name: 'View Prescription Notes' }).click();
  await page.getByTestId('note-input').click();
  await page.waitForTimeout(1000);
  const changes = await page.locator(list).evaluateHandle((element) => {
    const seen = { count: 0 };
    const options = { subtree: true, childList: true, attributes: true, characterData: true };
    new MutationObserver((records) => (seen.count += records.length)).observe(element, options);
    return seen;
  });
  await page.keyboard.type('Take with food');
  await page.getByTestId('note-input').fill('');
  await page.getByRole('button', { name: 'Save', disabled: true }).waitFor();
  const noteKey = await timed(page, '[data-testid="note-save"]:not([aria-disabled="true"])', () =>
    page.keyboard.press('a'),
  );
  return {
    cabinetOpen,
    cabinetFrame,
    noteKey,
    noteListChanges: await changes.evaluate(({ count }) => count),
  };
}

export default scenario({ metrics, run });
