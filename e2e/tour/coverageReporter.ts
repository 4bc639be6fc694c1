import { globSync, readFileSync } from 'node:fs';

import type { FullResult, Reporter, TestCase } from '@playwright/test/reporter';

/** A browser opens the mail-order form in a new tab. */
const phoneOnly = ['HomeDeliveryOrderForm'];

/** The routes that a stack registers with a screen, rather than with another navigator. */
function registeredScreens(): string[] {
  const navigators = globSync('src/{app,features}/**/*{Navigator,Screens}.tsx').map((path) =>
    readFileSync(path, 'utf8'),
  );
  return [...navigators.join('').matchAll(/<Stack\.Screen\s+name=(\S+)\s+component=\{(\w+)\}/g)]
    .filter(([, , component]) => !component.endsWith('Navigator'))
    .map(([, name]) => name.replaceAll('"', ''))
    .filter((route) => !phoneOnly.includes(route));
}

/** Fails a run of all browser tests unless the tours have looked at every screen that browsers show. */
export default class TourCoverage implements Reporter {
  private readonly visited = new Set<string | undefined>();

  onTestEnd({ annotations }: TestCase) {
    annotations
      .filter(({ type }) => type === 'route')
      .forEach(({ description }) => this.visited.add(description));
  }

  async onEnd(): Promise<Pick<FullResult, 'status'> | undefined> {
    const missed = new Set(registeredScreens().filter((route) => !this.visited.has(route)));
    if (missed.size === 0) return undefined;
    console.error(`No tour looks at these routes: ${[...missed].join(', ')}`);
    return { status: 'failed' };
  }
}
