import { fireEvent, render, screen } from '@testing-library/react-native';

import { openExternalApp } from '@core/utils/deviceLinks';

import { Html } from './Html';
import type { HtmlBlock, TableBlock, TextRun } from './blocks';
import { firstHtmlLine } from './firstHtmlLine';
import { parseHtml } from './parseHtml';
import { joinCells, stackRows } from './stackedTable';

jest.mock('@core/utils/deviceLinks', () => ({ openExternalApp: jest.fn() }));

const textOf = ({ text, isStruck }: TextRun) => (isStruck ? `~${text}~` : text);

const linesOf = (blocks: HtmlBlock[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'rule') return '---';
    if (block.kind === 'text') return block.runs.map(textOf).join('');
    if (block.kind === 'item') return linesOf(block.blocks).map((line) => `${block.marker || '>'} ${line}`);
    return block.rows.map((row) => row.map((cell) => linesOf(cell.blocks).join(' / ')).join(' | '));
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
  [`${'a<blockquote>'.repeat(6)}b`, ['a', '> a', '> > a', '> > > a', '> > > > a', '> > > > a', '> > > > b']],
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
  ['<font face="Wingdings">Ø v</font> section v, Ø 4 mm', ['• • section v, Ø 4 mm']],
  ['a<hr style="display: inline-block">b<hr style="float: right">c', ['a', '---', 'b', '---', 'c']],
  ['Take 1<sup>1/2</sup> tablets, $25<sup>1–3</sup>', ['Take 1¹/² tablets, $25¹–³']],
  [
    '<img alt="Velorin" src="/header-logo.png"><img alt="Corner Pharmacy" src="/logos/7.png">',
    ['Corner Pharmacy'],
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
    '<table><tfoot><tr><td colspan=2>Total<td>$3</tfoot><tr><th rowspan=2>Day<th colspan=2>Lab<tr><th>Name<th>Owed<tr><td rowspan=2>May<td>a<td>$1<tr><td>b<td>$2',
    ['Day | Lab', ' | Name | Owed', 'May | a | $1', '″ | b | $2', 'Total | $3'],
  ],
  [
    'several heads',
    '<table><thead><tr><th>Elena<th><tbody><tr><td>Lab<td>$9<thead><tr><th>Noah<th><tbody><tr><td>Lab<td>$8',
    ['Elena | ', 'Lab | $9', 'Noah | ', 'Lab | $8'],
  ],
  [
    'labels and amounts line by line',
    `<table><tr><td>Claim 12<td>Billed:<br>Paid:<br>Owed:<td><p>$9.00</p><p>&nbsp;</p><p>$1.00</p>
      <tr><td>Lab<td>Credit<br>Copay<td>−$8.00<br>—</table>`,
    [
      ...['Claim 12 | Billed: | $9.00', '″ | Paid: | ', '″ | Owed: | $1.00'],
      ...['Lab | Credit | −$8.00', '″ | Copay | —'],
    ],
  ],
  [
    'two dates or numbers that belong together, but not two codes or labels',
    `<table><tr><td>Allergy<br>Dr. Lee<td>06/10/2026<br>12/10/2026<td>4<tr><td>Heart<br>Dr. Yu<td>20418<br>06/10/2026<td>2
      <tr><td>Exercise<br>Massage<td>97110<br>97140<td>7<tr><td>Claim 26-118:<br>Claim 26-119:<td>Paid<br>Denied<td>1`,
    [
      'Allergy\nDr. Lee | 06/10/2026\n12/10/2026 | 4',
      'Heart\nDr. Yu | 20418\n06/10/2026 | 2',
      ...['Exercise | 97110 | 7', 'Massage | 97140 | ″'],
      ...['Claim 26-118: | Paid | 1', 'Claim 26-119: | Denied | ″'],
    ],
  ],
  [
    'lines with a sum for all of them',
    '<table><tr><td>Lab<br>X-ray<td>$9.00<br>$8.00<td>$17.00</table>',
    ['Lab\nX-ray | $9.00\n$8.00 | $17.00'],
  ],
  [
    'rows that are tables of their own',
    '<table><tr><td>Lab<td>$9<td>$8</table><table><tr><td>X-ray<td><td>$7</table>',
    ['Lab | $9 | $8', 'X-ray |  | $7'],
  ],
  [
    'floating and flexible boxes',
    `<div><b style="float:right">$9</b>Billed</div>
      <div style="display:flex"><p>Paid</p><p>$8</p></div>
      <div style="display:flex;flex-direction:column"><b>You owe $2</b><b>5 days left</b></div>
      <div><div style="float:right">$7</div><div>Copay</div></div><p style="clear:both">Your share:</p>
      <div style="display:grid;grid-template-columns:2fr 1fr"><i style="grid-column:1/-1">Claim 12</i><i>Owed</i><i>$1</i></div>`,
    [
      'Billed | $9',
      'Paid | $8',
      'You owe $2',
      '5 days left',
      'Copay | $7',
      'Your share:',
      'Claim 12',
      'Owed | $1',
    ],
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
  [
    '<p style="font-size:40px">$9<span style="font-size:18px;vertical-align:top">50</span></p>$<span class="top">25</span>',
    ['$9⁵⁰', '$25'],
  ],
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
  [
    '<div style="font-size:0">a<p style="font:bold 14px Arial">b</p><font size="3">c</font> <img alt="d"><table><td>e</table></div>',
    ['b', 'c d', 'e'],
  ],
  ['<style media="print">.pay { display: none }</style><b class="pay">Pay', ['Pay']],
  ['<a style="display: table">Pay <b>now</b></a>', ['Pay now']],
  ['<ol class="steps"><li>a<li>b', ['1. a', '2. b']],
  ['<p class="done">Approved', ['✓ Approved']],
  ['<p class="wide">Wide<p class="Narrow" data-label="Owed">$9 <b class="credit">$8</b>', ['Owed $9 -$8']],
  [
    '$9<small>50</small>, 1<font size="1">1/2</font> tablets, open <small>24</small> hours',
    ['$9⁵⁰, 1¹/² tablets, open 24 hours'],
  ],
  ['Appeal <b style="visibility:inherit">denied</b>', ['Appeal denied']],
])('follows the styles that change what a document says (%#)', (source, lines) => {
  const styles = `<style>
    @media print { p { display: none } }
    @media only screen and (min-width: 320px) and (max-width: 599.98px), print {
      .wide { display: none }
      .narrow { display: block !important }
      .narrow::before { content: attr(data-label) }
    }
    @media (min-width: 37.5em) { .narrow::before { content: 'Wide' } }
    .narrow { display: none }
    .narrow::before { color: red }
    .credit::before { content: '-'; border: none }
    _:-ms-fullscreen, b { display: none }
    p.gone { display: none !important }
    p { display: block }
    .old, .void td { text-decoration: line-through }
    .badge { padding: 0 4px }
    .top { font: 9pt Arial; vertical-align: top }
    sup { vertical-align: baseline; position: relative; top: -0.5em }
    .sr { position: absolute; height: 1px; overflow: hidden }
    .steps { list-style: none }
    .steps > li::before { content: counter(step) '. ' }
    .done:before { content: '\\2713  ' }
  </style>`;
  expect(linesOf(parseHtml(styles + source))).toEqual(lines);
});

