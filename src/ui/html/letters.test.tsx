import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { Html } from './Html';

type Node = ReturnType<typeof screen.toJSON>;

const isStruck = ({ props }: Exclude<Node, string | null>) =>
  JSON.stringify(props.style ?? null).includes('line-through');

/** What a member reads: a line for each text and for each row of a table. What is struck out stands between tildes. */
function read(node: Node | string): string {
  if (node === null || typeof node === 'string') return node ?? '';
  const { type, props, children } = node;
  const parts = (children ?? []).map(read);
  if (type === 'Text') return isStruck(node) ? `~${parts.join('')}~` : parts.join('');
  return props.role === 'row'
    ? parts.map((cell) => cell.replaceAll('\n', ' / ')).join(' | ')
    : parts.join('\n');
}

const folder = join(__dirname, 'letters');
const names = readdirSync(folder).filter((name) => name.endsWith('.html'));

/** The letters are like those that the insurer's systems send. Each `.txt` says what a phone shows of one. */
it.each(names)('shows what %s says', async (name) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 3, fontScale: 1 });
  await render(<Html source={readFileSync(join(folder, name), 'utf8')} size="$2" />);
  const shown = read(screen.toJSON());
  expect(`${shown}\n`).toBe(readFileSync(join(folder, name.replace('html', 'txt')), 'utf8'));
});
