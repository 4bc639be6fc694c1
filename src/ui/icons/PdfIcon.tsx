import { Path, Rect, Svg } from '@ui/primitives/svg';
import { colorTokens } from '@ui/theme/colorTokens';

export interface PdfIconProps {
  width?: number;
  height?: number;
  testID?: string;
}

/** A page with a red band; it looks the same in both themes, as the documents do. */
export const PdfIcon = ({ width = 12, height = 15, testID }: PdfIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 12 15" testID={testID}>
    <Path
      d="M6 .5h4.5a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H3a1 1 0 0 1-1-1v-9zM2 4.5h3a1 1 0 0 0 1-1V.5"
      fill="#FFFFFF"
      stroke={colorTokens.gray5}
      strokeLinejoin="round"
    />
    <Rect y={8} width={8.5} height={4} rx={1} fill="#E10000" />
  </Svg>
);