const tableOf = (rows: string): TableBlock => {
  const [table] = parseHtml(`<table>${rows}</table>`);
  if (table.kind !== 'table') throw new Error('Not a table');
  return table;
};

it.each([
  [
    '<tr><th>Service<th>Billed<th>Owed<tr><th>Total<th>$9<th>$8<tr><td>Lab<td><td>$8<tr><td>Credit<td>–<td>−$1',
    'Service|Total\nBilled: $9\nOwed: $8|Lab\nBilled: –\nOwed: $8|Credit\nBilled: –\nOwed: −$1',
  ],
  [
    `<tr><td colspan=4>Elena<tr><td><td><b>Tier 1<br>copay<td><b>Tier 2<td><b>Owed:<tr><td>Lab<td>$9<td>$8<td>$7
      <tr><td colspan=4>Noah<tr><td><td><b>Tier 1<br>copay<td><b>Tier 2<td><b>Owed:<tr><td colspan=3>Total<td>$6`,
    'Elena|Lab\nTier 1 copay: $9\nTier 2: $8\nOwed: $7|Noah|Total\nOwed: $6',
  ],
  [
    '<tr><td>Day<td>Lab<td>Paid<td>Owed<tr><td>5/1<td>Blood<td>$9<td>$8<tr><td colspan=2>Total<td>$9<td>$8',
    'Day: 5/1\nLab: Blood\nPaid: $9\nOwed: $8|Total\nPaid: $9\nOwed: $8',
  ],
  [
    '<tr><th>Day<th>Doctor<th>Lab<th>Owed<tr><td>5/1<td>Dr. Lee<td>Blood<td>$9<tr><td><td><td>X-ray<td>$8',
    'Day: 5/1\nDoctor: Dr. Lee\nLab: Blood\nOwed: $9|Lab: X-ray\nOwed: $8',
  ],
  ['<tr><td colspan=2>Velorin<tr><td>Pay<ul><li>now</ul><td>Appeal', 'Velorin|Pay|• now|Appeal'],
])('names the columns in each row where a table is too wide (%#)', (rows, text) => {
  expect(linesOf(stackRows(tableOf(rows)) ?? []).join('|')).toBe(text);
});

