import { fireEvent, render, screen } from '@testing-library/react-native';

import { openExternalApp } from '@core/utils/deviceLinks';

import { Html } from './Html';
import type { HtmlBlock, TextRun } from './blocks';
import { firstHtmlLine, parseHtml } from './parseHtml';
import { stackRows } from './stackedTable';

jest.mock('@core/utils/deviceLinks', () => ({ openExternalApp: jest.fn() }));

const textOf = ({ text, isStruck }: TextRun) => (isStruck ? `~${text}~` : text);

const linesOf = (blocks: HtmlBlock[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'rule') return '---';
    if (block.kind === 'text') return block.runs.map(textOf).join('');
    if (block.kind === 'item') return linesOf(block.blocks).map((line) => `${block.marker || '>'} ${line}`);
    return block.rows.map((row) =>
      row.map((cell) => (cell.isContinued ? '' : linesOf(cell.blocks).join(' / '))).join(' | '),
    );
  });

it.each([
  ['<p>One\n   <b> two </b> three </p><p>&nbsp;</p><p>A &amp; B<br> C', ['One two three', 'A & B\nC']],
  ['<ol><li>a<ul><li>b</ul><li><p>c</p><p>d</p></ol>e', ['1. a', '1. • b', '2. c', '2. d', 'e']],
  [
    '<ol start="4" type="A"><li>a<li value="9">b</ol><ol reversed><li>c<li>d',
    ['D. a', 'I. b', '2. c', '1. d'],
  ],
  ['<ol><li>a</li><ol><li>b</li></ol><li>c</li></ol>', ['1. a', '> 1. b', '2. c']],
  ['<ol start="" type="a"><li value="x">a</ol><ul style="list-style: inside"><li>b</ul>', ['a. a', '• b']],
  ['<ul type="constructor"><li>a</ul>', ['• a']],
  ['<ol type="a" start="26"><li>y<li>z</ol>', ['z. y', '27. z']],
  ['Your<center>plan<main>year<blockquote>before', ['Your', 'plan', 'year', '> before']],
  ['<html><head><title>T</title><style>p{}</style></head><body><x-y>Hi</x-y></body></html>', ['Hi']],
  ['a<script>alert(1)</script><iframe src="//x"><p>b</p></iframe><img src="//x" onerror="c()">d', ['a d']],
  [
    '<a href="https://a.example/1"><b><img src="pay.png"></b><img src="2.png"></a><img alt="Velorin" src="logo.png">',
    ['a.example'],
  ],
  [
    '<img src="//x" alt="Covered"> <input type="checkbox"> No <input type="checkbox" checked> Yes',
    ['Covered ☐ No ☒ Yes'],
  ],
  [
    '<span style="font-family: Wingdings">þ</span> Denied, $25<sup>1</sup> on March 1<sup>st</sup>',
    ['☑ Denied, $25¹ on March 1st'],
  ],
  [`${'<div><b>'.repeat(5000)}deep`, ['deep']],
  ['', []],
])('keeps the text and its structure (%#)', (source, lines) => {
  expect(linesOf(parseHtml(source))).toEqual(lines);
});

