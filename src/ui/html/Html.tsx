import { memo, useMemo } from 'react';
import type { Role } from 'react-native';

import { openExternalApp } from '@core/utils/deviceLinks';
import { Link } from '@ui/components/Link';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps, Span } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';
import { fonts } from '@ui/theme/fonts';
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
import { stackRows } from './stackedTable';
import { columnGap, sumOf } from './table';

type HtmlTextProps = Pick<ParagraphProps, 'size' | 'color' | 'letterSpacing'>;

interface HtmlProps extends HtmlTextProps {
  /** Untrusted HTML: a fragment or a whole document. */
  source: string;
  /** The space between blocks. */
  gap?: number;
  testID?: string;
}

interface Layout {
  text: ParagraphProps;
  gap: number;
  /** The width of an em. */
  em: number;
  /** The space that tables can take. */
  width: number;
}

const screenPadding = 20;
const markerWidth = 16;
const markerGap = 4;
const noteStyle = { pl: 16, mt: -4 };
const headingProps = { role: 'heading', 'aria-level': 2 } as const;
/** A cell stays in line with the others, and has a role of its own. */
const cellProps = { pl: 0, mt: 0, 'aria-level': undefined };

function Run({ run, size }: { run: TextRun } & Pick<HtmlTextProps, 'size'>) {
  const { text, href, isBold, isItalic, isUnderlined, isStruck } = run;
  const lines = [(isUnderlined || href) && 'underline', isStruck && 'line-through'].filter(Boolean).join(' ');
  const style: ParagraphProps = {
    ...(isBold && { fontWeight: '700' }),
    ...(isItalic && { fontStyle: 'italic' }),
    ...(lines && { textDecorationLine: lines as ParagraphProps['textDecorationLine'] }),
  };
  if (href) {
    return (
      <Link {...style} inline fontSize={size} onPress={() => void openExternalApp(href)}>
        {text}
      </Link>
    );
  }
  // Long tables open faster without further elements.
  return Object.keys(style).length > 0 ? <Span {...style}>{text}</Span> : text;
}

const BlockText = ({ block, text }: { block: TextBlock; text: ParagraphProps }) => (
  <Paragraph
    {...(isAll(block, 'isNote') && noteStyle)}
    {...(isAll(block, 'isHeading') && headingProps)}
    {...text}
  >
    {block.runs.map((run, index) => (
      <Run key={index} run={run} size={text.size} />
    ))}
  </Paragraph>
);

function Table({ block, ...layout }: Layout & { block: TableBlock }) {
  const { text, gap, em, width } = layout;
  const { columns, rows } = block;
  if (sumOf(columns).min * em > width) return <Blocks {...layout} blocks={stackRows(block)} />;

  const renderCell = ({ from, to, isHeader, ...cell }: TableCell, isHeaderRow: boolean) => {
    const blocks = cell.isContinued ? [] : cell.blocks;
    const role: Role = isHeader ? (isHeaderRow ? 'columnheader' : 'rowheader') : 'cell';
    const { min, max } = sumOf(columns.slice(from, to));
    const place = {
      ...cellProps,
      role,
      flexBasis: min * em,
      flexGrow: max - min,
      flexShrink: 1,
      minWidth: 0,
    };
    const [first] = blocks;
    if (blocks.length === 1 && first.kind === 'text')
      return <BlockText key={from} block={first} text={{ ...text, ...place }} />;
    return (
      <Column key={from} {...place} gap={gap / 2}>
        <Blocks {...layout} blocks={blocks} />
      </Column>
    );
  };
  return (
    <Column role="table" maxWidth={sumOf(columns).max * em} gap={gap / 2}>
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
  const em = fonts.body.steps[size].size * useTextScale();
  const width = useAppDimensions().width - 2 * screenPadding;
  return (
    <Column gap={gap} testID={testID}>
      <Blocks blocks={blocks} text={{ ...text, size }} gap={gap} em={em} width={width} />
    </Column>
  );
});