it.each([
  ['labels and values', '<tr><th>Claim 12<th>Elena<tr><td>Paid<td>$9<tr><td>Owed<td>$8'],
  ['a bold first row', '<tr><td><b>Dr. Osei<td><b>Eagan<td><b>Open<tr><td>Dr. Diaz<td>Salem<td>5/1'],
  ['a bold first claim', '<tr><td><b>5/1<td><b>$45<td><b>$9<tr><td>5/2<td>$80<td>$8'],
  ['a bold first date', '<tr><td><b>05/01/26<td><b>45<td><b>9<tr><td>05/02/26<td>80<td>8'],
  ['bold labels', '<tr><td><b>Status<td><b>Paid<td><b>Until<td><b>Now<tr><td><b>Day<td>5/1<td><b>Owed<td>$9'],
  [
    'claims side by side',
    '<tr><td>Result<td>Paid<td>Denied<tr><td>Billed<td>$9<td>$8<tr><td>Owed<td>$0<td>$8',
  ],
  ['groups of columns', '<tr><th>Care<th colspan=2>You pay<tr><td><b>Lab<td><b>$9<td><b>$8'],
  [
    'a row for each patient',
    '<tr><th>Day<th>Lab<th>Owed<tr><th>Noah<th>Claim<th>Denied<tr><td>5/1<td>Blood<td>$9',
  ],
  ['other names below', '<tr><th>Lab<th>Day<th>Owed<tr><td>Blood<td>5/1<td>$9<tr><td>Drug<td>Tier<td>Price'],
  ['a value for several rows', '<tr><th>Care<th>Copay<th>Left<tr><td>a<td>$9<td rowspan=2>18<tr><td>b<td>$9'],
  [
    'notes in another form',
    '<tr><th>Lab<th>Code<th>Owed<tr><td>Blood<td>D07<td>$9<tr><td>D07<td colspan=2>Denied',
  ],
])('names no columns if they are not certain: %s', (_, rows) => {
  expect(stackRows(tableOf(rows))).toBeUndefined();
});

it('keeps the order of the values where neither columns nor their names are possible', () => {
  const rows = `<tr><td>Day<td colspan=2>Lab<td>Owed<tr><td rowspan=2>5/1<td>Blood<br>test<td><td>$9<tr><td>a<td>b<td>$8
    <tr><td>Pay<ul><li>now</ul><td>or<td>appeal`;
  expect(linesOf(joinCells(tableOf(rows)))).toEqual([
    'Day | Lab |  | Owed',
    '5/1 | Blood test | – | $9',
    '″ | a | b | $8',
    ...['Pay', '• now', 'or', 'appeal', '–'],
  ]);
});