it.each([
  [
    'empty cells and columns',
    '<table><tr><th>Service<th><th>Paid<th>Owed<tr><td>Lab<td><td>$9<td><tr><td>X-ray<td><td>&nbsp;<td>$8',
    ['Service | Paid | Owed', 'Lab | $9 | ', 'X-ray |  | $8'],
  ],
  [
    'cells across rows and columns, and a total that comes first',
    '<table><tfoot><tr><td colspan=2>Total<td>$3</tfoot><tr><td rowspan=2>May<td>a<td>$1<tr><td>b<td>$2',
    ['May | a | $1', ' | b | $2', 'Total | $3'],
  ],
  [
    'labels and amounts line by line',
    '<table><tr><td>Billed:<br>Paid:<br>Owed:<td><p>$9</p><p>&nbsp;</p><p>$1</p></table>',
    ['Billed: | $9', 'Paid: | ', 'Owed: | $1'],
  ],
  [
    'rows that are tables of their own',
    '<table><tr><td>Lab<td>$9<td>$8</table><table><tr><td>X-ray<td><td>$7</table>',
    ['Lab | $9 | $8', 'X-ray |  | $7'],
  ],
  [
    'tables that only arrange the page',
    '<table><tr><td><td><table><tr><td>You owe $2.</table><td>',
    ['You owe $2.'],
  ],
  [
    'floating and flexible boxes',
    `<div><b style="float:right">$9</b>Billed</div>
      <div style="display:flex"><p>Paid</p><p>$8</p></div>
      <div style="display:grid;grid-template-columns:2fr 1fr"><i>Owed</i><i>$1</i><i>Due</i><i>May 1</i></div>`,
    ['Billed | $9', 'Paid | $8', 'Owed | $1', 'Due | May 1'],
  ],
  [
    'plain text',
    `<pre>Claims\nService    Billed   Owed\n--------  -------  -----\nLab visit   $9.00\nX-ray               $8.00\n  Both were in May.\nThank you.</pre>`,
    [
      'Claims',
      'Service | Billed | Owed',
      'Lab visit | $9.00 | ',
      'X-ray |  | $8.00',
      'Both were in May.',
      'Thank you.',
    ],
  ],
  ['tab stops', '<pre>Service\tOwed\nLab\t$9', ['Service | Owed', 'Lab | $9']],
  ['flexible list items', '<li style="display:flex"><b>Tier 1</b><b>20%</b>', ['• Tier 1 | 20%']],
])('keeps what stands side by side: %s', (_, source, lines) => {
  expect(linesOf(parseHtml(source))).toEqual(lines);
});

it.each([
  ['<span class="old">$9</span> $8', ['~$9~ $8']],
  ['$25<sup>1</sup>, $9<span style="position: relative; top: -3pt">2</span>', ['$25¹, $9²']],
  ['<table class="void"><tr><td>May 1<td>10:00</table>', ['~May 1~ | ~10:00~']],
  [
    '<span style="display:block">You owe $2</span><span style="display:block">5 days',
    ['You owe $2', '5 days'],
  ],
  ['<span class="badge">$120</span><span class="badge">2 visits</span>', ['$120 2 visits']],
  [
    '<div style="font-size:0">a<p style="font-size:9px">b</div><p class="gone">c<p hidden>d<p class="sr">e',
    ['b'],
  ],
  ['<ol class="steps"><li>a<li>b', ['1. a', '2. b']],
  ['<p class="done">Approved', ['✓ Approved']],
])('follows the styles that change what a document says (%#)', (source, lines) => {
  const styles = `<style>
    @media print { p { display: none } }
    p.gone { display: none !important }
    p { display: block }
    .old, .void td { text-decoration: line-through }
    .badge { padding: 0 4px }
    sup { vertical-align: baseline; position: relative; top: -0.5em }
    .sr { position: absolute; height: 1px; overflow: hidden }
    .steps { list-style: none }
    .steps > li::before { content: counter(step) '. ' }
    .done:before { content: '\\2713  ' }
  </style>`;
  expect(linesOf(parseHtml(styles + source))).toEqual(lines);
});

