/** @jest-environment jsdom */
import { askBeforeReload, open } from './index.web';

/** Whether the browser would ask. */
const announceReload = () => !window.dispatchEvent(new Event('beforeunload', { cancelable: true }));

it('asks before a reload as long as any input is unsaved, but not before a call', async () => {
  const [first, second] = [askBeforeReload(), askBeforeReload()];
  first();
  expect(announceReload()).toBe(true);

  // As Chromium does.
  const click = jest.spyOn(HTMLAnchorElement.prototype, 'click');
  const asked: boolean[] = [];
  click.mockImplementation(() => void asked.push(announceReload()));
  await open('tel:5550100');
  expect(asked).toEqual([false]);
  await new Promise((resolve) => setTimeout(resolve));
  expect(announceReload()).toBe(true);

  second();
  expect(announceReload()).toBe(false);
});

it.each([
  ['https://insurer.example/', '_blank'],
  ['mailto:help@insurer.example', '_blank'],
  ['tel:5550100', ''],
])('opens %s with the target "%s"', async (url, target) => {
  const targets: string[] = [];
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    targets.push(this.target);
  });
  await open(url);
  expect(targets).toEqual([target]);
});
