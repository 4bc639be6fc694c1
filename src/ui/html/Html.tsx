import { useMemo } from 'react';

import { openExternalApp } from '@core/utils/deviceLinks';
import { Link } from '@ui/components/Link';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, type ParagraphProps, Span } from '@ui/primitives/Paragraph';
import { Separator } from '@ui/primitives/Separator';

import { parseHtml, type HtmlBlock, type TextRun } from './parseHtml';

type HtmlTextProps = Pick<ParagraphProps, 'size' | 'color' | 'letterSpacing'>;

interface HtmlProps extends HtmlTextProps {
  /** Untrusted HTML: a fragment or a whole document. */
  source: string;
  /** The space between blocks. */
  gap?: number;
  testID?: string;
}

const listIndent = 10;
const noteStyle = { pl: 16, mt: -4 };

function Run({ run, size }: { run: TextRun } & Pick<HtmlTextProps, 'size'>) {
  const { text, href, isBold, isItalic, isUnderlined } = run;
  const style: ParagraphProps = {
    ...(isBold && { fontWeight: '700' }),
    ...(isItalic && { fontStyle: 'italic' }),
    ...(isUnderlined && { textDecorationLine: 'underline' }),
  };
  if (!href) return <Span {...style}>{text}</Span>;
  return (
    <Link {...style} inline underline fontSize={size} onPress={() => void openExternalApp(href)}>
      {text}
    </Link>
  );
}

function Block({ block, ...text }: { block: HtmlBlock } & HtmlTextProps) {
  const { kind, depth, marker, runs } = block;
  if (kind === 'rule') return <Separator />;
  const heading = kind === 'heading' && ({ role: 'heading', 'aria-level': 2, fontWeight: '700' } as const);
  return (
    <Row ml={depth * listIndent} gap={4} {...(runs.every(({ isNote }) => isNote) && noteStyle)}>
      {kind === 'item' && (
        <Paragraph {...text} minWidth={16}>
          {marker}
        </Paragraph>
      )}
      <Paragraph {...text} {...heading} flex={1} minWidth={0}>
        {runs.map((run, index) => (
          <Run key={index} run={run} size={text.size} />
        ))}
      </Paragraph>
    </Row>
  );
}

/**
 * Renders HTML from the server as native text: paragraphs, headings, lists, emphasis and links. It brings the HTML
 * parser with it, so import it only from lazily loaded screens.
 */
export function Html({ source, gap = 8, size = '$4', testID, ...text }: HtmlProps) {
  const blocks = useMemo(() => parseHtml(source), [source]);
  return (
    <Column gap={gap} testID={testID}>
      {blocks.map((block, index) => (
        <Block key={index} block={block} size={size} {...text} />
      ))}
    </Column>
  );
}
