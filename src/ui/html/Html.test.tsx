import { fireEvent, render, screen } from '@testing-library/react-native';

import { openExternalApp } from '@core/utils/deviceLinks';

import { Html } from './Html';
import { firstHtmlText, parseHtml } from './parseHtml';

jest.mock('@core/utils/deviceLinks', () => ({ openExternalApp: jest.fn() }));

const linesOf = (source: string) =>
  parseHtml(source).map(
    ({ marker, runs }) => (marker ? `${marker} ` : '') + runs.map(({ text }) => text).join(''),
  );

it.each([
  ['<p>One\n   <b> two </b> three </p><p>&nbsp;</p><p>A &amp; B<br> C', ['One two three', 'A & B\nC']],
  ['<ol><li>a<ul><li>b</ul><li><p>c</p><p>d</p></ol>e', ['1. a', '• b', '2. c', 'd', 'e']],
  ['<table><tr><td>Plan</td><td>PPO</td><tr><td>Year<td>2026</table>', ['Plan PPO', 'Year 2026']],
  ['Your<center>plan<main>year', ['Your', 'plan', 'year']],
  ['<html><head><title>T</title><style>p{}</style></head><body><x-y>Hi</x-y></body></html>', ['Hi']],
  ['a<script>alert(1)</script><iframe src="//x"><p>b</p></iframe><img src="//x" onerror="c()">d', ['ad']],
  [`${'<div><b>'.repeat(5000)}deep`, ['deep']],
  ['', []],
])('keeps only the text and its structure (%#)', (source, lines) => {
  expect(linesOf(source)).toEqual(lines);
});

it('opens only web, phone and mail links', async () => {
  const safe = ['https://a.example/?x=1', 'tel:8005550100', 'mailto:a@b.example'];
  const unsafe = ['javascript:alert(1)', ' JaVa\nScript:x', 'data:text/html,x', 'market://x', '/relative'];
  await render(<Html source={[...safe, ...unsafe].map((href) => `<a href="${href}">link</a>`).join(' ')} />);
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(jest.mocked(openExternalApp).mock.calls.flat()).toEqual(safe);
  expect(screen.getAllByText('link')).toHaveLength(8);
});

it('finds the first visible text for a preview', () => {
  expect(firstHtmlText('<style>p{}</style><p> </p><p>Q &amp; A<br>Next</p>')).toBe('Q & A');
});
