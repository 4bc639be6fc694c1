import { render, screen } from '@testing-library/react-native';

import { SuperscriptParagraph, type SuperscriptParagraphProps } from './SuperscriptParagraph';

it.each<[SuperscriptParagraphProps['fontSize'], number]>([
  [undefined, 9.6],
  [20, 12],
  ['$5', 10.8],
  [14.5, 9.6],
])('renders marks as superscript at 60%% of font size %s', async (fontSize, markSize) => {
  await render(<SuperscriptParagraph fontSize={fontSize}>Gold® and Silver®</SuperscriptParagraph>);
  const marks = screen.getAllByTestId('superscript-paragraph-superscript');
  expect(marks).toHaveLength(2);
  marks.forEach((mark) => expect(mark.props.style.fontSize).toBeCloseTo(markSize));
  screen.getByLabelText('Gold® and Silver®');
});

it.each([null, undefined, ''])('is empty when the text is %j', async (text) => {
  await render(<SuperscriptParagraph>{text}</SuperscriptParagraph>);
  expect(screen.getByTestId('superscript-paragraph')).toBeEmptyElement();
});
