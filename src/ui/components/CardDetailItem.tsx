import { type DimensionValue, StyleSheet, Text, View } from 'react-native';

import type { ThemedStyle } from '@ui/theme/styleReferences';
import { themedStyles } from '@ui/theme/themedStyles';
import { useLineLimit } from '@ui/theme/useLineLimit';

import { Skeleton } from './Skeleton';

interface DetailProps {
  /** Usually ends in a colon. */
  label: string;
  value?: string | number | null;
  /** Stands in italics where there is no value. Without one, an item without a value isn't drawn. */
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
  /** The value may take any number of lines. */
  unrestrictLines?: boolean;
  marginBottom?: number;
  width?: DimensionValue;
}

/** Lists show many of these, so their styles are made once and not for each item. */
const valueStyles = (text: ThemedStyle) =>
  themedStyles({
    bold: { ...text, color: '$color', fontWeight: '700' },
    regular: { ...text, color: '$color', fontWeight: '400' },
    boldItalic: { ...text, color: '$color', fontWeight: '700', fontStyle: 'italic' },
    regularItalic: { ...text, color: '$color', fontWeight: '400', fontStyle: 'italic' },
  });

/** Zero is a value. */
const isMissing = (value: DetailProps['value']) => value === undefined || value === null || value === '';

const valueFace = ({ value, shouldBoldValues = true }: DetailProps) =>
  `${shouldBoldValues ? 'bold' : 'regular'}${isMissing(value) ? 'Italic' : ''}` as const;

const useHorizontalStyles = valueStyles({ size: '$3' });

/** Label and value in one text. */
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
// A line as high as the letters would cut the lower parts of g and p.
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

/** A label and its value, on one line or under each other. */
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
