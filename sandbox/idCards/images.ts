import { resolve } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { formatPhoneNumber } from '../../src/core/utils/phone.ts';
import { fullName } from '../format.ts';

import { type Card } from './cards.ts';

const fontFiles = ['400Regular', '700Bold'].map((face) =>
  resolve(`node_modules/@expo-google-fonts/open-sans/${face}/OpenSans_${face}.ttf`),
);

const colors = { medical: '#003d61', dental: '#0b6e7f', pharmacy: '#4b2a86' };

const text = (x: number, y: number, size: number, content = '', attributes = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" ${attributes}>${content.replace(/&/g, '&amp;').replace(/</g, '&lt;')}</text>`;

const bold = 'font-weight="700"';
const muted = 'fill="#51606f"';

const field = (x: number, y: number, label: string, value?: string) =>
  value ? text(x, y, 11, label, muted) + text(x, y + 20, 16, value, bold) : '';

const leaves = `
  <path d="M32 54C16 50 2 34 2 10c0-4 3-6 6.5-4.5C24 12 32 30 32 54z" fill="#fff"/>
  <path d="M32 54c16-4 30-20 30-44c0-4-3-6-6.5-4.5C40 12 32 30 32 54z" fill="#35c5ce"/>`;

const front = ({ type, holder, content }: Card) => `
  <rect width="450" height="72" fill="${colors[type]}"/><rect y="72" width="450" height="4" fill="#35c5ce"/>
  <g transform="translate(22 17) scale(.65)">${leaves}</g>
  ${text(72, 45, 26, 'Velorin', `${bold} fill="#fff"`)}
  ${text(428, 43, 14, type.toUpperCase(), 'fill="#fff" text-anchor="end" letter-spacing="2"')}
  ${field(24, 108, 'Member Name', fullName(holder))}${field(270, 108, 'Plan', content.productType)}
  ${field(24, 162, 'Identification Number', content.subscriberId)}${field(270, 162, 'Group Number', content.groupNumber)}
  <path d="M24 204h402" stroke="#d5dce4"/>
  ${field(24, 232, 'Subscriber', content.subscriberName)}
  ${field(270, 232, 'RxBIN', content.rxBin)}${field(360, 232, 'RxPCN', content.rxPcn)}
  <rect y="282" width="450" height="18" fill="#e8eef4"/>`;

function back({ type, content: { contacts = [], costShare } }: Card) {
  const costs = (y: number, label: string, lines?: string[]) =>
    lines
      ? text(24, y, 12, label, bold) +
        lines.map((line, row) => text(24, y + 18 * (row + 1), 12, line)).join('')
      : '';
  const phones = contacts.map(
    ({ label, phoneNumber }, row) =>
      text(270, 84 + row * 40, 11, label, muted) +
      text(270, 101 + row * 40, 14, formatPhoneNumber(phoneNumber), bold),
  );
  return `
    <rect y="20" width="450" height="36" fill="${colors[type]}"/>
    ${text(24, 43, 14, 'www.velorin-qv.example', `${bold} fill="#fff"`)}
    ${costs(84, 'Deductible', costShare?.deductible ?? costShare?.rxDeductible)}
    ${costs(164, 'Out-of-Pocket Maximum', costShare?.outOfPocket ?? costShare?.rxOutOfPocket)}
    ${phones.join('')}
    <path d="M24 242h402" stroke="#d5dce4"/>
    ${text(24, 262, 10, 'Show this card whenever you receive care. It does not guarantee coverage.', muted)}
    ${text(24, 278, 10, 'Providers: file claims with Velorin of Varnholm.', muted)}`;
}

const rendered = new Map<string, Buffer>();

function png(width: number, height: number, shapes: string): Buffer {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" font-family="Open Sans" fill="#1b2733">${shapes}</svg>`;
  const image =
    rendered.get(svg) ??
    new Resvg(svg, {
      background: '#fff',
      fitTo: { mode: 'zoom', value: 2.5 },
      font: { fontFiles, loadSystemFonts: false },
    })
      .render()
      .asPng();
  rendered.set(svg, image);
  return image;
}

/** Both faces as PNG files in Base64, in lines as in an email. Those of dental cards are complete data URLs. */
export function cardImages(card: Card) {
  const prefix = card.type === 'dental' ? 'data:image/png;base64,' : '';
  const encode = (face: string) =>
    prefix + png(450, 300, face).toString('base64').replace(/.{76}/g, '$&\r\n');
  return { front: encode(front(card)), back: encode(back(card)) };
}

export const passIcon = () => png(64, 64, `<rect width="64" height="64" fill="${colors.medical}"/>${leaves}`);
