import { memo, useMemo } from 'react';
import type { Role } from 'react-native';

import { openExternalApp } from '@core/utils/deviceLinks';
import { Link } from '@ui/components/Link';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps, Span } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';
import { fonts, type FontStep, lineHeightFor } from '@ui/theme/fonts';
import { useTextScale } from '@ui/theme/textScale';
import { useAppDimensions } from '@ui/theme/useAppDimensions';

import {
  type HtmlBlock,
  isAll,
  type TableBlock,
  type TableCell,
  type TextBlock,
  type TextRun,
} from './blocks';
import { parseHtml } from './parseHtml';
import { joinCells, stackRows } from './stackedTable';
import { columnGap, widthOfColumns } from './widths';

type HtmlTextProps = Pick<ParagraphProps, 'size' | 'color' | 'letterSpacing'>;

interface HtmlProps extends HtmlTextProps {
  /** Untrusted HTML: a fragment or a whole document. */
  source: string;
  /** The space between blocks. */
  gap?: number;
  testID?: string;
}

interface Layout {
  text: ParagraphProps & { fontSize: number; lineHeight: number };
  gap: number;
  /** The width of an em on this device. */
  em: number;
  /** The space that tables can take. */
  width: number;
}

const screenPadding = 20;
const markerWidth = 16;
const markerGap = 4;
const noteStyle = { pl: 16, mt: -4 };
const headingProps = { role: 'heading', 'aria-level': 2 } as const;
/** Overrides `noteStyle` and `headingProps`: cells stay aligned and have a role of their own. */
const cellProps = { pl: 0, mt: 0, 'aria-level': undefined };
/** Shows that a cell covers several columns. Otherwise its value would seem to belong to the first one. */
const spanningBorder = { borderBottomWidth: 1, borderColor: '$cardBorderColor' } as const;
/** A table that doesn't fit gets smaller text. If it has to be smaller than this, `stackRows` is easier to read. */
const smallScale = 0.8;
/** Messages would have text of 8 px, so `joinCells` replaces a smaller table. */
const smallestScale = 2 / 3;

function Run({ run }: { run: TextRun }) {
  const { text, href, isBold, isItalic, isUnderlined, isStruck } = run;
  const lines = [(isUnderlined || href) && 'underline', isStruck && 'line-through'].filter(Boolean).join(' ');
  const style: ParagraphProps = {
    ...(isBold && { fontWeight: '700' }),
    ...(isItalic && { fontStyle: 'italic' }),
    ...(lines && { textDecorationLine: lines as ParagraphProps['textDecorationLine'] }),
  };
  // Long tables open faster without further elements.
  return Object.keys(style).length > 0 ? <Span {...style}>{text}</Span> : text;
}

/** A link is one element, whatever the styles in it. */
function joinLinks(runs: TextRun[]): TextRun[][] {
  const parts: TextRun[][] = [];
  for (const run of runs) {
    const last = parts.at(-1);
    if (last && run.href && run.href === last[0].href) last.push(run);
    else parts.push([run]);
  }
  return parts;
}

const BlockText = ({ block, text }: { block: TextBlock; text: Layout['text'] }) => (
  <Paragraph
    {...(isAll(block, 'isNote') && noteStyle)}
    {...(isAll(block, 'isHeading') && headingProps)}
    {...text}
  >
    {joinLinks(block.runs).map((runs, index) => {
      const { href } = runs[0];
      const content = runs.map((run, part) => <Run key={part} run={run} />);
      return href ? (
        <Link
          key={index}
          inline
          href={href}
          fontSize={text.fontSize}
          onPress={() => void openExternalApp(href)}
        >
          {content}
        </Link>
      ) : (
        content
      );
    })}
  </Paragraph>
);

const scaleText = ({ text, em, ...layout }: Layout, scale: number): Layout => ({
  ...layout,
  text: { ...text, fontSize: text.fontSize * scale, lineHeight: text.lineHeight * scale },
  em: em * scale,
});

function Table({ block, ...available }: Layout & { block: TableBlock }) {
  const { columns, rows } = block;
  const scale = Math.min(1, available.width / (widthOfColumns(columns).min * available.em));
  const stacked =
    (scale < smallScale && stackRows(block)) || (scale < smallestScale && joinCells(block)) || undefined;
  if (stacked) return <Blocks {...available} blocks={stacked} />;

  const layout = scaleText(available, scale);
  const { text, gap, em } = layout;
  const renderCell = ({ from, to, isHeader, blocks }: TableCell, isHeaderRow: boolean) => {
    const role: Role = isHeader ? (isHeaderRow ? 'columnheader' : 'rowheader') : 'cell';
    const { min, max } = widthOfColumns(columns.slice(from, to));
    const place = {
      ...cellProps,
      role,
      'aria-colspan': to - from,
      flexBasis: min * em,
      flexGrow: max - min,
      flexShrink: 1,
      minWidth: 0,
    };
    const [first] = blocks;
    const isSpanning = from > 0 && to - from > 1;
    if (blocks.length === 1 && first.kind === 'text' && !isSpanning)
      return <BlockText key={from} block={first} text={{ ...text, ...place }} />;
    return (
      <Column key={from} {...place} {...(isSpanning && spanningBorder)} gap={gap / 2}>
        <Blocks {...layout} blocks={blocks} />
      </Column>
    );
  };
  return (
    <Column role="table" maxWidth={widthOfColumns(columns).max * em} gap={gap}>
      {rows.map((row, y) => (
        <Row key={y} role="row" gap={columnGap * em}>
          {row.map((cell) =>
            renderCell(
              cell,
              row.every(({ isHeader }) => isHeader),
            ),
          )}
        </Row>
      ))}
    </Column>
  );
}

const Blocks = ({ blocks, ...layout }: Layout & { blocks: HtmlBlock[] }) =>
  blocks.map((block, index) => {
    const { text, gap, width } = layout;
    if (block.kind === 'rule') return <Separator key={index} />;
    if (block.kind === 'table') return <Table key={index} {...layout} block={block} />;
    if (block.kind === 'text') return <BlockText key={index} block={block} text={text} />;
    return (
      <Row key={index} gap={markerGap}>
        <Paragraph {...text} minWidth={markerWidth}>
          {block.marker}
        </Paragraph>
        <Column flex={1} minWidth={0} gap={gap}>
          <Blocks {...layout} width={width - markerWidth - markerGap} blocks={block.blocks} />
        </Column>
      </Row>
    );
  });

/**
 * Renders HTML from the server as native text: paragraphs, headings, lists, tables, emphasis and links. It brings the
 * HTML parser with it, so import it only from lazily loaded screens.
 */
export const Html = memo(function Html({ source, gap = 8, size = '$4', testID, ...text }: HtmlProps) {
  const blocks = useMemo(() => parseHtml(source), [source]);
  const { size: fontSize, lineHeight = lineHeightFor(fontSize) }: FontStep = fonts.body.steps[size];
  const em = fontSize * useTextScale();
  const width = useAppDimensions().width - 2 * screenPadding;
  return (
    <Column gap={gap} testID={testID}>
      <Blocks blocks={blocks} text={{ ...text, fontSize, lineHeight }} gap={gap} em={em} width={width} />
    </Column>
  );
});
