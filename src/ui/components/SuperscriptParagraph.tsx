import { View } from 'react-native';

import { splitTextKeepDelimiter } from '@core/utils/text';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';
import { textLabelProps } from '@ui/primitives/textLabelProps';
import { defaultFontSize, fonts, type FontStep } from '@ui/theme/fonts';

import { superscriptStyle } from './superscriptStyle';

export interface SuperscriptParagraphProps extends Omit<ParagraphProps, 'children'> {
  /** Names from the server may be missing. */
  children?: string | null;
  /** The symbol to render as superscript. */
  superscriptString?: string;
}

const steps: Record<string, FontStep | undefined> = fonts.body.steps;

const baseSize = (fontSize: ParagraphProps['fontSize']): number => {
  if (typeof fontSize === 'string') return steps[fontSize]?.size ?? defaultFontSize;
  return Number.isInteger(fontSize) ? Number(fontSize) : defaultFontSize;
};

/** Marks inherit only the text style; margins, roles and other props stay on the paragraph. */
const markStyle = ({ color, fontFamily, fontStyle, fontWeight }: ParagraphProps): ParagraphProps => ({
  color,
  fontFamily,
  fontStyle,
  fontWeight,
});

/** A paragraph that renders registered trademark symbols as superscript. */
export const SuperscriptParagraph = ({
  children,
  superscriptString = '®',
  testID = 'superscript-paragraph',
  ...props
}: SuperscriptParagraphProps) => {
  const text = children ?? '';
  const pieces = splitTextKeepDelimiter(text, superscriptString);
  if (pieces.length === 0) return <Paragraph {...props} testID={testID} />;
  const markSize = baseSize(props.fontSize) * 0.6;

  return (
    <Paragraph {...textLabelProps(text)} {...props} testID={`${testID}-container`}>
      {pieces.map((piece, index) =>
        piece === superscriptString ? (
          <View key={index} style={superscriptStyle}>
            <Paragraph {...markStyle(props)} fontSize={markSize} testID={`${testID}-superscript`}>
              {piece}
            </Paragraph>
          </View>
        ) : (
          piece
        ),
      )}
    </Paragraph>
  );
};
