import { type DimensionValue, StyleSheet, Text, View } from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';
import { themedStyles } from '@ui/theme/themedStyles';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { Skeleton } from './Skeleton';

interface DetailProps {
  /** Usually ends in a colon. */
  label: string;
  value?: string | number | null;
  /** Shown in italics when the value is missing. If omitted, an item without a value isn't rendered. */
  missingValue?: string;
  shouldBoldValues?: boolean;
  isSingleLined?: boolean;
  testID?: string;
}

interface HorizontalProps extends DetailProps {
  /** At most two lines. */
  isDoubleLined?: boolean;
}

interface VerticalProps extends DetailProps {
  /** Removes the line limit on the value. */
  unrestrictLines?: boolean;
  marginBottom?: number;
  width?: DimensionValue;
}

/** Lists render many of these, so the styles are created once rather than per item. */
const valueStyles = (text: ThemedStyle) =>
  themedStyles({
    bold: { ...text, color: '$color', fontWeight: '700' },
    regular: { ...text, color: '$color', fontWeight: '400' },
    boldItalic: { ...text, color: '$color', fontWeight: '700', fontStyle: 'italic' },
    regularItalic: { ...text, color: '$color', fontWeight: '400', fontStyle: 'italic' },
  });

/** Zero counts as a value. */
const isMissing = (value: DetailProps['value']) => value === undefined || value === null || value === '';

const valueFace = ({ value, shouldBoldValues = true }: DetailProps) =>
  `${shouldBoldValues ? 'bold' : 'regular'}${isMissing(value) ? 'Italic' : ''}` as const;

const useHorizontalStyles = valueStyles({ size: '$3' });

/** Label and value in a single text element. */
export const HorizontalDetailItem = (props: HorizontalProps) => {
  const { label, value, missingValue, isSingleLined, isDoubleLined, testID } = props;
  const styles = useHorizontalStyles();
  const lines = useLineLimit(isSingleLined ? 1 : isDoubleLined ? 2 : undefined);
  return (
    <View testID={testID} style={plain.row}>
      <Skeleton flexShrink={1}>
        <Text numberOfLines={lines} style={[styles.regular, plain.shrinks]}>
          {label} <Text style={styles[valueFace(props)]}>{isMissing(value) ? missingValue : value}</Text>
        </Text>
      </Skeleton>
    </View>
  );
};

const useLabelStyles = themedStyles({
  label: { fontSize: '$2', lineHeight: 16, color: '$color', mb: 3 },
});
// A line height equal to the font size would clip descenders (g, p).
const useVerticalStyles = valueStyles({ fontSize: '$4', lineHeight: 22 });

const VerticalDetailItem = (props: VerticalProps) => {
  const {
    label,
    value,
    missingValue,
    isSingleLined,
    unrestrictLines,
    marginBottom = 4,
    width,
    testID,
  } = props;
  const labelStyles = useLabelStyles();
  const styles = useVerticalStyles();
  const lines = useLineLimit(unrestrictLines ? undefined : 1);
  return (
    <View testID={testID} style={{ marginBottom, width }}>
      <Skeleton>
        <View style={isSingleLined && plain.sideBySide}>
          <Text style={labelStyles.label}>{label} </Text>
          <Text numberOfLines={lines} style={[styles[valueFace(props)], plain.shrinks]}>
            {isMissing(value) ? missingValue : value}
          </Text>
        </View>
      </Skeleton>
    </View>
  );
};

type CardDetailItemProps =
  (HorizontalProps & { orientation?: 'horizontal' }) | (VerticalProps & { orientation: 'vertical' });

/** A label and its value, inline or stacked. */
export const CardDetailItem = (props: CardDetailItemProps) => {
  if (isMissing(props.value) && !props.missingValue) return null;
  return props.orientation === 'vertical' ? (
    <VerticalDetailItem {...props} />
  ) : (
    <HorizontalDetailItem {...props} />
  );
};

const plain = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 4 },
  shrinks: { flexShrink: 1 },
  sideBySide: { flexDirection: 'row', alignItems: 'baseline' },
});
