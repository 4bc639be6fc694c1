import { View } from 'react-native';

import { splitTextKeepDelimiter } from '@core/utils/text';
import { Paragraph, type ParagraphProps } from '@ui/primitives/Paragraph';
import { spokenAs } from '@ui/primitives/spokenAs';
import { defaultFontSize, fonts, type FontStep } from '@ui/theme/fonts';

import { raised } from './raised';

export interface SuperscriptParagraphProps extends Omit<ParagraphProps, 'children'> {
  /** Names from the server may be missing. */
  children?: string | null;
  /** The mark to raise. */
  superscriptString?: string;
}

const steps: Record<string, FontStep | undefined> = fonts.body.steps;

const baseSize = (fontSize: ParagraphProps['fontSize']): number => {
  if (typeof fontSize === 'string') return steps[fontSize]?.size ?? defaultFontSize;
  return Number.isInteger(fontSize) ? Number(fontSize) : defaultFontSize;
};

/** A mark looks like its text; margins, roles and the like belong to the paragraph alone. */
const markLook = ({ color, fontFamily, fontStyle, fontWeight }: ParagraphProps): ParagraphProps => ({
  color,
  fontFamily,
  fontStyle,
  fontWeight,
});

/** A paragraph whose registered marks stand raised and small. */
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
    <Paragraph {...spokenAs(text)} {...props} testID={`${testID}-container`}>
      {pieces.map((piece, index) =>
        piece === superscriptString ? (
          <View key={index} style={raised}>
            <Paragraph {...markLook(props)} fontSize={markSize} testID={`${testID}-superscript`}>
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
