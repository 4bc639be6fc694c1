import { type Element, isTag, type ParentNode } from 'domhandler';

import type { TextStyle } from './blocks';
import { markerOf, readNumber } from './characters';
import { type Css, cssOf } from './styles';

/** What an element passes on to its content. */
export interface Context {
  /** Only those properties are read from here that CSS inherits. */
  css: Css;
  style: TextStyle;
  isRaised?: boolean;
  /** Shared by the items of a list, which count on. */
  list?: { count: number; step: number };
  /** How many list items and quotes are around it. */
  indents?: number;
}

const listTypes = new Map([
  ['A', 'upper-alpha'],
  ['a', 'lower-alpha'],
  ['I', 'upper-roman'],
  ['i', 'lower-roman'],
]);

export const isList = (node: ParentNode | null) => node !== null && isTag(node) && /^[ou]l$/.test(node.name);

/** Whether a text is raised, as the mark of a footnote is. Many style sheets move `sup` in a way of their own. */
const isRaised = ({ name }: Element, { display = 'inline', 'vertical-align': align }: Css) =>
  name === 'sup' || (display === 'inline' && align === 'super');

/** Whether a text stands higher than the one before it, as the cents of a price may do. */
export const isShiftedUp = ({ top = '', bottom = '', 'vertical-align': align = '' }: Css): boolean =>
  top.startsWith('-') || parseFloat(bottom) > 0 || parseFloat(align) > 0;

export function contextOf(element: Element, parent: Context): Context {
  const { name, attribs, children } = element;
  const ownCss = cssOf(element);
  const css = { ...parent.css, ...ownCss };
  if (attribs.face) css['font-family'] = attribs.face.toLowerCase();
  // A font size of 0 around pictures and tables only removes the gaps between them.
  if (/^(img|table)$/.test(name)) delete css['font-size'];
  if (name === 'font' && attribs.size)
    css['font-size'] = /^(-|[12]$)/.test(attribs.size) ? 'smaller' : undefined;
  css['list-style'] = listTypes.get(attribs.type) ?? css['list-style'];

  const style = { ...parent.style };
  const { 'text-decoration': decoration = '' } = ownCss;
  style.isBold = /^(bold|[6-9]00)/.test(css['font-weight'] ?? '');
  style.isItalic = /^(italic|oblique)/.test(css['font-style'] ?? '');
  if (decoration.includes('underline')) style.isUnderlined = true;
  if (decoration.includes('line-through')) style.isStruck = true;
  if (name === 'i') style.isNote = true;
  if (/^h\d$/.test(name)) style.isHeading = true;
  if (attribs.href) style.href = attribs.href;

  const context = { ...parent, css, style };
  if (isRaised(element, ownCss)) context.isRaised = true;
  if (isList(element)) {
    const step = 'reversed' in attribs ? -1 : 1;
    const items = children.filter((child) => isTag(child) && child.name === 'li');
    context.list = { count: readNumber(attribs.start) ?? (step < 0 ? items.length : 1), step };
  }
  return context;
}

/** The number or bullet of a list item. */
export function nextMarker({ attribs }: Element, { css, list = { count: 1, step: 1 } }: Context): string {
  const count = readNumber(attribs.value) ?? list.count;
  list.count = count + list.step;
  return markerOf(css['list-style'] ?? 'disc', count);
}
