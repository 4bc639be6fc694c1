import { selectAll, selectOne } from 'css-select';
import { type AnyNode, type ChildNode, type Document, type Element, isTag, isText, Text } from 'domhandler';
import { parse } from 'parse5';
import { adapter } from 'parse5-htmlparser2-tree-adapter';

import { isBlank } from './characters';
import { applyStyles, cssOf, isNearZero } from './styles';

/** Elements that are nested deeper become siblings, as in browsers. */
const maxDepth = 200;

const shallowAdapter: typeof adapter = {
  ...adapter,
  appendChild(parent, child) {
    let depth = 0;
    for (let node: typeof parent | null = parent; node; node = node.parent) depth += 1;
    adapter.appendChild(depth > maxDepth && parent.parent ? parent.parent : parent, child);
  },
};

function isHidden(element: Element): boolean {
  const {
    display = '',
    opacity,
    animation,
    overflow,
    left = '',
    top = '',
    height,
    'max-height': maxHeight,
  } = cssOf(element);
  return (
    display === 'none' ||
    'hidden' in element.attribs ||
    (element.name === 'option' && !('selected' in element.attribs)) ||
    // A text that fades in starts at 0.
    (isNearZero(opacity) && !animation) ||
    // Moved out of the window.
    /^-\d{3}/.test(left || top) ||
    // Table cells grow with their content, whatever their height.
    (overflow === 'hidden' && !display.startsWith('table') && (isNearZero(height) || isNearZero(maxHeight)))
  );
}

/** A relative URL leads somewhere only if the document has a base URL. */
function linkOf(href: string, base?: string): string {
  const url = href.trim().replace(/^\/\//, 'https://');
  if (/^(https?:\/\/|tel:|mailto:|sms:)/i.test(url)) return url;
  try {
    const target = new URL(url, base);
    return url && !url.startsWith('#') && /^https?:$/.test(target.protocol) ? target.href : '';
  } catch {
    return '';
  }
}

function textOfImage({ attribs: { title = '', alt = title, src = '' }, parent }: Element): string {
  const isFileName = /^\S+\.(gif|jpe?g|png|svg|webp)$/i.test(alt);
  const fileName = src.slice(src.lastIndexOf('/') + 1);
  // As a word of its own, unlike in "catálogo".
  const isLogo =
    /(^|[^a-z\u00c0-\u024f])logo/i.test(`${fileName} ${alt}`) &&
    alt.split(/\s+/).length < 4 &&
    !(parent && isTag(parent) && parent.attribs.href);
  return isFileName || isLogo ? '' : alt;
}

const hasText = (node: AnyNode): boolean =>
  isText(node) ? !isBlank(node.data) : isTag(node) && node.children.some(hasText);

function textOfInput({ attribs }: Element): string {
  const { type = 'text', value = '' } = attribs;
  if (type === 'checkbox' || type === 'radio') return 'checked' in attribs ? '☒' : '☐';
  return type === 'hidden' ? '' : value;
}

function substituteFor(element: Element): string {
  if (element.name === 'img' || element.name === 'area') return ` ${textOfImage(element)} `;
  return element.name === 'input' ? ` ${textOfInput(element)} ` : '';
}

/** Parses untrusted HTML into a tree of what is visible. Pictures and inputs contain the text that stands for them. */
export function readDocument(source: string): Document {
  const document = parse(source, { treeAdapter: shallowAdapter, scriptingEnabled: false });
  const elements = selectAll<AnyNode, Element>('*', document);
  applyStyles(document, elements);

  const base = elements.find(({ name, attribs }) => name === 'base' && /^http/.test(attribs.href))?.attribs
    .href;
  // Some letters hide the body until their script has run, and scripts don't run here.
  const isVisible = (node: ChildNode) => !isTag(node) || node.name === 'body' || !isHidden(node);
  for (const element of elements) {
    const { name, attribs, children } = element;
    const text = substituteFor(element);
    if (attribs.href) attribs.href = linkOf(attribs.href, base);
    if (text) element.children = [new Text(text)];
    else if (name === 'q') element.children = [new Text('“'), ...children.filter(isVisible), new Text('”')];
    else element.children = children.filter(isVisible);
  }
  // A picture without a text couldn't be pressed, so its link shows the host that it leads to.
  for (const link of elements.filter(({ name, attribs }) => name === 'a' && attribs.href)) {
    const isPicture = selectOne('img', link) || /background/i.test(link.attribs.style);
    if (isPicture && !hasText(link)) {
      link.children.push(new Text(link.attribs.href.replace(/^\w+:\/*|[/?#].*/g, '')));
    }
  }
  return document;
}