it.each([
  [
    '<tr><th rowspan=2>Care<th colspan=2>In network<tr><th>Copay<th>Limit<tr><td>Visit<td>$20<td>',
    'Care: Visit\nIn network Copay: $20',
  ],
  [
    '<tr><td>Service<td>Billed<td>Owed<tr><td>Lab<td>$9<td>$8<tr><td colspan=2>Total<td>$8',
    'Service: Lab\nBilled: $9\nOwed: $8|Total\nOwed: $8',
  ],
  [
    '<tr><td colspan=3>Plans<tr><td><td>Silver<td>Gold<tr><td>Dental<td>Yes<td>No<tr><td>Copay<td>$20<td>$10',
    'Plans|Dental\nSilver: Yes\nGold: No|Copay\nSilver: $20\nGold: $10',
  ],
  [
    '<tr><th>Service<th>Billed<th>Owed<tr><th>Total<th>$9<th>$8<tr><td>Lab<td>$9<td>$8',
    'Service: Total\nBilled: $9\nOwed: $8|Service: Lab\nBilled: $9\nOwed: $8',
  ],
  [
    '<tr><td colspan=2>Elena<tr><th>Lab<th>Owed<tr><td>Blood<td>$9<tr><th>Drug<th>Refills<tr><td>Valsoril<td>2',
    'Elena|Lab: Blood\nOwed: $9|Drug: Valsoril\nRefills: 2',
  ],
  [
    '<tr><td><b>Velorin<td><b>Due May 1<td><b>Claim 12<tr><td>Box 9<td><td>Lab',
    'Velorin\nDue May 1\nClaim 12|Box 9\n–\nLab',
  ],
  [
    '<tr><th>Day<th>Service<th>Owed<tr><td rowspan=2>May 1<td>Lab<td>$9<tr><td>Visit<td>$8',
    'Day: May 1\nService: Lab\nOwed: $9|Day: May 1\nService: Visit\nOwed: $8',
  ],
  [
    '<tr><td>Patient<td>Elena<td>Plan<td>Gold<tr><td>Claim<td>2026-31<td>Owed<td>$20',
    'Patient\nElena\nPlan\nGold|Claim\n2026-31\nOwed\n$20',
  ],
  [
    '<tr><td><b>Lab<td><b>Billed ($)<td><b>Copay<td><b>Owed<tr><td>Blood<td>$9<td><td>$8',
    'Lab: Blood\nBilled ($): $9\nOwed: $8',
  ],
  ['<tr><td>Elena<td>Ana<tr><td>Dr. Osei<td>Dr. Diaz', 'Elena\nAna|Dr. Osei\nDr. Diaz'],
])('names the columns in each row where a table is too wide (%#)', (rows, text) => {
  const [table] = parseHtml(`<table>${rows}</table>`);
  expect(table.kind === 'table' && linesOf(stackRows(table)).join('|')).toBe(text);
});

it.each([
  `<p style="${'a'.repeat(1e6)}">`,
  `<style>${'@media '.repeat(2e5)}</style>`,
  `<style>${'p{left:0}'.repeat(2e4)}</style>${'<b>x</b>'.repeat(1e4)}`,
  `<pre>${'a  '.repeat(3e5)}`,
  `<table><tr>${'<td>1<br>2'.repeat(2e4)}`,
  `<table>${'<tr><td colspan=50 rowspan=9999>x'.repeat(3e3)}`,
  `<table><tr><td>a<td>${'1<br>'.repeat(4e4)}`,
])('reads a damaged letter without a long wait (%#)', (source) => {
  const start = performance.now();
  parseHtml(source);
  expect(performance.now() - start).toBeLessThan(10_000);
});

it('leaves a table unchanged when it is stacked, since the member can turn the phone', () => {
  const [table] = parseHtml(
    '<table><tr><th>Service<th>Owed<tr><td><p>Visit</p><p>Dr. Osei</p><td>$9</table>',
  );
  const before = JSON.stringify(table);
  if (table.kind === 'table') stackRows(table);
  expect(JSON.stringify(table)).toBe(before);
});

it('shows all of a long table', async () => {
  const rows = Array.from({ length: 200 }, (_, index) => `<tr><td>Visit ${index}<td>$${index}`);
  await render(<Html source={`<table><tr><th>Service<th>Owed${rows.join('')}</table>`} />);
  expect(screen.getByText('$199')).toBeVisible();
});

it('tells screen readers which texts are headings', async () => {
  await render(<Html source="<h2>Your plan<br>in 2026</h2>You <b>owe</b> $2." />);
  expect(screen.getByRole('heading')).toHaveTextContent('Your plan in 2026');
});

it('opens only web, phone, text and mail links', async () => {
  const safe = ['https://a.example/?x=1', 'tel:8005550100', 'sms:55512', 'mailto:a@b.example'];
  const unsafe = ['javascript:alert(1)', ' JaVa\nScript:x', 'data:text/html,x', 'market://x', '/relative'];
  await render(<Html source={[...safe, ...unsafe].map((href) => `<a href="${href}">link</a>`).join(' ')} />);
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(jest.mocked(openExternalApp).mock.calls.flat()).toEqual(safe);
});

it('finds the first visible line for a preview', () => {
  const source =
    '<style>p{}</style><p> </p><s>$9</s><p>We can<b>not</b> <s>now</s> pay &amp; close<br>Next</p>';
  expect(firstHtmlLine(source)).toBe('We cannot pay & close');
  expect(firstHtmlLine(`<style>${'p { margin: 0 }\n'.repeat(2000)}</style>${source}`)).toBe(
    'We cannot pay & close',
  );
});
