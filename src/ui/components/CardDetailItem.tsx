import { type DimensionValue, StyleSheet, View } from 'react-native';

import { Column, Row } from '@ui/primitives/Box';
import { Paragraph, Span } from '@ui/primitives/Paragraph';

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

interface CardDetailItemProps extends DetailProps {
  orientation?: 'horizontal' | 'vertical';
  /** Horizontal: at most two lines. */
  isDoubleLined?: boolean;
  /** Vertical: the value may take any number of lines. */
  unrestrictLines?: boolean;
  marginBottom?: number;
  width?: DimensionValue;
}

/** Zero is a value. */
const isMissing = (value: DetailProps['value']) => value === undefined || value === null || value === '';

const valueLook = ({ value, shouldBoldValues = true }: DetailProps) =>
  ({
    fontWeight: shouldBoldValues ? '700' : '400',
    fontStyle: isMissing(value) ? 'italic' : 'normal',
  }) as const;

/** Label and value in one text. */
export const HorizontalDetailItem = (props: DetailProps & Pick<CardDetailItemProps, 'isDoubleLined'>) => {
  const { label, value, missingValue, isSingleLined, isDoubleLined, testID } = props;
  return (
    <View testID={testID} style={styles.horizontal}>
      <Skeleton flexShrink={1}>
        <Paragraph size="$3" flexShrink={1} numberOfLines={isSingleLined ? 1 : isDoubleLined ? 2 : undefined}>
          {label} <Span {...valueLook(props)}>{isMissing(value) ? missingValue : value}</Span>
        </Paragraph>
      </Skeleton>
    </View>
  );
};

const VerticalDetailItem = (props: Omit<CardDetailItemProps, 'orientation'>) => {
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
  const Stack = isSingleLined ? Row : Column;
  return (
    <View testID={testID} style={{ marginBottom, width }}>
      <Skeleton>
        <Stack>
          <Paragraph fontSize="$2" lineHeight={16} mb={3}>
            {label}{' '}
          </Paragraph>
          <Paragraph
            fontSize="$4"
            lineHeight={22}
            numberOfLines={unrestrictLines ? undefined : 1}
            {...valueLook(props)}
          >
            {isMissing(value) ? missingValue : value}
          </Paragraph>
        </Stack>
      </Skeleton>
    </View>
  );
};

/** A label and its value, on one line or under each other. */
export const CardDetailItem = ({ orientation = 'horizontal', ...props }: CardDetailItemProps) => {
  if (isMissing(props.value) && !props.missingValue) return null;
  return orientation === 'vertical' ? <VerticalDetailItem {...props} /> : <HorizontalDetailItem {...props} />;
};

const styles = StyleSheet.create({ horizontal: { flexDirection: 'row', marginBottom: 4 } });