it.each([
  `<p style="${'a'.repeat(1e6)}">`,
  `<style>${'@media '.repeat(2e5)}</style>`,
  `<style>${'p{left:0}'.repeat(2e4)}</style>${'<b>x</b>'.repeat(1e4)}`,
  `<style>x~p~p~p~p~p~p{left:0}</style>${'<p>a'.repeat(200)}`,
  `<style>${'p:nth-child(n){left:0}'.repeat(300)}</style>${'<p>a'.repeat(3000)}`,
  `<p style="font:${'1'.repeat(6e4)}"><img alt="${'logo-'.repeat(6e4)}/">`,
  `<pre>a   b\n${'\n'.repeat(2.5e5)}`,
  `<pre>${'a  '.repeat(3e5)}`,
  `<table><tr>${'<td>1<br>2'.repeat(2e4)}`,
  `<table>${'<tr><td colspan=50 rowspan=9999>x'.repeat(3e3)}`,
  `<table><tr><td>a<td>${'1<br>'.repeat(4e4)}`,
])('reads a damaged letter without a long wait (%#)', (source) => {
  // CPU time doesn't grow when the machine is busy with other work.
  const start = process.cpuUsage();
  parseHtml(source);
  expect(process.cpuUsage(start).user).toBeLessThan(10e6);
});

it('leaves a table unchanged when it is stacked, since the window can change', () => {
  const table = tableOf('<tr><th>Service<th>Owed<tr><td><p>Visit</p><p>Dr. Osei</p><td>$9');
  const before = JSON.stringify(table);
  stackRows(table);
  expect(JSON.stringify(table)).toBe(before);
});

it('shows all of a long table', async () => {
  const rows = Array.from({ length: 200 }, (_, index) => `<tr><td>Visit ${index}<td>$${index}`);
  await render(<Html source={`<table><tr><th>Service<th>Owed${rows.join('')}</table>`} />);
  expect(screen.getByText('$199')).toBeVisible();
});

it('sets the rows of a table further apart than the paragraphs of a cell', async () => {
  await render(<Html gap={8} source="<table><tr><td><p>Allergy</p><p>Dr. Lee</p><td>4 visits" />);
  const [table, cell] = ['table', 'cell'].map(
    (role) => screen.container.queryAll(({ props }) => props.role === role)[0],
  );
  expect(table).toHaveStyle({ gap: 8 });
  expect(cell).toHaveStyle({ gap: 4 });
});

it('tells screen readers which texts are headings', async () => {
  await render(<Html source="<h2>Your plan<br>in 2026</h2>You <b>owe</b> $2." />);
  expect(screen.getByRole('heading')).toHaveTextContent('Your plan in 2026');
});

it('opens only web, phone, text and mail links', async () => {
  const safe = ['https://a.example/?x=1', 'tel:8005550100', 'sms:55512', 'mailto:a@b.example'];
  const unsafe = [
    'javascript:alert(1)',
    ' JaVa\nScript:x',
    'data:text/html,x',
    'market://x',
    '/relative',
    '#top',
  ];
  await render(
    <Html source={[...safe, ...unsafe].map((href) => `<a href="${href}">one <b>link</b></a>`).join(' ')} />,
  );
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(jest.mocked(openExternalApp).mock.calls.flat()).toEqual(safe);
});

it('finds the first visible line for a preview', () => {
  const start = ' <p>Dear\n  Ana,</p><p>We paid.</p>';
  expect(firstHtmlLine(start)).toBe('Dear Ana,');
  expect(firstHtmlLine(`${start}<style>p:first-child { display: none }</style>`)).toBe('We paid.');
  const source =
    '<style>p{}</style><p> </p><s>$9</s><p>We can<b>not</b> <s>now</s> pay &amp; close<br>Next</p>';
  expect(firstHtmlLine(source)).toBe('We cannot pay & close');
  expect(firstHtmlLine(`<style>${'p { margin: 0 }\n'.repeat(2000)}</style>${source}`)).toBe(
    'We cannot pay & close',
  );
});
